// What the app's tables load, as one.
export { FollowEntityItem } from './FollowEntityItem';
export { PlayerItem } from './PlayerItem';
export { UserItem } from './UserItem';
