/*
 * Draws one entry of a tag search, either as a plain heading for a category or as a pressable row
 * with icon, texts and checkbox. The row holds no selection of its own: a press reports the name
 * and the tag, and the tick follows from what the caller passes in.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ToastStore } from '@/core/stores/ToastStore';
import { TagIcon } from '@/shared/entities/TagIcon';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Checkbox } from '@/ui/inputs/Checkbox';
import type { SuggestionProps } from '@/ui/inputs/searches';
import { KivoText } from '@/ui/text/KivoText';
import { StyleCache } from '@/ui/theme/StyleCache';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface TagSuggestionProps extends SuggestionProps<'tag'> {
  style?: StyleProp<ViewStyle>;
}

/** A tag that was found, or the heading of those that follow. */
export function TagSuggestion({
  suggestion,
  isSelected,
  isCheckbox = true,
  onChoose,
  style,
}: TagSuggestionProps) {
  const { type, label, name = '', description, hasBeenAdded } = suggestion;
  // A heading is returned without a press handler, so it cannot be chosen.
  if (type === 'category') {
    return (
      <KivoText type="flair" color="secondary" bold style={[styles.category, style]}>
        {label}
      </KivoText>
    );
  }
  // A tag that was added earlier appears ticked even when `isSelected` is false, and pressing it
  // gives a message without calling `onChoose`.
  const choose = () =>
    hasBeenAdded ? ToastStore.Success({ message: 'Tag already added' }) : onChoose(name, suggestion);
  return (
    <KivoTouchable role="button" hitSlop={null} onPress={choose} style={[styles.row, style]}>
      <TagIcon tag={suggestion} size={16} style={StyleCache.Get({ size: 32, circle: true })} />
      <View style={styles.texts}>
        <KivoText bold>{name}</KivoText>
        {description ? (
          <KivoText type="fine" color="secondary" numberOfLines={null}>
            {description}
          </KivoText>
        ) : null}
      </View>
      {isCheckbox && <Checkbox isSelected={isSelected || hasBeenAdded} />}
    </KivoTouchable>
  );
}

/**
 * The row has a minimum height and not a fixed one, because the description may run over several
 * lines.
 */
const styles = StyleSheet.create({
  category: { ...StyleConstants.ItemPadding, paddingVertical: StyleConstants.VerticalItemPadding / 2 },
  row: { ...StyleConstants.Row, minHeight: 44, gap: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  texts: { flex: 1 },
});
