/*
 * Draws one stat as a pressable cell of label, value and rank, and hands the stat back when
 * pressed. The rank decides the rest: without one the cell is disabled and shows a muted "N/A". A
 * rank on the podium also gets a trophy in its colour.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { StatEntry } from '@/api/records/stats';
import { RankToColor } from '@/constants/ProfileDisplay';
import { StringTools } from '@/core/tools/StringTools';
import { isOnPodium } from '@/shared/stats/RankedItem';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

export interface SeasonStatDetailProps {
  stat: StatEntry;
  /** Without a game a rank means nothing. */
  numGames?: number;
  /**
   * Size of the value; heading3 if left out.
   */
  type?: TextType;
  rankType?: TextType;
  /**
   * Gets the stat itself, so one handler can serve a whole list of cells.
   */
  onPress: (stat: StatEntry) => unknown;
  style?: StyleProp<ViewStyle>;
}

/** One figure of a season, over its rank in the league. */
export function SeasonStatDetail(props: SeasonStatDetailProps) {
  const { stat, numGames, type = 'heading3', rankType = 'label', onPress, style } = props;
  // With 0 or unknown games a stat ranked 3 shows "N/A" and can't be pressed; from one game on it
  // shows its ordinal.
  const rank = numGames ? stat.rank : undefined;
  return (
    <KivoTouchable
      isDisabled={!rank}
      hitSlop={null}
      onPress={() => onPress(stat)}
      style={[styles.cell, style]}
    >
      <KivoText type="statLabel" color="secondary">
        {stat.label}
      </KivoText>
      <KivoText type={type} bold>
        {stat.value}
      </KivoText>
      <View style={styles.rank}>
        {isOnPodium(rank) && <Icon name="trophy" size={10} fill={RankToColor[Number(rank)]} />}
        <KivoText type={rankType} color={rank ? 'primary' : 'secondary'} bold={Boolean(rank)}>
          {rank ? StringTools.GetNumberWithOrdinal(rank) : 'N/A'}
        </KivoText>
      </View>
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center' },
  rank: { ...StyleConstants.Row, gap: 3 },
});
