/*
 * Checks that hidden medals keep their buttons when the answers count none of them, and that each
 * press leads to its own request.
 */
import { act, render } from '@testing-library/react';
import { Api } from '@/api/Api';
import { press } from '@/ui/modals/testing';
import { PlayerTrophyCase } from './PlayerTrophyCase';
import { PlayerTrophyFilters } from './PlayerTrophyFilters';

jest.useFakeTimers();

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));

test('with every medal hidden, their buttons are still there to bring them back', async () => {
  const request = jest
    .spyOn(Api.User, 'GetAllPlayerTrophies')
    .mockImplementation(async ({ hiddenRanks }) => ({
      trophies: [],
      totalCount: hiddenRanks === '2_0' ? 0 : 3,
      counts: { numPerfect: hiddenRanks ? 0 : 1, numSilver: 0, numBronze: 2 },
    }));
  const trophies = new PlayerTrophyCase('1');
  const stop = trophies.list.Follow();
  await wait();
  render(<PlayerTrophyFilters trophies={trophies} />);
  // B and G are pressed before the wait because the answer to '2' already counts no G, which would
  // remove its button. The second round brings G back.
  for (const medals of [[/B$/, /G$/], [/G$/]]) {
    for (const medal of medals) press(medal);
    await wait();
  }
  expect(request.mock.calls.map(([{ hiddenRanks }]) => hiddenRanks)).toEqual(['', '2', '2_0', '2']);
  stop();
});
