/*
 * Checks which toasts a check-in leaves behind when the server is quick and when it is slow. 100
 * ms ends before the notice is due at 1500 ms; 30 seconds does not.
 */
import { Api } from '@/api/Api';
import { ToastStore } from '@/core/stores/ToastStore';
import { sport } from '@/features/game/testing';
import { GeolocationExports } from '@/platform/device/GeolocationExports';
import { GameService } from './GameService';

jest.useFakeTimers();

test.each([
  [100, ['Welcome']],
  [30_000, ['Checking in...', 'Welcome']],
])('what a check-in says when the server takes %d ms', async (ms, messages) => {
  const add = jest.spyOn(ToastStore, 'Add').mockClear();
  jest
    .spyOn(GeolocationExports, 'getCurrentPosition')
    .mockResolvedValue({ latitude: 1, longitude: 2, accuracy: 3, timestamp: 4 });
  jest
    .spyOn(Api.Game, 'CheckIn')
    .mockReturnValue(
      new Promise((resolve) => setTimeout(resolve, ms, { success: true, message: 'Welcome' })),
    );
  // Not awaited, because it cannot finish until the fake timers below have moved.
  GameService.HandleCheckIn({ gameId: 900, sport });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(add.mock.calls.map(([toast]) => toast?.message)).toEqual(messages);
});
