export { PaymentOptionSelectorModal } from './PaymentOptionSelectorModal';
export { UserVirtualCurrencyScreen } from './UserVirtualCurrencyScreen';
export { VirtualCurrencyBalanceHoldsModal } from './VirtualCurrencyBalanceHoldsModal';
export { VirtualCurrencyFeedItem } from './VirtualCurrencyFeedItem';
export { VirtualCurrencyPurchaseModal } from './VirtualCurrencyPurchaseModal';
