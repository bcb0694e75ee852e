/*
 * Checks `ScreenshotTaker` together with the real `DeviceScreenshotService`, with only the
 * platform's `captureView` mocked. One taker with an empty object for a view serves all tests, so
 * each must await its capture before the next begins.
 */
import type { ViewInstance } from 'react-native';
import { ErrorService } from '@/core/ErrorService';
import { WindowStore } from '@/core/stores/WindowStore';
import { captureView } from '@/platform/sharing/captureView';
import { DeviceScreenshotService } from './DeviceScreenshotService';
import { ScreenshotTaker } from './ScreenshotTaker';

jest.mock('@/platform/sharing/captureView', () => ({ captureView: jest.fn() }));

const capture = jest.mocked(captureView);
const taker = new ScreenshotTaker();
taker.ref.current = {} as ViewInstance;

beforeEach(() => capture.mockReset());

// A positive height is rounded, 300.6 to 301, and takes the window's width. A height of 0 gives
// way to `getHeight`, 80.2 to 80, where the plain width of 50 does not count. With neither, no
// size is asked for.
test.each([
  [{ height: 300.6 }, { height: 301, width: Math.round(WindowStore.Width) }],
  [{ height: 0, width: 50, getHeight: () => 80.2 }, { height: 80 }],
  [{ height: -1, width: 50 }, {}],
])('the options %j ask for the size %j', async (options, size) => {
  await taker.Take(options);
  expect(capture.mock.calls[0][1]).toEqual(size);
});

test('a capture that fails is reported, gives no picture, and brings the controls back', async () => {
  const report = jest.spyOn(ErrorService, 'CaptureException').mockResolvedValue();
  const refusal = new Error('refused');
  capture.mockRejectedValue(refusal);
  // The second call falls into the first one's capture and shares its promise: two answers, one
  // picture attempted.
  const taking = [taker.Take(), taker.Take()];
  expect([taker.isScreenshotting, DeviceScreenshotService.IsCapturing]).toEqual([true, true]);
  expect(await Promise.all(taking)).toEqual([null, null]);
  expect(capture).toHaveBeenCalledTimes(1);
  expect(report).toHaveBeenCalledWith(refusal);
  expect([taker.isScreenshotting, DeviceScreenshotService.IsCapturing]).toEqual([false, false]);
});
