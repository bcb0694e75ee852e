/*
 * Draws the price history of one side as a filled line, beside a column with that outcome's key
 * and a percentage. probabilityChart picks the side and works out the paths; this component gives
 * it the width that is left, chooses the colour and turns a scrubbed point into the number shown.
 */
import { useContext, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rect, Svg } from 'react-native-svg';
import type { MarketOutcome, ProbabilityPoint } from '@/api/records/predictions';
import { ChartAreaFill } from '@/ui/charts/ChartAreaFill';
import { ChartScrubber } from '@/ui/charts/ChartScrubber';
import { KivoText } from '@/ui/text/KivoText';
import { ColorTools } from '@/ui/theme/ColorTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ProbabilityChartHeight, probabilityChart } from './probabilityChart';

interface PredictionTrendlineProps {
  /** Of its holder, whose padding is taken off. */
  width: number;
  widthPadding?: number;
  probabilityHistory?: readonly ProbabilityPoint[];
  /** Side A is the second. */
  outcomes?: readonly MarketOutcome[];
  forceShowOutcomeA?: boolean;
}

const ColumnWidth = 52;
const Gap = 6;
const LeastContrast = 30;

/** How the leading outcome's chance has moved. A finger on the line reads an earlier one. */
export function PredictionTrendline(props: PredictionTrendlineProps) {
  const {
    widthPadding = 2 * StyleConstants.ScreenPadding,
    probabilityHistory,
    outcomes,
    forceShowOutcomeA,
  } = props;
  const { backgroundColor, primaryColor } = useContext(ThemeContext);
  // Null means that nothing is being scrubbed, and the last point is read instead. The y is a
  // chance from 0 to 1, not a height on the screen.
  const [scrubPoint, setScrubPoint] = useState<{ y: number } | null>(null);
  // A holder of 390 with a widthPadding of 32 leaves 390 - 32 - 52 - 6 = 300 for the line.
  const width = props.width - widthPadding - ColumnWidth - Gap;
  // Scrubbing redraws this component, and the memo keeps the paths from being built anew each
  // time. As a hook it has to run before the early returns, even while the width is still
  // negative.
  const chart = useMemo(
    () => probabilityChart(probabilityHistory ?? [], width, forceShowOutcomeA),
    [probabilityHistory, width, forceShowOutcomeA],
  );
  // Tested before the width, so that a market without a chart doesn't hold a row open.
  if (!chart) return null;
  // Its place, until the holder is measured.
  if (width <= 0) return <View style={styles.row} />;

  const { points, isSideA, areaPath, linePath } = chart;
  const leader = outcomes?.[isSideA ? 1 : 0];
  const own = leader?.backgroundColor;
  // The outcome's colour is used only if its score against the background reaches LeastContrast. A
  // lower score, or no colour at all, gives the theme's primary colour.
  const color =
    own && ColorTools.GetColorSimilarity(backgroundColor, own) >= LeastContrast ? own : primaryColor;
  const text = { color: ColorTools.GetReadable(color, backgroundColor) };
  const size = { width, height: ProbabilityChartHeight };
  // A chart has at least two points, so the last one exists. A y of 0.625 reads as 63%.
  return (
    <View style={styles.row}>
      <ChartScrubber {...size} dataPoints={points} onScrubChange={setScrubPoint}>
        <Svg aria-hidden {...size}>
          <Rect {...size} fill="transparent" />
          <ChartAreaFill gradientId="areaGradient" color={color} areaPath={areaPath} linePath={linePath} />
        </Svg>
      </ChartScrubber>
      <View style={styles.column}>
        <KivoText type="timestamp" bold style={text}>
          {leader?.key}
        </KivoText>
        <KivoText type="heading4" bold style={text}>
          {Math.round(100 * (scrubPoint ?? points[points.length - 1]).y)}%
        </KivoText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: ProbabilityChartHeight, marginTop: 12, gap: Gap },
  column: { width: ColumnWidth, alignItems: 'flex-end' },
});
