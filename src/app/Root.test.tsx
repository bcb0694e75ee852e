/*
 * Starts the real `Root` on fake timers, with stored accounts, routes and user manager replaced,
 * and checks what is drawn when. The tests share the stores, which load once, so their order
 * matters.
 */
import { act, render, screen } from '@testing-library/react';
import { AuthStore } from '@/core/accounts/AuthStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { Root } from './Root';

/**
 * Jest lifts `jest.mock` above these lines and lets its factories name outer variables only if
 * they begin with `mock`. The factories call them inside functions, by which time they are set.
 */
const mockRoutes = jest.fn(() => null);
const mockUserManager = jest.fn(() => null);

const mara = { info: { id: '1', userName: 'mara' }, authInfo: { userId: '1', deviceId: 'd', token: 't' } };
const mockStoredAccounts = JSON.stringify([mara]);

/** Slower than the storage of the theme. */
jest.mock('@/platform/device/secrets', () => ({
  readSecret: () => new Promise((resolve) => setTimeout(resolve, 500, mockStoredAccounts)),
  writeSecret: async () => {},
}));
jest.mock('./UserManager', () => ({ UserManager: () => mockUserManager() }));
jest.mock('./RootStack', () => ({ RootStack: () => mockRoutes() }));

/**
 * The first step ends at 100 ms, with the accounts still unread; the second ends at 1000 ms, past
 * the 500 ms that `readSecret` takes.
 */
async function start() {
  jest.useFakeTimers();
  render(<Root />);
  await act(() => jest.advanceTimersByTimeAsync(100));
  await act(() => jest.advanceTimersByTimeAsync(900));
}

function setVisibility(state: DocumentVisibilityState) {
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
  document.dispatchEvent(new Event('visibilitychange'));
}

// The first test: a store loads only once.
test('no screen is drawn, and so nothing is asked as nobody or told too early, before accounts and delays have loaded', async () => {
  // Collects the state at every drawing, so a single early one would add a second entry beside `1
  // true`.
  const drawnFor = new Set<string>();
  mockRoutes.mockImplementation(() => {
    drawnFor.add(`${AuthStore.UserId} ${SlowmodeStore.Initialized}`);
    return null;
  });
  await start();
  expect([...drawnFor]).toEqual(['1 true']);
});

// The limit is 1860 seconds: 1859 falls short, and exactly 1860 already counts.
test.each([
  ['stays after 30 minutes and 59 seconds', 30 * 60 + 59, 0],
  ['starts afresh after 31 minutes', 31 * 60, 1],
])('the home tab %s away', async (_, seconds, times) => {
  await start();
  const { homeKey } = HomeStore;
  act(() => setVisibility('hidden'));
  // Moves the clock without running timers.
  jest.setSystemTime(Date.now() + seconds * 1000);
  act(() => setVisibility('visible'));
  // Compared with the key before, as earlier tests may have raised it.
  expect(HomeStore.homeKey - homeKey).toBe(times);
});

test('a failure that nothing nearer catches leaves a way to restart', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  mockRoutes.mockImplementation(() => {
    throw new Error('broken');
  });
  await start();
  expect(screen.getByRole('button', { name: 'Restart' })).toBeTruthy();
  expect(report).toHaveBeenCalledWith(expect.objectContaining({ message: 'broken' }));
});

test('a user record that cannot be read leaves a way to restart, and the channel that brings a new one', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  mockRoutes.mockReturnValue(null);
  mockUserManager.mockReturnValue('Connected' as never);
  // `Page` reads this getter, inside the first error boundary; the user manager stands in the
  // second and goes on being drawn.
  jest.spyOn(Object.getPrototypeOf(AuthStore), 'EntityContextInfo', 'get').mockImplementation(() => {
    throw new Error('broken');
  });
  await start();
  expect(screen.getByRole('button', { name: 'Restart' })).toBeTruthy();
  expect(document.body.textContent).toContain('Connected');
});
