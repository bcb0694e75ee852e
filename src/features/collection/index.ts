export { CollectionAchievementLeaderboardModal } from './achievements/CollectionAchievementLeaderboardModal';
export { EntityCollectionDisplayScreen } from './display/EntityCollectionDisplayScreen';
export { UserCardCollectionModal } from './display/UserCardCollectionModal';
export { UserCardCollectionScreen } from './display/UserCardCollectionScreen';
export { EntityPassListModal } from './lists/EntityPassListModal';
export { PackHistoryModal } from './lists/PackHistoryModal';
export { EntityCollectionStatsScreen } from './stats/EntityCollectionStatsScreen';
export { EntityPassListItem } from './stats/EntityPassListItem';
