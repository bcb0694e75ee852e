/*
 * Steps through telemetry frames and keeps the positions, routes and speed that ReplayLayers
 * draws. Frame 0 only places things; each later frame starts moves towards its samples, and the
 * end of these moves leads to the next frame. Native-style animations carry markers and ball,
 * while an interval extends the routes alongside. A run ends after the last frame or through
 * stopAnimation, which must leave no callback able to continue it.
 */
import { clamp } from 'es-toolkit';
import { action, observable, observableRef } from 'mobx';
import { Animated, Easing } from 'react-native';
import type { FieldPoint, Telemetry } from '@/api/records/footballPlays';
import { useNativeDriver } from '@/ui/AnimationTools';
import { type FieldWindow, getPlayersFromFrame, isPlaced, placeIn } from './fieldWindow';
import { MarkerSize } from './PlayerMarker';

export const BallSize = 12;

const RouteStepsPerFrame = 10;

/** In pixels from the top left corner of the box. */
export interface Pixel {
  x: number;
  y: number;
}

/** What is replayed, and in which box. */
export interface Stage {
  telemetry: Telemetry;
  view: FieldWindow;
  width: number;
  height: number;
}

interface RouteSegment {
  playerId: string;
  /** The route up to where the segment begins. */
  before: readonly Pixel[];
  to: Pixel;
}

/** The middle of a marker, which never leaves the box. */
function getPosition(point: FieldPoint, size: number, { view, width, height }: Stage): Pixel {
  const { left, top } = placeIn(point, view);
  // A marker of 20 in a width of 100 stays within 10 to 90, so a share of -0.05 gives 10. The
  // Math.max keeps the upper limit from falling below the lower one in a box smaller than the
  // marker.
  const inside = (share: number, extent: number) =>
    clamp(share * extent, size / 2, Math.max(size, extent) - size / 2);
  return { x: inside(left, width), y: inside(top, height) };
}

/**
 * A missing or zero frame time counts as half a second.
 */
const frameMsOf = ({ telemetry }: Stage) => telemetry.animationFrameMs || 500;

/** Plays the frames of a tracked play. Markers, ball and routes move without a redraw: only the speed causes one. */
export class PlayReplay {
  /** Also before the first run. */
  @observable accessor isAnimating = true;
  @observable accessor currentSpeed: number | undefined;
  /**
   * Null while the current frame has no ball.
   */
  @observableRef accessor BallAnimatedPosition: Animated.ValueXY | null = null;

  /** By player id, from the first frame that has the player. */
  readonly AnimatedPositions = observable.map<string, Animated.ValueXY>(undefined, { deep: false });
  readonly playerPaths = observable.map<string, readonly Pixel[]>(undefined, { deep: false });

  private moves: Animated.CompositeAnimation | null = null;
  private pendingTimeout?: ReturnType<typeof setTimeout>;
  private pathInterval?: ReturnType<typeof setInterval>;

  @action startAnimation(stage: Stage) {
    // Has to come first: an old run would otherwise go on writing into the emptied maps.
    this.stopAnimation();
    this.AnimatedPositions.clear();
    this.playerPaths.clear();
    this.BallAnimatedPosition = null;
    this.enterFrame(stage, 0);
    // Only players count here: a ball alone does not make a replay.
    this.isAnimating = this.AnimatedPositions.size > 0;
    if (this.isAnimating) this.animateFrame(stage, 1);
  }

  stopAnimation() {
    const { moves } = this;
    // Cleared before stop(), because stopping calls the completion callback. That callback
    // compares itself with this field, finds null and does not go on to the next frame.
    this.moves = null;
    moves?.stop();
    clearTimeout(this.pendingTimeout);
    clearInterval(this.pathInterval);
  }

