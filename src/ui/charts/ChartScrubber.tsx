import { clamp, minBy } from 'es-toolkit';
import { type ReactNode, useMemo, useRef, useState } from 'react';
import { type PointerEvent, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Svg from 'react-native-svg';
import { AppConfig } from '@/core/AppConfig';
import { ignoreNextClick } from '@/platform/input/clicks';
import { elementOf } from '@/platform/views/elementOf';
import { ScrubLineElements } from './ScrubLineElements';
import { ScrubOverlay, type ScrubOverlayProps } from './ScrubOverlay';

interface ChartScrubberProps<Point> extends Pick<ScrubOverlayProps, 'game'> {
  width: number;
  height: number;
  /** With `x` in points from the chart's left edge. Without any, the chart cannot be scrubbed. */
  dataPoints?: readonly Point[];
  /** `x` is the finger's place, not the point's. Three nulls tell the end. */
  onScrubChange?: (point: Point | null, index: number | null, x: number | null) => void;
  scrubOverlayLabel?: (index: number) => string | null | undefined;
  scrubOverlayTopOffset?: number;
  /** One for each data point. */
  scrubFrames?: readonly ScrubOverlayProps['scrubFrame'][];
  /** The drawing. */
  children?: ReactNode;
}

/** Of two that are equally near, the earlier. */
export function GetNearestPoint<Point extends { x: number }>(
  points: readonly Point[] | undefined,
  x: number,
) {
  const point = minBy(points ?? [], (candidate) => Math.abs(x - candidate.x));
  return points && point ? { point, index: points.indexOf(point) } : null;
}

/** Lets a finger, or in the web edition the mouse, pick the nearest point of the chart inside. */
export function ChartScrubber<Point extends { x: number }>(props: ChartScrubberProps<Point>) {
  const { width, height, dataPoints, onScrubChange, scrubOverlayLabel, scrubFrames, children } = props;
  const [touchX, setTouchX] = useState<number | null>(null);

  const scrub = (rawX: number | null) => {
    const x = rawX === null ? null : clamp(rawX, 0, width);
    const nearest = x === null ? null : GetNearestPoint(dataPoints, x);
    setTouchX(x);
    onScrubChange?.(nearest?.point ?? null, nearest?.index ?? null, x);
  };
  const pan = useScrubPan(scrub);

  const size = { width, height };
  if (!dataPoints?.length) return <View style={size}>{children}</View>;

  const hover = AppConfig.IsWeb && {
    // The event's own offset is that within whichever shape lies under the pointer.
    onPointerMove: ({ nativeEvent, currentTarget }: PointerEvent) =>
      scrub(nativeEvent.clientX - elementOf(currentTarget).getBoundingClientRect().left),
    onPointerLeave: () => scrub(null),
  };
  const chart = (
    <View testID="scrubbed chart" style={size} collapsable={false} {...hover}>
      {children}
      {touchX !== null && (
        <View style={styles.line}>
          <Svg {...size}>
            <ScrubLineElements x={touchX} height={height} />
          </Svg>
        </View>
      )}
    </View>
  );
  const selected = touchX !== null && GetNearestPoint(dataPoints, touchX);
  return (
    <View style={styles.wrapper}>
      {pan ? (
        <GestureDetector gesture={pan} touchAction="pan-y">
          {chart}
        </GestureDetector>
      ) : (
        chart
      )}
      {selected && (
        <ScrubOverlay
          touchX={touchX}
          chartWidth={width}
          label={scrubOverlayLabel?.(selected.index)}
          scrubFrame={scrubFrames?.[selected.index]}
          game={props.game}
          topOffset={props.scrubOverlayTopOffset}
        />
      )}
    </View>
  );
}

/** Shows the line at the first touch, and gives way to the list around when the finger goes up or down. */
function useScrubPan(scrub: (x: number | null) => void) {
  const latest = useRef(scrub);
  latest.current = scrub;
  return useMemo(() => {
    if (AppConfig.IsWeb) return null;
    return Gesture.Pan()
      .runOnJS(true)
      .activeOffsetX([-5, 5])
      .failOffsetY([-10, 10])
      .onBegin(({ x }) => latest.current(x))
      .onStart(() => ignoreNextClick())
      .onUpdate(({ x }) => latest.current(x))
      .onFinalize(() => latest.current(null));
  }, []);
}

const styles = StyleSheet.create({
  wrapper: { zIndex: 10 },
  line: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
