// What the app's tables load, as one.
export { PlayerItem } from './PlayerItem';
export { UserItem } from './UserItem';
