/*
 * Lists a performance's ranked totals under a heading, then its details under a second one.
 * Nothing is drawn unless the stats are marked active. Both headings come from one local helper
 * and carry the same subheader.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BoxScoreAdvancedStats } from '@/api/records/boxScores';
import type { StatScope } from '@/shared/performances/AdvancedStatTotal';
import { AdvancedStatTotals } from '@/shared/performances/AdvancedStatTotals';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface PlayerBoxScoreAdvancedStatsProps extends StatScope {
  advancedStats?: BoxScoreAdvancedStats | null;
  style?: StyleProp<ViewStyle>;
}

/** A performance's totals with their ranks, and what is remarkable about it. */
export const PlayerBoxScoreAdvancedStats = memo(function PlayerBoxScoreAdvancedStats(
  props: PlayerBoxScoreAdvancedStatsProps,
) {
  // What is left after these two props is the StatScope, which goes on to AdvancedStatTotals
  // whole.
  const { advancedStats, style, ...scope } = props;
  if (!advancedStats?.isActive) return null;
  const { header, subHeader, totals, detailsHeader, details } = advancedStats;

  // The place style is laid over the base one; the second heading uses it for its 20 points of
  // space above.
  const heading = (text?: string, place?: ViewStyle) => (
    <View style={[styles.heading, place]}>
      <KivoTextHeader>{text}</KivoTextHeader>
      {subHeader ? (
        <KivoText type="timestamp" color="secondary">
          {subHeader}
        </KivoText>
      ) : null}
    </View>
  );

  // The first heading depends on there being totals, the second on its own text. Details depend on
  // neither, so without a detailsHeader they follow with no heading. Their display text is the key
  // and has to be unique within the list.
  return (
    <View style={[styles.column, style]}>
      {totals?.length ? (
        <>
          {heading(header)}
          <AdvancedStatTotals totals={totals} {...scope} />
        </>
      ) : null}
      {detailsHeader ? heading(detailsHeader, styles.secondHeading) : null}
      {details?.map(({ display, emojiId }) => (
        <View key={display} style={styles.detail}>
          {emojiId ? <KivoImage emojiId={emojiId} size={16} /> : null}
          <KivoText type="bigBody" numberOfLines={null} style={styles.text}>
            {display}
          </KivoText>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { paddingHorizontal: 8 },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: 4, paddingHorizontal: 8, marginBottom: 4 },
  secondHeading: { marginTop: 20 },
  detail: { ...StyleConstants.Row, gap: 8, paddingHorizontal: 8, paddingVertical: 4 },
  text: { flexShrink: 1 },
});
