/*
 * Feeds a play's expanded info to the shot chart, and marks the play's own shot by passing the
 * play's id as the highlight.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayerShotChart } from '@/shared/visuals/basketball/PlayerShotChart';

/** The shot among its shooter's others. */
export const PlayerShotChartForPlay = observer(function PlayerShotChartForPlay({
  play,
}: {
  play: PlayModel;
}) {
  // The fallback object covers a play whose details have not been loaded.
  const { shots, shotHighlight } = play.expandedInfo ?? {};
  // No chart is drawn for a missing or empty list.
  if (!shots?.length) return null;
  return (
    <PlayerShotChart
      shots={shots}
      shotHighlight={shotHighlight}
      shotHighlightId={play.id}
      sport={play.sport}
      hideAssists
      style={styles.chart}
    />
  );
});

const styles = StyleSheet.create({ chart: { marginBottom: 8 } });
