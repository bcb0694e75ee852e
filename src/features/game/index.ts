export { GameEventInfoModal } from './bar/GameEventInfoModal';
export { GameChatModal } from './chat/GameChatModal';
export { GameScreen } from './GameScreen';
export { GameSwitcherScreen } from './switcher/GameSwitcherScreen';
