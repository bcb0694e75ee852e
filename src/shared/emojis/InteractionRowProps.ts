import type { StyleProp, ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { ContentRecord } from '@/api/records/content';
import type { SportTypes } from '@/constants/SharedConstants';
import type { ContentModel } from '@/models/base/ContentModel';
import type { ChosenEmoji } from './EmojiSelectorButton';
import type { CountLook } from './InteractionCount';

/** What the row needs of the model of a play, post, box score or search answer. */
export interface InteractionContent
  extends Pick<ContentModel<ContentRecord>, 'emojis' | 'registerEmojiCallback' | 'unregisterEmojiCallback'> {
  id: Id;
  /** How big a play is. */
  value?: number | null;
}

export interface ToggledEmoji extends ChosenEmoji {
  /** In a replay: it is to pop, whatever the toggle answers. */
  shouldForceAdd?: boolean;
}

/** Each button is there only if its handler is. */
export interface InteractionRowProps extends CountLook {
  content?: InteractionContent | null;
  /** For the emoji picker. */
  sport?: SportTypes | null;
  /** The user's own reaction. */
  activeEmojiId?: string | null;
  onToggleEmoji?: (toggled: ToggledEmoji) => unknown;
  /** Offered for one tap, ahead of the item's own emojis. */
  defaultEmojiIds?: readonly (string | null | undefined)[] | null;
  hideQuickAdd?: boolean;

  zibAmount?: number | null;
  onZib?: () => unknown;
  cardCount?: number | null;
  onCards?: () => unknown;
  onVault?: () => unknown;
  onWatch?: () => unknown;
  commentCount?: number | null;
  onAddComment?: () => unknown;
  onShare?: () => unknown;

  /** Of icons and emojis. */
  interactionSize?: number;
  /** For use directly in a screen. */
  isPadded?: boolean;
  /** Shows a made-up crowd in place of the item's counts. */
  isReplay?: boolean;
  isFloatingHorizontal?: boolean;
  floatingStyle?: StyleProp<ViewStyle>;
  /** While the item is captured as a picture: the branding in place of the buttons. */
  showBranding?: boolean;
  /** The same for the system's own screenshots, on iOS. */
  showBrandingInScreenshots?: boolean;
  style?: StyleProp<ViewStyle>;
}
