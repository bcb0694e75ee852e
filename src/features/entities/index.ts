export { PlayerScreen } from './player/PlayerScreen';
export { PlayerSeasonStats } from './stats/PlayerSeasonStats';
export { TeamSeasonStats } from './stats/TeamSeasonStats';
export { GameViewerScreen } from './team/GameViewerScreen';
export { TeamScreen } from './team/TeamScreen';
