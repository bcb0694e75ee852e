/*
 * Drives the shared `TimeStore` with a fake clock, visibility events and made-up server answers.
 * It checks that ticks stop out of sight, that a wrong device clock is corrected by the server's
 * `Date`, and that a right one is left alone. The tests share one store, so the correction has to
 * be back at 0 when the second test ends, as the third expects none.
 */
import { reaction } from 'mobx';
import { TimeStore } from './TimeStore';

jest.useFakeTimers();

function reportState(state: 'visible' | 'hidden') {
  Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
}

/** As it comes now, written by the server at that time, to what was asked so long ago. */
const answer = (writtenAt: number, tookMs: number, headers?: Record<string, string>) =>
  TimeStore.FollowServer(
    new Headers({ Date: new Date(writtenAt).toUTCString(), ...headers }),
    Date.now() - tookMs,
  );

test('ticks once a second and once a minute in sight, also after a second focus, and not at all out of sight', () => {
  const ticks = { seconds: 0, minutes: 0 };
  reaction(
    () => TimeStore.NowSeconds,
    () => {
      ticks.seconds += 1;
    },
  );
  reaction(
    () => TimeStore.ContextInfo,
    () => {
      ticks.minutes += 1;
    },
  );
  reportState('visible');
  reportState('visible');
  // The focus itself sets both times anew, so counting starts after it.
  Object.assign(ticks, { seconds: 0, minutes: 0 });

  jest.advanceTimersByTime(90_000);
  // The minute timer fires at 60 s and would fire next at 120 s, hence one tick in 90 s.
  expect(ticks).toEqual({ seconds: 90, minutes: 1 });

  reportState('hidden');
  jest.advanceTimersByTime(3_600_000);
  expect(ticks).toEqual({ seconds: 90, minutes: 1 });

  reportState('visible');
  expect([TimeStore.Now.valueOf(), TimeStore.NowSeconds.valueOf()]).toEqual([Date.now(), Date.now()]);
});

test.each([3, -3])(
  "with a clock that is %i minutes ahead the time is the server's, until it is put right",
  (minutes) => {
    const start = Date.now();
    let ahead = minutes * 60_000;
    /** The server's time after so many milliseconds, by each clock of the app. */
    const ask = (afterMs: number, answerMs = 200) => {
      // Results are distances from the server's time, so 0 is exact. The header drops the
      // milliseconds, which is why some error remains.
      jest.advanceTimersByTime(afterMs);
      const server = Date.now() - ahead;
      answer(server, answerMs);
      return [TimeStore.Now, TimeStore.NowSeconds, TimeStore.Present].map((time) => time.valueOf() - server);
    };
    jest.setSystemTime(start + ahead);
    // Starts the second timer after the clock was moved. An older timer would take the jump for a
    // correction by the user and drop the lag just learned.
    TimeStore.Refresh();

    // On a slow line it is known less well.
    expect(Math.max(...ask(0, 5000).map(Math.abs))).toBeLessThanOrEqual(3000);
    const [off] = ask(0);
    expect(Math.abs(off)).toBeLessThan(1000);
    // `Present` is compared because it moves with the clock, while the other two stand still
    // between ticks. The same distance shows that a lag which still fits is kept.
    expect(ask(2300).at(2)).toBe(off);
    expect(ask(60_500).at(2)).toBe(off);

    jest.setSystemTime(Date.now() - ahead);
    ahead = 0;
    // One tick is enough: it sees a jump of three minutes, more than the second allowed, and sets
    // the lag to 0.
    jest.advanceTimersByTime(1000);
    for (const time of [TimeStore.Now, TimeStore.NowSeconds])
      expect(Math.abs(time.diff())).toBeLessThan(1000);
  },
);

test('a clock that is right is left alone, whenever in its second the server answers, by a cache, and without a date', () => {
  for (let round = 0; round < 24; round += 1) {
    // Each round moves 90 ms further within the second, so 24 rounds pass through all of it.
    jest.advanceTimersByTime(1090);
    const { Now: now } = TimeStore;
    const writtenAt = Date.now() - (round % 2 ? 0 : 900);
    answer(writtenAt, 900, { Age: '0' });
    // Without its age this answer would put the clock about a minute back.
    answer(writtenAt - 60_000, 900, { Age: '60' });
    TimeStore.FollowServer(new Headers(), Date.now());
    expect([TimeStore.Present, TimeStore.Now]).toEqual([Date.now(), now]);
  }
});
