/*
 * Checks how a tracker turns nodes into colours, ticks and lines, and how lines are cut into tiles
 * for drawing. The trackers come from `trackerOf`, or from `replace` where the nodes are
 * malformed, and are then read through their derived values. The tile test needs no tracker, as it
 * passes its lines, filter and places by hand.
 */
import type { PositionNode } from '@/api/records/golf';
import { PrimaryColors } from '@/ui/theme/ColorPalettes';
import { lineTiles } from './layers/lineTiles';
import { Tracker } from './Tracker';
import { at, trackerOf } from './testing';

const { Blue, Green, Yellow, Purple, Orange } = PrimaryColors;

const colorsOf = ({ playerPositionMap }: Tracker) =>
  Object.fromEntries([...playerPositionMap].map(([id, { color }]) => [id, color]));

test('each score goes through the colours anew, and an update colours only who is new', () => {
  const tracker = trackerOf({ a: at(10, -4, [10, 9]), b: at(11, -4, [30]), c: at(9, -5, [4]) });
  // On -4 player 30 is furthest along and takes the first colour, before 9 and 10. Player 4 is
  // alone on -5, so Blue comes round again.
  const before = { 4: Blue, 30: Blue, 9: Green, 10: Yellow };
  expect(colorsOf(tracker)).toEqual(before);

  // Player 10 arrives as text but is already known as a number, so only 7 and 6 are new. With four
  // colours given out, they take palette places 4 and 5.
  tracker.update({ positionGraphData: { a: at(10, -4, [9]), d: at(11, -6, [7, '10', 6]) } });
  expect(colorsOf(tracker)).toEqual({ ...before, 7: Purple, 6: Orange });
  expect(tracker.playerPositionMap.get(10)).toMatchObject({ order: 11, netScore: -6 });
});

test('nodes keep their places, also under keys that look like numbers', () => {
  const tracker = trackerOf({ 20: at(1, 0), 30: at(2, 0) });
  // In a plain object key 10 would come first, and the ticks would read 3, 1, 2.
  tracker.update({ positionGraphData: { 10: at(3, 0), 20: at(1, 0, [1]) } });
  expect(tracker.xTicks.map(({ order }) => order)).toEqual([1, 2, 3]);
});

test.each([undefined, null, 'none', [1]])('%j in place of the nodes counts as none', (positionGraphData) => {
  const tracker = new Tracker();
  tracker.replace({ positionGraphData } as never);
  tracker.update({ positionGraphData } as never);
  expect(tracker).toMatchObject({ hasInitiallyLoaded: true, nodes: [], yTicks: [] });
});

test('lines join the centres of the nodes that are there, and only rounds within the graph are divided', () => {
  const from: PositionNode = { ...at(10, 1), connections: [{ key: 'to', playerIds: [1] }, { key: 'gone' }] };
  const tracker = trackerOf({ from, to: at(11, -1), last: at(54, 0) });
  expect(tracker.lines).toEqual([{ x1: 44, y1: 156, x2: 100, y2: 44, playerIds: [1] }]);
  // At 56 a hole and 44 to the first centre, the end of 18 lies at 8.5 * 56 + 44 = 520. Hole 54 is
  // the last one here, so nothing is divided after it.
  expect(tracker.roundDividers).toEqual([520, 1528]);
  expect(tracker.layout).toMatchObject({ contentWidth: 2600, contentHeight: 200 });
});

test.each([
  [[], [`${Green} false`, 'undefined false'], []],
  [[1], [`${Blue} false`, 'undefined true'], [`${Blue} false`]],
])('under the filter %j a line on an edge is in both tiles, in its best colour', (filter, thin, thick) => {
  // Player 9 has no position, so a line that carries only him has no colour.
  const line = { x1: 800, y1: 1, x2: 900, y2: 2, playerIds: [9, 1, 2] };
  const tiles = lineTiles([line, { ...line, playerIds: [9] }], 2550, {
    filteredPlayers: filter.length > 0 ? new Set(filter) : null,
    playerPositionMap: new Map([
      [1, { order: 5, netScore: -3, color: Blue }],
      [2, { order: 6, netScore: -5, color: Green }],
    ]),
  });
  // The second tile begins at 850, which turns 800 into -50 and 900 into 50.
  expect(tiles.map((tile) => [...tile.thin.values()][0]?.d)).toEqual([
    'M800 1L900 2',
    'M-50 1L50 2',
    undefined,
  ]);
  expect([[...tiles[1].thin.keys()], [...tiles[1].thick.keys()]]).toEqual([thin, thick]);
});
