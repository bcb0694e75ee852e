import { action, observable, observableRef } from 'mobx';
import { Animated, Easing } from 'react-native';
import type { GoalSimulationFrame, RinkLocation } from '@/api/records/playDetails';
import { useNativeDriver } from '@/ui/AnimationTools';

const step = { duration: 70, easing: Easing.linear, useNativeDriver };

/** Plays the frames of a goal. Positions are in rink units and move without a redraw. */
export class GoalReplay {
  @observable accessor isAnimating = true;
  /** Who is in the frame that is shown. */
  @observableRef accessor onIcePlayers: Record<string, RinkLocation> = {};

  /** By the keys of the frames' locations, from a marker's first position on. */
  readonly AnimatedPositions = new Map<string, Animated.ValueXY>();

  private moves: Animated.CompositeAnimation | null = null;

  @action startAnimation(frames: readonly GoalSimulationFrame[]) {
    this.stop();
    this.isAnimating = true;
    // The first frame is never shown.
    this.show(frames, 1);
  }

  stop() {
    const { moves } = this;
    this.moves = null;
    moves?.stop();
  }

  @action private show(frames: readonly GoalSimulationFrame[], index: number) {
    if (index >= frames.length) {
      this.isAnimating = false;
      return;
    }
    const locations = frames[index].locations ?? {};
    // A marker that leaves the ice ends its own move, and must not end those of the others.
    const moves = Animated.parallel(
      Object.entries(locations).flatMap(([key, { x, y }]) => (x && y ? this.move(key, { x, y }) : [])),
      { stopTogether: false },
    );
    this.moves = moves;
    this.onIcePlayers = locations;
    moves.start(() => this.moves === moves && this.show(frames, index + 1));
  }

  private move(key: string, toValue: { x: number; y: number }) {
    const position = this.AnimatedPositions.get(key) ?? new Animated.ValueXY(toValue);
    this.AnimatedPositions.set(key, position);
    return Animated.timing(position, { ...step, toValue });
  }
}
