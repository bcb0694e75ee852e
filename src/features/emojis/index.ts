export { EmojiModifierModal } from './EmojiModifierModal';
export { EmojiSelectorModal } from './EmojiSelectorModal';
export { FavoriteEmojiSelectorModal } from './FavoriteEmojiSelectorModal';
