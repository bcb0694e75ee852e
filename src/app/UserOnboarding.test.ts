/** @jest-environment node */

import { AuthStore } from '@/core/accounts/AuthStore';
import { ClientNotificationService } from '@/core/ClientNotificationService';
import { ProductStore } from '@/core/stores/ProductStore';
import { type ModalRouteParams, ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { requestPushToken } from '@/platform/services/pushToken';
import { testBackend } from '../../backend/testBackend';
import { TestClient, until } from '../../backend/testing';
import { UserOnboarding } from './UserOnboarding';

// Reading a secret gives null and writing one does nothing, so the sign-in below lives only in
// memory.
jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
jest.mock('@/platform/services/pushToken', () => ({ requestPushToken: jest.fn() }));

const backend = testBackend();

// Signs in over the test backend and hands the answer to AuthStore, so both tests run as a user
// whom that backend knows. The onboarding reads AuthStore.UserId before and after its first modal,
// and goes on only if it is the same.
beforeAll(async () => {
  process.env.EXPO_PUBLIC_API_ENDPOINT = backend.apiUrl;
  const credentials = { login: 'mara', password: 'mara-plays' };
  const { user, token, deviceId } = (await new TestClient(backend).signIn('POST /login', credentials)).body;
  AuthStore.Login({ info: user, authInfo: { userId: user.id, token, deviceId } });
});

beforeEach(() => backend.switches.reset());

/**
 * Looks the account up at each call, so a push token that the server has just stored is seen.
 */
const mara = () => backend.world.accounts.find('mara');

const followPicker = { Favorite: { confirmText: 'Next' } };
const welcome = { Onboarding: { onboardingInfo: expect.anything() } };

// With a delay of 0 the first modal stays open until the welcome has been fetched, and both steps
// show. With 300 ms it closes at once, the welcome is still missing when the guide looks for it,
// and only the picker shows.
test.each([
  ['in time', 0, [followPicker, welcome]],
  ['late', 300, [followPicker]],
])('leads a new user through the first steps, with the welcome %s', async (_, delayMs, steps) => {
  // Each case has its own token, so the wait for it further down cannot be met by what the case
  // before left on the account.
  jest.mocked(requestPushToken).mockResolvedValue(`token ${delayMs}`);
  backend.switches.set({ on: 'GET /useronboardinginfo', delayMs });
  backend.requests.clear();
  const shown: object[] = [];
  const onboarding = new UserOnboarding({});
  jest.spyOn(Navigation, 'Push').mockImplementation(async (_screen, params) => {
    const { key, modal, props } = params as ModalRouteParams;
    shown.push({ [modal.Name]: props.value });
    // The user reads the first step until the welcome is there, or does not.
    await until(() => delayMs || onboarding.HasFetched.Default);
    // Closing the modal settles the promise that the guide awaits; without it the first step would
    // never end.
    ModalStore.Close(key);
  });

  ProductStore.LockOnboarding();
  ProductStore.StartOnboarding();
  onboarding.componentDidMount?.();
  await until(() => !ProductStore.IsOnboarding);
  await until(() => mara()?.pushToken === `token ${delayMs}`);
  // The late welcome may still be under way when the onboarding is over. Waiting until each
  // recorded request has a status keeps it out of the next test.
  await until(() => backend.requests.all.every(({ statusCode }) => statusCode));

  expect(shown).toEqual(steps);
  expect(ProductStore.IsOnboardingLocked).toBe(false);
  expect(backend.requests.all.map(({ path }) => path)).toContain('/useronboardingfavoritescomplete');
});

test.each<[string, () => Promise<string | null>]>([
  ['the phone has no push service', () => Promise.reject(new Error('no service'))],
  ['there is no token', async () => null],
  ['the server fails', async () => 'new'],
])('goes on without notifications when %s', async (_, answer) => {
  // An earlier test may have left a token here, so the check is that it stays as it was, not that
  // there is none. A rejection from the awaited call would fail the test too.
  const before = mara()?.pushToken;
  backend.switches.set({ on: 'PUT /user/pushtoken', refuse: { statusCode: 500, message: 'Down' } });
  jest.mocked(requestPushToken).mockImplementation(answer);
  await ClientNotificationService.RequestNotifications();
  expect(mara()?.pushToken).toBe(before);
});
