export { BrawlTrophyListItem } from './BrawlTrophyListItem';
export { LeaderboardTrophyListItem } from './LeaderboardTrophyListItem';
export { PlayerTrophyCaseItem } from './PlayerTrophyCaseItem';
export { PlayerTrophyListItem } from './PlayerTrophyListItem';
