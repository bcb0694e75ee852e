/*
 * Checks how forScreenshot shortens a long document while keeping the order of its nodes.
 */
import type { ContentNode } from '@/api/records/documents';
import { NodeTypes } from '@/constants/SharedConstants';
import { forScreenshot } from './forScreenshot';

const { Paragraph, PlayerStatLeader, TeamStatLeader, Play, Game } = NodeTypes;
const nodesOf = (...runs: [NodeTypes, number][]) =>
  runs.flatMap(([type, count]) => Array<ContentNode>(count).fill({ type } as ContentNode));

test('a picture has all the text, five leaders of any kind and three other rows', () => {
  // Both leader types draw on one budget of five: four player rows leave room for one of three
  // team rows. Two plays likewise leave room for one game.
  const nodes = nodesOf(
    [Paragraph, 1],
    [PlayerStatLeader, 4],
    [Play, 2],
    [TeamStatLeader, 3],
    [Game, 3],
    [Paragraph, 1],
  );
  expect(forScreenshot({ nodes }).nodes).toEqual(
    nodesOf([Paragraph, 1], [PlayerStatLeader, 4], [Play, 2], [TeamStatLeader, 1], [Game, 1], [Paragraph, 1]),
  );
});
