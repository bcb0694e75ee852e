export { PlayerRatingContestFeedItem } from './PlayerRatingContestFeedItem';
export { PlayerRatingLineupItem } from './PlayerRatingLineupItem';
