/** @jest-environment node */
import { DalStore } from '@/api/DalStore';
import { UserDal } from './UserDal';

/**
 * Stands in for the network below the store, so the tests run the real request code.
 */
const fetchMock = jest.spyOn(globalThis, 'fetch');

/**
 * Queues one response for one request. A new Response is built each time because its body can be
 * read only once.
 */
const answer = (body: unknown, status = 200) =>
  fetchMock.mockResolvedValueOnce(new Response(JSON.stringify(body), { status }));

let store: DalStore;
let api: UserDal;

beforeEach(() => {
  // Clears call counts and unused answers from the previous test, then makes each request fail
  // unless a test has queued an answer.
  fetchMock.mockReset().mockRejectedValue(new TypeError('Network request failed'));
  store = new DalStore({ url: 'http://server' });
  api = new UserDal(store);
});

const password = 'open sesame';
const authCode = '12345';

// The calls are wrapped in functions because `api` is not assigned until beforeEach runs, after
// this table is built.
test.each([
  ['Login', () => api.Login({ login: 'ann', password })],
  ['CompleteSignup', () => api.CompleteSignup({ userId: 'u1', authCode, password, userName: 'ann' })],
  ['ForgotPasswordComplete', () => api.ForgotPasswordComplete({ authResetChip: 'chip', authCode, password })],
])('%s: only an accepted sign-in changes whose requests are sent', async (_, signIn) => {
  // The refusal goes first, while the store is still empty, so any auth info found afterwards
  // could only have come from it.
  answer({ success: false });
  expect(await signIn()).toMatchObject({ success: false, user: undefined });
  expect(store.HasAuthInfo).toBe(false);

  answer({ success: true, user: { id: 'u1' }, deviceId: 'd', token: 't' });
  expect(await signIn()).toMatchObject({ success: true, user: { id: 'u1' } });
  expect(store.AuthInfoHeader).toBe('u1!d!t');
});

test('what nobody waits for never fails', async () => {
  // Without auth info, Share reports success and sends nothing.
  expect(await api.Share({ entityType: 'Play' })).toEqual({ success: true });
  expect(fetchMock).not.toHaveBeenCalled();

  store.SetAuthInfo({ userId: 'u1', deviceId: 'd', token: 't' });
  expect(await api.Share({ entityType: 'Play' })).toEqual({ success: false });
  expect(await api.LogOut()).toEqual({ success: false });
  await api.PushTimeSegments({ timeSegments: 3 });
  await api.TrackQuickBrowserSource({ source: { playId: 1, sport: 'NBA' }, url: 'https://video' });
  // The four are the second Share, LogOut, PushTimeSegments and TrackQuickBrowserSource. Each met
  // the default rejection, yet none threw.
  expect(fetchMock).toHaveBeenCalledTimes(4);
});

test('mentions: at most 20 users, each with the key that the composer goes by', async () => {
  // 25 users exceed the limit of 20, so the length check fails if the cut is missing.
  const users = Array.from({ length: 25 }, (_, index) => ({ id: `${index}`, userName: `fan${index}` }));
  answer({ users });
  const found = await api.SearchMentions({ query: 'fan' });
  expect(found).toHaveLength(20);
  expect(found[3]).toEqual({
    id: '3',
    userName: 'fan3',
    name: 'fan3',
    key: 'User_fan3',
    mentionType: 'User',
  });
});
