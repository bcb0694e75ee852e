/*
 * Checks how live updates are folded into a held market, its probability history and a futures
 * group. Where nothing changes, `toBe` asks for the very same object, not just an equal one.
 */
import { range } from 'es-toolkit';
import { ClientPredictionTools } from './ClientPredictionTools';

const outcome = (id: string) => ({ id, label: `Team ${id}`, priceLabel: '50' });
/**
 * Takes seconds and gives milliseconds. The probability is the same throughout, so points differ
 * only in time.
 */
const points = (...seconds: number[]) => seconds.map((second) => ({ t: second * 1000, pA: 0.5 }));
const held = { label: 'Winner', outcomes: [outcome('A'), outcome('B')], probabilityHistory: points(0) };

// A is missing from the update and so from the result, B keeps its label under a new price, and C
// is new.
test('a new price keeps the label, and the update says which outcomes there are', () => {
  const merged = ClientPredictionTools.GetMarketSocketUpdate({
    existing: { id: 1, ...held },
    market: {
      id: 1,
      isLocked: true,
      outcomes: [{ id: 'B', priceLabel: '61' }, outcome('C')],
      probabilityHistory: [],
    },
    newProbabilityPoint: points(3)[0],
  });
  expect(merged).toMatchObject({
    label: 'Winner',
    isLocked: true,
    outcomes: [{ label: 'Team B', priceLabel: '61' }, outcome('C')],
    probabilityHistory: points(0, 3),
  });
  expect(ClientPredictionTools.MergeOutcomes({ existing: held.outcomes, updated: [] })).toBe(held.outcomes);
});

// The gap is measured from the point before the last. With 0, 20, 25 a point at 27 is 7 seconds
// after 20, so it replaces 25; at 30 the gap is exactly 10, and the point is added.
test.each([
  ['starts no history', [], 5, []],
  ['moves the last point while it is close', [0, 20, 25], 27, [0, 20, 27]],
  ['is added ten seconds on', [0, 20, 27], 30, [0, 20, 27, 30]],
  ['pushes the oldest of a hundred out', range(100), 200, [...range(1, 100), 200]],
])('a new probability %s', (_, before, second, after) => {
  const [newPoint] = points(second);
  expect(ClientPredictionTools.AppendProbabilityPoint({ history: points(...before), newPoint })).toEqual(
    points(...after),
  );
});

describe('in a futures group', () => {
  const markets = [1, 2].map((marketId) => ({ marketId, ...held, totalVolume: 100 }));
  const futuresGroup = { id: 7, name: 'Title', markets, totalVolume: 200 };

  // A volume of 150 raises the second market by 50, and the total from 200 to 250. Without a
  // volume both stay.
  test.each([
    [150, 250],
    [undefined, 200],
  ])('a volume of %s makes the total %i', (totalVolume, total) => {
    const market = { id: 2, totalVolume, isLocked: true };
    const group = ClientPredictionTools.GetFuturesGroupMarketSocketUpdate({ futuresGroup, market });
    expect(group).toMatchObject({ totalVolume: total, volumeDisplay: String(total) });
    expect(group.markets[0]).toBe(markets[0]);
    // `isLocked` was in the update, and this fails if it gets into the group's market.
    expect(group.markets[1]).toEqual({ ...markets[1], totalVolume: total - 100 });
  });

  test('another market changes nothing', () => {
    expect(ClientPredictionTools.GetFuturesGroupMarketSocketUpdate({ futuresGroup, market: { id: 3 } })).toBe(
      futuresGroup,
    );
  });
});
