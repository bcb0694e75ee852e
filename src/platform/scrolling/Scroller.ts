import { clamp } from 'es-toolkit';
import {
  Keyboard,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
  StyleSheet,
} from 'react-native';
import { giveWay, stretch } from './giveWay';
import { FlingVelocity, restingPlace, snaps } from './restingPlace';

/** In a browser the handle of a scroll view is its element. */
export type ScrollNode = HTMLElement & { scrollToEnd(options?: { animated?: boolean }): void };

/** What a refresh control is told of a drag beyond the top. */
interface Puller {
  move(distance: number): void;
  release(distance: number): void;
}

type Report = `onScroll${'' | 'BeginDrag' | 'EndDrag'}` | `onMomentumScroll${'Begin' | 'End'}`;

const GlideMs = 300;
/** What the browser moves has come to rest when it stands for this long, and for some frames on a busy page. */
const RestMs = 120;
const RestFrames = 3;

/** The motion of one scroll view along its axis, and the events that tell of it. */
export class Scroller {
  props: ScrollViewProps = {};
  node!: ScrollNode;
  /** There while a pull can ask for a refresh. */
  puller?: Puller;
  /** `gliding` is an animated `scrollTo`; `rolling` is by wheel, keys or scroll bar. */
  phase: 'resting' | 'dragging' | 'coasting' | 'gliding' | 'rolling' = 'resting';

  private isBottomUp = false;
  private frame = 0;
  private pull = 0;
  /** How far a view that bounces stands beyond its top. */
  private overscroll = 0;

  attach(node: ScrollNode) {
    this.node = node;
    this.isBottomUp = StyleSheet.flatten(this.props.style)?.flexDirection === 'column-reverse';
    // The browser's own smooth scrolling does not say when it is done.
    node.scrollTo = (options?: unknown) => {
      const { x = 0, y = 0, animated } = (options ?? {}) as { x?: number; y?: number; animated?: boolean };
      this.scrollTo(this.props.horizontal ? x : y, animated);
    };
    node.scrollToEnd = (options) => this.scrollTo(this.end, options?.animated);
  }

  detach() {
    cancelAnimationFrame(this.frame);
    this.props = {};
    this.phase = 'resting';
  }

  private get offset() {
    return this.props.horizontal ? this.node.scrollLeft : this.node.scrollTop;
  }

  private set offset(offset: number) {
    this.node[this.props.horizontal ? 'scrollLeft' : 'scrollTop'] = offset;
  }

  private get size() {
    return this.props.horizontal ? this.node.clientWidth : this.node.clientHeight;
  }

  private get range() {
    return (this.props.horizontal ? this.node.scrollWidth : this.node.scrollHeight) - this.size;
  }

  /** Browsers count a view that fills from the bottom from there: its offsets are negative. */
  private get start() {
    return this.isBottomUp ? -this.range : 0;
  }

  private get end() {
    return this.isBottomUp ? 0 : this.range;
  }

  /** Whether there is more to see that way: positive is towards the end. */
  canScroll(direction: number) {
    return direction > 0 ? this.offset < this.end - 1 : this.offset > this.start;
  }

  /** Without a refresh control, only a view that says `bounces`: the others leave a pull to the drawer around. */
  private get isPullable() {
    return this.puller !== undefined || this.props.bounces === true;
  }

  canPull(direction: number) {
    return direction < 0 && this.offset <= 0 && this.isPullable;
  }

  beginDrag() {
    this.stop();
    this.phase = 'dragging';
    if ((this.props.keyboardDismissMode ?? 'none') !== 'none') Keyboard.dismiss();
    this.report('onScrollBeginDrag');
  }

  dragBy(distance: number) {
    const position = this.offset - this.pull + distance;
    this.offset = Math.max(this.start, position);
    const pull = this.isPullable ? Math.max(0, -position) : 0;
    if (pull === this.pull) return;
    this.pull = pull;
    if (this.puller) this.puller.move(pull);
    else this.bounceTo(stretch(pull));
  }

  private bounceTo(overscroll: number) {
    this.overscroll = overscroll;
    giveWay(this.node.firstElementChild as HTMLElement, overscroll, { isHeld: this.phase === 'dragging' });
    this.report('onScroll');
  }

