/*
 * Checks the bit arithmetic of the switches, what each toggle sends, and how a failed one is
 * undone, with the API's toggle call mocked. The helper `onIn` turns one column back into a list
 * of its bits, so that expectations name the switches that are on.
 */
import { Api } from '@/api/Api';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { NotificationBits } from './NotificationBits';

jest.useFakeTimers();

const toggle = jest.spyOn(Api.UserNotification, 'ToggleUserNotificationSetting');
const bitsWith = (fields: object) =>
  new NotificationBits({ sport: SportTypes.NBA, entityType: ActivityEntities.Team, entityId: 1, ...fields });
const onIn = (bits: NotificationBits) => [1, 2, 4, 8].filter((bit) => bits.isOn('always', bit));

beforeEach(() => toggle.mockResolvedValue({ success: true }));

// A missing column counts as 0. Toggling 9 (8 + 1) by 3 (2 + 1) clears the shared 1 and leaves 8,
// without turning 2 on.
test.each([
  [undefined, 4, [4]],
  [5, 4, [1]],
  [9, 3, [8]],
])('%s toggled by %s leaves %j on, and the server hears of the toggle alone', async (always, value, on) => {
  const bits = bitsWith({ always });
  await bits.toggle('always', value);
  expect(onIn(bits)).toEqual(on);
  expect(toggle).toHaveBeenLastCalledWith(expect.objectContaining({ param: 'always', value }));
});

test('a toggle that fails late says so, and leaves the one after it alone', async () => {
  const toast = jest.spyOn(ToastStore, 'Error').mockImplementation();
  const bits = bitsWith({});
  toggle.mockRejectedValueOnce(new Error('Offline'));
  // Both flips happen before either answer, giving 3. The failure then flips back its own 1, which
  // leaves 2.
  const toggles = [bits.toggle('always', 1), bits.toggle('always', 2)];
  expect(onIn(bits)).toEqual([1, 2]);
  await Promise.all(toggles);
  expect(onIn(bits)).toEqual([2]);
  expect(toast).toHaveBeenCalledTimes(1);
});

test('a covered switch comes back as it was', async () => {
  const params = ['always', 'close'].map((param, priority) => ({ param, label: param, priority }));
  const bits = bitsWith({ always: 1, close: 1 });
  // `always` has the lower priority number, so while its bit is on it hides `close`, whose own bit
  // stays set.
  expect(bits.shownOf(params, 1)).toEqual([params[0]]);
  await bits.toggle('always', 1);
  expect([bits.shownOf(params, 1), bits.isOn('close', 1)]).toEqual([params, true]);
});
