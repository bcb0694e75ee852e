/** @jest-environment node */
import { GameStatuses, SportTypes } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import { startBackend } from '../startBackend';
import { TestClient } from '../testing';
import type { Match } from './simulator/Match';
import { sportsDayOf } from './sportsDay';

/**
 * Both fall on one calendar date, but the sports day turns between them, so games of the first
 * moment's day are yesterday's by the second.
 */
const beforeTurn = Date.parse('2026-03-14T06:55-04:00');
const afterTurn = Date.parse('2026-03-14T09:55-04:00');

test('what is staked on the last games of a day is settled, though they begin or go on after its turn', async () => {
  // Set before the start, as the schedule seeds its days from `Date.now()`.
  const now = jest.spyOn(Date, 'now').mockReturnValue(beforeTurn);
  const backend = await startBackend({ playEveryMs: 0 });
  const { schedule } = backend.world;
  schedule.keepGoing(beforeTurn);
  // Two kinds can be left when the day turns: games not begun, and close finishes held back until
  // somebody opens them.
  const waits = (match: Match) =>
    match.game.status === GameStatuses.Scheduled || schedule.waitingForViewer.has(match);
  const matches = schedule
    .sports(SportTypes.All)
    .flatMap((sport) => schedule.matchesOn(sport, sportsDayOf(beforeTurn), beforeTurn))
    .filter(waits);
  const theo = TestClient.as(backend, seeded.users.theo);
  for (const { game } of matches.filter(({ game }) => !game.isTournament)) {
    const bet = { marketId: game.id, outcomeId: game.homeTeamId, amount: 10, minSharesExpected: 1 };
    const reply = await theo.send('POST /predictions/addposition', { ...bet, orderInstanceId: game.id });
    expect(reply).toMatchObject({ status: 200 });
  }

  now.mockReturnValue(afterTurn);
  schedule.keepGoing(afterTurn);
  // `keepGoing` goes through all the games it knows, not just today's, so the late ones have
  // started and the held ones are released.
  expect(matches.filter(waits)).toEqual([]);
  for (const match of matches) schedule.end(match);
  expect((await theo.send('GET /predictions/openpositions')).body.positions).toEqual([]);
  await backend.close();
  now.mockRestore();
});
