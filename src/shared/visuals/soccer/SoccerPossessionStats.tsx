/*
 * Draws a row of labelled figures for the possession behind a play, or nothing when that
 * possession lists no contributors. The figures come from the caller's `stats` if given, else from
 * the play, and each goes to a `ChartStatValue`.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PossessionStat } from '@/api/records/playDetails';
import type { PlayModel } from '@/models/sports/PlayModel';
import { ChartStatValue } from '@/shared/stats/ChartStatValue';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface SoccerPossessionStatsProps {
  play: PlayModel;
  /** In place of the play's own. */
  stats?: readonly PossessionStat[];
  showTitle?: boolean;
  headerLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** The figures of the possession that led to a play. */
export const SoccerPossessionStats = observer(function SoccerPossessionStats(
  props: SoccerPossessionStatsProps,
) {
  // The contributors decide whether anything shows, even when the caller passes its own `stats`.
  // An empty `stats` array still replaces the play's figures, because `??` falls back on null and
  // undefined alone; an empty `headerLabel` does give way to the default.
  const possession = props.play.additionalInfo?.possessionStats;
  if (!possession?.contributors?.length) return null;
  return (
    <View style={props.style}>
      {props.showTitle && (
        <KivoTextHeader type="label" style={styles.title}>
          {props.headerLabel || 'Possession stats'}
        </KivoTextHeader>
      )}
      <View style={StyleConstants.Row}>
        {(props.stats ?? possession.stats)?.map((stat) => (
          <ChartStatValue key={stat.label} value={stat.value} stat={stat} type="comment" />
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({ title: { marginBottom: 2 } });
