export { GameEventInfoModal } from './bar/GameEventInfoModal';
export { GameChatModal } from './chat/GameChatModal';
export { GameCompeteModal } from './compete/GameCompeteModal';
export { GameScreen } from './GameScreen';
export { GameSettingsModal } from './settings/GameSettingsModal';
export { GameLineupEmbed } from './stats/lineups/GameLineupEmbed';
export { GameSwitcherScreen } from './switcher/GameSwitcherScreen';
export { GamesPlayerVisualizerModal } from './visualizer/GamesPlayerVisualizerModal';
