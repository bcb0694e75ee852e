/*
 * Drives the game through its push handlers, with fake timers, a spied answer request and a muted
 * error toast. Each test starts from a new game in round 1 with seven viewers and 'a' as the
 * accepted answer. The clock stands 5.6 seconds after the start time that the countdown test uses.
 */
import { Api } from '@/api/Api';
import type { TriviaStateRecord } from '@/api/records/trivia';
import { TimeStore } from '@/core/stores/TimeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { TriviaGame } from './TriviaGame';

jest.useFakeTimers();

const toast = jest.spyOn(ToastStore, 'Error').mockImplementation();
const post = jest.spyOn(Api.Trivia, 'AnswerQuestion');
const asking = (round: number): TriviaStateRecord => ({ state: 'Answering', round });

let game: TriviaGame;

beforeEach(() => {
  TimeStore.Pause();
  // Drops timers left by an earlier game, which would spoil the timer count checked below.
  jest.clearAllTimers();
  jest.setSystemTime(new Date('2025-03-01T20:00:05.600Z'));
  game = new TriviaGame();
  game._handleInitialData({
    state: { ...asking(1), viewerCount: 7 },
    userStatus: { round: 1, currentAnswer: 'a' },
  });
});

test.each(['2025-03-01T20:00:00Z', '2025-03-01T20:00:00', '2025-03-01T15:00:00-05:00'])(
  'the seconds count from the start of the state, %s, down to 0',
  (startTime) => {
    // All three spellings name one instant, the one without a zone being read as UTC. The second
    // push replaces the first countdown: 20 less 5 whole seconds gives 15.
    game._handleStateUpdated({ state: { ...asking(1), startTime, duration: 60 } });
    game._handleStateUpdated({ state: { ...asking(1), startTime, duration: 20 } });
    expect(game.secondsRemaining).toBe(15);
    // Without a duration the running countdown goes on, so two ticks take 15 to 13.
    game._handleStateUpdated({ state: asking(1) });
    jest.advanceTimersByTime(2000);
    expect(game.secondsRemaining).toBe(13);
    jest.advanceTimersByTime(14_000);
    // Thirteen more ticks reach 0, where the interval clears itself.
    expect([game.secondsRemaining, jest.getTimerCount()]).toEqual([0, 0]);
  },
);

test('what a push lacks stays as it was, and who is out stays out', () => {
  game._handleUserStatusUpdated({ userStatus: { round: 1, isEliminated: true } });
  game._handleInitialData({ userStatus: { round: 1, isEliminated: false } });
  game._handleViewerCountUpdated({ viewerCount: 0 });
  game._handleStateUpdated(undefined);
  expect(game).toMatchObject({ isEliminated: true, viewerCount: 7, triviaState: asking(1) });
});

test('an outcome shows only as it happens, in its own round, and for its whole time', () => {
  const outcome = (round: number) => ({
    userStatus: { round, showSecondaryOverlayState: true, secondaryOverlayDuration: 3000 },
  });
  // Initial data does not open the overlay, and round 2 is not the round on show.
  game._handleInitialData(outcome(1));
  game._handleUserStatusUpdated(outcome(2));
  expect(game.showSecondaryOverlay).toBe(false);
  // The second outcome comes 2 seconds into the first and starts the 3 seconds again, so the
  // overlay still shows at 4 seconds and goes at 5.
  for (const _ of ['first', 'second']) {
    game._handleUserStatusUpdated(outcome(1));
    jest.advanceTimersByTime(2000);
    expect(game.showSecondaryOverlay).toBe(true);
  }
  jest.advanceTimersByTime(1000);
  expect(game.showSecondaryOverlay).toBe(false);
});

test.each([
  [1, 'a'],
  [2, null],
])('a failed answer in round %i falls back to %s', async (round, shown) => {
  // Round 1 keeps its answer object with 'a' accepted. Round 2 gets a new one with nothing
  // accepted, hence null.
  game._handleStateUpdated({ state: asking(round) });
  post.mockRejectedValueOnce(new Error('Too late'));
  const sent = game.answer.Choose(1, 'b');
  expect(game.answer).toMatchObject({ selectedOption: 'b', isSending: true });
  await sent;
  expect(game.answer).toMatchObject({ selectedOption: shown, isSending: false });
  expect(toast).toHaveBeenLastCalledWith(expect.objectContaining({ message: 'Too late' }));
});

test("the server's answer counts, but never for a later round", async () => {
  post.mockResolvedValue({ option: 'c' });
  await game.answer.Choose(1, 'b');
  expect(game.answer.selectedOption).toBe('c');

  const late = game.answer.Choose(1, 'b');
  // The new round swaps in another answer object while the request is pending, so the reply lands
  // in the old one. The status of round 1 does not match either and is not restored.
  game._handleInitialData({ state: asking(2), userStatus: { round: 1, currentAnswer: 'c' } });
  await late;
  expect(game.answer).toMatchObject({ selectedOption: null, isSending: false });
  game._handleInitialData({ state: asking(2), userStatus: { round: 2, currentAnswer: 'b' } });
  expect(game.answer.selectedOption).toBe('b');
});
