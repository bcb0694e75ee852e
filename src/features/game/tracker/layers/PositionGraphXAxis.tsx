/*
 * Draws the bar of hole numbers fixed to the bottom edge. Its inner strip is as wide as the
 * graph's content and is moved by the graph's horizontal scroll offset, so each number stays under
 * its column. The zoom level decides how many numbers are left out and, through centreX, where the
 * others stand.
 */
import { memo, useContext } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { PositionNode } from '@/api/records/golf';
import { centreX, type GraphLayout, XAxisHeight } from '@/features/game/tracker/geometry';
import type { ZoomLevel } from '@/features/game/tracker/zoomLevels';
import { clipped } from '@/platform/views/clipped';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface PositionGraphXAxisProps {
  xTicks: readonly Pick<PositionNode, 'order' | 'holeNumber'>[];
  layout: GraphLayout;
  spacing: ZoomLevel;
  scrollOffsetX: Animated.Value;
}

/**
 * Fixed, so that half of it can be taken off to centre a label: a centre at 100 gives a left of
 * 88.
 */
const LabelWidth = 24;

/** The numbers of the holes, which slide with the graph. */
export const PositionGraphXAxis = memo(function PositionGraphXAxis(props: PositionGraphXAxisProps) {
  const { xTicks, layout, spacing, scrollOffsetX } = props;
  const { background, gray1Border } = useContext(ThemeContext);
  // Scrolling the graph by 120 moves the strip by -120. The animated value drives this without a
  // render.
  const transform = [{ translateX: Animated.multiply(scrollOffsetX, -1) }];
  // Ticks are thinned by their index and not by hole number: an interval of 3 keeps the first,
  // fourth and seventh.
  return (
    <View style={[styles.axis, background, gray1Border]}>
      <Animated.View testID="tracker-holes" style={{ width: layout.contentWidth, transform }}>
        {xTicks
          .filter((_, index) => index % spacing.xTickInterval === 0)
          .map(({ order, holeNumber }) => (
            <KivoText
              key={order}
              type="timestamp"
              color="secondary"
              centered
              style={[styles.label, { left: centreX(order, layout, spacing) - LabelWidth / 2 }]}
            >
              {holeNumber}
            </KivoText>
          ))}
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  axis: {
    ...clipped,
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: XAxisHeight,
    paddingVertical: 8,
    borderTopWidth: 1,
    pointerEvents: 'none',
  },
  label: { position: 'absolute', width: LabelWidth },
});
