/*
 * Shows a player's pitches in the strike zone beside two rows of filters, with the count and
 * average speed of what is left. Two pieces of state, the chosen result and the chosen type,
 * narrow the full list together, and zone, count and average all derive from that narrowed list on
 * each render. The replay hook also works on the narrowed list and hands its props to the zone.
 */
import { compact, mean, uniq } from 'es-toolkit';
import { useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayerChartInfo } from '@/api/records/performanceCharts';
import type { PitchRecord } from '@/api/records/playDetails';
import { AppConfig } from '@/core/AppConfig';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { StringTools } from '@/core/tools/StringTools';
import { BaseballStrikezoneDisplay } from '@/shared/visuals/baseball/BaseballStrikezoneDisplay';
import { useArcReplay } from '@/shared/visuals/baseball/useArcReplay';
import { ChartChoice } from '@/shared/visuals/ChartChoice';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface PlayerPitchChartProps {
  info: PlayerChartInfo;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shared by both filters as the start value and as the value that a second press returns to. Its
 * value is compared with pitch types too, so no type may be called the same.
 */
const All = { value: 'all', label: 'All' };

/**
 * The flag names the pitch field that must be true. All has none, and so lets every pitch through.
 */
const ResultOptions: { value: string; label: string; flag?: keyof PitchRecord }[] = [
  All,
  { value: 'strikes', label: 'Strikes', flag: 'isStrike' },
  { value: 'balls', label: 'Balls', flag: 'isBall' },
  { value: 'inplay', label: 'In play', flag: 'isInPlay' },
];

/** A player's pitches of one game in the strike zone, by result and by type. */
export function PlayerPitchChart({ info, style }: PlayerPitchChartProps) {
  const { strikezone, hotColdZoneMap, batSide } = info;
  const { gray0Border } = useContext(ThemeContext);
  const [selectedResultValue, setResult] = useState(All.value);
  const [selectedPitchValue, setType] = useState(All.value);

  // A missing list counts as empty, so the chart still draws, with 0 pitches.
  const thrown = info.pitches ?? [];
  const flag = ResultOptions.find(({ value }) => value === selectedResultValue)?.flag;
  // Both filters must hold: with Strikes and one type chosen, a ball of that type and a strike of
  // another are both left out.
  const pitches = thrown.filter(
    (pitch) =>
      (selectedPitchValue === All.value || pitch.type === selectedPitchValue) && (!flag || pitch[flag]),
  );
  // Taken from all the pitches and not from the filtered ones, so that the type buttons stay put
  // while a result is chosen. Pitches without a type get no button and show only under All.
  const types = uniq(compact(thrown.map((pitch) => pitch.type)));
  const pitchOptions = [All, ...types.map((value) => ({ value, label: value }))];
  // Drops missing speeds, and 0 as well, which would pull the average down: 90, 92 and none give
  // 182 / 2 = 91.0, not 60.7.
  const speeds = compact(pitches.map(({ speed }) => speed));
  // The mean of an empty list is NaN, so a selection without speeds shows 0.
  const averageSpeed = speeds.length > 0 ? mean(speeds).toFixed(1) : 0;
  const noun = StringTools.Pluralize({ count: pitches.length, label: 'pitch', pluralLabel: 'pitches' });
  // Gets the filtered pitches, so a pressed pitch rests while a filter hides it and is selected
  // again once it is back.
  const replay = useArcReplay(pitches);
  // The key remounts the strike zone when another type is chosen, dropping whatever state it
  // holds, whereas a change of result only updates it. The replay's props are spread after the
  // pitches and would win over an equal name set before them.
  return (
    <View style={style}>
      <KivoTextHeader style={styles.header}>Pitch chart</KivoTextHeader>
      <View style={[styles.row, gray0Border]}>
        <BaseballStrikezoneDisplay
          key={selectedPitchValue}
          strikezone={strikezone}
          hotColdZoneMap={hotColdZoneMap}
          batSide={batSide}
          pitches={pitches}
          {...replay}
          cascadeAnimation={false}
          hidePitchNumbers
          style={styles.zone}
        />
        <View style={[styles.controls, { maxWidth: AppConfig.IsWeb ? 400 : 170 }]}>
          <Filter options={ResultOptions} chosen={selectedResultValue} onChoose={setResult} />
          <Filter options={pitchOptions} chosen={selectedPitchValue} onChoose={setType} type="label" />
          <View style={styles.summary}>
            <KivoText type="timestamp" color="secondary">{`${pitches.length} ${noun}`}</KivoText>
            <KivoText type="timestamp" color="secondary">{`${averageSpeed} mph avg`}</KivoText>
          </View>
        </View>
      </View>
    </View>
  );
}

interface FilterProps {
  options: readonly (typeof All)[];
  chosen: string;
  /**
   * Gets the value to store, already set back to all where needed, so the parent can pass its
   * state setter directly.
   */
  onChoose: (value: string) => void;
  type?: TextType;
}

/** A press on the chosen option goes back to all. */
function Filter({ options, chosen, onChoose, type }: FilterProps) {
  const toggle = (value: string) => {
    HapticFeedbackTools.LightImpact();
    // With Strikes on, another press on it stores all; a press on All while it is on stores all
    // again and changes nothing.
    onChoose(value === chosen ? All.value : value);
  };
  return (
    <View style={styles.filter}>
      {options.map(({ value, label }) => (
        <ChartChoice
          key={value}
          text={label}
          size="sm"
          type={type}
          isOn={value === chosen}
          onPress={() => toggle(value)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: 6, marginLeft: StyleConstants.ScreenPadding },
  row: {
    flexDirection: 'row',
    paddingHorizontal: StyleConstants.ScreenPadding,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  zone: { flexGrow: 1, flexShrink: 0, flexBasis: 0, maxWidth: '100%', height: 280, zIndex: 3 },
  controls: { flex: 1, justifyContent: 'center', gap: 16, padding: 8 },
  filter: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  summary: { alignItems: 'center', gap: 4 },
});
