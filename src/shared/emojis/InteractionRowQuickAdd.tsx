import { compact, uniq } from 'es-toolkit';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { InteractionSize } from '@/constants/LayoutSizes';
import { EmojiStore } from '@/models/fans/EmojiStore';
import { AnimationTools } from '@/ui/AnimationTools';
import { noteSceneChange } from '@/ui/buttons/doubleTap';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { type ChosenEmoji, EmojiSelectorButton } from './EmojiSelectorButton';

interface InteractionRowQuickAddProps {
  /** Offered first; the user's frequent emojis fill the places that are left. */
  emojiIds: readonly string[];
  numToShow?: number;
  size?: number;
  style?: StyleProp<ViewStyle>;
  onAddEmoji: (chosen: { emojiId: string }) => void;
}

/** A few faint emojis, to react with one tap. */
export const InteractionRowQuickAdd = observer(function InteractionRowQuickAdd(
  props: InteractionRowQuickAddProps,
) {
  const { emojiIds, numToShow = 3, size = InteractionSize, style, onAddEmoji } = props;
  const shown = uniq(compact([...emojiIds, ...EmojiStore.FrequentEmojiIds])).slice(0, numToShow);
  if (shown.length === 0) return null;

  const handlePress = ({ emojiId }: ChosenEmoji) => {
    // The summary takes their place: a second tap would take the reaction back, or open what lies there now.
    noteSceneChange();
    AnimationTools.LayoutDefault();
    onAddEmoji({ emojiId });
  };

  return (
    <View style={[StyleConstants.Row, style]}>
      {shown.map((emojiId, place) => (
        <EmojiSelectorButton
          key={emojiId}
          emojiId={emojiId}
          label={`Quick reaction ${EmojiStore.NameOf(emojiId) ?? place + 1}`}
          size={size}
          isFlexed={false}
          hitSlop={StyleConstants.DefaultVerticalHitSlop}
          style={styles.emoji}
          onPress={handlePress}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ emoji: { width: 28, opacity: 0.5 } });
