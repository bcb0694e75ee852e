/*
 * Drives the whole play screen through its own loads, presses and socket handlers, with the API's
 * calls replaced by spies. `open` renders the screen with a chosen answer, `press` clicks a button
 * and lets time pass, and `push` calls a socket handler as if the server had sent something. The
 * stores are the real ones and outlive a test, so what a test registers in them it also takes out
 * again. Timers are fake throughout, so nothing moves on unless a test advances them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { runInAction } from 'mobx';
import { createRef, type ReactNode } from 'react';
import { Linking } from 'react-native';
import { Api } from '@/api/Api';
import type { CardRaffle } from '@/api/records/cards';
import type { PlayRecord } from '@/api/records/content';
import { SportTypes } from '@/constants/SharedConstants';
import { GlobalUserStore } from '@/core/accounts/GlobalUserStore';
import { TimeStore } from '@/core/stores/TimeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { PlayStore } from '@/models/sports/PlayStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { isDisabled } from '@/ui/modals/testing';
import { PlayScreen } from './PlayScreen';

// The decorator becomes one that returns the class unchanged. No socket is opened, and the
// handlers stay reachable on the instance for `push`.
jest.mock('@/core/screens/SocketEnabled', () => ({ SocketEnabled: () => (Class: unknown) => Class }));
// Reduced to its children, which keeps the comments and their requests out of these tests.
jest.mock('@/shared/comments/section/EntityCommentsWrapper', () => ({
  EntityCommentsWrapper: ({ children }: { children: ReactNode }) => children,
}));
jest.useFakeTimers();

/**
 * The smallest play the tests start from; they spread it and add fields instead of changing it.
 */
const play: PlayRecord = { id: 7, sport: SportTypes.NBA, label: 'Dunk' };
const winnersInfo = { header: 'Winners', users: [{ id: '1', userName: 'theo' }] };

/**
 * An open raffle: far from its end, with 20 places of which none is taken, and 10 for each user.
 * Fields given here replace the defaults whole, without merging nested objects.
 */
const raffle = (fields?: Partial<CardRaffle>) =>
  ({
    header: 'Card raffle',
    unmintedCardInfo: { design: {}, traits: [] as unknown[], attributionInfo: { label: 'A card' } },
    infoItems: [],
    entryCap: 20,
    userEntryCap: 10,
    totalEntryCount: 0,
    userEntryCount: 0,
    endsAt: '2999-01-01T00:00:00Z',
    entryActionInfo: { buttonLabel: 'Enter', userEntriesLabel: 'Your entries' },
    formModal: { defaultValue: 10 },
    ...fields,
  }) as CardRaffle;

/**
 * Gives access to the mounted instance, whose `SocketHandlers` and `Request` the tests call
 * directly.
 */
const page = createRef<PlayScreen>();
const shows = (text: string) => screen.queryByText(text) !== null;
const press = (name: string) =>
  act(async () => {
    // Takes the first of several matches. It matters for scores, where both fighters have a button
    // "10" and the one pressed is the away team's.
    fireEvent.click(screen.getAllByRole('button', { name })[0]);
    // Runs what the press set off, timers and promises alike, within `act`, so the next line sees
    // the rendered result.
    await jest.advanceTimersByTimeAsync(100);
  });

/**
 * An `Error` makes the load fail; anything else is laid over a plain answer, so a test names just
 * the parts it is about.
 */
async function open(answer: Partial<Awaited<ReturnType<typeof Api.Play.GetPlay>>> | Error) {
  jest.spyOn(Api.Play, 'GetPlay').mockImplementation(async () => {
    if (answer instanceof Error) throw answer;
    return { play, emojiUsages: [], ...answer };
  });
  // The id is a string here, as a route has it, though the record's is the number 7. Raffle
  // entries are therefore expected with '7' and votes with 7.
  const props = { route: { params: { playId: '7' } } } as ScreenProps<'Play'>;
  await act(async () => void render(<PlayScreen ref={page} {...props} />));
}

function push(send: (handlers: Required<PlayScreen['SocketHandlers']>) => unknown) {
  // The MobX action groups the changes of one message, and `act` lets the screen render them
  // before the test goes on.
  act(() => void runInAction(() => send(page.current?.SocketHandlers as never)));
}

beforeAll(() => jest.advanceTimersByTimeAsync(100));
// Puts back the spied methods and the replaced `Modals`. It does not reach the contents of the
// stores.
afterEach(() => jest.restoreAllMocks());

