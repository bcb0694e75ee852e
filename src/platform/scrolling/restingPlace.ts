import { clamp, minBy } from 'es-toolkit';
import type { ScrollViewProps } from 'react-native';

interface Release {
  offset: number;
  /** In points per millisecond, towards the end. */
  velocity: number;
  /** The length of the view, and the largest offset. */
  size: number;
  end: number;
}

/** What is left of the speed after a millisecond. */
const Rates = { normal: 0.998, fast: 0.99 };
/** From this speed on, a drag that ends is a fling. */
export const FlingVelocity = 0.1;

export const snaps = (props: ScrollViewProps) =>
  Boolean(props.pagingEnabled || props.snapToInterval || props.snapToOffsets?.length);

/** The offset at which a view that is let go comes to rest. Only one that does not snap may aim beyond its ends. */
export function restingPlace(props: ScrollViewProps, { offset, velocity, size, end }: Release) {
  const { decelerationRate: rate = 'normal', snapToInterval, snapToOffsets, pagingEnabled } = props;
  const isFling = Math.abs(velocity) >= FlingVelocity;
  const reach = isFling ? velocity / (1 - (typeof rate === 'number' ? rate : Rates[rate])) : 0;
  if (!snaps(props)) return offset + reach;

  const step = snapToInterval || size || end;
  const between = snapToOffsets ?? Array.from({ length: end / step + 1 }, (_, index) => index * step);
  const stops = [0, ...between, end].map((stop) => clamp(stop, 0, end));
  if (Math.abs(reach) < step / 2 && stops.some((stop) => Math.abs(stop - offset) < 1)) return offset;
  // A fling never falls back, and turns one page at most.
  const ahead = isFling ? stops.filter((stop) => (stop - offset) * velocity > 0) : stops;
  const aim = pagingEnabled || props.disableIntervalMomentum ? offset : offset + reach;
  return minBy(ahead, (stop) => Math.abs(stop - aim)) ?? offset;
}
