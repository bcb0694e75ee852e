/*
 * Tests the pass map's geometry and counting directly, and then the arrows of a rendered player
 * matrix by counting its polygons.
 */
import { render } from '@testing-library/react';
import { SportTypes } from '@/constants/SharedConstants';
import { PlayerPassMatrix } from './PlayerPassMatrix';
import { arrowhead, passLinesOf } from './passMap';

const sport = SportTypes.Soccer;
/**
 * One number serves as both ids, so that a pair can be read off as 1-2.
 */
const player = (playerId: number, more: object) => ({ id: playerId, playerId, sport, ...more });

test('three passes between two players make a line, whichever way they went', () => {
  const { lines, maxPasses } = passLinesOf([
    player(1, { passing: { 2: 2, 3: 2 } }),
    player(2, { passing: { 1: 1, 3: 7 } }),
    player(3, {}),
  ]);
  // Players 1 and 2 reach 2 + 1 = 3 and get a line; 1 and 3 have only 2 and get none.
  expect(lines.map(({ a, b, totalPasses }) => `${a.id}-${b.id} ${totalPasses}`)).toEqual(['1-2 3', '2-3 7']);
  expect(maxPasses).toBe(7);
});

test("an arrow ends at the edge of the receiver's picture", () => {
  // The tip stops 12 short of the receiver's centre at 50, and the base lies 8 behind it and is 8
  // wide.
  expect(arrowhead({ x: 10, y: 0 }, { x: 10, y: 50 })?.join(' ')).toBe('10,38 14,30 6,30');
});

const teamPositions = [player(2, { x: 20, y: 30 }), player(3, { x: 0, y: 30 }), player(4, { x: 50, y: 50 })];

// In the first case the one arrow goes to player 2, whose 0 is still an entry. Player 3 has an x
// of 0, player 4 stands where the passer does, and player 5 has no position.
test.each([
  ['only to who has another place', { teamPositions, passing: { 2: 0, 3: 1, 4: 1, 5: 1 } }, 1],
  ['nowhere without passes', { teamPositions }, 0],
  ['nowhere without teammates', { passing: { 2: 1 } }, 0],
])('arrows go %s', (_, lists, count) => {
  const playerPassMatrix = { player: player(1, {}), x: 50, y: 50, ...lists };
  const { container } = render(
    <PlayerPassMatrix additionalInfo={{ playerPassMatrix }} playerBoxScore={{ sport }} />,
  );
  expect(container.querySelectorAll('polygon')).toHaveLength(count);
});
