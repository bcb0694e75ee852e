/*
 * Tests LivePlays through its public calls: fetched answers, pushed plays, scroll position and
 * refreshes. Models live in the shared PlayStore, so some tests look there as well as in the
 * lists.
 */
import { range } from 'es-toolkit';
import type { PlayRecord } from '@/api/records/content';
import { SportTypes } from '@/constants/SharedConstants';
import { PlayStore } from '@/models/sports/PlayStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { LivePlays } from './LivePlays';

const play = (id: number, fields?: Partial<PlayRecord>): PlayRecord => ({
  id,
  sport: SportTypes.NBA,
  gameId: 1,
  value: 5,
  ...fields,
});
const plays = (...ids: number[]) => ids.map((id) => play(id));
const idsOf = (list: readonly { id: unknown }[]) => list.map(({ id }) => id);

/**
 * Starts from a feed that is at the top and has had its first answer, with registration under the
 * id that afterEach releases.
 */
function feedOf(fetched: PlayRecord[], minValue: number | null = null) {
  const feed = new LivePlays({ minValue, registrationId: () => 'feed', onSlideIn: () => {} });
  feed.TakeAnswer({ plays: fetched });
  return feed;
}

afterEach(() => {
  // The store outlives a test, so models left registered would turn up in the next one.
  PlayStore.Unregister('feed');
  jest.restoreAllMocks();
});

test('a sixteenth play pushes out the oldest, whose model is let go', () => {
  // The ids run from 15 down to 1, newest first, which fills the feed.
  const feed = feedOf(plays(...range(15, 0, -1)));
  feed.Add(plays(16), null);
  expect(idsOf(feed.plays)).toEqual(range(16, 1, -1));
  expect([PlayStore.Get(1), PlayStore.Get(2)]).toEqual([null, feed.plays[14]]);
});

test('the filter goes by the signed value, and counts what it keeps out', () => {
  const feed = feedOf([], 4);
  // By size alone -6 would pass a minimum of 4. By sign it fails, 4 just passes and 2 fails, so
  // two are hidden and one flashes.
  feed.Add([play(3, { value: -6 }), play(2, { value: 4 }), play(1, { value: 2 })], null);
  expect([idsOf(feed.plays), feed.playsToFlash, feed.numHiddenPlays]).toEqual([[2], { 2: true }, 2]);
});

test('plays wait while the reader is further down, and are corrected meanwhile', () => {
  const feed = feedOf(plays(1));
  feed.SetAtTop(false);
  feed.Add(plays(3, 2), null);
  // Play 3 is not in the list yet but already has its model, so the correction shows once it
  // appears.
  PlayStore.Get(3)?.update({ label: 'Corrected' });
  expect(idsOf(feed.plays)).toEqual([1]);
  feed.SetAtTop(true);
  expect([idsOf(feed.plays), feed.plays[0].label, feed.bufferedPlays]).toEqual([[3, 2, 1], 'Corrected', []]);
});

// The second value is what the reader sees while the refresh runs: a visible one holds pushed
// plays back, a silent one shows them at once.
describe.each([
  ['visible', [1]],
  ['silent', [4, 3, 1]],
] as const)('plays pushed during a %s refresh', (reload, meanwhile) => {
  const refreshing = () => {
    const feed = feedOf(plays(1));
    feed.Add(plays(4, 3), reload);
    expect(idsOf(feed.plays)).toEqual(meanwhile);
    return feed;
  };

  test('stay above its answer', () => {
    const feed = refreshing();
    // Play 3 was pushed and fetched but appears once. Play 1 is not in the answer and goes, while
    // 4 is newer and stays on top.
    feed.TakeAnswer({ plays: plays(3, 2) }, true);
    expect(idsOf(feed.plays)).toEqual([4, 3, 2]);
  });

  test('show when it fails', () => {
    const feed = refreshing();
    // No answer replaces the list, so play 1 stays and the pushed plays stand above it.
    feed.GiveUpReload();
    expect(idsOf(feed.plays)).toEqual([4, 3, 1]);
  });
});

test('a delayed game is not spoiled, even if it has not been loaded', () => {
  const delayed = { day: 'today', gameId: 2, sport: SportTypes.NBA };
  // Game 2 is delayed without being added to a store first. Its plays stay out whether fetched,
  // like 2, or pushed, like 3.
  SlowmodeStore.SetSlowmode({ ...delayed, seconds: 30 });
  const feed = feedOf([play(2, { gameId: 2 }), play(1)]);
  feed.Add([play(3, { gameId: 2 })], null);
  expect(idsOf(feed.plays)).toEqual([1]);
  // Sets the game again without seconds, as the store is shared and the delay should not outlast
  // the test.
  SlowmodeStore.SetSlowmode(delayed);
});
