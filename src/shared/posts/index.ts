export { FeedPost } from './FeedPost';
