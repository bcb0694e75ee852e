export { ProfileSkinListItem } from './skins/ProfileSkinListItem';
