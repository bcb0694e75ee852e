/*
 * Runs the whole Groups screen against made-up feed pages and fake sockets, with the clock moved
 * by hand. The tests open the screen, push socket events or press buttons, and then compare the
 * ids of the comments that are left on the page, in order. The user is Mara, with three groups, of
 * which the first is shown at the start.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { connections } from '@/api/sockets/testing';
import { ActivityStore } from '@/core/stores/ActivityStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { commentOf, recordOf, signInAsMara } from '@/shared/comments/testing';
import { GroupsScreen } from './GroupsScreen';

jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
// The fake module also exports the connections that push looks through, so events reach the
// sockets that the screen has opened.
jest.mock('socket.io-client', () => require('@/api/sockets/testing'));
jest.useFakeTimers();

type Page = Awaited<ReturnType<typeof Api.Group.GetGroupFeed>>;

const getFeed = jest.spyOn(Api.Group, 'GetGroupFeed');
/**
 * Newest first, as the feed shows them: pageOf(2, 1) puts comment 2 on top.
 */
const pageOf = (...ids: number[]) =>
  ({ groupId: 1, items: ids.map((id) => commentOf(id)), info: null }) as Page;

/**
 * The async variant also lets promises settle between timers, so answers of mocked requests are
 * drawn as well.
 */
const wait = (ms = 50) => act(() => jest.advanceTimersByTimeAsync(ms));
/** On the latest connection of a type: `push('GroupFeed ItemAdded', { item })`. */
function push(event: string, data?: object) {
  const [type, name] = event.split(' ');
  // The list can hold older connections of the same type, so the search runs from the end.
  connections.findLast(({ query }) => query.socketType === type)?.push(name, data);
}
/**
 * Takes one digit after "text ", so ids in these tests must stay below 10.
 */
const shownIds = () => document.body.textContent?.match(/(?<=text )\d/g)?.map(Number) ?? [];

async function press(name: string) {
  fireEvent.click(screen.getByRole('button', { name }));
  await wait();
}

async function open() {
  const props = { navigation: { addListener: () => () => {} } } as unknown as ScreenProps<'Groups'>;
  render(<GroupsScreen {...props} />);
  await wait();
}

/** An answer that comes when the test says so. */
function pending<Answer>() {
  // The promise calls its executor at once, so the real resolve is in place before this returns.
  let answer = (_: Answer) => {};
  const promise = new Promise<Answer>((resolve) => (answer = resolve));
  return { promise, answer: (value: Answer) => act(async () => answer(value)) };
}

beforeEach(async () => {
  jest.clearAllMocks();
  await wait();
  // Group 3 is the one without general comments.
  signInAsMara([1, 2, 3].map((id) => ({ id, name: `Group ${id}`, permissions: 3, hasComments: id < 3 })));
  // Clearing the mocks forgets calls but keeps implementations, so the one that an earlier test
  // set is replaced here.
  getFeed.mockImplementation(async () => pageOf(2, 1));
});

test('what comes live during the first load is shown with it, and an echo of her own comment is not', async () => {
  const page = pending<Page>();
  getFeed.mockReturnValueOnce(page.promise);
  await open();
  push('GroupFeed CommentAdded', { comment: recordOf(3) });
  push('GroupFeed CommentAdded', { comment: recordOf(4, { userId: 'mara' }) });
  push('GroupFeed CommentDeleted', { commentId: 1 });
  // The page holds 2 and 1. Then the early events run in turn: 3 is added and 1 deleted, while 4
  // was dropped as her own.
  await page.answer(pageOf(2, 1));
  expect(shownIds()).toEqual([3, 2]);
});

test('a comment that still waits for its turn takes its karma along', async () => {
  await open();
  push('GroupFeed CommentAdded', { comment: recordOf(3) });
  push('GroupFeed CommentAdded', { comment: recordOf(4) });
  // Comment 4 is not on the page yet, but its model takes the karma and brings it along when it is
  // shown.
  push('GroupFeed CommentKarmaUpdated', { karma: [{ commentId: 4, karma: 12 }] });
  expect(shownIds()).toEqual([3, 2, 1]);
  await wait(10_000);
  expect(screen.getAllByRole('button', { name: /^Upvote/ })[0].textContent).toBe('12');
});

test('a comment that is answered after a change of group stays out of the other feed', async () => {
  const sent = pending<never>();
  const post = jest.spyOn(Api.Comment, 'AddGroupComment').mockReturnValue(sent.promise);
  await open();
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Between us' } });
  await press('Send');
  await press('Group 2');
  // The comment belongs to group 1, while group 2 is on display by now.
  await sent.answer({ comment: recordOf(9, { userId: 'mara', groupId: 1 }) } as never);
  expect(post).toHaveBeenCalled();
  expect(shownIds()).toEqual([2, 1]);
});

test('a group without general comments has no composer, and bears news of typing', async () => {
  await open();
  await press('Group 3');
  push('GroupFeed TypingInfo', { amount: 1, map: { theo: true } });
  expect([screen.queryByRole('textbox'), shownIds()]).toEqual([null, [2, 1]]);
});

// The columns are the seconds away, the time of the last update on return, the expected requests
// and the ids shown. An unchanged time asks for nothing more. A later one refreshes the feed, and
// 60 seconds reach the threshold and bring a new feed.
test.each([
  ['nothing has happened', 5, '20:00', [{ before: null }], [2, 1]],
  ['something has happened', 5, '20:01', [{}, { before: null }], [7]],
  ['it was away for long', 60, '20:00', [{}, { before: null }], [7]],
])('the feed connects again, and %s', async (_, seconds, time, requests, ids) => {
  const connect = (at: string) =>
    push('GroupFeed InitialData', {
      groupId: 1,
      lastUpdatedAt: `2025-03-01T${at}:00Z`,
      resetSecondsThreshold: 60,
    });
  await open();
  connect('20:00');
  getFeed.mockImplementation(async () => pageOf(7));
  push('GroupFeed disconnect');
  await wait(seconds * 1000);
  connect(time);
  await wait();
  expect(getFeed.mock.calls.flat()).toMatchObject(requests);
  expect(shownIds()).toEqual(ids);
});

test("only somebody else's comment in another group leaves a mark, until that group is picked", async () => {
  await open();
  push('Groups GroupUpdated', { groupId: 1, userId: 'theo' });
  push('Groups GroupUpdated', { groupId: 2, userId: 'theo' });
  push('Groups GroupUpdated', { groupId: 3, userId: 'mara' });
  // Group 1 is on display and the update in group 3 is her own, which leaves group 2.
  expect(ActivityStore.GroupUnseenInfo).toEqual({ 2: true });
  await press('Group 2, new');
  expect(ActivityStore.GroupUnseenInfo).toEqual({});
});
