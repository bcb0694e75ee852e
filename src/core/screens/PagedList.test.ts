/*
 * Runs a real PagedList against a server played by hand: each request is parked in `asked` until a
 * test settles it, so the test decides which answer comes and when. `beforeEach` already follows
 * the list, which sends request 0, so a test begins with its first page under way. What is
 * expected is read from the rows shown and from the cursors that were asked with.
 */
import { observable, runInAction } from 'mobx';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { type Cursor, PagedList } from './PagedList';

// Jest lifts this above the imports, so the factory has to fetch mobx itself. The store is
// observable so that the account switch below is noticed.
jest.mock('@/core/accounts/AuthStore', () => ({ AuthStore: require('mobx').observable({ UserId: 'mara' }) }));

interface Row {
  id: number;
}

const rows = (...ids: number[]) => ids.map((id) => ({ id }));
const season = observable.box(2025);

let asked: { cursor: Cursor<Row>; settle(outcome: Row[] | Error): void }[];
let list: PagedList<Row, Row[]>;
let stop: () => void;

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  asked = [];
  list = new PagedList({
    request: (cursor: Cursor<Row>) =>
      new Promise<Row[]>((resolve, reject) => {
        asked.push({
          cursor,
          settle: (outcome) => (outcome instanceof Error ? reject(outcome) : resolve(outcome)),
        });
      }),
    itemsOf: (page) => page,
    filter: () => ({ season: season.get() }),
  });
  stop = list.Follow();
});
afterEach(() => stop());

/**
 * Settles the newest request unless given an index, then lets a timer pass, so that the list's
 * promise callbacks have run before the caller goes on.
 */
async function answer(outcome: Row[] | Error, request = asked.length - 1) {
  asked[request].settle(outcome);
  await new Promise((resolve) => setTimeout(resolve));
}

/**
 * While a request is under way, `LoadMore` adds none and the outcome goes to that one.
 */
async function nextPage(outcome: Row[] | Error) {
  list.LoadMore();
  await answer(outcome);
}

const ids = () => list.Items.map(({ id }) => id);

test("pages on from the server's last row, one request at a time, until a page is empty", async () => {
  list.LoadMore();
  expect(list.IsEmpty).toBe(false);
  await answer(rows(9, 8));
  list.Prepend(rows(10, 8));
  list.LoadMore();
  await nextPage(rows(9, 8));
  await nextPage(rows(8, 7));
  // The string finds the numeric id, as ids are compared as strings. The offset falls from 6 to 5,
  // while `last` stays at row 7 though it is gone.
  list.Remove('7');
  await nextPage([]);
  list.LoadMore();
  expect(ids()).toEqual([10, 8, 9]);
  expect(asked.map(({ cursor }) => [cursor.last?.id, cursor.offset])).toEqual([
    [undefined, 0],
    [8, 2],
    [8, 4],
    [7, 5],
  ]);
});

test('goes on from where a limit has cut it, not from the page under way', async () => {
  await answer(rows(9, 8, 7));
  list.LoadMore();
  list.Prepend(rows(10), { limit: 2 });
  // `Prepend` has cut off 8 and 7 and put the cursor back to row 9, offset 2, so this answer to
  // the older request is ignored.
  await answer(rows(6));
  await nextPage(rows(8));
  expect([ids(), asked.at(-1)?.cursor.last]).toEqual([[10, 9, 8], { id: 9 }]);
});

// Held are 9, 8, 7, 6. Page 10, 8 ends in a held row, so 7 and 6 stay behind it and the cursor
// remains at 6, offset 4. Row 11 is not held, so page 12, 11 replaces everything and the cursor
// becomes 11, offset 2.
test.each([
  ['leaves a reader the pages behind', [10, 8], [10, 8, 7, 6], [6, 4]],
  ['starts over when more was missed than a page', [12, 11], [12, 11], [11, 2]],
])('a silent refresh %s', async (_, page, shown, next) => {
  await answer(rows(9, 8));
  await nextPage(rows(7, 6));
  list.Refresh({ isSilent: true });
  await answer(rows(...page));
  list.LoadMore();
  const { last, offset } = asked.at(-1)?.cursor ?? {};
  expect([ids(), [last?.id, offset]]).toEqual([shown, next]);
});

