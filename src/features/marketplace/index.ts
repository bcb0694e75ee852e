export { CardMarketplaceBidHistoryModal } from './CardMarketplaceBidHistoryModal';
export { CardMarketplaceBidModal } from './CardMarketplaceBidModal';
export { CardMarketplaceListingMenuModal } from './CardMarketplaceListingMenuModal';
export { CardMarketplaceListingScreen } from './CardMarketplaceListingScreen';
export { CardMarketplaceScreen } from './CardMarketplaceScreen';
export { CreateCardMarketplaceListingModal } from './CreateCardMarketplaceListingModal';
export { UserMarketplaceAuctionScreen } from './UserMarketplaceAuctionScreen';
export { UserMarketplaceListingsScreen } from './UserMarketplaceListingsScreen';
