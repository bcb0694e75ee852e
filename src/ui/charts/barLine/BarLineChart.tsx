/*
 * Measures the plot, derives one geometry from its size and both series, and feeds that to the
 * axes, the plot and the tooltip, so that they all agree. A touch is turned into a place within
 * the plot, then into a slot, and the selected slot highlights the drawing and fills the tooltip.
 * Until the first layout there is no geometry: the axes get no ticks, and the plot and labels are
 * left out.
 */
import { useContext, useMemo, useRef, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { BarRecord } from '@/api/records/stats';
import type { IconName } from '@/constants/IconName';
import { useNativeDriver } from '@/ui/AnimationTools';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { usePlayedOnce } from '@/ui/usePlayedOnce';
import { BarLinePlot } from './BarLinePlot';
import { BarLineTooltip } from './BarLineTooltip';
import { barLineGeometry, slotAt, tooltipPlace } from './barLineGeometry';
import { YAxisLabels } from './YAxisLabels';

interface BarLineChartProps {
  /** Read against the right axis. */
  barData?: readonly BarRecord[] | null;
  /** A point for each bar, read against the left axis. */
  lineData?: readonly { value: number }[] | null;
  /**
   * Stands under the left axis and is also given to the tooltip for the line's value.
   */
  leftAxisIcon?: IconName;
  /**
   * Stands under the right axis and is also given to the tooltip for the bar's value.
   */
  rightAxisLabel?: string;
  xAxisLabel?: string;
  /** Gives the chart its height. */
  style?: StyleProp<ViewStyle>;
}

/**
 * Both widths serve the axes and the margins in the styles below, which keeps the slot labels and
 * the legend lined up with the plot.
 */
const LeftAxisWidth = 44;
const RightAxisWidth = 32;

/**
 * Only builds the animation. At module level it stays the same function from one render to the
 * next.
 */
const fadeIn = (opacity: Animated.Value) =>
  Animated.timing(opacity, { toValue: 1, duration: 360, easing: StyleConstants.Easing2, useNativeDriver });

/** Bars and a line over the same slots. A finger picks a slot, whose figures stay when it is lifted. */
export function BarLineChart(props: BarLineChartProps) {
  const { barData, lineData, leftAxisIcon, rightAxisLabel, xAxisLabel, style } = props;
  const { primaryColor } = useContext(ThemeContext);
  const opacity = usePlayedOnce(fadeIn);
  // Zeros mean not yet measured.
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const [selected, setSelected] = useState<number | null>(null);
  // Compares the arrays by identity, so a caller that passes new ones on every render has the
  // geometry worked out each time. Selecting a slot or a layout of the same size reuses it.
  const geometry = useMemo(
    () => (width > 0 && height > 0 ? barLineGeometry(barData ?? [], lineData ?? [], width, height) : null),
    [barData, lineData, width, height],
  );

  // Outside the plot, a touch's own place may be that within another view.
  const plotLeft = useRef(0);
  const select = ({ nativeEvent }: GestureResponderEvent) => {
    // A touch before the first layout selects nothing.
    if (geometry) setSelected(slotAt(geometry, nativeEvent.pageX - plotLeft.current));
  };
  // Runs when the touch is granted, before any move, because `select` needs the plot's left edge.
  // A touch at 200 on the page and 50 in the plot gives an edge of 150; a move to 230 is then read
  // as 80, even when the finger has left the plot. Taking the edge anew for each touch allows for
  // a plot that has moved since.
  const takeTouch = (event: GestureResponderEvent) => {
    plotLeft.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
    select(event);
  };

  // Compared with null because slot 0 is a valid choice. The tooltip also needs both series, and
  // reads `lineData` at the selected slot, so the line must have a point there.
  const place = geometry && selected !== null && tooltipPlace(geometry, selected);
  return (
    <View style={style}>
      <View style={styles.plotRow}>
        <YAxisLabels ticks={geometry?.leftTicks} axisWidth={LeftAxisWidth} />
        <View
          testID="bar and line plot"
          style={styles.plot}
          onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
          onStartShouldSetResponder={() => true}
          onMoveShouldSetResponder={() => true}
          onResponderGrant={takeTouch}
          onResponderMove={select}
          onResponderTerminationRequest={() => true}
          onResponderTerminate={() => setSelected(null)}
        >
          <Animated.View style={[styles.overlay, { opacity }]}>
            {geometry && <BarLinePlot geometry={geometry} selected={selected} />}
            {place && barData && lineData && (
              <BarLineTooltip
                place={place}
                bar={barData[selected]}
                lineValue={lineData[selected].value}
                lineIcon={leftAxisIcon}
                barLabel={rightAxisLabel}
              />
            )}
          </Animated.View>
        </View>
        <YAxisLabels ticks={geometry?.rightTicks} axisWidth={RightAxisWidth} />
      </View>
      {geometry && (
        <View style={styles.labels}>
          {barData?.map(({ primaryLabel }, slot) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a slot is its place.
            <KivoText key={slot} type="fine" color="secondary" centered style={styles.fill}>
              {primaryLabel}
            </KivoText>
          ))}
        </View>
      )}
      {geometry && (leftAxisIcon || xAxisLabel || rightAxisLabel) ? (
        <View style={styles.legend}>
          <View style={styles.leftGutter}>
            {leftAxisIcon && <Icon name={leftAxisIcon} size={11} fill={primaryColor} />}
          </View>
          <KivoText type="fine" color="primary" bold centered style={styles.fill}>
            {xAxisLabel}
          </KivoText>
          <KivoText type="fine" color="primary" bold centered style={styles.rightGutter}>
            {rightAxisLabel}
          </KivoText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The overlay lets touches through to the plot, so `locationX` is measured from the plot itself
 * when a touch is granted. The plot's `zIndex` keeps it above the axis labels beside it.
 */
const styles = StyleSheet.create({
  plotRow: { flex: 1, flexDirection: 'row' },
  // In a browser, only a finger that goes up or down scrolls the page.
  plot: { flex: 1, zIndex: 1, touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  fill: { flex: 1 },
  labels: { flexDirection: 'row', marginTop: 5, marginLeft: LeftAxisWidth, marginRight: RightAxisWidth },
  legend: { ...StyleConstants.Row, marginTop: 4 },
  leftGutter: { width: LeftAxisWidth, alignItems: 'center' },
  rightGutter: { width: RightAxisWidth },
});
