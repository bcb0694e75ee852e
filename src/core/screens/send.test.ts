/*
 * Checks what becomes of a request's outcome, and of changes that show before the server has them.
 * The first tests drive `send` alone, from a settled promise to an answer, a toast or a sign-in
 * prompt. Later ones save through `SavedValue` or through `save` with an `Unsaved`, where quick
 * changes wait for each other and a lost answer leads to a question through `renew`. `AuthStore`
 * is a mock whose `UserId` is overwritten and not reset between tests, so one that depends on the
 * account has to set it first.
 */
import { range } from 'es-toolkit';
import { Api } from '@/api/Api';
import { RequestError } from '@/api/RequestError';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { type Copy, Unsaved } from '@/core/tools/Unsaved';
import { oneAtATime } from './oneAtATime';
import { SavedValue } from './SavedValue';
import { save, send } from './send';

jest.mock('@/core/accounts/AuthStore', () => ({ AuthStore: { UserId: null, VerifyLoggedIn: jest.fn() } }));

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  for (const { id } of ToastStore.toasts) ToastStore.Remove(id);
});

// A message from the server, also in a `RequestError`, goes before the caller's `failure`, while
// the text of a `TypeError` is not shown. An object without `success` counts as gone through.
test.each<[object | boolean, boolean, string?]>([
  [true, true],
  [false, false, 'Not joined'],
  [{ success: true }, true],
  [{ group: { id: 1 } }, true],
  [{ success: false, message: 'The group is full' }, false, 'The group is full'],
  [{ success: false }, false, 'Not joined'],
  [new RequestError(403, 'Members only'), false, 'Members only'],
  [new TypeError('Failed to fetch'), false, 'Not joined'],
])('after %p, it went through: %p', async (...[outcome, wentThrough, toast]) => {
  const request = outcome instanceof Error ? Promise.reject(outcome) : Promise.resolve(outcome);
  expect(await send(request, { failure: 'Not joined' })).toBe(wentThrough ? outcome : null);
  expect(ToastStore.toasts[0]?.message).toBe(toast);
});

test('a guest whom the server refuses is asked to sign in', async () => {
  Object.assign(AuthStore, { UserId: null });
  expect(await send(Promise.reject(new RequestError(401, 'Please log in first.')))).toBeNull();
  expect(AuthStore.VerifyLoggedIn).toHaveBeenCalledTimes(1);
  expect(ToastStore.toasts).toEqual([]);
});

test.each<[string, string | null, { success: boolean } | Error, string[]]>([
  ['the same account', 'mara', { success: true }, ['answer']],
  ['the same account', 'mara', { success: false }, ['refusal']],
  ['the same account', 'mara', new TypeError('Failed to fetch'), []],
  ['an account that has left', 'theo', { success: true }, []],
  ['an account that has left', 'theo', { success: false }, []],
  ['an account that has left', null, new TypeError('Failed to fetch'), []],
])('for %s (%s) and %p, this is handed on: %p', async (...[, next, outcome, handedOn]) => {
  Object.assign(AuthStore, { UserId: 'mara' });
  const onRefused = jest.fn();
  const request = outcome instanceof Error ? Promise.reject(outcome) : Promise.resolve(outcome);
  const answer = send(request, { onRefused });
  // Has to stand between the call and the await, so that the account changes while the request is
  // under way.
  Object.assign(AuthStore, { UserId: next });
  // The answer is awaited in the first entry, so the second is read only after a refusal would
  // have been handed on.
  const heard = [(await answer) && 'answer', onRefused.mock.calls.length > 0 && 'refusal'];
  expect(heard.filter(Boolean)).toEqual(handedOn);
});

const lost = new TypeError('Failed to fetch');

/**
 * `isDone` is what the server did, `answer` what the client hears. The last two fates share an
 * answer, so only asking can tell them apart.
 */
const fates = {
  'goes through': { isDone: true, answer: { success: true } },
  'is refused': { isDone: false, answer: { success: false } },
  'goes through, but its answer is lost': { isDone: true, answer: lost },
  'is lost': { isDone: false, answer: lost },
};

const operations = {
  sets: (_isOn: boolean, wish: boolean) => wish,
  toggles: (isOn: boolean) => !isOn,
};

