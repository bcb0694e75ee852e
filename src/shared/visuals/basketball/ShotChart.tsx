/*
 * Draws a half court sized from the window and lays shots on it in layers. The list goes through
 * `selectShots` here for makes or assists and again in `ShotChartMisses` for misses, with the same
 * filter. The marker layers and the pulse share one set of court measures, so their positions
 * agree.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ShotRecord } from '@/api/records/boxScores';
import type { Id } from '@/api/records/common';
import type { TeamRecord } from '@/api/records/stats';
import { WindowStore } from '@/core/stores/WindowStore';
import { isSameId } from '@/core/tools/isSameId';
import { KivoImage } from '@/ui/images/KivoImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { type Court, placeShot, type ShotFilter, selectShots } from './court';
import { PulseIndicator, PulseSize } from './PulseIndicator';
import { ShotChartMisses } from './ShotChartMisses';
import { ShotChartShot } from './ShotChartShot';

interface ShotChartProps extends Partial<ShotFilter> {
  shots: readonly ShotRecord[];
  showMakes?: boolean;
  showMisses?: boolean;
  /** Assists in place of makes and misses. */
  showAssists?: boolean;
  /** Its logo lies on the court, where `teamImageStyle` puts it. */
  team?: TeamRecord | null;
  teamImageStyle?: StyleProp<ViewStyle>;
  /** The shot that pulses, whatever the filters hide. */
  shotHighlight?: ShotRecord | null;
  /** The play in view: its marker does not open it again. */
  shotHighlightId?: Id | null;
  /** The window's width over the court's. */
  ratio?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * A list of 39 shots still gets large markers, one of 40 gets small ones.
 */
const CrowdedFrom = 40;

/** A half court with shots on it. A made one opens its play. */
export const ShotChart = observer(function ShotChart(props: ShotChartProps) {
  const { shots, showMakes, showMisses, showAssists = false, shotHighlight, ratio = 1.7 } = props;
  const { period, teamId, overtimePeriod = 5 } = props;
  // With `overtimePeriod` at 5, a shot from period 6 counts as period 5 and shows when 5 is
  // picked.
  const filter = { period, teamId, overtimePeriod };
  // A window 390 wide at the ratio 1.7 gives a court of 230 by 216: the width is rounded up, the
  // height down.
  const width = Math.ceil(WindowStore.Width / ratio);
  const height = Math.floor((width * 33) / 35);
  // The size goes by the whole list, not by what the filter leaves, so markers keep their size
  // when a period or team is picked.
  const court: Court = { courtWidth: width, courtHeight: height, isLarge: shots.length < CrowdedFrom };
  // An assist must also be flagged as made to appear. With neither makes nor assists asked for,
  // the empty list leaves this layer bare.
  const made = selectShots(showMakes || showAssists ? shots : [], filter).filter(
    ({ isMadeShot, isAssist }) => isMadeShot && Boolean(isAssist) === showAssists,
  );
  // Later children lie over earlier ones, so misses stay beneath makes, and the pulse rises above
  // both by its `zIndex`.
  return (
    <View testID="shot-chart" style={[styles.court, { width, height }, props.style]}>
      <KivoImage source="assets/sports/nba/halfcourt.png" width={width} height={height} />
      <TeamImage team={props.team} size={24} style={[styles.logo, props.teamImageStyle]} />
      {showMisses && !showAssists && <ShotChartMisses shots={shots} {...filter} {...court} />}
      {made.map((shot) => (
        <ShotChartShot
          key={shot.id}
          shot={shot}
          isDisabled={isSameId(shot.id, props.shotHighlightId)}
          {...court}
        />
      ))}
      {shotHighlight && (
        <PulseIndicator
          type={shotHighlight.isMadeShot ? 'blue' : 'error'}
          style={styles.pulse}
          {...placeShot(shotHighlight, court, PulseSize)}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  court: { flexShrink: 0, overflow: 'hidden' },
  logo: { position: 'absolute', pointerEvents: 'none' },
  pulse: { zIndex: 2 },
});
