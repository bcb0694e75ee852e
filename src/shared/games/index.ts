export { GameItem } from './GameItem';
export { GamesItem } from './grid/GamesItem';
