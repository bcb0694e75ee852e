/*
 * Checks that the backend can leave fields out of an answer while the required ones stay, and that
 * the client's list of record fields agrees with what the script reads.
 */
import { expect } from '@playwright/test';
import type { LeftOut } from '../../backend/dev/leaveOut';
import { seeded } from '../../backend/seeded';
import { readRecordFields } from '../../scripts/recordFields';
import { RecordFields } from '../../src/api/tools/recordFields';
import { test } from '../test';

// Were nothing left out, the tour would learn nothing.
test('an answer can lack what the client calls optional, and nothing else', async ({ backend }) => {
  const { gameId, sport } = seeded.finalGame;
  const gameWithout = async (leaveOut: LeftOut) => {
    backend.switches.set({ on: '*', leaveOut });
    const answer = await fetch(`${backend.apiUrl}/games/${gameId}/sport/${sport}/light`);
    return (await answer.json()).game;
  };
  expect(await gameWithout('all')).toEqual({ id: gameId, sport });
  const { homeTeam } = await gameWithout('values');
  // An additional key would fail this, so it names all that a team keeps.
  expect(homeTeam).toEqual({ id: expect.any(Number), sport, key: expect.any(String) });
  const some = Object.keys(await gameWithout(1));
  expect(some).toEqual(expect.arrayContaining(['id', 'sport']));
  // The two numbers must give different keys, or in another order, as arrays are compared in
  // order.
  expect(some).not.toEqual(Object.keys(await gameWithout(2)));
});

test('the client knows which fields hold lists and records; else `npm run records` tells it', () => {
  expect([...RecordFields]).toEqual(readRecordFields());
});
