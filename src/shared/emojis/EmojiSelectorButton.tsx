import { memo } from 'react';
import { type Insets, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Emoji } from '@/constants/Emojis';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';

export interface ChosenEmoji {
  emojiId: string;
  /** Missing where no more than the id was at hand, as among an item's reactions. */
  emoji?: Emoji;
}

type EmojiSelectorButtonProps = ({ emoji: Emoji; emojiId?: string } | ChosenEmoji) & {
  /** Handed back with the press. */
  index?: number;
  amount?: number;
  isSelected?: boolean;
  /** Takes an equal share of its line. */
  isFlexed?: boolean;
  size?: number;
  /** For screen readers; the emoji's name unless given. */
  label?: string;
  hitSlop?: Insets | null;
  style?: StyleProp<ViewStyle>;
  onPress: (chosen: ChosenEmoji & { index?: number }) => void;
};

/** One emoji to press, with or without a count. */
export const EmojiSelectorButton = memo(function EmojiSelectorButton(props: EmojiSelectorButtonProps) {
  const {
    emoji,
    index,
    amount,
    isSelected,
    isFlexed = true,
    size = 30,
    label,
    hitSlop,
    style,
    onPress,
  } = props;
  const emojiId = props.emojiId ?? emoji?.id ?? '';
  return (
    <KivoTouchable
      aria-label={label ?? emoji?.name.replaceAll('_', ' ')}
      aria-selected={isSelected}
      hitSlop={hitSlop}
      style={[styles.cell, isFlexed && styles.flexed, style]}
      onPress={() => void onPress({ emoji, emojiId, index })}
    >
      <KivoImage emojiId={emojiId} size={size} />
      {amount ? (
        <KivoText type="label" color={isSelected ? 'onPrimary' : 'secondary'} bold={isSelected}>
          {amount}
        </KivoText>
      ) : null}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  cell: { height: 32, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  flexed: { flex: 1 },
});
