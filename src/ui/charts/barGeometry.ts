/** From a value to its distance from the bottom of the chart area. */
export type LinearScale = (value: number) => number;

/** Always takes in zero; with nothing but zeros, that lies half way up. */
export function getLinearScale(values: readonly number[], height: number): LinearScale {
  const low = Math.min(0, ...values);
  const high = Math.max(0, ...values);
  return (value) => (low === high ? height / 2 : ((value - low) / (high - low)) * height);
}

/** The more bars, the smaller their texts and gaps. `lift` is the room of the label above a bar. */
export function getSizeClass(numberOfValues: number) {
  if (numberOfValues <= 10) return { type: 'timestamp', margin: 5, lift: 17 } as const;
  if (numberOfValues <= 13) return { type: 'fine', margin: 3, lift: 14 } as const;
  return { type: 'ultraFine', margin: 1, lift: 11.5 } as const;
}

const StemGap = 3;

/** A bar stands on the zero line or hangs from it; its stem leads on down to its labels. */
export function placeBar(value: number, height: number, linearScale: LinearScale) {
  const top = height - linearScale(Math.max(value, 0));
  const bottom = height - linearScale(Math.min(value, 0));
  return {
    bar: { top, height: bottom - top },
    stem: { top: bottom + StemGap, height: Math.max(0, height - bottom - StemGap) },
  };
}
