export { PlayerBoxScoreScreen } from './player/PlayerBoxScoreScreen';
export { PlayerBoxScoreSwitcherScreen } from './player/PlayerBoxScoreSwitcherScreen';
export { TeamBoxScoreScreen } from './team/TeamBoxScoreScreen';
