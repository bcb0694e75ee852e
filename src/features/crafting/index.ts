export { CardCraftingModal } from './craft/CardCraftingModal';
export { CardPrestigeCreatorModal } from './prestige/CardPrestigeCreatorModal';
export { CardPrestigeModal } from './prestige/CardPrestigeModal';
export { UserCardPullsScreen } from './pulls/UserCardPullsScreen';
export { CardCollectionTraitModal } from './traits/CardCollectionTraitModal';
