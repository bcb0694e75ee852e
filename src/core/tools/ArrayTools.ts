import { invariant } from './invariant';
import { JSONTools } from './JSONTools';

type Empty = null | undefined | false | 0 | '';

/** List operations. They leave their arguments as they are and return new lists. */
export class ArrayTools {
  static GetRandomElement<T>(list: readonly T[]): T | undefined {
    invariant(Array.isArray(list), 'array is required');
    return list[Math.floor(Math.random() * list.length)];
  }

  static GetRandomElements<T>(list: readonly T[], amount: number): T[] {
    return ArrayTools.Shuffle(list).slice(0, amount);
  }

  /** Weights are shares of 1. What they leave over goes to any element alike. */
  static GetRandomWeightedElement<T>(
    list: readonly T[],
    weightKey: keyof T = 'rarityPercentage' as keyof T,
  ): T | undefined {
    invariant(Array.isArray(list), 'array is required');
    invariant(weightKey, 'weightedKey is required');
    const drawn = Math.random();
    let sum = 0;
    const chosen = list.find((element) => {
      sum += Number(element[weightKey]);
      return drawn < sum;
    });
    return chosen ?? ArrayTools.GetRandomElement(list);
  }

  static Shuffle<T>(list: readonly T[]): T[] {
    const shuffled = [...list];
    for (let i = shuffled.length - 1; i > 0; i--) {
      const j = Math.floor(Math.random() * (i + 1));
      [shuffled[i], shuffled[j]] = [shuffled[j], shuffled[i]];
    }
    return shuffled;
  }

  /** The same order for the same seed and length, on every device. */
  static ShuffleWithSeed<T>(list: readonly T[], seed: number): T[] {
    return list
      .map((element, index) => ({ element, place: ArrayTools.GetShuffleHash(seed, index) }))
      .sort((a, b) => a.place - b.place)
      .map(({ element }) => element);
  }

  /** From 0 to 1: a 32-bit integer hash, scaled. */
  static GetShuffleHash(seed: number, index: number): number {
    let hash = (seed % 1000) + index;
    hash = hash ^ 61 ^ (hash >>> 16);
    hash += hash << 3;
    hash ^= hash >>> 4;
    hash = Math.imul(hash, 668265261);
    hash ^= hash >>> 15;
    return (hash >>> 0) / 0xffffffff;
  }

  static FindLast<T>(list: readonly T[], predicate: (element: T) => unknown): T | null {
    return list[ArrayTools.FindLastIndex(list, predicate)] ?? null;
  }

  static FindLastIndex<T>(list: readonly T[], predicate: (element: T) => unknown): number {
    for (let i = list.length - 1; i >= 0; i--) if (predicate(list[i])) return i;
    return -1;
  }

  static AreArraysEqual(
    a: readonly unknown[] | null | undefined,
    b: readonly unknown[] | null | undefined,
    ignoreOrder = false,
  ): boolean {
    if (!a || !b) return !a && !b;
    if (a.length !== b.length) return false;
    const [first, second] = ignoreOrder ? [[...a].sort(), [...b].sort()] : [a, b];
    return ArrayTools.StartingSubset(first, second);
  }

  /** Without empty values and repeats. */
  static Dedupe<T>(list: readonly T[]): Exclude<T, Empty>[] {
    return [...new Set(list)].filter(Boolean) as Exclude<T, Empty>[];
  }

  /** The first element for each value of the key. Whole numbers come first, in ascending order. */
  static DedupeByKey<T>(list: readonly T[], key: keyof T): T[] {
    const firstByValue: Record<string, T> = Object.create(null);
    for (const element of list) firstByValue[String(element[key])] ??= element;
    return Object.values(firstByValue);
  }

  /** The next page of a list: `held` first, then what of `incoming` it does not hold yet. */
  static Merge<T extends { id?: unknown }>(held: readonly T[], incoming: readonly T[]): T[];
  static Merge<T>(held: readonly T[], incoming: readonly T[], key: keyof T): T[];
  static Merge<T>(held: readonly T[], incoming: readonly T[], key = 'id' as keyof T): T[] {
    const heldKeys = new Set(held.map((element) => element[key]));
    return [...held, ...incoming.filter((element) => !heldKeys.has(element[key]))];
  }

  /** At most `limit` elements of two sorted lists, in order; of equal ones, that of `b` comes first. */
  static MergeByComparer<T>(
    a: readonly T[],
    b: readonly T[],
    comparator: (a: T, b: T) => number,
    limit = 10,
  ): T[] {
    const merged: T[] = [];
    let i = 0;
    let j = 0;
    while (merged.length < limit && (i < a.length || j < b.length)) {
      const takesFirst = j >= b.length || (i < a.length && comparator(a[i], b[j]) < 0);
      merged.push(takesFirst ? a[i++] : b[j++]);
    }
    return merged;
  }

  static CombineAndDedupe<T>(a: readonly T[] | null | undefined, b: readonly T[] | null | undefined) {
    return ArrayTools.Dedupe([...(a ?? []), ...(b ?? [])]);
  }

  static TryJSONParseValues(list: readonly string[]): unknown[] {
    return list.map(JSONTools.TryParseValue);
  }

  /** Rows of a grid. A row that has no room for anything still takes one element. */
  static Chunk<T>(list: readonly T[], size: number): T[][] {
    const step = Math.max(1, Math.floor(size) || 1);
    return Array.from({ length: Math.ceil(list.length / step) }, (_, row) =>
      list.slice(row * step, (row + 1) * step),
    );
  }

  /** The whole numbers from one to the other, both included. */
  static FillFromTo(from: number, to: number): number[] {
    return Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => from + index);
  }

  static FillToSize<T>(list: readonly T[], size = 1): (T | undefined)[] {
    return [...list, ...Array<undefined>(Math.max(0, size - list.length)).fill(undefined)];
  }

  /** An even list has two middles: the flag chooses the later one. */
  static GetIsItemAtMiddle<T>(list: readonly T[], item: T, isUpward = false): boolean {
    const middle = (list.length - 1) / 2;
    return list.length > 0 && list.indexOf(item) === (isUpward ? Math.ceil(middle) : Math.floor(middle));
  }

  /** Whether `b` begins with all of `a`. */
  static StartingSubset(a: readonly unknown[], b: readonly unknown[]): boolean {
    return a.every((element, index) => element === b[index]);
  }
}
