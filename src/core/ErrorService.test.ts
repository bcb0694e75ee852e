import { ModalStore } from '@/navigation/modals/ModalStore';
import { openAppSettings } from '@/platform/settings';
import { ErrorService } from './ErrorService';
import { ToastStore } from './stores/ToastStore';

jest.mock('@/platform/settings');
jest.mock('@/navigation/modals/ModalStore', () => ({ ModalStore: { Modals: { Confirmation: jest.fn() } } }));

test.each([
  { code: 'E_NO_LIBRARY_PERMISSION', confirmed: true, asks: 1, opensSettings: 1, toasts: 0 },
  { code: 'E_NO_LIBRARY_PERMISSION', confirmed: false, asks: 1, opensSettings: 0, toasts: 0 },
  { code: 'E_PICKER_CANCELLED', confirmed: true, asks: 0, opensSettings: 0, toasts: 0 },
  { code: undefined, confirmed: true, asks: 0, opensSettings: 0, toasts: 1 },
])('a picker that fails with $code', async ({ code, confirmed, asks, opensSettings, toasts }) => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(ModalStore.Modals.Confirmation).mockResolvedValue({ confirmed });
  for (const { id } of ToastStore.toasts) ToastStore.Remove(id);

  await ErrorService.HandleImagePickerError(Object.assign(new Error('failed'), { code }));

  expect(ModalStore.Modals.Confirmation).toHaveBeenCalledTimes(asks);
  expect(openAppSettings).toHaveBeenCalledTimes(opensSettings);
  expect(ToastStore.toasts).toHaveLength(toasts);
});
