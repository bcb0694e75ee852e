import { range } from 'es-toolkit';
import { Api } from '@/api/Api';
import { RequestError } from '@/api/RequestError';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { Unsaved } from '@/core/tools/Unsaved';
import { oneAtATime } from './oneAtATime';
import { save, send } from './send';

jest.mock('@/core/accounts/AuthStore', () => ({ AuthStore: { UserId: null, VerifyLoggedIn: jest.fn() } }));

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  for (const { id } of ToastStore.toasts) ToastStore.Remove(id);
});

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
  Object.assign(AuthStore, { UserId: next });
  const heard = [(await answer) && 'answer', onRefused.mock.calls.length > 0 && 'refusal'];
  expect(heard.filter(Boolean)).toEqual(handedOn);
});

const fates = {
  'goes through': { isDone: true, answer: { success: true } },
  'is refused': { isDone: false, answer: { success: false } },
  'goes through, but its answer is lost': { isDone: true, answer: new TypeError('Failed to fetch') },
  'is lost': { isDone: false, answer: new TypeError('Failed to fetch') },
};

const operations = {
  sets: (_isOn: boolean, wish: boolean) => wish,
  toggles: (isOn: boolean) => !isOn,
};

test.each(
  Object.keys(fates).flatMap((fate) =>
    Object.keys(operations).flatMap((operation) =>
      [1, 2, 3].map((times) => [times, operation, fate] as const),
    ),
  ),
)(
  'after %i quick presses of a switch that the server %s, the first of which %s, both agree',
  async (...args) => {
    const [times, operation, fate] = args;
    Object.assign(AuthStore, { UserId: 'mara' });
    let [onServer, sent, numUnderWay] = [false, false, 0];
    const unsaved = new Unsaved<boolean>({
      read: () => sent,
      accept: (apply) => {
        sent = apply(sent);
      },
      renew: async () => {
        sent = onServer;
      },
    });
    const numSent: number[] = [];
    const request = (wish: boolean) => async () => {
      const { isDone, answer } =
        numSent.length === 0 ? fates[fate as keyof typeof fates] : fates['goes through'];
      numSent.push(++numUnderWay);
      await new Promise((resolve) => setTimeout(resolve));
      numUnderWay -= 1;
      if (isDone) onServer = operations[operation as keyof typeof operations](onServer, wish);
      if (answer instanceof Error) throw answer;
      return answer;
    };
    const presses: Promise<unknown>[] = [];
    for (let wish = true; presses.length < times; wish = !wish) {
      presses.push(
        save(
          unsaved.show(() => wish),
          request(wish),
        ),
      );
      await null;
    }
    expect(unsaved.over(sent)).toBe(times % 2 === 1);
    await Promise.all(presses);
    expect(unsaved.over(sent)).toBe(onServer);
    if (times > 1) expect(onServer).toBe(times % 2 === 1);
    expect(Math.max(...numSent)).toBe(1);
  },
);

test.each([
  ['what another device has changed since outlasts a late answer', null, 'gray'],
  ['a change holds if the server refuses to say what has become of it', new RequestError(429), 'dark'],
])('%s', async (_, refusal, left) => {
  let [onServer, sent] = ['light', 'light'];
  const unsaved = new Unsaved<string>({
    read: () => sent,
    accept: (apply) => {
      sent = apply(sent);
    },
    renew: async () => {
      if (refusal) throw refusal;
      sent = onServer;
    },
  });
  await save(
    unsaved.show(() => 'dark'),
    async () => {
      onServer = 'gray';
      sent = onServer;
      unsaved.cross();
      return true;
    },
  );
  expect(unsaved.over(sent)).toBe(left);
});

test('a change goes out though neither the one before it nor the question after that was answered', async () => {
  jest.useFakeTimers();
  const lost = new TypeError('Failed to fetch');
  const renew = jest.fn().mockRejectedValueOnce(lost).mockResolvedValue(undefined);
  const unsaved = new Unsaved<number>({ read: () => 0, accept: () => {}, renew });
  const request = jest.fn().mockRejectedValueOnce(lost).mockResolvedValue(true);
  const saved = [1, 2].map((value) =>
    save(
      unsaved.show(() => value),
      () => request(value),
    ),
  );
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  await Promise.all(saved);
  expect(request.mock.calls).toEqual([[1], [2]]);
});

test('what still waits when the account is switched goes out as the account that made it', async () => {
  const authInfo = (userId: string) => ({ userId, token: 't', deviceId: 'd' });
  Api.SetAuthInfo(authInfo('mara'));
  const unsaved = new Unsaved<number>({ read: () => 0, accept: () => {} });
  const asked: (string | null)[] = [];
  const saved = range(1, 4).map((value) =>
    save(
      unsaved.show(() => value),
      async () => asked.push(`${Api.UserId} ${value}`) > 0,
    ),
  );
  Api.SetAuthInfo(authInfo('theo'));
  unsaved.clear();
  await Promise.all(saved);
  expect([asked, Api.UserId]).toEqual([['mara 1', 'mara 3'], 'theo']);
});

test.each([
  ['is answered', true],
  ['gets no answer', new TypeError('Failed to fetch')],
])('what is changed back goes out too, if the first change %s after a switch', async (_, answer) => {
  Object.assign(AuthStore, { UserId: 'mara' });
  let sent = false;
  const unsaved = new Unsaved<boolean>({
    read: () => sent,
    accept: (apply) => {
      sent = apply(sent);
    },
    renew: jest.fn(),
  });
  const asked: boolean[] = [];
  const saved = [true, false].map((wish) =>
    save(
      unsaved.show(() => wish),
      async () => {
        asked.push(wish);
        await null;
        Object.assign(AuthStore, { UserId: 'theo' });
        // By the next account's record.
        unsaved.cross();
        if (wish && answer instanceof Error) throw answer;
        return true;
      },
    ),
  );
  await Promise.all(saved);
  expect([asked, sent]).toEqual([[true, false], false]);
});

test('a change that a newer one has replaced ends without a word, also if its request was lost', async () => {
  Object.assign(AuthStore, { UserId: 'mara' });
  const unsaved = new Unsaved<number>({ read: () => 0, accept: () => {}, renew: async () => {} });
  const request = jest.fn().mockRejectedValueOnce(new TypeError('Failed to fetch')).mockResolvedValue(true);
  const saved = range(1, 4).map((value) =>
    save(
      unsaved.show(() => value),
      request,
    ),
  );
  expect(await Promise.all(saved)).toEqual([null, null, { success: true }]);
  expect(ToastStore.toasts).toEqual([]);
});

test('work with two triggers runs once at a time, and again after a failure', async () => {
  const work = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(undefined);
  const submit = oneAtATime(work);
  const first = submit();
  submit();
  expect([work.mock.calls.length, submit.IsBusy]).toEqual([1, true]);
  await expect(first).rejects.toThrow('offline');
  await submit();
  expect([work.mock.calls.length, submit.IsBusy]).toEqual([2, false]);
});
