/*
 * Holds the filter of a shot chart and draws the chart next to the buttons that change it. The
 * shots go to `ShotChart` unfiltered, along with the chosen period and the three switches. The
 * periods on offer come from the sport and the latest period that has a shot, so a game in
 * overtime can gain a button. Makes and misses can be on together, but the assists take their
 * place.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ShotRecord } from '@/api/records/boxScores';
import type { Id } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { ChartChoice } from '@/shared/visuals/ChartChoice';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { ShotChart } from './ShotChart';
import { shotPeriods } from './shotPeriods';

interface PlayerShotChartProps {
  shots?: readonly ShotRecord[] | null;
  /** The shot that pulses. */
  shotHighlight?: ShotRecord | null;
  /** The play in view: its marker does not open it again. */
  shotHighlightId?: Id | null;
  sport?: SportTypes;
  /**
   * Removes the button alone. The switch starts off, so the assists then stay hidden.
   */
  hideAssists?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A period of null means that none is picked out. The cast lets the state take a number later, as
 * its type is inferred from this object.
 */
const Everything = { period: null as number | null, showMakes: true, showMisses: true, showAssists: false };

/** The shots of one player or team on a half court, beside the buttons that choose among them. */
export const PlayerShotChart = observer(function PlayerShotChart(props: PlayerShotChartProps) {
  const { shots, shotHighlight, shotHighlightId, sport, hideAssists, style } = props;
  const [shown, setShown] = useState(Everything);
  // Comes after the hooks, which must run on every render, and before `Math.max`, which would give
  // -Infinity for an empty list.
  if (!shots?.length) return null;

  // The latest period decides about overtime: a shot in period 4 adds "OT" for `NCAAM`, which has
  // two halves, but not for `NBA`.
  const { periods, overtimePeriod } = shotPeriods(sport, Math.max(...shots.map(({ period }) => period)));

  // Merges a change into the filter, so that a new period keeps the switches as they are. A press
  // on the period already chosen does not get here, and so gives no haptic tap.
  const show = (change: Partial<typeof shown>) => {
    HapticFeedbackTools.LightImpact();
    setShown({ ...shown, ...change });
  };
  const toggle = (text: string, name: 'showMakes' | 'showMisses') => {
    // While the assists show, both buttons read as off whatever their switches say. A press then
    // turns its own switch on and the assists off, and the other switch returns as it was: with
    // the misses off before, "Makes" brings back the makes alone.
    const isOn = shown[name] && !shown.showAssists;
    return (
      <ChartChoice text={text} isOn={isOn} onPress={() => show({ [name]: !isOn, showAssists: false })} />
    );
  };

  return (
    <View style={style}>
      <KivoTextHeader style={styles.header}>Shot chart</KivoTextHeader>
      <View style={[styles.row, ThemeStore.Borders.Gray0]}>
        <ShotChart
          shots={shots}
          overtimePeriod={overtimePeriod}
          shotHighlight={shotHighlight}
          shotHighlightId={shotHighlightId}
          {...shown}
        />
        <View style={styles.controls}>
          <View style={styles.periods}>
            {periods.map(({ period, text }) => (
              <ChartChoice
                key={text}
                text={text}
                isOn={period === shown.period}
                onPress={() => period !== shown.period && show({ period })}
              />
            ))}
          </View>
          {toggle('Makes', 'showMakes')}
          {toggle('Misses', 'showMisses')}
          {!hideAssists && (
            <ChartChoice
              text="Assists"
              isOn={shown.showAssists}
              onPress={() => show({ showAssists: !shown.showAssists })}
            />
          )}
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { marginBottom: 6, marginLeft: StyleConstants.ScreenPadding },
  row: { flexDirection: 'row', borderTopWidth: 1, borderBottomWidth: 1 },
  controls: { flex: 1, flexShrink: 0, alignItems: 'center', paddingTop: 14, paddingHorizontal: 8 },
  periods: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginBottom: 16,
  },
});
