/*
 * Draws one tappable row with an emoji's image and name, and hands the chosen text to its host.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { Emoji } from '@/constants/Emojis';
import { InlineTriggers } from '@/constants/SharedConstants';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface CommentEmojiSuggestionProps {
  /**
   * The id finds the image, the name makes the text.
   */
  suggestion: Pick<Emoji, 'id' | 'name'>;
  /**
   * Gets the trigger along with the name, not the name alone.
   */
  onChoose: (text: string) => void;
}

export const CommentEmojiSuggestion = observer(function CommentEmojiSuggestion(
  props: CommentEmojiSuggestionProps,
) {
  const { suggestion, onChoose } = props;
  // One string serves as label, spoken name and chosen text, so what is read is what is handed
  // over.
  const text = `${InlineTriggers.Emoji}${suggestion.name}`;
  return (
    <KivoTouchable
      aria-label={text}
      hitSlop={null}
      style={[styles.row, ThemeStore.LightBottomBorderStyle]}
      onPress={() => onChoose(text)}
    >
      <KivoImage emojiId={suggestion.id} size={24} />
      <KivoText bold style={styles.name}>
        {text}
      </KivoText>
    </KivoTouchable>
  );
});

/**
 * The fixed height keeps rows equal; a long name shrinks rather than pushing past the edge.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: 40, gap: 12, paddingHorizontal: StyleConstants.ScreenPadding },
  name: { flexShrink: 1 },
});
