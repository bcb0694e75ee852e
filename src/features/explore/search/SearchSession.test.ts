/*
 * Drives a SearchSession through the shared stores and a plain bar, with the clock and three API
 * calls in the test's hands. Typing changes the bar, wait moves the clock past the pause in
 * typing, and reply settles a request that the mocks have put in asked. The outcome is then read
 * from the session and from SearchStore. Bar and stores outlive a test, so they are reset before a
 * new session begins to follow them.
 */
import { observable, runInAction } from 'mobx';
import { Api } from '@/api/Api';
import { ExploreEntities, SportTypes } from '@/constants/SharedConstants';
import { HomeStore } from '@/core/stores/HomeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { SearchSession } from './SearchSession';
import { SearchStore } from './SearchStore';
import { rowsOf } from './searchRows';

jest.useFakeTimers();

/**
 * Observable, since the session's reaction must notice when query changes.
 */
const bar = observable({ isActive: true, query: '', focus() {}, cancel() {}, search() {} });
/**
 * One content is enough, even without nodes: the session keeps an answer only if contents is not
 * empty.
 */
const answer = { contents: [{ nodes: [] }] };
const team = { entities: [{ id: 7, type: ExploreEntities.Team }], results: {} };
const gameOn = (id: number, day: string) => ({
  id,
  day,
  dateTime: `${day}T20:00:00Z`,
  sport: SportTypes.MLB,
});

let session: SearchSession;
let stop: () => void;
/**
 * Requests still open, oldest first; reply takes out the one it settles, so asked[0] is then the
 * next.
 */
let asked: { name: string; args: object; resolve(reply: object): void; reject(error: Error): void }[];

/**
 * The default equals the session's quiet time. The async form also lets promise callbacks run, so
 * wait(0) settles replies without moving the clock.
 */
const wait = (ms = 300) => jest.advanceTimersByTimeAsync(ms);
const rowIds = () => rowsOf(session.results?.list.Items ?? []).map(({ id }) => id);

function type(query: string, { withAnswer = false } = {}) {
  runInAction(() => {
    bar.query = query;
    // In the same action as the query, so the session's reaction runs once and asks about the new
    // text.
    if (withAnswer) SearchStore.TriggerIntelliSearch();
  });
}

async function reply(name: string, body: object) {
  // Takes the oldest open request of that name, which must have been sent already: a Search leaves
  // only after the quiet time, an IntelliSearch at once.
  const [request] = asked.splice(
    asked.findIndex((each) => each.name === name),
    1,
  );
  if (body instanceof Error) request.reject(body);
  else request.resolve(body);
  await wait(0);
}

beforeEach(async () => {
  asked = [];
  for (const name of ['Search', 'SearchResults', 'IntelliSearch'] as const) {
    jest
      .spyOn(Api.Explore, name)
      .mockImplementation(
        (args: object) =>
          new Promise<never>((resolve, reject) => asked.push({ name, args, resolve, reject })),
      );
  }
  // The reset sets the count of calls back to zero for the test that counts toasts.
  jest.spyOn(ToastStore, 'Error').mockReset().mockImplementation();
  await wait();
  type('');
  HomeStore.SetExploreSearchBarRef(bar);
  HomeStore.SetExploreSearchOption(SportTypes.MLB);
  session = new SearchSession();
  stop = session.Follow(1);
});
// A session left following would answer the next test's typing with requests of its own.
afterEach(() => stop());

test('a recent search that was a question is known as one', async () => {
  type('kit');
  type('who leads?', { withAnswer: true });
  expect(SearchStore.recentQuestions).toEqual(['who leads?']);
});

// Each key comes 299 ms after the last, 1 ms too early for a search. The final 1 ms completes the
// 300 after 'kit'; 'kite' is cancelled by the emptied field.
test('fast typing sends one search, and none once the field is emptied', async () => {
  for (const query of ['k', 'ki', 'kit']) {
    type(query);
    await wait(299);
  }
  await wait(1);
  type('kite');
  type('');
  await wait();
  expect(asked.map(({ args }) => args)).toEqual([{ query: 'kit', sport: SportTypes.MLB }]);
  expect(session.isLoading).toBe(false);
});

