/*
 * Drives `PollRequests` through picks, card changes, loads and an account switch, with the poll
 * API replaced by spies. A submitted request hangs until the test calls `answer`, so a test can
 * act while one is under way and choose which replies succeed, are refused or get lost. Assertions
 * then compare the shared `PollModel`, which shows picks early, with the bodies sent. Each test
 * gets a new poll for account 1.
 */
import { Api } from '@/api/Api';
import type { UserRecord } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { PollModel } from '@/models/fans/PollModel';
import { PollRequests } from './PollRequests';

jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
// With faked time, pending work moves on only when `flush` advances the clock, here by 0 ms, which
// also lets queued promise callbacks run.
jest.useFakeTimers();

const toast = jest.spyOn(ToastStore, 'Error').mockImplementation();
const submit = jest.spyOn(Api.Poll, 'SubmitPollResponse');
const load = jest.spyOn(Api.Poll, 'GetPoll');
const flush = () => jest.advanceTimersByTimeAsync(0);
const signIn = (id: string) =>
  AuthStore.Login({ info: { id } as UserRecord, authInfo: { userId: id, token: 't', deviceId: 'd' } });

let askedBy: (string | null)[];
/**
 * Resolvers of the submits that have started, oldest first. A request still waiting for its turn
 * has none here yet.
 */
let waiting: ((reply: object) => void)[];
let poll: PollModel;
let requests: PollRequests;
/**
 * `PollRequests.Of` keeps its instances in a module-wide map by account and poll, so a repeated id
 * would carry the queue and flags of an earlier test along.
 */
let lastId = 0;

/** Answers the request that is under way. */
async function answer(reply: object) {
  // The first flush lets the request whose turn it is reach the mock and leave its resolver; the
  // second, after the reply, lets the code handle it and start the next turn.
  await flush();
  waiting.shift()?.(reply);
  await flush();
}

async function pick(pollOptionId: string, wager?: number) {
  requests.Pick(poll, { pollOptionId, wager });
  await flush();
}

/**
 * The picked option, then the counts of a, b and c: ['b', 0, 1, 0] is a pick of b with one vote on
 * it.
 */
const shown = () => [poll.response?.pollOptionId, ...poll.options.map(({ count }) => count)];
const sent = () => submit.mock.calls.map(([body]) => body);

beforeEach(async () => {
  // Must come before `PollRequests.Of`, which takes the account from `AuthStore` at that moment.
  await signIn('1');
  waiting = [];
  askedBy = [];
  toast.mockClear();
  // Unless a test sets a reply, the reload after a failed submit fails as well, and what is then
  // shown comes from the local rollback alone.
  load.mockReset().mockRejectedValue(new Error('offline'));
  submit.mockReset().mockImplementation(async () => {
    // Noted before the wait, so it tells which account the request went out as, even if another
    // signs in before the answer.
    askedBy.push(Api.UserId);
    const reply = await new Promise((resolve) => waiting.push(resolve));
    if (reply instanceof Error) throw reply;
    return reply as never;
  });
  const options = ['a', 'b', 'c'].map((id) => ({ id, label: id, count: 0 }));
  poll = new PollModel({ id: ++lastId, options, response: { pollOptionId: 'a' } });
  requests = PollRequests.Of(poll.id);
});

test.each([
  ['refused', { success: false, message: 'Closed' }],
  ['lost', new Error('offline')],
])('a pick that is %s is taken back exactly, also from a count of 0', async (_, reply) => {
  await pick('b');
  expect(shown()).toEqual(['b', 0, 1, 0]);
  // The count of a is already 0 and stays there when b is picked. Adding the vote back on rollback
  // would give 1, so the model has to return to its kept state rather than reverse the step.
  await answer(reply);
  expect(shown()).toEqual(['a', 0, 0, 0]);
  expect(toast).toHaveBeenCalledTimes(1);
});

