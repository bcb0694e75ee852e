/*
 * Mounts the real manager over a mocked socket library and a spied `GetGameStats`, then pushes
 * events through the first connection and reads the manager's fields. Each test starts from the
 * same reply: players 1 to 3, one team and two leaders.
 */
import { act, render } from '@testing-library/react';
import { createRef } from 'react';
import { Api } from '@/api/Api';
import { connections } from '@/api/sockets/testing';
import { sport } from '@/features/game/testing';
import { GameStatsManager } from './GameStatsManager';

// Jest hoists this call above the imports, so the factory requires its module itself rather than
// using an imported name.
jest.mock('socket.io-client', () => require('@/api/sockets/testing'));

/**
 * The two ids differ on purpose, because players are matched by `playerId` but ordered by `id`:
 * `scores(2)` gives id 2, player 20 and rank 102.
 */
const scores = (...ids: number[]) => ids.map((id) => ({ id, playerId: 10 * id, bubbleRank: 100 + id }));
const push = (event: string, data: object) => connections[0].push(event, data);

/**
 * The async `act` lets the mocked reply arrive and be stored before the manager is handed out.
 */
async function mounted() {
  const reply = {
    playerBoxScores: scores(1, 2, 3),
    gameBoxScore: { teamBoxScores: [{ id: 1, teamId: 1 }] },
    stats: { leadChanges: 0, onFieldAmount: 5 },
    leaderboard: [{ playerId: 1 }, { playerId: 2 }],
  };
  jest.spyOn(Api.Game, 'GetGameStats').mockResolvedValue(reply as never);
  const ref = createRef<GameStatsManager>();
  await act(async () => render(<GameStatsManager ref={ref} gameId={900} sport={sport} />));
  return ref.current as GameStatsManager;
}

// Without a priority list the new player 4 goes last. With [3, 1] the unlisted player 2 goes
// first. A list that comes without any box scores changes nothing.
test.each([
  ['InitialData', scores(4, 2), undefined, [1, 2, 3, 4]],
  ['Updated', scores(4, 1), undefined, [1, 2, 3, 4]],
  ['Updated', scores(1), [3, 1], [2, 3, 1]],
  ['Updated', [], [3, 2, 1], [1, 2, 3]],
])('%s with %j in the order %j leaves %j', async (event, playerBoxScores, playerBoxScorePriority, ids) => {
  const manager = await mounted();
  push(event, { playerBoxScores, playerBoxScorePriority });
  expect(manager.playerBoxScores.map(({ id }) => id)).toEqual(ids);
  expect(manager.teamBoxScores).toHaveLength(1);
});

test('an update keeps the figures and teams that it does not name', async () => {
  const manager = await mounted();
  push('Updated', { stats: { leadChanges: 1 }, gameBoxScore: { teamBoxScores: [{ id: 2, teamId: 2 }] } });
  expect(manager.stats).toEqual({ leadChanges: 1, onFieldAmount: 5 });
  expect(manager.teamBoxScores.map(({ teamId }) => teamId)).toEqual([1, 2]);
});

// Player 3 is in both the update and the order, yet was not held and so stays out. Player 1 has no
// new record and only gains its place.
test('leaders change their scores and places, and nobody joins them', async () => {
  const manager = await mounted();
  const updatedPlayers = { 2: { playerId: 2, score: '-4' }, 3: { playerId: 3 } };
  push('LeaderboardUpdated', { updatedPlayers, sortOrder: { 1: 2, 2: 1, 3: 0 } });
  expect(manager.leaderboard).toEqual([
    { playerId: 2, score: '-4', priority: 1 },
    { playerId: 1, priority: 2 },
  ]);
});

// The last of the three players in the reply has rank 100 + 3, which becomes the position to ask
// before.
test('the next page begins after the last player received', async () => {
  const manager = await mounted();
  await act(() => manager.Request());
  expect(Api.Game.GetGameStats).toHaveBeenLastCalledWith({
    gameId: 900,
    sport,
    playerBoxScoresBeforePosition: 103,
  });
});
