/*
 * Checks how RankedGames tells rows apart and which cursor it sends for the second page.
 */
import { Api } from '@/api/Api';
import type { RankedGame } from '@/api/records/games';
import { RankedGames } from './Placings';

test('games without an id are told apart by sport and game, and the next page goes on from the last', async () => {
  const page = (...games: Partial<RankedGame>[]) => ({ games: games as RankedGame[] });
  const first = { sport: 'NBA', gameId: 1, addedAt: 'noon' } as const;
  // The second page repeats the first game and adds one with the same gameId in another sport;
  // only the repeat may be dropped.
  const request = jest
    .spyOn(Api.Game, 'GetUserRankedGames')
    .mockResolvedValueOnce(page(first))
    .mockResolvedValueOnce(page(first, { sport: 'NHL', gameId: 1 }));

  const { Rows } = new RankedGames('1001');
  // The order matters: Reset uses up the first mocked answer and LoadMore the second.
  await Rows.Reset();
  await Rows.LoadMore();
  expect(request).toHaveBeenLastCalledWith({ userId: '1001', before: 'noon' });
  expect(Rows.Items.map(({ sport }) => sport)).toEqual(['NBA', 'NHL']);
});
