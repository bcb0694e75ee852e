/*
 * Draws a soccer goal from the front and, when the shot has coordinates, a ball on it. goalLayout
 * decides where the frame and the balls go within the given width; PlacedGoal applies that and
 * takes the balls as children, so they lie over the goal. The net and posts are one SVG that
 * scales to its frame.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { AllEmojis } from '@/constants/Emojis';
import { KivoImage } from '@/ui/images/KivoImage';
import { GoalAspectRatio, goalLayout, hasCoordinates } from './goalLayout';

interface SoccerGoalProps {
  viewWidth?: number;
  shotY?: number | null;
  shotZ?: number | null;
}

/**
 * In the 90 by 30 units of the view box. It is drawn before the posts, which then cover its outer
 * ends.
 */
const Net =
  'M2 1L13 8V30M19 1L26 8V30M36 1L38.5 8V30M54 1L51.5 8V30M71 1L64 8V30M88 1L77 8V30' +
  'M1 5L13 8H77L89 5M1 11.5L13 13.5H77L89 11.5M1 18L13 19H77L89 18M1 25L13 24.5H77L89 25';

export function SoccerGoalFrame({ width, height }: { width: number; height: number }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 90 30">
      <Path d={Net} fill="none" stroke="#414141" />
      <Path d="M1 30V3Q1 1 3 1H87Q89 1 89 3V30" fill="none" stroke="#E5E5E5" strokeWidth={2} />
    </Svg>
  );
}

/**
 * The view width sets the area reserved, the frame where the goal sits inside it. The height
 * follows the view width, so a smaller frame does not change the space taken.
 */
interface PlacedGoalProps {
  viewWidth: number;
  frame: ReturnType<typeof goalLayout>['frame'];
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The goal where `goalLayout` has put it, under its balls. */
export function PlacedGoal({ viewWidth, frame, style, children }: PlacedGoalProps) {
  return (
    <View style={[{ width: viewWidth, height: viewWidth * GoalAspectRatio }, style]}>
      <View style={[styles.placed, frame]}>
        <SoccerGoalFrame width={frame.width} height={frame.width * GoalAspectRatio} />
      </View>
      {children}
    </View>
  );
}

/** A goal from the front, with the ball where the shot crossed the line. */
export function SoccerGoal({ viewWidth, shotY, shotZ }: SoccerGoalProps) {
  if (!viewWidth) return null;
  // Without coordinates the filter leaves an empty list, so there is no ball and the goal is
  // dimmed.
  const { frame, balls, isZoomedOut } = goalLayout(viewWidth, [{ shotY, shotZ }].filter(hasCoordinates));
  // A tenth of the goal's width, but at least 12 when zoomed out: a frame of 80 would give 8 and
  // gets 12.
  const size = Math.max(isZoomedOut ? 12 : 0, Math.round(frame.width / 10));
  return (
    <PlacedGoal viewWidth={viewWidth} frame={frame} style={!balls[0] && styles.dimmed}>
      {balls[0] && (
        <KivoImage
          emojiId={AllEmojis.SoccerBall}
          size={size}
          style={[styles.placed, balls[0], { margin: -size / 2 }]}
        />
      )}
    </PlacedGoal>
  );
}

const styles = StyleSheet.create({ placed: { position: 'absolute' }, dimmed: { opacity: 0.5 } });
