/*
 * Draws one stat as a touchable cell, with an optional emoji beside the value and the label
 * beneath. The caller supplies text that is already formatted.
 */
import { StyleSheet, View } from 'react-native';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

export interface UserStat {
  /**
   * Shown as it is, so abbreviating a number is up to the caller.
   */
  display: string;
  label: string;
  emojiId?: string;
  onPress: () => unknown;
  isDisabled?: boolean;
}

export function UserStatDisplayItem({ display, label, emojiId, onPress, isDisabled }: UserStat) {
  return (
    <KivoTouchable hitSlop={null} isDisabled={isDisabled} onPress={() => void onPress()} style={styles.cell}>
      <View style={styles.amount}>
        {emojiId ? <KivoImage emojiId={emojiId} size={24} /> : null}
        <KivoText type="heading4" bold style={styles.display}>
          {display}
        </KivoText>
      </View>
      <KivoText type="timestamp" color="secondary" centered numberOfLines={null}>
        {label}
      </KivoText>
    </KivoTouchable>
  );
}

/**
 * Three cells take 99.99% of the row, so a fourth wraps. `flexShrink` lets a long value give way
 * beside its emoji.
 */
const styles = StyleSheet.create({
  cell: { width: '33.33%', gap: 2, paddingHorizontal: 8 },
  amount: { ...StyleConstants.Row, justifyContent: 'center', gap: 8 },
  display: { flexShrink: 1, fontSize: 21, lineHeight: 24 },
});
