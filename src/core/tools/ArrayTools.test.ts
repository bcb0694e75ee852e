/*
 * Checks the list helpers against literal results: paging, a table of single calls, the merge of
 * sorted lists, the seeded shuffle and the weighted draw. The calls in the table run while the
 * file loads, so one that throws fails the whole file, not just its row. The draw test alone
 * replaces `Math.random`, and the hook below puts it back.
 */
import { ArrayTools } from './ArrayTools';

afterEach(() => jest.restoreAllMocks());

test('the next page adds only what is not held yet', () => {
  const held = [{ id: 1 }, { id: 2, text: 'held' }];
  const page = [{ id: 2, text: 'again' }, { id: 4 }, { id: 3 }];
  // The held element 2 keeps its text, and 4 stays before 3: the page's own order counts.
  expect(ArrayTools.Merge(held, page)).toEqual([...held, { id: 4 }, { id: 3 }]);
  expect(ArrayTools.Merge([{ key: 'a' }], [{ key: 'a' }, { key: 'b' }], 'key')).toEqual([
    { key: 'a' },
    { key: 'b' },
  ]);
});

test.each<[string, unknown, unknown]>([
  ['empty values and repeats go', ArrayTools.Dedupe([0, 1, 1, null, 2, '', Number.NaN]), [1, 2]],
  ['a missing list counts as empty', ArrayTools.CombineAndDedupe(undefined, [2, 2, 1]), [2, 1]],
  [
    'the first of each key stays, numbers ascending',
    ArrayTools.DedupeByKey([{ k: 'b' }, { k: 10, first: true }, { k: 9 }, { k: 10 }], 'k'),
    [{ k: 9 }, { k: 10, first: true }, { k: 'b' }],
  ],
  ['rows of a grid', ArrayTools.Chunk([1, 2, 3, 4, 5, 6, 7], 3), [[1, 2, 3], [4, 5, 6], [7]]],
  ['no rows', ArrayTools.Chunk([], 3), []],
  ['a window too narrow for one tile', ArrayTools.Chunk([1, 2], 0), [[1], [2]]],
  ['span', ArrayTools.FillFromTo(3, 5), [3, 4, 5]],
  ['span backwards', ArrayTools.FillFromTo(5, 3), []],
  ['filled up', ArrayTools.FillToSize([1, 2], 4), [1, 2, undefined, undefined]],
  ['last match', ArrayTools.FindLast([1, 2, 3, 4], (n) => n % 2), 3],
  ['no last match', ArrayTools.FindLast([2], (n) => n % 2), null],
  ['equal in any order', ArrayTools.AreArraysEqual([10, 9, 1], [1, 10, 9], true), true],
  ['not equal in order', ArrayTools.AreArraysEqual([1, 2], [2, 1]), false],
  ['not equal to a missing list', ArrayTools.AreArraysEqual([], null), false],
  ['lower middle', ArrayTools.GetIsItemAtMiddle([1, 2, 3, 4], 2), true],
  ['upper middle', ArrayTools.GetIsItemAtMiddle([1, 2, 3, 4], 3, true), true],
  ['longer than what it should start', ArrayTools.StartingSubset([1, 2], [1]), false],
])('%s', (_rule, actual, expected) => {
  expect(actual).toEqual(expected);
});

test('sorted lists merge up to the limit, ties from the second', () => {
  const merge = (limit?: number) =>
    ArrayTools.MergeByComparer(
      ['a1', 'a3'],
      ['b1', 'b2', 'b4'],
      (a, b) => Number(a[1]) - Number(b[1]),
      limit,
    );
  // `a1` and `b1` compare as 0, which is not below 0, so the second list goes first.
  expect(merge()).toEqual(['b1', 'a1', 'b2', 'a3', 'b4']);
  expect(merge(2)).toEqual(['b1', 'a1']);
});

test('a seed fixes the order', () => {
  // Pins the hash itself, as a changed mixing step could still give a plausible order.
  expect(ArrayTools.GetShuffleHash(0, 0)).toBeCloseTo(0.7525831113, 10);
  const shuffled = ArrayTools.ShuffleWithSeed([0, 1, 2, 3, 4, 5], 42);
  // 42 and 1042 agree because the hash takes the seed modulo 1000.
  expect(shuffled).toEqual(ArrayTools.ShuffleWithSeed([0, 1, 2, 3, 4, 5], 1042));
  expect([...shuffled].sort()).toEqual([0, 1, 2, 3, 4, 5]);
  expect(shuffled).not.toEqual([0, 1, 2, 3, 4, 5]);
});

test('weights are shares of 1, and the rest is spread evenly', () => {
  const cards = [
    { id: 'common', rarityPercentage: '0.7' },
    { id: 'rare', rarityPercentage: 0.2 },
  ];
  // The first number is the weighted draw; a second one picks the element when the weights fall
  // short.
  const draw = (...numbers: number[]) => {
    const random = jest.spyOn(Math, 'random');
    for (const number of numbers) random.mockReturnValueOnce(number);
    return ArrayTools.GetRandomWeightedElement(cards)?.id;
  };
  expect(draw(0.69)).toBe('common');
  // A draw equal to the running sum passes on: 0.7 is not below 0.7, but is below about 0.9.
  expect(draw(0.7)).toBe('rare');
  // 0.95 lies beyond both weights, so the second number, 0, picks index 0.
  expect(draw(0.95, 0)).toBe('common');
});
