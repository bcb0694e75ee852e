export { FavoriteModal } from './FavoriteModal';
export { UserFavoritesModal } from './UserFavoritesModal';
