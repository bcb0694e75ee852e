/*
 * Draws the column of scores fixed to the right edge. Its inner strip is as tall as the graph's
 * content and follows the vertical scroll offset, so each score stays level with its row. Each
 * tick looks up how many players are tied on its score, which decides both its look and whether a
 * press reaches onScorePress.
 */
import { memo, useContext } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { centreY, FormatScore, type GraphLayout, XAxisHeight } from '@/features/game/tracker/geometry';
import type { ZoomLevel } from '@/features/game/tracker/zoomLevels';
import { clipped } from '@/platform/views/clipped';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface PositionGraphYAxisProps {
  yTicks: readonly number[];
  scoreToNumTied: Readonly<Record<number, number | undefined>>;
  layout: GraphLayout;
  spacing: ZoomLevel;
  scrollOffsetY: Animated.Value;
  onScorePress: (score: number) => void;
}

/**
 * Height of the touchable tick; half of it is taken off centreY so that the label sits in the
 * middle of its row.
 */
const LabelHeight = 24;

/** The scores, which slide with the graph. One that somebody stands on can be pressed. */
export const PositionGraphYAxis = memo(function PositionGraphYAxis(props: PositionGraphYAxisProps) {
  const { yTicks, scoreToNumTied, layout, spacing, scrollOffsetY, onScorePress } = props;
  const { background, gray1Border } = useContext(ThemeContext);
  // Negated because the strip has to move against the scroll offset, as the content does.
  const transform = [{ translateY: Animated.multiply(scrollOffsetY, -1) }];

  const renderTick = (score: number) => {
    // A count of 0 and a missing entry both mean that nobody is there.
    const isEmpty = !scoreToNumTied[score];
    return (
      <KivoTouchable
        key={score}
        hitSlop={null}
        isDisabled={isEmpty}
        style={[
          styles.tick,
          isEmpty && styles.empty,
          { top: centreY(score, layout, spacing) - LabelHeight / 2 },
        ]}
        onPress={() => onScorePress(score)}
      >
        <KivoText type="label" color={isEmpty ? 'secondary' : 'primary'} bold>
          {FormatScore(score)}
        </KivoText>
      </KivoTouchable>
    );
  };

  // Thinning comes before drawing, so at an interval of 2 the second and fourth scores get no
  // label and cannot be pressed here, even if players stand on them.
  return (
    <View style={[styles.axis, background, gray1Border]}>
      <Animated.View
        testID="tracker-scores"
        style={[styles.ticks, { height: layout.contentHeight, transform }]}
      >
        {yTicks.filter((_, index) => index % spacing.yTickInterval === 0).map(renderTick)}
      </Animated.View>
    </View>
  );
});

/**
 * The axis and its strip are "box-none": only the ticks take touches, and those between them go
 * through to what lies beneath. The bottom inset leaves the corner to the horizontal axis.
 */
const styles = StyleSheet.create({
  axis: {
    ...clipped,
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: XAxisHeight,
    width: 42,
    borderLeftWidth: 1,
    pointerEvents: 'box-none',
  },
  ticks: { pointerEvents: 'box-none' },
  tick: {
    position: 'absolute',
    alignSelf: 'center',
    justifyContent: 'center',
    height: LabelHeight,
    paddingHorizontal: 4,
  },
  empty: { opacity: 0.8 },
});
