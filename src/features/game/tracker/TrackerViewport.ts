import { sortBy } from 'es-toolkit';
import { actionBound } from 'mobx';
import { createRef } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';
import type { Id } from '@/api/records/common';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import type { Offset, TwoWayScroller } from '@/platform/scrolling/twoWayScroll';
import { AnimationTools } from '@/ui/AnimationTools';
import { EndSpace, type Place } from './geometry';
import type { Tracker } from './Tracker';
import { zoomLevels } from './zoomLevels';

interface PlayerScroll {
  playerId: number;
  /** In milliseconds, as is the delay. */
  duration?: number;
  delay?: number;
  onlyScrollX?: boolean;
}

/** By how much the fingers spread or close for one level. */
const PinchStep = { closer: 1.4, farther: 0.7 };

/** What is in view of a tracker, and all that moves it. Nothing here is observable: scrolling draws nothing. */
export class TrackerViewport {
  readonly scrollView = createRef<TwoWayScroller>();
  /** The axes follow it. */
  readonly scrollOffset = new Animated.ValueXY();

  private scrollViewWidth = 0;
  /** A scroll that was asked for before there was a width to aim by. */
  private whenMeasured?: () => void;
  private scrollAnimation?: Animated.CompositeAnimation;
  private frame = 0;
  private _pinchBaseScale = 1;

  constructor(private readonly tracker: Tracker) {}

  readonly handleLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A browser measures a hidden screen as nothing.
    if (layout.width === 0) return;
    this.scrollViewWidth = layout.width;
    this.whenMeasured?.();
  };

  readonly stopScrolling = () => {
    cancelAnimationFrame(this.frame);
    this.whenMeasured = undefined;
    this.scrollAnimation?.stop();
  };

  readonly handleNodePress = (playerIds: readonly number[]) => {
    const wereAdded = this.tracker.toggleFilter(playerIds);
    HapticFeedbackTools.LightImpact();
    if (wereAdded) this.scrollToPlayer({ playerId: playerIds[0], onlyScrollX: true });
  };

  readonly handleScorePress = (score: number) => this.handleNodePress(this.tracker.playersOn(score));

  showPlayer(id: Id) {
    const playerId = Number(id);
    this.tracker.addToFilter(playerId);
    HapticFeedbackTools.LightImpact();
    this.onceDrawn(() => this.scrollToPlayer({ playerId }));
  }

  showLeader() {
    this.onceDrawn(() => this._scrollToLeader());
  }

  @actionBound handleZoomChange(level: string) {
    const { tracker } = this;
    tracker.zoomLevel = level;
    AnimationTools.LayoutSlow();
    if (!tracker.filteredPlayers) return this.showLeader();
    const places = tracker.filteredPlayerIds.flatMap((id) => tracker.playerPositionMap.get(id) ?? []);
    const [best] = sortBy(places, ['netScore']);
    if (best) this.onceDrawn(() => this.scrollTo(this.offsetOf(best)));
  }

  readonly handlePinchBegin = () => {
    this._pinchBaseScale = 1;
  };

  /** One pinch can step through several levels. */
  readonly handlePinch = ({ scale }: { scale: number }) => {
    const ratio = scale / this._pinchBaseScale;
    const step = Number(ratio < PinchStep.farther) - Number(ratio > PinchStep.closer);
    const level = zoomLevels()[zoomLevels().indexOf(this.tracker.zoomSpacing) + step];
    if (step === 0 || !level) return;
    this._pinchBaseScale = scale;
    this.handleZoomChange(level.id);
    HapticFeedbackTools.LightImpact();
  };

  scrollToPlayer({ playerId, onlyScrollX, ...timing }: PlayerScroll) {
    const place = this.tracker.playerPositionMap.get(playerId);
    if (!place) return;
    const { x, y } = this.offsetOf(place);
    this.scrollTo(onlyScrollX ? { x } : { x, y }, timing);
  }

  /** To the furthest hole, and the best score of those who are in view from there. */
  private _scrollToLeader() {
    const places = [...this.tracker.playerPositionMap.values()];
    if (places.length === 0) return;
    const order = Math.max(...places.map((place) => place.order));
    const { id, spacingX } = this.tracker.zoomSpacing;
    // A narrow window holds fewer than the level names, and would open on an empty corner.
    const holesThatFit = Math.max(1, Math.ceil((this.scrollViewWidth - EndSpace) / spacingX));
    const holesInView = id === 'all' ? Infinity : Math.min(Number(id), holesThatFit);
    const inView = places.filter((place) => place.order > order - holesInView);
    this.scrollTo(this.offsetOf({ order, netScore: Math.min(...inView.map(({ netScore }) => netScore)) }));
  }

  /** Puts a place into the upper right corner, clear of the axis. */
  private offsetOf({ order, netScore }: Place): Offset {
    const { layout, zoomSpacing } = this.tracker;
    const right = (order - layout.minOrder) * zoomSpacing.spacingX + zoomSpacing.nodeSize + EndSpace;
    return {
      x: Math.max(0, right - this.scrollViewWidth),
      y: (netScore - layout.minScore) * zoomSpacing.spacingY,
    };
  }

  /** Each scroll has a progress of its own, so that the end of one that is stopped leaves the next alone. */
  private scrollTo(target: Partial<Offset>, { duration = 800, delay = 0 } = {}) {
    const scrollView = this.scrollView.current;
    if (!scrollView) return;
    this.stopScrolling();
    const from = scrollView.getOffset();
    const to = { ...from, ...target };
    const progress = new Animated.Value(0);
    progress.addListener(({ value }) =>
      scrollView.scrollTo({ x: from.x + (to.x - from.x) * value, y: from.y + (to.y - from.y) * value }),
    );
    this.scrollAnimation = Animated.timing(progress, {
      toValue: 1,
      duration,
      delay,
      useNativeDriver: false,
    });
    this.scrollAnimation.start(() => progress.removeAllListeners());
  }

  private onceDrawn(scroll: () => void) {
    this.stopScrolling();
    if (this.tracker.nodes.length === 0) return;
    this.frame = requestAnimationFrame(() => {
      if (this.scrollViewWidth > 0) scroll();
      else this.whenMeasured = () => this.onceDrawn(scroll);
    });
  }
}
