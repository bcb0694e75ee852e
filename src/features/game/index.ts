export { GameChatModal } from './chat/GameChatModal';
export { GameScreen } from './GameScreen';
