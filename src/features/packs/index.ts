export { GamePacksUpsellDisplay } from './GamePacksUpsellDisplay';
export { ItemShopScreen } from './ItemShopScreen';
export { PackPurchaseModal } from './purchase/PackPurchaseModal';
export { PackCardsViewerModal } from './shop/PackCardsViewerModal';
