import { act, render, screen } from '@testing-library/react';
import { HomeStore } from '@/core/stores/HomeStore';
import { Root } from './Root';

const mockRoutes = jest.fn(() => null);

jest.mock('@/platform/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
jest.mock('./RootStack', () => ({ RootStack: () => mockRoutes() }));

async function start() {
  jest.useFakeTimers();
  render(<Root />);
  await act(() => jest.advanceTimersByTimeAsync(1000));
}

function setVisibility(state: DocumentVisibilityState) {
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
  document.dispatchEvent(new Event('visibilitychange'));
}

test.each([
  ['stays after 30 minutes and 59 seconds', 30 * 60 + 59, 0],
  ['starts afresh after 31 minutes', 31 * 60, 1],
])('the home tab %s away', async (_, seconds, times) => {
  await start();
  const { homeKey } = HomeStore;
  act(() => setVisibility('hidden'));
  jest.setSystemTime(Date.now() + seconds * 1000);
  act(() => setVisibility('visible'));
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
