import { ignoreNextClick } from '@/platform/input/clicks';
import { snaps } from './restingPlace';
import type { Scroller } from './Scroller';

export interface Point {
  x: number;
  y: number;
  time: number;
}

type Axis = 'x' | 'y';

/** Below the distances at which the pans of cards and drawers begin: a scroll view has the first choice. */
const Slop = { finger: 6, mouse: 10 };
/** The speed at a release is that of the last moments before it. */
const VelocityMs = 100;

/** A pan keeps a direction for itself in the way that it does against the browser. */
function keeps(element: Element, axis: Axis) {
  const { touchAction } = getComputedStyle(element);
  return !['auto', 'manipulation'].includes(touchAction) && !touchAction.includes(`pan-${axis}`);
}

/**
 * One finger or mouse, from down to up. It goes to the innermost scroll view that can follow it; while none can, it
 * is left to the pans around, so that a drawer follows when its list is at the top.
 */
export class Drag {
  scroller?: Scroller;
  /** Browsers follow a finger best themselves, but can neither pull nor snap. */
  isByBrowser = false;
  /** Settled by the first move beyond the slop. */
  axis?: Axis;

  private points: Point[];
  /** The views that the press has stopped. */
  private readonly caught: Scroller[] = [];

  constructor(
    readonly target: Element,
    private readonly start: Point,
    readonly by: keyof typeof Slop,
    private readonly scrollers: ReadonlyMap<Element, Scroller>,
  ) {
    this.points = [start];
    for (const scroller of scrollers.values()) {
      if (scroller.phase !== 'coasting' || !scroller.node.contains(target)) continue;
      this.caught.push(scroller);
      scroller.stop();
      ignoreNextClick();
    }
  }

  move(point: Point) {
    const last = this.points[this.points.length - 1];
    this.points = [...this.points.filter(({ time }) => point.time - time < VelocityMs), point];
    if (!this.scroller) this.choose(point);
    if (this.axis && !this.isByBrowser) this.scroller?.dragBy(last[this.axis] - point[this.axis]);
  }

  end(time: number) {
    const { axis = 'y', isByBrowser } = this;
    const recent = this.points.filter((point) => time - point.time < VelocityMs);
    const velocity =
      recent.length > 1
        ? (recent[0][axis] - recent[recent.length - 1][axis]) / (time - recent[0].time || 1)
        : 0;
    this.scroller?.endDrag(velocity, { isByBrowser });
    for (const scroller of this.caught) if (scroller.phase === 'resting') scroller.coast(0);
  }

  private choose(point: Point) {
    const moved = { x: this.start.x - point.x, y: this.start.y - point.y };
    const axis = this.axis ?? (Math.abs(moved.x) > Math.abs(moved.y) ? 'x' : 'y');
    if (Math.abs(moved[axis]) < Slop[this.by]) return;
    this.axis = axis;
    const scroller = findScroller(this.scrollers, this.target, axis, moved[axis]);
    if (!scroller) return;
    this.scroller = scroller;
    this.isByBrowser = this.by === 'finger' && scroller.canScroll(moved[axis]) && !snaps(scroller.props);
    ignoreNextClick();
    scroller.beginDrag();
  }
}

/** The innermost view around the element that can go that way: positive is towards its end. */
export function findScroller(
  scrollers: ReadonlyMap<Element, Scroller>,
  target: Element,
  axis: Axis,
  direction: number,
) {
  for (let element: Element | null = target; element; element = element.parentElement) {
    const scroller = scrollers.get(element);
    if (!scroller) {
      if (keeps(element, axis)) return;
      continue;
    }
    const { horizontal, scrollEnabled = true } = scroller.props;
    const isOnAxis = scrollEnabled && axis === (horizontal ? 'x' : 'y');
    if (isOnAxis && (scroller.canScroll(direction) || scroller.canPull(direction))) return scroller;
  }
}