test('a play that a feed holds shows even when the load fails, which is told', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  // Registered under another id, so the store holds the play before the screen asks for it.
  PlayStore.Process({ registrationId: 'feed', items: [play] });
  await open(new Error('Offline'));
  expect([shows('Dunk'), shows('Try again')]).toEqual([true, true]);
  PlayStore.Unregister('feed');
});

// The columns are the slow mode's seconds and whether a feed already holds the play. The third
// case has an older version to fall back on, which must not let the new outcome through.
test.each([
  ['what tells the outcome shows', null, false],
  ['in slow mode nothing tells the outcome before its time', 60, false],
  ['nor does anything when a feed holds what the play was', 60, true],
])('%s', async (_, seconds, isHeld) => {
  const sport = SportTypes.MLB;
  SlowmodeStore.SetSlowmode({ day: 'today', gameId: 9, sport, seconds });
  // Ten seconds ago is less than the 60 of slow mode, so the outcome is still held back; with null
  // seconds there is no delay and it shows at once.
  const endedAt = TimeStore.NowSeconds.subtract(10, 'second').toISOString();
  // This version still has the label "Dunk" and none of the fields that tell the outcome.
  if (isHeld) PlayStore.Process({ registrationId: 'feed', items: [{ ...play, sport, gameId: 9 }] });
  await open({
    play: {
      updatedAt: endedAt,
      ...{ ...play, sport, gameId: 9, label: "393' 3-run home run" },
      display: { emojiId: 'rocket' },
      tagInfo: [{ id: 1, sport, hashTag: 'highlight' }],
      externalMedia: [{ label: 'Watch', url: 'https://video.example/7' }],
      additionalInfo: { pitches: [], completeTimestamp: endedAt },
    },
    advancedStats: { isActive: true, header: 'Ranks of the day' },
    cardRaffle: raffle(),
  });
  // One text from each place that could give the outcome away: label, tag, video, stats and
  // raffle. They are checked as a list, so a failure shows which of them differs.
  const told = [/home run/, /highlight/, 'Watch', 'Ranks of the day', 'A card'];
  expect(told.map((text) => screen.queryByText(text) !== null)).toEqual(told.map(() => !seconds));
  // The emoji is a picture without text, so it is looked for by its source.
  expect(document.querySelector('img[src*=rocket]') !== null).toBe(!seconds);
  PlayStore.Unregister('feed');
});

test('no more entries are bought than there are places, and a success needs no message', async () => {
  // Confirms 10 whatever range it was offered, so the limit has to hold after the form as well.
  const form = jest.fn().mockResolvedValue({ confirmed: true, rangeValue: 10 });
  jest.replaceProperty(ModalStore, 'Modals', { ...ModalStore.Modals, SingleRange: form });
  const enter = jest
    .spyOn(Api.Collecting, 'EnterRaffle')
    .mockResolvedValue({ success: true, userEntryCount: 5 });
  const toast = jest.spyOn(ToastStore, 'Add');
  await open({ cardRaffle: raffle() });
  // The load said 0 entries; the pushed 15 of 20 leave 5 places, fewer than the user's own cap of
  // 10.
  push((on) => on.RaffleEntryUpdated({ totalEntryCount: 15 }));
  await press('Enter');
  // Both the range and the form's default of 10 come down to 5, and 5 is what gets sent.
  expect(form.mock.calls[0][0]).toMatchObject({ rangeMax: 5, defaultValue: 5 });
  expect(enter).toHaveBeenCalledWith({ playId: '7', numEntries: 5 });
  expect([shows('Your entries'), shows('Enter')]).toEqual([true, false]);
  expect(toast).not.toHaveBeenCalled();

  // A new raffle starts with no entries of the user, so the button has to come back in place of
  // the count.
  push((on) => on.RaffleStarted({ cardRaffle: raffle() }));
  expect([shows('Your entries'), shows('Enter')]).toEqual([false, true]);
});

test.each([
  ['with winners', winnersInfo, 'Winners'],
  ['without any', null, undefined],
])('after a raffle that ended %s, the next can be entered', async (_, winnersInfo, shown) => {
  await open({ cardRaffle: raffle() });
  // Fills the 20 places, so the last check also shows that the count of the old raffle does not
  // keep the next one closed.
  push((on) => on.RaffleEntryUpdated({ totalEntryCount: 20 }));
  push((on) => on.RaffleEnded({ winnersInfo }));
  // The mocked load still answers with the raffle as it was before its end. Asking again must
  // neither bring it back nor remove the winners.
  await act(async () => page.current?.Request('Default'));
  // With winners the ended raffle stays to show them; without any it is gone, header and all.
  expect([shows('Card raffle'), shows('Winners')]).toEqual([Boolean(shown), Boolean(shown)]);
  push((on) => on.RaffleStarted({ cardRaffle: raffle() }));
  expect([shows('Winners'), isDisabled('Enter')]).toEqual([false, false]);
});

