import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StringTools } from '@/core/tools/StringTools';
import { isOnPodium, RankedItem } from '@/shared/stats/RankedItem';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface PlacingRowProps {
  rank: number;
  amount: number;
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
  /** Where it was reached. */
  children: ReactNode;
}

/** A place that a person reached, with the karma that it took. The podium is no higher than the rest. */
export function PlacingRow({ rank, amount, onPress, style, children }: PlacingRowProps) {
  return (
    <RankedItem
      rank={StringTools.GetNumberWithOrdinal(rank)}
      rankValue={rank}
      onPress={onPress}
      rankStyle={isOnPodium(rank) ? styles.rankAfterCup : styles.rank}
      style={[styles.row, style]}
    >
      <View style={styles.middle}>{children}</View>
      <KivoText bold>{StringTools.AddCommaToInteger(amount)}</KivoText>
    </RankedItem>
  );
}

const styles = StyleSheet.create({
  row: { height: 48 },
  // What follows stands in one column, with a cup or without.
  rank: { minWidth: 66 },
  rankAfterCup: { minWidth: 38 },
  middle: { ...StyleConstants.Row, flex: 1, gap: 8, marginLeft: 8, marginRight: 6 },
});