  @action private animateFrame(stage: Stage, index: number) {
    // The markers and routes of the last frame stay where they are.
    if (index >= (stage.telemetry.frames?.length ?? 0)) {
      this.isAnimating = false;
      return;
    }
    const { moves, segments } = this.enterFrame(stage, index);
    const next = () => {
      // The timer may lag behind the markers: a frame's routes are finished with the frame.
      clearInterval(this.pathInterval);
      // Must happen before the next frame is entered, which takes the stored route as its starting
      // point. A route left at share 0.9 would keep a wrong corner.
      this.drawRoutes(segments, 1);
      this.animateFrame(stage, index + 1);
    };
    // An empty parallel animation would end at once and skip the frame's time, so a timer waits
    // instead.
    if (moves.length === 0) {
      this.pendingTimeout = setTimeout(next, frameMsOf(stage));
      return;
    }
    if (segments.length > 0) this.animatePathDrawing(segments, frameMsOf(stage));
    // One move that ends early must not cut off the others.
    const together = Animated.parallel(moves, { stopTogether: false });
    this.moves = together;
    // Only the group still in charge may lead on; one that was stopped or replaced ends without
    // effect.
    together.start(() => this.moves === together && next());
  }

  /** Places whoever is new in a frame, and gives the ways there of all others. */
  private enterFrame(stage: Stage, index: number) {
    const { frames, playerParticipationMap } = stage.telemetry;
    const frame = frames?.[index];
    const timing = {
      duration: frameMsOf(stage),
      easing: Easing.linear,
      useNativeDriver,
    };
    const moves: Animated.CompositeAnimation[] = [];
    const segments: RouteSegment[] = [];
    let speed: number | undefined;

    for (const sample of getPlayersFromFrame(frame).filter(isPlaced)) {
      const { playerId } = sample;
      const to = getPosition(sample, MarkerSize, stage);
      // A known player moves on from the present position, a new one appears directly at the
      // sample. Whoever is missing from a frame keeps the old position.
      const position = this.AnimatedPositions.get(playerId);
      if (position) moves.push(Animated.timing(position, { ...timing, toValue: to }));
      else this.AnimatedPositions.set(playerId, new Animated.ValueXY(to));

      if (!playerParticipationMap?.[playerId]?.isRoutePathPlayer) continue;
      const before = this.playerPaths.get(playerId);
      // The first sample only begins the route; a segment needs a point to start from. With
      // several route players, the last one that has a speed sets it.
      if (before) {
        segments.push({ playerId, before, to });
        speed = sample.speed ?? speed;
      } else this.playerPaths.set(playerId, [to]);
    }
    this.currentSpeed = speed;

    const ball = frame?.objectTelemetries?.ball;
    // A ball that returns after a gap gets a new value at its new place, so it does not glide
    // across from where it was lost.
    const toValue = isPlaced(ball) && getPosition(ball, BallSize, stage);
    if (!toValue) this.BallAnimatedPosition = null;
    else if (!this.BallAnimatedPosition) this.BallAnimatedPosition = new Animated.ValueXY(toValue);
    else moves.push(Animated.timing(this.BallAnimatedPosition, { ...timing, toValue }));
    return { moves, segments };
  }

  private animatePathDrawing(segments: readonly RouteSegment[], frameMs: number) {
    let step = 0;
    // At 500 ms a frame this ticks every 50 ms, with shares 0.1, 0.2 and so on up to 1.
    this.pathInterval = setInterval(() => {
      step += 1;
      this.drawRoutes(segments, step / RouteStepsPerFrame);
      if (step === RouteStepsPerFrame) clearInterval(this.pathInterval);
    }, frameMs / RouteStepsPerFrame);
  }

  @action private drawRoutes(segments: readonly RouteSegment[], share: number) {
    for (const { playerId, before, to } of segments) {
      // There is a last point, as a route is stored with its first one.
      const from = before[before.length - 1];
      const head = { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
      // Built from the unchanged start each time, so ten steps move one head instead of adding ten
      // points. From (20, 60) to (40, 10), share 0.3 puts it at (26, 45). The map is shallow: only
      // a new array tells its observers.
      this.playerPaths.set(playerId, [...before, head]);
    }
  }
}