// 65,000 ms are a minute and 5 seconds, "1:05"; below a minute no zero is put in front, ":42".
// Half a second is less than a whole one, so the second label shows and entering is closed.
test.each([
  [65_000, '1:05', false],
  [42_000, ':42', false],
  [500, 'Drawing', true],
])('with %i ms left the countdown reads %s', async (left, text, isClosed) => {
  const now = TimeStore.NowSeconds;
  // Holds the clock at one value, since even a second passing during the render would change the
  // text expected.
  jest.spyOn(TimeStore, 'NowSeconds', 'get').mockReturnValue(now);
  const endsAt = now.add(left, 'ms').toISOString();
  const infoItems = [{ type: 'expiration', label: 'Left', value: endsAt, secondaryLabel: 'Drawing' }];
  await open({ cardRaffle: raffle({ endsAt, infoItems }) });
  expect(screen.getByText('Left').parentElement?.textContent).toBe(`${text}Left`);
  expect(isDisabled('Enter')).toBe(isClosed);
});

test("a round's score is sent only when it changes, and pushed figures keep the user's own", async () => {
  // Votes fail here on purpose: a failed one must neither disturb the test nor undo the choice.
  const vote = jest.spyOn(Api.Play, 'UFCScoreVote').mockRejectedValue(new Error('Offline'));
  const expandedInfo = { userAwayTeamScore: 10 };
  await open({ play: { ...play, sport: SportTypes.UFC, awayTeamId: 1, homeTeamId: 2, expandedInfo } });
  // Carries no score of the user, so the 10 from the load has to survive the push.
  push((on) => on.UFCScoresUpdated({ ufcScoreVotes: { externalInfo: { isLive: true } } }));
  // The 10 equals the known score and is not sent, the first 9 is, and the second equals the
  // choice just made. That leaves one call.
  for (const name of ['10', '9', '9']) await press(name);
  expect(vote.mock.calls).toEqual([[{ playId: 7, teamId: 1, score: 9 }]]);

  // Without `isLive` the score buttons go, which is why "9" is no longer found.
  push((on) => on.UFCScoresUpdated({ ufcScoreVotes: { externalInfo: { title: 'Scored' } } }));
  expect([shows('Scored'), shows('9')]).toEqual([true, false]);
});

test("the own score of a round waits for no delay, and is not the next account's", async () => {
  const vote = jest.spyOn(Api.Play, 'UFCScoreVote').mockRejectedValue(new Error('Offline'));
  const game = { day: 'today', gameId: 9, sport: SportTypes.UFC };
  const round = { ...play, ...game, awayTeamId: 1, homeTeamId: 2 };
  const externalInfo = { isLive: true };
  SlowmodeStore.SetSlowmode({ ...game, seconds: 60 });
  // The held version lacks the user's score, so the 10 can come from the load alone.
  PlayStore.Process({ registrationId: 'feed', items: [{ ...round, expandedInfo: { externalInfo } }] });
  // Just now, well within the 60 seconds of slow mode, so the update as a whole would still be
  // waiting.
  const updatedAt = TimeStore.NowSeconds.toISOString();
  await open({ play: { ...round, updatedAt, expandedInfo: { externalInfo, userAwayTeamScore: 10 } } });
  // Nothing is sent because the loaded 10 already counts as the user's score despite the delay.
  await press('10');
  expect(vote).not.toHaveBeenCalled();
  // Clearing the user must also drop that score; the same press then counts as a first vote and is
  // sent.
  act(() => GlobalUserStore.Clear());
  await press('10');
  expect(vote).toHaveBeenCalled();
  PlayStore.Unregister('feed');
  // Without seconds, so the delay set above does not stay with this game for later tests.
  SlowmodeStore.SetSlowmode(game);
});

// A refused address is tried once and then reported. The "tel:" one is reported without being
// handed over at all.
test.each([
  ['https://video.example/7', 1, 0],
  ['https://refused.example/7', 1, 1],
  ['tel:0900123', 0, 1],
])('the video at %s is handed to the system %i times, with %i errors', async (url, times, errors) => {
  const openUrl = jest.spyOn(Linking, 'openURL').mockImplementation(async () => {
    if (url.includes('refused')) throw new Error('Nothing opens it');
  });
  const toast = jest.spyOn(ToastStore, 'Error').mockImplementation();
  await open({ play: { ...play, externalMedia: [{ label: 'Watch', url }] } });
  await press('Watch');
  expect([openUrl.mock.calls.length, toast.mock.calls.length]).toEqual([times, errors]);
});
