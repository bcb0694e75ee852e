export { BrawlTrophyListItem } from './BrawlTrophyListItem';
export { LeaderboardTrophyListItem } from './LeaderboardTrophyListItem';
export { PlayerTrophyCaseItem } from './PlayerTrophyCaseItem';
export { PlayerTrophyListItem } from './PlayerTrophyListItem';
export { BrawlTrophyViewer } from './viewers/BrawlTrophyViewer';
export { LeaderboardTrophyViewerModal } from './viewers/LeaderboardTrophyViewerModal';
export { PlayerTrophyViewerModal } from './viewers/PlayerTrophyViewerModal';
