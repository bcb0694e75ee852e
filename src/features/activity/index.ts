export { ActivityFeedItem } from './ActivityFeedItem';
export { ActivityScreen } from './ActivityScreen';
export { MoreActivityScreen } from './MoreActivityScreen';
