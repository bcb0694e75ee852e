// What the app's tables load.
export { LeaderboardUserItem } from './LeaderboardUserItem';
