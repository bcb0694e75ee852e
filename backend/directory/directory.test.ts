/** @jest-environment node */
import { uniq } from 'es-toolkit';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

const { live, tomorrow } = seeded.games.NBA;
const backend = testBackend();

test.each([
  ['teams', `gameId=${live.gameId}`, live],
  ['players', `gameId=${tomorrow.gameId}`, tomorrow],
  ['players', `gameIds=[${tomorrow.gameId}]`, tomorrow],
  ['players', `gameIds=[]&gameId=${live.gameId}`, live],
])('a search for %s with %s keeps to the two sides of the game', async (kind, query, asked) => {
  const { game } = backend.world.schedule.asked(asked);
  const { body } = await new TestClient(backend).send(`GET /${kind}/sport/${game.sport}/search?${query}`);
  const found: { id: number; teamId?: number }[] = body[kind];
  const teamIds = uniq(found.map(({ id, teamId }) => teamId ?? id));
  expect(teamIds.sort()).toEqual([game.homeTeamId, game.awayTeamId].sort());
});
