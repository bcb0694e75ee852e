import { clamp, minBy } from 'es-toolkit';

/** Below `value`, the steps are of `increment`. */
interface IncrementRange {
  value: number;
  increment: number;
}

export interface RangeBounds {
  min: number;
  max: number;
  /** Values are multiples of it, 10 unless said. */
  increment?: number | null;
  /** In rising order. Replaces `increment`: each value then gets the same share of the track. */
  incrementRanges?: readonly IncrementRange[] | null;
}

/** Between a slider's values and the places on its track, which run from 0 to 1. */
interface RangeScale {
  valueAt(place: number): number;
  placeOf(value: number): number;
  /** The next value up or down, for keys and screen readers. */
  step(value: number, direction: 1 | -1): number;
}

/** Where a slider starts. A default of 0 counts as none unless it lies in the range. */
export function startOfRange({ min, max, defaultValue }: RangeBounds & { defaultValue?: number | null }) {
  if (max <= min) return max;
  return defaultValue === 0 && min <= 0 && max >= 0 ? 0 : defaultValue || min;
}

const MostSteps = 10_000;

function climb(min: number, max: number, ladder: readonly IncrementRange[]) {
  const possibleValues: number[] = [];
  for (let value = min; value <= max && possibleValues.length < MostSteps; ) {
    possibleValues.push(value);
    const step = ladder.find((rung) => rung.value > value)?.increment || ladder[ladder.length - 1].increment;
    // The ladder is the server's: one that does not rise would never end.
    if (!(step > 0)) break;
    value += step;
  }
  return possibleValues;
}

function listScale(values: readonly number[]): RangeScale {
  const last = values.length - 1;
  const at = (index: number) => values[clamp(index, 0, last)];
  const nearest = (value: number) => minBy([...values.keys()], (i) => Math.abs(values[i] - value)) ?? 0;
  return {
    valueAt: (place) => at(Math.round(place * last)),
    placeOf: (value) => nearest(value) / (last || 1),
    step: (value, direction) => at(nearest(value) + direction),
  };
}

export function rangeScale({ min, max, increment, incrementRanges }: RangeBounds): RangeScale {
  if (max <= min) return listScale([max]);
  if (incrementRanges?.length) return listScale(climb(min, max, incrementRanges));

  const size = increment || 10;
  const within = (value: number) => clamp(value, min, max);
  return {
    valueAt: (place) => within(Math.round(within(Math.round((max - min) * place + min)) / size) * size),
    placeOf: (value) => (within(value) - min) / (max - min),
    step: (value, direction) =>
      within(((direction > 0 ? Math.floor : Math.ceil)(value / size) + direction) * size),
  };
}