test('keeps a row that overtakes the first page', async () => {
  list.Prepend(rows(10));
  await answer(rows(9, 8));
  expect(ids()).toEqual([10, 9, 8]);
});

test('gives up on a server that keeps sending the same page', async () => {
  await answer(rows(1));
  // The first page brings a new row, the next three do not, and the third of those ends the list.
  // The bound of 10 keeps a broken list from looping for ever.
  while (list.CanLoadMore && asked.length < 10) await nextPage(rows(1));
  expect(list.HasEnded).toBe(true);
});

test.each<[string, () => unknown, number[]]>([
  ['a refresh', () => list.Refresh(), [1]],
  ['a change of filter', () => season.set(season.get() + 1), []],
  ['an account switch', () => Object.assign(AuthStore, { UserId: 'jon' }), []],
])('a page that is late for %s is dropped', async (_, change, meanwhile) => {
  await answer(rows(1));
  list.LoadMore();
  runInAction(change);
  await answer(rows(2), 1);
  expect(ids()).toEqual(meanwhile);
  await answer(rows(5));
  expect([ids(), asked[2].cursor]).toEqual([[5], { offset: 0 }]);
});

test('a list that is left drops the page under way, and loads when its view comes back', async () => {
  stop();
  await answer(rows(1));
  list.Refresh();
  expect([ids(), asked.length]).toEqual([[], 1]);
  stop = list.Follow();
  await answer(rows(2));
  expect(ids()).toEqual([2]);
});

test('a page that failed is asked for again by a retry, not by scrolling', async () => {
  await answer(new Error('offline'));
  expect(list).toMatchObject({ HasFailed: true, HasLoaded: false, IsEmpty: false });
  list.Retry();
  await answer(rows(1));
  await nextPage(new Error('offline'));
  list.LoadMore();
  expect([asked.length, list.HasFailed, ids()]).toEqual([3, true, [1]]);
  list.Retry();
  await answer(rows(2));
  expect([list.HasFailed, ids()]).toEqual([false, [1, 2]]);
});

test('whoever removes the last row that has come is told of an empty list only after the next page', async () => {
  await answer(rows(1));
  // Taking out the only row sends the next request by itself and sets `HasLoaded` back to false,
  // so the retry below starts from the first page.
  list.Remove(1);
  await answer(new Error('offline'));
  expect(list).toMatchObject({ HasFailed: true, IsEmpty: false });
  list.Retry();
  await answer(rows(2));
  list.Remove(2);
  await answer([]);
  expect([list.IsEmpty, asked.length]).toEqual([true, 4]);
});

test('a refresh that fails says so and keeps the rows, until the connection returns', async () => {
  await answer(rows(1));
  list.Refresh();
  await answer(new Error('offline'));
  stop();
  // Rows are held and the filter is unchanged, so coming back sends nothing. That they are stale
  // is remembered until `online`.
  stop = list.Follow();
  expect([ids(), list.CanLoadMore, ToastStore.toasts.length]).toEqual([[1], true, 1]);
  window.dispatchEvent(new Event('online'));
  await answer(rows(2));
  window.dispatchEvent(new Event('online'));
  expect([ids(), asked.length]).toEqual([[2], 3]);
});

test('a row stays away while it is being removed, and is back in its place as soon as that is refused', async () => {
  await answer(rows(1, 2));
  await nextPage(rows(3, 4));
  let refuse = (_: { success: false }) => {};
  const refused = list.RemoveWith(new Promise<object>((resolve) => (refuse = resolve)), 3);
  void list.RemoveWith(new Promise<object>(() => {}), 1);
  list.Refresh({ isSilent: true });
  await answer(rows(1, 2));
  expect(ids()).toEqual([2, 4]);
  refuse({ success: false });
  await refused;
  expect(ids()).toEqual([2, 3, 4]);
  await answer(rows(1, 2));
  await nextPage(rows(5));
  // Four rows are held, but row 1 is still being removed, so offset 4 is sent as 3.
  expect(asked.at(-1)?.cursor.offset).toBe(3);
});
