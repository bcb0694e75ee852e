export { GameItem } from './GameItem';
