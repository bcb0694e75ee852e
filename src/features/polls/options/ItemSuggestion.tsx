import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PlayerDetails } from '@/shared/people/PlayerDetails';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { Checkbox } from '@/ui/inputs/Checkbox';
import type { SuggestionProps } from '@/ui/inputs/searches';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface ItemSuggestionProps extends SuggestionProps<'poll'> {
  /** Hides the checkbox. */
  showFollowButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** An option that a search has found. */
export function ItemSuggestion(props: ItemSuggestionProps) {
  const { suggestion, onChoose, isSelected, isCheckbox, showFollowButton, style } = props;
  const { avatarSource, name, label, details } = suggestion;
  return (
    <KivoTouchable
      hitSlop={null}
      style={[styles.row, style]}
      onPress={() => onChoose(`@${label}`, suggestion)}
    >
      {avatarSource ? <KivoImage source={avatarSource} size={32} /> : null}
      <View style={styles.texts}>
        <KivoText bold numberOfLines={null}>
          {name || label}
        </KivoText>
        <PlayerDetails details={details} />
      </View>
      {isCheckbox && !showFollowButton && <Checkbox isSelected={isSelected} />}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, ...StyleConstants.ItemPadding, minHeight: 32, gap: 8 },
  texts: { flex: 1 },
});
