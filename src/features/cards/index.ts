export { EntityCardDisplay } from '@/shared/cards/EntityCardDisplay';
export { UserPassCard } from '@/shared/cards/UserPassCard';
export { EntityCardListScreen } from './EntityCardListScreen';
export { EntityCardViewerScreen } from './EntityCardViewerScreen';
export { QuickSellCardsModal } from './QuickSellCardsModal';
