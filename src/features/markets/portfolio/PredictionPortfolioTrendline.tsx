/*
 * Draws the profit history as a filled line that changes colour at zero, with a scrubber over it.
 * profitChart does the geometry, and the same two paths are drawn once in green and once in grey,
 * each clipped to its side of the zero line. The scrubber works on the same points and reports the
 * value under the finger to the owner.
 */
import { observer } from 'mobx-react';
import { useContext, useId } from 'react';
import { ClipPath, Line, Rect, Svg } from 'react-native-svg';
import type { PortfolioPerformance } from '@/api/records/predictions';
import { MomentTools } from '@/core/tools/MomentTools';
import { ChartAreaFill } from '@/ui/charts/ChartAreaFill';
import { ChartScrubber } from '@/ui/charts/ChartScrubber';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ProfitChartHeight, profitChart } from './profitChart';

interface PortfolioTrendlineProps {
  history: PortfolioPerformance['history'];
  /**
   * May be zero or negative before the owner has been laid out; profitChart then gives null.
   */
  width: number;
  timeframe: string;
  /** With the value under the finger, and with null when it is lifted. */
  onScrub: (value: number | null) => void;
}

/** Green above zero and grey below it: a loss is never red. */
export const PredictionPortfolioTrendline = observer(function PredictionPortfolioTrendline(
  props: PortfolioTrendlineProps,
) {
  const { history, width, timeframe, onScrub } = props;
  const { green, secondaryTextColor, gray1 } = useContext(ThemeContext);
  // In a browser an id counts for the whole page.
  const id = useId();
  // Computed after the hooks, since the early return for a missing chart must not change how many
  // of them run.
  const chart = profitChart(history, width);
  if (!chart) return null;

  // The points carry the time and value along with x, so the index the scrubber gives its label
  // finds the matching time.
  const { points, zeroY, hasGain, hasLoss, areaPath, linePath } = chart;
  const size = { width, height: ProfitChartHeight };
  // The clips meet at zeroY. For values of -10 and 20 that is about 51.1 of 80, so green gets the
  // upper 51.1 and grey the lower 28.9. Without a gain the grey is left unclipped, so a flat line
  // at zero isn't cut along its middle.
  const [above, below] = [`clipAboveZero${id}`, `clipBelowZero${id}`];
  return (
    <ChartScrubber
      {...size}
      dataPoints={points}
      onScrubChange={(point) => onScrub(point?.v ?? null)}
      scrubOverlayLabel={(index) => MomentTools.GetChartTimestampDisplay(points[index].t, timeframe === '1d')}
      scrubOverlayTopOffset={-2}
    >
      <Svg aria-hidden {...size}>
        <ClipPath id={above}>
          <Rect width={width} height={zeroY} />
        </ClipPath>
        <ClipPath id={below}>
          <Rect y={zeroY} width={width} height={ProfitChartHeight - zeroY} />
        </ClipPath>
        <Rect {...size} fill="transparent" />
        {hasGain && (
          <ChartAreaFill
            areaPath={areaPath}
            linePath={linePath}
            gradientId="gradientPositive"
            color={green}
            startOpacity={0.4}
            endOpacity={0.05}
            clipPath={`url(#${above})`}
          />
        )}
        <ChartAreaFill
          areaPath={areaPath}
          linePath={linePath}
          gradientId="gradientNegative"
          color={secondaryTextColor}
          startOpacity={0.05}
          endOpacity={0.4}
          clipPath={hasGain ? `url(#${below})` : undefined}
        />
        {hasGain && hasLoss && <Line x2={width} y1={zeroY} y2={zeroY} stroke={gray1} strokeDasharray="4,3" />}
      </Svg>
    </ChartScrubber>
  );
});