type Quick = [times: number, operation: keyof typeof operations, fate: keyof typeof fates, asks: boolean];

/**
 * This makes 40 cases: 12 for each of the two answered fates, and for each lost one 5 with `sets`
 * and 3 with `toggles`.
 */
const quickPresses = Object.entries(fates).flatMap(([fate, { answer }]) =>
  Object.keys(operations).flatMap((operation) =>
    [1, 2, 3].flatMap((times) =>
      // Of a single change, and by a server that only toggles, nobody could tell without asking.
      (answer === lost && (times === 1 || operation === 'toggles') ? [true] : [true, false]).map(
        (asks) => [times, operation, fate, asks] as Quick,
      ),
    ),
  ),
);

test.each(quickPresses)(
  'after %i quick presses of a switch that the server %s, the first of which %s, all agree (it can be asked: %p)',
  async (times, operation, fate, asks) => {
    Object.assign(AuthStore, { UserId: 'mara' });
    for (const isReopened of [false, true]) {
      let [onServer, numUnderWay] = [false, 0];
      // Each entry is the number of requests under way when one was sent, so a maximum of 1 shows
      // that none overlapped. The length singles out the first request, which alone meets the fate
      // under test.
      const numSent: number[] = [];
      const open = () => new SavedValue('switch', onServer);
      const press = (view: SavedValue<boolean>) => {
        // Read from what is shown, unsaved changes included, so quick presses wish for true,
        // false, true.
        const wish = !view.Value;
        const request = async () => {
          const { isDone, answer } = fates[numSent.length === 0 ? fate : 'goes through'];
          numSent.push(++numUnderWay);
          await new Promise((resolve) => setTimeout(resolve));
          numUnderWay -= 1;
          if (isDone) onServer = operations[operation](onServer, wish);
          if (answer instanceof Error) throw answer;
          return answer;
        };
        const renew = async () => {
          if (!asks) throw new RequestError(429);
          view.Set(onServer);
        };
        return view.Save(() => wish, request, renew);
      };

      const first = open();
      const presses = [press(first)];
      await null;
      // A reopened view starts from the server's `false`, yet has to show the first press, which
      // it can know of only through the shared key 'switch'.
      const view = isReopened ? open() : first;
      while (presses.length < times) presses.push(press(view));
      expect(view.Value).toBe(times % 2 === 1);
      await Promise.all(presses);
      expect([first.Value, view.Value]).toEqual([onServer, onServer]);
      // A single press may be refused and leave the switch off. With more, the later requests go
      // through and the last wish has to win: off after 2, on after 3.
      if (times > 1) expect(onServer).toBe(times % 2 === 1);
      expect(Math.max(...numSent)).toBe(1);
    }
  },
);

/** A value of which there is one copy, as of the user's record. */
function single<Value>(sent: Value, renew?: () => Promise<unknown>) {
  const unsaved = new Unsaved<Value>();
  const value = {
    sent,
    unsaved,
    change: (next: Value, request: () => Promise<object | boolean>) =>
      save(
        unsaved.show(copy, () => next),
        request,
      ),
  };
  const copy: Copy<Value> = {
    sent: () => value.sent,
    // Applies the change to `sent` as it is by then, not as it was when the change was made.
    accept: (apply) => {
      value.sent = apply(value.sent);
    },
    renew,
  };
  return value;
}

test.each([
  ['what another device has changed since outlasts a late answer', null, 'gray'],
  ['a change holds if the server refuses to say what has become of it', new RequestError(429), 'dark'],
])('%s', async (_, refusal, left) => {
  const theme = single('light', async () => {
    if (refusal) throw refusal;
  });
  await theme.change('dark', async () => {
    // Plays a newer record that arrives during the request. After `cross()` the late `true` does
    // not settle the value alone: 'gray' stays if `renew` succeeds, and 'dark' is kept if it is
    // refused.
    theme.sent = 'gray';
    theme.unsaved.cross();
    return true;
  });
  expect(theme.unsaved.over(theme.sent)).toBe(left);
});

