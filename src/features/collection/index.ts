export { CollectionAchievementLeaderboardModal } from './achievements/CollectionAchievementLeaderboardModal';
export { EntityCollectionStatsScreen } from './stats/EntityCollectionStatsScreen';
export { EntityPassListItem } from './stats/EntityPassListItem';
