/*
 * Drives the scorebook screen through a reply that a test releases or rejects by hand, so a press,
 * a score change or a departure can be placed before or after the load. The API, the screenshot
 * and the share service are spied on, while GameStore is the real one. It is not emptied here, so
 * the cases use game ids of their own.
 */
import { act, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Api } from '@/api/Api';
import type { GameRecord } from '@/api/records/content';
import { SportTypes } from '@/constants/SharedConstants';
import { GameStore } from '@/models/sports/GameStore';
import { DeviceScreenshotService } from '@/shared/sharing/DeviceScreenshotService';
import { ShareService } from '@/shared/sharing/ShareService';
import { BaseballScorebookScreen } from './BaseballScorebookScreen';

const sport = SportTypes.MLB;
const totals = { hits: 0, ab: 0, rbi: 0, runs: 0, bb: 0 };
/**
 * Away has no card at all and home has one without batters, which is still enough for the page to
 * be drawn.
 */
const scorebooks = { away: null, home: { batters: [], innings: [], inningTotals: {}, totals } };

/** Of a game that the app has not heard of, with the answer held back. */
function open(gameId: number) {
  let answer = () => {};
  let fail = () => {};
  const reply = new Promise<{ scorebooks: typeof scorebooks }>((resolve, reject) => {
    answer = () => resolve({ scorebooks });
    fail = () => reject(new Error('Down'));
  });
  // The reset also clears the calls counted in earlier tests, which the exact counts below depend
  // on.
  jest.spyOn(Api.Game, 'GetBaseballScorebook').mockReset().mockReturnValue(reply);
  jest.spyOn(Api.Game, 'GetGameLight').mockResolvedValue({ game: { id: gameId, sport } as GameRecord });
  jest.spyOn(DeviceScreenshotService, 'CaptureRefScreenshot').mockResolvedValue(null);
  const shared = jest
    .spyOn(ShareService, 'ShareBaseballScorebook')
    .mockReset()
    .mockResolvedValue(undefined as never);
  const setOptions = jest.fn();
  const props = { route: { params: { gameId, sport } }, navigation: { setOptions } };
  const { unmount } = render(
    <BaseballScorebookScreen {...(props as unknown as ComponentProps<typeof BaseballScorebookScreen>)} />,
  );
  // The screen hands its share handler to the navigation options on mount, so it can be taken from
  // there.
  const share: () => Promise<void> = setOptions.mock.lastCall[0].headerSpecs.onRightIconPress;
  return {
    answer: () => act(async () => answer()),
    fail: () => act(async () => fail()),
    share,
    shared,
    unmount,
  };
}

test('a side without a card keeps the way to the other', async () => {
  await open(1).answer();
  expect(screen.getAllByRole('tab').map(({ textContent }) => textContent)).toEqual(['Away', 'Home']);
});

test('the card is asked for again when the score changes, and not for what the link brought', async () => {
  const { answer } = open(4);
  await answer();
  expect(Api.Game.GetBaseballScorebook).toHaveBeenCalledTimes(1);
  await act(async () => GameStore.AddGames({ games: [{ id: 4, sport, homeTeamScore: 1 } as GameRecord] }));
  expect(Api.Game.GetBaseballScorebook).toHaveBeenCalledTimes(2);
});

test.each([
  [2, 'stays', 1],
  [3, 'leaves', 0],
])('presses on share while game %i loads, by a person who %s, make %i', async (gameId, person, shares) => {
  const { answer, share, shared, unmount } = open(gameId);
  // Both presses wait on the same load, and the second must not lead to a second share.
  const presses = [share(), share()];
  if (person === 'leaves') unmount();
  await answer();
  await act(() => Promise.all(presses));
  expect(shared).toHaveBeenCalledTimes(shares);
});

test('a card that failed to load is shared as a link', async () => {
  // Put in the store first, because a failed scorebook request rejects the whole fetch before a
  // light game could be added, and with no game the press would end in a toast.
  GameStore.AddGames({ games: [{ id: 5, sport } as GameRecord] });
  const { fail, share, shared } = open(5);
  const press = share();
  await fail();
  await act(() => press);
  expect(shared).toHaveBeenCalledTimes(1);
});