test('what is changed while the server is asked about a lost answer outlasts what it says', async () => {
  Object.assign(AuthStore, { UserId: 'mara' });
  let onServer = { first: false, second: false };
  const switches = new SavedValue('switches', onServer);
  const turnOn = (name: keyof typeof onServer, error?: Error): Promise<unknown> =>
    switches.Save(
      (sent) => ({ ...sent, [name]: true }),
      async () => {
        onServer = { ...onServer, [name]: true };
        if (error) throw error;
        return true;
      },
      async () => {
        // Taken before the second switch is turned on, so it is out of date when `Set` gets it:
        // `second` is false in it, but must stay true on screen.
        const answer = onServer;
        // Awaiting this here can end only if it does not queue behind 'first', which is itself
        // still waiting for this function.
        if (!answer.second) await turnOn('second');
        switches.Set(answer);
      },
      name,
    );
  await turnOn('first', lost);
  expect(switches.Value).toEqual({ first: true, second: true });
});

test('a change goes out though neither the one before it nor the question after that was answered, which is told', async () => {
  jest.useFakeTimers();
  // The first question fails like the request before it, and the next one is answered. The 2 must
  // then go out without the 1 being sent again.
  const value = single(0, jest.fn().mockRejectedValueOnce(lost).mockResolvedValue(undefined));
  const request = jest.fn().mockRejectedValueOnce(lost).mockResolvedValue(true);
  const saved = [1, 2].map((next) => value.change(next, () => request(next)));
  await jest.advanceTimersByTimeAsync(4000);
  expect(ToastStore.toasts).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  await Promise.all(saved);
  expect(request.mock.calls).toEqual([[1], [2]]);
});

test('what still waits when the account is switched goes out as the account that made it', async () => {
  const authInfo = (userId: string) => ({ userId, token: 't', deviceId: 'd' });
  Api.SetAuthInfo(authInfo('mara'));
  const value = single(0);
  const asked: (string | null)[] = [];
  // The 2 is replaced while it waits, so only 1 and 3 are sent. `push` returns the new length,
  // which makes each request answer true.
  const saved = range(1, 4).map((next) =>
    value.change(next, async () => asked.push(`${Api.UserId} ${next}`) > 0),
  );
  Api.SetAuthInfo(authInfo('theo'));
  value.unsaved.clear();
  await Promise.all(saved);
  expect([asked, Api.UserId]).toEqual([['mara 1', 'mara 3'], 'theo']);
});

test.each([
  ['is answered', true],
  ['gets no answer', lost],
])('what is changed back goes out too, if the first change %s after a switch', async (_, answer) => {
  Object.assign(AuthStore, { UserId: 'mara' });
  const value = single(false, jest.fn());
  const asked: boolean[] = [];
  // The second wish equals `sent`, which is still false, but cannot be skipped: the first request
  // may have turned the server's value to true.
  const saved = [true, false].map((wish) =>
    value.change(wish, async () => {
      asked.push(wish);
      await null;
      Object.assign(AuthStore, { UserId: 'theo' });
      // By the next account's record.
      value.unsaved.cross();
      if (wish && answer instanceof Error) throw answer;
      return true;
    }),
  );
  await Promise.all(saved);
  expect([asked, value.sent]).toEqual([[true, false], false]);
});

test('a change that a newer one has replaced ends without a word, also if its request was lost', async () => {
  Object.assign(AuthStore, { UserId: 'mara' });
  const value = single(0, async () => {});
  const request = jest.fn().mockRejectedValueOnce(lost).mockResolvedValue(true);
  // The first change was lost and the second replaced, so both end with null and no toast. Only
  // the newest hands on an answer, with the bare `true` turned into an object.
  expect(await Promise.all(range(1, 4).map((next) => value.change(next, request)))).toEqual([
    null,
    null,
    { success: true },
  ]);
  expect(ToastStore.toasts).toEqual([]);
});

test('work with two triggers runs once at a time, and again after a failure', async () => {
  const work = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(undefined);
  const submit = oneAtATime(work);
  const first = submit();
  // Returns without calling `work`, because the first call sets `IsBusy` before it waits. When
  // that one fails, the error reaches its caller and `finally` clears the flag, so the third call
  // runs.
  submit();
  expect([work.mock.calls.length, submit.IsBusy]).toEqual([1, true]);
  await expect(first).rejects.toThrow('offline');
  await submit();
  expect([work.mock.calls.length, submit.IsBusy]).toEqual([2, false]);
});