test('a pick of which only the answer is lost comes back as the server has it', async () => {
  // Local picks could only bring these counts to 0 or 1, so a 5 proves that the numbers come from
  // the loaded record.
  const options = poll.options.map((option) => ({ ...option, count: 5 }));
  const appliedPassInfos = [{ pollId: poll.id, userPassId: 7 }];
  load.mockResolvedValue({
    poll: { id: poll.id, options, appliedPassInfos, response: { pollOptionId: 'b' } },
  });
  await pick('b');
  // The rollback to a comes first; the reload queued by `submit` then takes its turn and brings b.
  await answer(new Error('timeout'));
  expect([shown(), poll.appliedPassInfos]).toEqual([['b', 5, 5, 5], appliedPassInfos]);
});

test('a pick that comes after the end of a game closes its poll', async () => {
  const closed = { locksAt: '2025-01-01T00:00:00Z', canViewResults: true, winningPollOptionIds: ['c'] };
  load.mockResolvedValue({ poll: { id: poll.id, options: poll.options, response: null, ...closed } });
  await pick('b');
  await answer({ success: false, message: 'Closed' });
  expect(poll).toMatchObject({ isLocked: true, response: null, ...closed });
});

// Rows give the two replies and the end state. For true then false, b is accepted and c is
// refused, so the model falls back to b with a count of 1 and not to a.
test.each([
  [false, true, ['c', 0, 0, 1]],
  [true, false, ['b', 0, 1, 0]],
  [false, false, ['a', 0, 0, 0]],
])(
  'of quick picks the first (%s) and the last (%s) are sent, and the accepted one stays',
  async (first, last, end) => {
    // The pick of b is sent at once. By the time a has its turn, c is the latest pick, so a is
    // dropped without a request.
    for (const id of ['b', 'a', 'c']) await pick(id);
    await answer({ success: first });
    expect(poll.response?.pollOptionId).toBe('c');
    await answer({ success: last });
    expect(sent().map(({ pollOptionId }) => pollOptionId)).toEqual(['b', 'c']);
    expect(shown()).toEqual(end);
  },
);

test('card changes and a clear go out in turn, each knowing the cards before it', async () => {
  for (const id of [7, 8]) requests.ChangeCard(poll, { pollOptionId: 'a', card: { id }, isRemoval: false });
  requests.Pick(poll, { pollOptionId: 'a' }, true);
  await answer({ success: true, userPassIdsApplied: [7] });
  await answer({ success: true, userPassIdsApplied: [7, 8] });
  // The clear shows already, and the answers about cards write their pick to the accepted copy
  // instead of undoing it.
  expect(poll.response).toBeNull();
  await answer({ success: true, userPassIdsApplied: [] });
  // A body is built when its turn comes: card 8 goes out ahead of the 7 applied by then, and the
  // clear removes both, though neither was applied when it was requested.
  expect(sent()).toMatchObject([
    { userPassIds: [7] },
    { userPassIds: [8, 7] },
    { isClear: true, userPassIds: [], removeUserPassIds: [7, 8] },
  ]);
  expect(poll.appliedPassInfos).toEqual([]);
});

test('a load that a pick overtakes does not bring the old pick back', async () => {
  const withPick = (pollOptionId: string) => ({
    poll: { id: poll.id, options: [], response: { pollOptionId } },
  });
  load
    .mockImplementationOnce(async () => {
      // The pick lands while the first load is running, so `Load` finds that the queue has moved
      // on, discards the stale a and asks again.
      requests.Pick(poll, { pollOptionId: 'b' });
      return withPick('a');
    })
    .mockResolvedValue(withPick('b'));
  const loading = requests.Load();
  await answer({ success: true });
  expect((await loading)?.response).toEqual({ pollOptionId: 'b' });
});

test('a pick that still waits at a switch goes out as its own account, and leaves the next one its poll', async () => {
  await pick('b');
  await pick('c', 100);
  await signIn('2');
  // Plays the poll as account 2 sees it, without a pick. The late answers for account 1 must not
  // write to it.
  poll.update({ response: null });
  await answer({ success: true });
  await answer({ success: true });
  expect([askedBy, sent()[1].pollOptionId, poll.response]).toEqual([['1', '1'], 'c', null]);
});
