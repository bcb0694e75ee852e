/*
 * Draws a row of Rank items from one record of rankings, from the shortest span of time to the
 * longest. Spans ties each field to its label and to the type that a press reports, so a new span
 * needs only an entry there. The row either wraps freely or, as a panel, forms one bordered
 * capsule.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { EntityRankings } from '@/api/records/stats';
import { RankingTypes } from '@/constants/SharedConstants';
import type { TextType } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { Rank } from './Rank';

interface RankingsProps {
  rankings?: EntityRankings | null;
  type?: TextType;
  /**
   * Leaves out spans without a ranking; otherwise they show as dashes.
   */
  hideEmpty?: boolean;
  /** Cells in a capsule, across the whole width. */
  panel?: boolean;
  onRankingPress?: (rankingType: RankingTypes) => unknown;
  style?: StyleProp<ViewStyle>;
}

/**
 * The order here is the order on screen. The const assertion keeps the field names literal, so
 * that they can index the rankings.
 */
const Spans = [
  { field: 'tertiaryRanking', label: '7-day', rankingType: RankingTypes.Tertiary },
  { field: 'secondaryRanking', label: '30-day', rankingType: RankingTypes.Secondary },
  { field: 'primaryRanking', label: 'Season', rankingType: RankingTypes.Primary },
  { field: 'alltimeRanking', label: 'All-time', rankingType: RankingTypes.AllTime },
] as const;

/** Where a player or team stands, over each span of time. */
export const Rankings = observer(function Rankings(props: RankingsProps) {
  const { rankings, type, hideEmpty, panel, onRankingPress, style } = props;
  const { gray1Border, itemBackground } = useContext(ThemeContext);
  // Without hideEmpty even a missing record gives four dashes. With it a missing record leaves
  // nothing, and the component renders null rather than an empty row. The divider goes by the
  // index in this filtered list, so the first visible cell has none, whichever span it is.
  const shown = Spans.filter(({ field }) => !hideEmpty || rankings?.[field]);
  if (shown.length === 0) return null;
  return (
    <View style={[panel ? [styles.panel, gray1Border, itemBackground] : styles.row, style]}>
      {shown.map(({ field, ...span }, index) => (
        <Rank
          key={field}
          {...span}
          ranking={rankings?.[field]}
          type={type}
          onPress={onRankingPress}
          panel={panel}
          showDivider={index > 0}
        />
      ))}
    </View>
  );
});

/**
 * Hidden overflow clips the cells, which have backgrounds of their own, to the capsule's round
 * corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
  panel: { flexDirection: 'row', borderWidth: 1, borderRadius: 18, overflow: 'hidden' },
});