// The new scope's own search is still in its quiet time when the old reply comes, hence no rows
// and still loading.
test('a reply for another scope neither shows nor ends the wait', async () => {
  type('kit');
  await wait();
  HomeStore.SetExploreSearchOption(SportTypes.NFL);
  await reply('Search', team);
  expect([rowIds(), session.isLoading]).toEqual([[], true]);
});

// The first reply held a team and a game, so the next page goes by team 7 and the time of game 1.
// From the second reply the play is ignored, game 1 is not repeated and game 2 is added under its
// own day.
test('later pages are asked for by what was found, and add only to its kind', async () => {
  type('kit');
  await wait();
  await reply('Search', { ...team, results: { games: [gameOn(1, '2025-05-02')], minDate: '2025-04-01' } });
  void session.results?.list.LoadMore();
  expect(asked[0].args).toMatchObject({
    teamIds: [7],
    playerIds: [],
    before: '2025-05-02T20:00:00Z',
    minDate: '2025-04-01',
  });
  await reply('SearchResults', {
    results: { plays: [{ id: 9 }], games: [gameOn(1, '2025-05-02'), gameOn(2, '2025-05-01')] },
  });
  expect(rowIds()).toEqual([`7_${ExploreEntities.Team}`, '2025-05-02', 1, '2025-05-01', 2]);
});

test.each([
  ['Search', 'IntelliSearch'],
  ['IntelliSearch', 'Search'],
])('an answer wins over the results of its query: %s before %s', async (...order) => {
  type('walkoff', { withAnswer: true });
  // Lets the search go out too, so that both requests are open and can be settled in either order.
  await wait();
  for (const name of order) await reply(name, name === 'Search' ? team : answer);
  expect([session.answer?.query, session.isLoading, SearchStore.intellisearchLoading]).toEqual([
    'walkoff',
    false,
    false,
  ]);
});

test.each([
  ['results in another scope', () => HomeStore.SetExploreSearchOption(SportTypes.NCAAM), team],
  ['the failure of another query', () => type('walkoffs'), new Error('Offline')],
])('an answer keeps its own question until it gives way to %s', async (_, change, outcome) => {
  type('walkoff', { withAnswer: true });
  await reply('IntelliSearch', answer);
  // The answer is carried over to the new subject while that one loads, which is why it is still
  // there after the wait.
  change();
  await wait();
  expect(session.answer?.query).toBe('walkoff');
  await reply('Search', outcome);
  expect(session.answer).toBeNull();
});

// The failed question waits for the results before it speaks: one toast if they came, none if they
// failed too.
test.each([
  ['a toast', 'are there', team, 1],
  ['the place of the results alone', 'fail too', new Error('Offline'), 0],
])('%s tells that a question has failed, if its results %s', async (_, __, outcome, toasts) => {
  type('walkoff', { withAnswer: true });
  await reply('IntelliSearch', new Error('Offline'));
  await wait();
  await reply('Search', outcome);
  expect(SearchStore.intellisearchLoading).toBe(false);
  expect(ToastStore.Error).toHaveBeenCalledTimes(toasts);
});

test('entities without results say so', async () => {
  type('#blowout #walkoff');
  await wait();
  await reply('Search', team);
  expect(rowIds()).toEqual([`7_${ExploreEntities.Team}`, 'empty']);
});

// The request itself stays open; its late answer is ignored because the session no longer wants
// that question.
test('the answer to an earlier query is dropped, and frees the button at once', async () => {
  type('walkoff', { withAnswer: true });
  type('homerun');
  expect(SearchStore.intellisearchLoading).toBe(false);
  await reply('IntelliSearch', answer);
  expect(session.answer).toBeNull();
});
