/*
 * Animates a baseball from home plate to its landing point on a drawn field. The ball is placed on
 * home plate by its style, and an animated offset starting at zero moves it from there. `flightOf`
 * turns the hit's grid coordinates, angle and speed into that animation, which starts one second
 * after mounting and is stopped on unmounting.
 */
import { clamp } from 'es-toolkit';
import { type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { HitData } from '@/api/records/playDetails';
import { AllEmojis } from '@/constants/Emojis';
import { MovingView } from '@/platform/motion/MovingView';
import { BaseballFieldSvg } from '@/shared/visuals/baseball/field/BaseballFieldSvg';
import { FieldAspect, FieldGrid, halfTurn } from '@/shared/visuals/baseball/field/fieldGrid';
import { useNativeDriver } from '@/ui/AnimationTools';
import { KivoImage } from '@/ui/images/KivoImage';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface BaseballHitTrajectoryProps {
  hitData: HitData;
  svgData: string | null;
  /** Stand over the infield. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const height = 240;
const width = height * FieldAspect;
const BallSize = 14;

/** A ball on its way from home plate to where it came down. It flies once: give another hit a new key. */
export function BaseballHitTrajectory({ hitData, svgData, children, style }: BaseballHitTrajectoryProps) {
  const { gray1 } = useContext(ThemeContext);
  // A stadium drawing has home plate at its grid position; on the plain field it is the bottom
  // edge, at 240.
  const homeY = svgData ? (FieldGrid.homeY / FieldGrid.size) * height : height;
  // The initialiser makes one value per mount, so renders during the flight do not set the ball
  // back.
  const [ball] = useState(() => new Animated.ValueXY());
  // As an effect event it can read the props without their being dependencies, so new props do not
  // restart the flight.
  const hit = useEffectEvent(() => {
    const flight = flightOf(ball, hitData, homeY);
    const timer = setTimeout(() => flight?.start(), 1000);
    // Covers both moments of unmounting: the timer that has not fired and the flight already under
    // way.
    return () => {
      clearTimeout(timer);
      flight?.stop();
    };
  });
  useEffect(() => hit(), []);
  return (
    <View style={[styles.box, style]}>
      <View style={[StyleSheet.absoluteFill, halfTurn]}>
        <BaseballFieldSvg layoutWidth={width} layoutHeight={height} fill={gray1} svgData={svgData} />
      </View>
      {children}
      <MovingView
        motion={{ transform: ball.getTranslateTransform() }}
        testID="battedBall"
        style={[styles.ball, { top: homeY - BallSize / 2 }]}
      >
        <KivoImage emojiId={AllEmojis.Baseball} size={BallSize} />
      </MovingView>
    </View>
  );
}

function flightOf(ball: Animated.ValueXY, { x, y, angle, exitVelocity }: HitData, homeY: number) {
  // Without both coordinates there is no flight and the ball rests on home plate. The type check
  // lets a coordinate of zero through.
  if (typeof x !== 'number' || typeof y !== 'number') return null;
  // Offsets from home plate. An x at a quarter of the grid gives -0.25 of the width, to the left;
  // a y halfway down gives 120 - 240 = -120 on the plain field, which is upwards.
  const dx = (x / FieldGrid.size - 0.5) * width;
  const dy = (y / FieldGrid.size) * height - homeY;
  // Faster balls take less time, between one and four seconds: 80 gives 2000 ms, 100 gives 1600,
  // 40 gives 4000. An unknown speed counts as 80.
  const duration = clamp(80 / (exitVelocity ?? 80), 0.5, 2) * 2000;
  const run = { duration, useNativeDriver };
  // A missing angle is treated like a low one: straight to the landing point.
  if (!angle || angle <= 20)
    return Animated.timing(ball, { ...run, toValue: { x: dx, y: dy }, easing: StyleConstants.Easing1 });
  // A fly ball's height shows as a way beyond its landing point.
  const half = (toValue: number) => Animated.timing(ball.y, { ...run, toValue, duration: duration / 2 });
  // With `dy` -100 and an angle of 45 the ball first rises to -125, then comes back to -100. The
  // two halves together last as long as the sideways move, so both end at once.
  return Animated.parallel([
    Animated.timing(ball.x, { ...run, toValue: dx }),
    Animated.sequence([half(dy * (1 + angle / 180)), half(dy)]),
  ]);
}

const styles = StyleSheet.create({
  box: { width, height, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 24 },
  ball: { position: 'absolute', left: (width - BallSize) / 2, zIndex: 10, pointerEvents: 'none' },
});