  /** After a drag that the browser made, the coasting is the browser's too. */
  endDrag(velocity: number, { isByBrowser = false } = {}) {
    if (this.phase !== 'dragging') return;
    const { pull } = this;
    this.pull = 0;
    this.phase = 'resting';
    if (pull > 0) this.puller?.release(pull);
    this.reportEnd('onScrollEndDrag', velocity);
    if (this.overscroll > 0) this.bounceTo(0);
    // Whoever was told may have sent the view somewhere.
    if (pull > 0 || this.phase !== 'resting') return;

    if (!isByBrowser) this.coast(velocity);
    else if (Math.abs(velocity) >= FlingVelocity && this.canScroll(velocity)) {
      this.beginMomentum('coasting');
      this.whenAtRest(() => this.stop());
    }
  }

  /**
   * A wheel, a key or the scroll bar has begun to move the view: that counts as a drag until it stands still. Then
   * `finish` says which way it went last.
   */
  roll(finish: () => number) {
    this.stop();
    this.phase = 'rolling';
    this.report('onScrollBeginDrag');
    this.whenAtRest(() => {
      const direction = finish();
      this.stop();
      // On to the next stop, or one notch of a wheel would never turn a page.
      if (snaps(this.props) && this.phase === 'resting') this.coast(direction * FlingVelocity);
    });
  }

  /** Ends whatever moves without a finger on it. */
  stop() {
    const { phase } = this;
    if (phase === 'resting' || phase === 'dragging') return;
    cancelAnimationFrame(this.frame);
    this.phase = 'resting';
    this.reportEnd(phase === 'rolling' ? 'onScrollEndDrag' : 'onMomentumScrollEnd');
  }

  /** Lets the view run out, or on to where it snaps. */
  coast(velocity: number) {
    const { offset, size, end } = this;
    const target = restingPlace(this.props, { offset, velocity, size, end });
    if (Math.abs(clamp(target, this.start, end) - offset) < 1) return;
    this.beginMomentum('coasting');
    // The curve starts at three times its mean speed: this way at that of the hand.
    const ms = Math.abs((3 * (target - offset)) / velocity);
    this.glide(target, snaps(this.props) ? Math.min(ms, GlideMs) : ms);
  }

  private scrollTo(offset: number, isAnimated = true) {
    if (!isAnimated) {
      if (this.phase === 'gliding') this.stop();
      this.offset = offset;
      return;
    }
    const target = clamp(offset, this.start, this.end);
    if (this.phase === 'dragging' || (this.phase === 'resting' && Math.abs(target - this.offset) < 1)) return;
    if (this.phase === 'rolling') this.stop();
    if (this.phase === 'resting') this.beginMomentum('gliding');
    this.phase = 'gliding';
    this.glide(target, GlideMs);
  }

  private beginMomentum(phase: 'coasting' | 'gliding') {
    this.phase = phase;
    this.report('onMomentumScrollBegin');
  }

  private glide(target: number, ms: number) {
    const start = performance.now();
    let from = this.offset;
    let shown = from;
    const distance = target - from;
    const isFree = this.phase === 'coasting' && !snaps(this.props);
    this.everyFrame(() => {
      // A list that corrects its offset meanwhile coasts on from there.
      if (isFree) from += this.offset - shown;
      const progress = Math.min(1, (performance.now() - start) / ms);
      this.offset = Math.round(from + distance * (1 - (1 - progress) ** 3));
      shown = this.offset;
      if (progress === 1 || (isFree && !this.canScroll(distance))) this.stop();
    });
  }

  private whenAtRest(handleRest: () => void) {
    let still = { offset: this.offset, since: performance.now(), frames: 0 };
    this.everyFrame(() => {
      const now = performance.now();
      if (this.offset !== still.offset) still = { offset: this.offset, since: now, frames: 0 };
      else if (++still.frames >= RestFrames && now - still.since >= RestMs) handleRest();
    });
  }

  private everyFrame(step: () => void) {
    cancelAnimationFrame(this.frame);
    const run = () => {
      this.frame = requestAnimationFrame(run);
      step();
    };
    this.frame = requestAnimationFrame(run);
  }

  /** The browser tells of the last move a frame later, but whoever handles an end counts on having heard of it. */
  private reportEnd(name: Report, velocity = 0) {
    if (!this.props[name]) return;
    this.report('onScroll');
    this.report(name, velocity);
  }

  private report(name: Report, velocity = 0) {
    const { node } = this;
    this.props[name]?.({
      nativeEvent: {
        contentOffset: { x: node.scrollLeft, y: node.scrollTop - this.overscroll },
        velocity: this.props.horizontal ? { x: velocity, y: 0 } : { x: 0, y: velocity },
        contentSize: { width: node.scrollWidth, height: node.scrollHeight },
        layoutMeasurement: { width: node.offsetWidth, height: node.offsetHeight },
      },
      timeStamp: Date.now(),
    } as NativeSyntheticEvent<NativeScrollEvent>);
  }
}
