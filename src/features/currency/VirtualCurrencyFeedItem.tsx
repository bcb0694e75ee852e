/*
 * Draws one transaction as a row with its amount, its text and time, and an emoji if it has one.
 * The extra info of the transaction decides where a press leads, and whether the row can be
 * pressed at all.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { CurrencyTransaction } from '@/api/records/currency';
import { StringTools } from '@/core/tools/StringTools';
import { Navigation } from '@/navigation/Navigation';
import { openTarget } from '@/shared/activity/openTarget';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface VirtualCurrencyFeedItemProps {
  item: CurrencyTransaction;
  style?: StyleProp<ViewStyle>;
}

/** One change of the balance. A press leads to what caused it. */
export function VirtualCurrencyFeedItem({ item, style }: VirtualCurrencyFeedItemProps) {
  // The game and the emoji are taken out, and the remainder is the target for `openTarget`.
  // Without extra info everything is undefined, which leaves the row disabled.
  const { gameId, sport, emojiId, ...target } = item.additionalInfo ?? {};
  // Zero is no gain: it gets neither the plus sign nor the green.
  const isGain = item.value > 0;

  const open = () => {
    // The game screen needs both values, and a game goes before any other target.
    if (gameId && sport) Navigation.Game.Push({ gameId, sport });
    else openTarget(target);
  };

  return (
    <KivoTouchable
      onPress={open}
      disabled={!(gameId || target.path || target.targetModal)}
      hitSlop={null}
      style={[styles.row, style]}
    >
      <KivoText color={isGain ? 'green' : null} bold style={styles.amount}>
        {(isGain ? '+' : '') + StringTools.GetNumberAbbreviation(item.value)}
      </KivoText>
      <KivoText numberOfLines={null} style={styles.text}>
        {item.display} <Timestamp timestamp={item.transactedAt} shorthand preText=" " />
      </KivoText>
      {emojiId ? <KivoImage emojiId={emojiId} size={24} /> : null}
    </KivoTouchable>
  );
}

/**
 * The minimum width lines up the texts behind short amounts, while a longer amount can still widen
 * its column. The height of 36 is also what the list reckons with for a transaction.
 */
const styles = StyleSheet.create({
  row: {
    ...StyleConstants.Row,
    minHeight: 36,
    gap: 8,
    paddingHorizontal: StyleConstants.ScreenPadding,
    paddingBottom: 8,
  },
  amount: { minWidth: 48 },
  text: { flex: 1 },
});
