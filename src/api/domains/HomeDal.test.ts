/** @jest-environment node */

import { DalStore } from '@/api/DalStore';
import { GameStore } from '@/models/sports/GameStore';
import { HomeDal } from './HomeDal';

/**
 * The spy has no default answer, so a request without a queued response would go to the real
 * `fetch`.
 */
const fetchMock = jest.spyOn(globalThis, 'fetch');
const api = new HomeDal(new DalStore({ url: 'http://server' }));
const game = (id: number) => ({ id, sport: 'NBA' });

// Each row uses game ids of its own, because the store is not emptied between rows.
test.each([
  ['the latest day', { latestDayContent: { games: [game(1)], replayGames: [game(2)] } }, [1, 2], 'GetHome'],
  ['a day of replays alone', { content: { replayGames: [game(3)] } }, [3], 'GetHomeDay'],
  ['a day without content', { content: null }, [], 'GetHomeDay'],
] as const)('%s: its games are in the shared store once the answer is', async (_, answer, ids, operation) => {
  fetchMock.mockResolvedValueOnce(new Response(JSON.stringify(answer)));
  // `GetHome` takes no `day` and ignores it, which lets all rows share one call.
  await api[operation]({ sport: 'NBA', day: '2026-01-02' });
  // With no ids the loop does nothing; that row shows only that null content does not throw.
  for (const gameId of ids) expect(GameStore.GetGame({ sport: 'NBA', gameId })).toMatchObject(game(gameId));
});

test('an update that could not be marked as seen is not reported as seen', async () => {
  fetchMock.mockResolvedValueOnce(new Response('{"statusCode":500}', { status: 500 }));
  await expect(api.MarkUpdateSeen({ sport: 'NBA', id: 1 })).rejects.toMatchObject({ statusCode: 500 });
});
