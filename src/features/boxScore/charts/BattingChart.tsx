/*
 * Plots batted balls on a baseball field, beside controls that choose an inning and switch kinds
 * of result on and off. BattingChart keeps both choices and filters the balls by them; Field turns
 * the grid positions of what is left into pixels and opens a play when its marker is pressed.
 * WithStadium supplies the stadium's drawing, or null, and that decides how the vertical grid is
 * scaled.
 */
import { xor } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BattedBall, BattingChartInfo } from '@/api/records/performanceCharts';
import type { SportTypes } from '@/constants/SharedConstants';
import { WindowStore } from '@/core/stores/WindowStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { placesOf } from '@/core/tools/placesOf';
import { Navigation } from '@/navigation/Navigation';
import { BaseballFieldSvg } from '@/shared/visuals/baseball/field/BaseballFieldSvg';
import { FieldAspect, FieldGrid, halfTurn } from '@/shared/visuals/baseball/field/fieldGrid';
import { WithStadium } from '@/shared/visuals/baseball/field/WithStadium';
import { ChartChoice } from '@/shared/visuals/ChartChoice';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { BattedBallMarker } from './BattedBallMarker';

interface BattingChartProps extends BattingChartInfo {
  sport: SportTypes;
  style?: StyleProp<ViewStyle>;
}

/**
 * Each flag is a field of BattedBall, the key of its control and the value kept in `showTypes`.
 */
const Results = [
  { text: 'Hits', flag: 'isHit' },
  { text: 'Errors', flag: 'isError' },
  { text: 'Outs', flag: 'isOut' },
] as const;

/**
 * Used as Field's left margin and also taken off its width, so the two have to agree.
 */
const { ScreenPadding } = StyleConstants;

/** The plain outline has home plate on its bottom edge: the grid is stretched to put it there. */
const OutlineStretch = 27 / 22;

/** Where a team's batted balls came down, by inning and by result. */
export function BattingChart(props: BattingChartProps) {
  const { sport, gameId, stadiumCacheKey, extraInningsPeriod = 10 } = props;
  // Null stands for all innings.
  const [period, setPeriod] = useState<number | null>(null);
  const [showTypes, setShowTypes] = useState(Results.map(({ flag }) => flag));

  const balls = props.battedBalls ?? [];
  /** All extra innings count as the first of them. */
  const periodOf = (ball: BattedBall) => Math.min(ball.period, extraInningsPeriod);
  // With the usual 10, a ball from inning 12 counts as min(12, 10) = 10 and so brings up the extra
  // choice.
  const hasExtraInnings = balls.some((ball) => periodOf(ball) === extraInningsPeriod);
  // With 10 this asks for 9 places, or 10 - 1 + 1 = 10 once there are extra innings.
  const innings = placesOf(extraInningsPeriod - 1 + Number(hasExtraInnings), 30);
  const periods = [null, ...innings.map((place) => place + 1)];
  // A ball has to pass both choices. With every result switched off the field is empty, and a ball
  // with none of the three flags is not drawn.
  const shown = balls.filter(
    (ball) => showTypes.some((flag) => ball[flag]) && (period === null || periodOf(ball) === period),
  );

  const renderPeriod = (choice: number | null) => {
    const choose = () => {
      // Pressing the chosen inning again gives no haptic tap; unlike a result, an inning cannot be
      // switched off.
      if (choice === period) return;
      HapticFeedbackTools.LightImpact();
      setPeriod(choice);
    };
    // Null becomes "All" and the extra period "EI", whatever its number. The text doubles as the
    // key, so it has to differ between choices.
    const text = choice === extraInningsPeriod ? 'EI' : String(choice ?? 'All');
    return <ChartChoice key={text} text={text} isOn={choice === period} onPress={choose} />;
  };
  const renderResult = ({ text, flag }: (typeof Results)[number]) => {
    const toggle = () => {
      HapticFeedbackTools.LightImpact();
      // `xor` takes the flag out if it is there and adds it if not. It works from the latest
      // flags, so quick presses do not undo each other.
      setShowTypes((flags) => xor(flags, [flag]));
    };
    return <ChartChoice key={flag} text={text} isOn={showTypes.includes(flag)} onPress={toggle} />;
  };

  // The key remounts everything below when the stadium changes, so no drawing is carried over from
  // the former one.
  return (
    <WithStadium key={stadiumCacheKey} stadiumCacheKey={stadiumCacheKey} gameId={gameId} sport={sport}>
      {(svgData) => (
        <View style={props.style}>
          <View style={styles.row}>
            <Field balls={shown} svgData={svgData} sport={sport} />
            <View style={styles.controls}>
              <View style={styles.wrapped}>{periods.map(renderPeriod)}</View>
              {Results.map(renderResult)}
            </View>
          </View>
          <View style={[styles.wrapped, styles.legend]}>
            {props.legendItems?.map(({ text, color }) => (
              <View key={text} style={styles.legendItem}>
                <View style={[styles.dot, { backgroundColor: color }]} />
                <KivoText type="timestamp" color="secondary">
                  {text}
                </KivoText>
              </View>
            ))}
          </View>
        </View>
      )}
    </WithStadium>
  );
}

/**
 * An observer of its own, as it reads the window's width while rendering; BattingChart is not one.
 */
const Field = observer(function Field(props: {
  balls: BattedBall[];
  /**
   * Null means that the plain outline is drawn.
   */
  svgData: string | null;
  sport: SportTypes;
}) {
  const { balls, svgData, sport } = props;
  const { gray1 } = useContext(ThemeContext);
  // On a narrow phone it gives way to the controls.
  const width = Math.floor(Math.min(260 * FieldAspect, WindowStore.Width * 0.7 - ScreenPadding));
  // Follows from the rounded width, so the field keeps its proportions to within a pixel.
  const height = Math.round(width / FieldAspect);
  // With a plain outline 220 high, the grid is 220 * 27 / 22 = 270 high, and a ball at 22/27 of
  // the grid lands at 220, on the bottom edge. A stadium's drawing needs no stretch.
  const gridHeight = svgData ? height : height * OutlineStretch;
  // The half turn is applied to the drawing alone. The markers are its siblings, so their
  // positions count from the top left of the unturned box.
  return (
    <View style={[styles.field, { width, height }]}>
      <View style={[StyleSheet.absoluteFill, halfTurn]}>
        <BaseballFieldSvg
          layoutWidth={width}
          layoutHeight={height}
          fill={gray1}
          showInfield
          svgData={svgData}
        />
      </View>
      {balls.map((ball) => (
        <BattedBallMarker
          key={ball.id}
          ball={ball}
          left={(ball.x / FieldGrid.size) * width}
          top={(ball.y / FieldGrid.size) * gridHeight}
          onPress={() => Navigation.Play.Push({ playId: ball.id, sport })}
        />
      ))}
    </View>
  );
});

/**
 * The 30% of `controls` matches the 0.7 of the window that Field may take at most; widening one
 * means narrowing the other.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  field: { marginLeft: ScreenPadding },
  controls: { width: '30%', alignItems: 'center', marginTop: 48, paddingHorizontal: ScreenPadding },
  wrapped: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  legend: { marginTop: 30, marginHorizontal: ScreenPadding },
  legendItem: { ...StyleConstants.Row, gap: 4, marginHorizontal: 6, marginBottom: 4 },
  dot: { width: 10, height: 10, borderRadius: 5, opacity: 0.8 },
});
