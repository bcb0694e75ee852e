/*
 * Flies a spinning ball along a curve to where the pitch crossed the zone, drawing a trail behind
 * it. The curve is worked out in pixels at each render, sampled, and fed to interpolations of two
 * progress values that run from 0 to 1. One value moves the ball, the other uncovers the trail;
 * they share timing and samples, so the trail's tip keeps up with the ball.
 */
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { GrowingPath } from '@/platform/motion/GrowingPath';
import { MovingView } from '@/platform/motion/MovingView';
import { useNativeDriver } from '@/ui/AnimationTools';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { LocatedPitch, ZoneWindow } from './BaseballStrikezonePitch';
import {
  BuildInputRange,
  ComputeCumulativeLengths,
  flightDuration,
  SampleBezier,
  Sprites,
} from './pitchFlight';
import { RotatingBaseball } from './RotatingBaseball';

interface BaseballPitchArcAnimationProps extends ZoneWindow {
  pitch: LocatedPitch;
  /**
   * Start x and y, then control point x and y, in feet. The end point is the pitch's own location.
   */
  arc: readonly number[];
  delay?: number;
}

const easing = Easing.bezier(0.5, 0.2, 0.75, 0.7);

/** The flight of one pitch over the strike zone. It plays once: to replay it, give it a new key. */
export function BaseballPitchArcAnimation(props: BaseballPitchArcAnimationProps) {
  const { pitch, arc, delay, mappedWidth, mappedHeight, containerWidth, containerHeight } = props;
  const { gray2 } = useContext(ThemeContext);
  // Has to come before the early return, since hooks must run in the same order at each render.
  const { AnimatedProgress, TrailProgress } = useFlight(flightDuration(pitch.speed), delay);
  if (arc.length !== 4) return null;

  // Feet count from the middle of the window: 1 foot in a window of 4 feet and 200 pixels lands at
  // (0.5 + 0.25) × 200 = 150.
  const toPixelX = (feet: number) => (0.5 + feet / mappedWidth) * containerWidth;
  // Heights count up from the lower edge while pixels count down, hence the subtraction: 0 feet
  // lands at the full container height.
  const toPixelY = (feet: number) => (1 - feet / mappedHeight) * containerHeight;
  const [x0, cx, x1] = [arc[0], arc[2], pitch.x].map(toPixelX);
  const [y0, cy, y1] = [arc[1], arc[3], pitch.y].map(toPixelY);
  // Scaling the three points first gives the same curve as scaling its samples, so these match the
  // path that is drawn below.
  const { xValues, yValues } = SampleBezier(x0, y0, cx, cy, x1, y1);
  const lengths = ComputeCumulativeLengths(xValues, yValues);
  const length = lengths[lengths.length - 1];
  // Both ranges must have the same length, so the default one fits just the sampled values; the
  // shorter lists bring their own.
  const follow = (outputRange: number[], inputRange = BuildInputRange()) =>
    AnimatedProgress.interpolate({ inputRange, outputRange });
  // The ball appears within the first 2% of the flight, fades over the last 5%, and shrinks all
  // the way.
  const flying = {
    opacity: follow([0, 1, 1, 0], [0, 0.02, 0.95, 1]),
    transform: [
      { translateX: follow(xValues) },
      { translateY: follow(yValues) },
      { scale: follow([0.8, 0.43, 0.2, 0.1], [0, 0.3, 0.7, 1]) },
    ],
  };
  // What is still to be flown: with a length of 100 and 30 flown, 70 stays hidden. It starts at
  // the full length and ends at 0.
  const hidden = TrailProgress.interpolate({
    inputRange: BuildInputRange(),
    outputRange: lengths.map((flown) => length - flown),
  });
  // Later pitches lie over earlier ones, and the layer takes no touches, so whatever lies below
  // can still be pressed.
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.layer, { zIndex: (pitch.number ?? 100) - 1 }]}
      testID="flight"
    >
      <Svg width={containerWidth} height={containerHeight}>
        <GrowingPath
          d={`M${x0} ${y0}Q${cx} ${cy} ${x1} ${y1}`}
          stroke={gray2}
          strokeOpacity={0.5}
          strokeWidth={2}
          length={length}
          hidden={hidden}
        />
        <Circle cx={x0} cy={y0} r={2} fill={gray2} opacity={0.5} />
      </Svg>
      <MovingView motion={flying} style={styles.ball}>
        <ErrorBoundary>
          <RotatingBaseball
            progress={AnimatedProgress}
            spinDirection={pitch.spinDirection}
            spinRate={pitch.spinRate}
            spinPhase={pitch.spinPhase}
          />
        </ErrorBoundary>
      </MovingView>
    </View>
  );
}

/** The native driver can move the ball but cannot draw the trail, so each has a value of its own. */
function useFlight(duration: number, delay = 0) {
  // Held in state so that the same two values last through later renders; new ones would restart
  // at 0 without an animation.
  const [values] = useState(() => ({
    AnimatedProgress: new Animated.Value(0),
    TrailProgress: new Animated.Value(0),
  }));
  // Reads the duration and delay at mount without making them dependencies, so later changes do
  // not restart the flight. The function it returns stops both animations on unmount.
  const fly = useEffectEvent(() => {
    const run = { toValue: 1, duration, delay, easing };
    const flight = Animated.parallel([
      Animated.timing(values.AnimatedProgress, { ...run, useNativeDriver }),
      Animated.timing(values.TrailProgress, { ...run, useNativeDriver: false }),
    ]);
    flight.start();
    return () => flight.stop();
  });
  useEffect(() => fly(), []);
  return values;
}

/**
 * The ball is shifted up and left by this much, so that the translation puts its centre on the
 * curve and not its corner.
 */
const radius = Sprites.size / 2;

const styles = StyleSheet.create({
  layer: { pointerEvents: 'none' },
  ball: {
    ...StyleConstants.BottomShadow3,
    position: 'absolute',
    top: -radius,
    left: -radius,
    borderRadius: radius,
    overflow: 'hidden',
  },
});
