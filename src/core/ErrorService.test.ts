/*
 * Checks how a failed image picker is answered and what a crash report may contain. The picker
 * cases run against the real `ToastStore` with a mocked confirmation dialog. The report case takes
 * the hooks that `Initialize` hands to the mocked `startCrashReports` and calls them directly, so
 * nothing is sent.
 */
import { Linking } from 'react-native';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { startCrashReports } from '@/platform/device/crashReports';
import { ErrorService } from './ErrorService';
import { ToastStore } from './stores/ToastStore';

jest.mock('@/platform/device/crashReports');
// `ErrorService` works out its address while loading and needs both values: without either,
// `Initialize` returns early and there are no hooks to test.
jest.mock('./AppConfig', () => ({
  AppConfig: { IsProd: true, CrashReportDsn: 'https://key@reports.test/1' },
}));
jest.mock('@/navigation/modals/ModalStore', () => ({ ModalStore: { Modals: { Confirmation: jest.fn() } } }));

// Codes are compared as strings, so a missing one becomes 'undefined' and 0 becomes '0'. Neither
// mentions a permission or a cancelled picker, and both end in a toast.
test.each([
  { code: 'E_NO_LIBRARY_PERMISSION', confirmed: true, asks: 1, opensSettings: 1, toasts: 0 },
  { code: 'E_NO_LIBRARY_PERMISSION', confirmed: false, asks: 1, opensSettings: 0, toasts: 0 },
  { code: 'E_PICKER_CANCELLED', confirmed: true, asks: 0, opensSettings: 0, toasts: 0 },
  { code: undefined, confirmed: true, asks: 0, opensSettings: 0, toasts: 1 },
  { code: 0, confirmed: true, asks: 0, opensSettings: 0, toasts: 1 },
])('a picker that fails with $code', async ({ code, confirmed, asks, opensSettings, toasts }) => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  const openSettings = jest.spyOn(Linking, 'openSettings');
  jest.mocked(ModalStore.Modals.Confirmation).mockResolvedValue({ confirmed });
  // The store is shared by all rows, so a toast left from one would be counted in the next.
  for (const { id } of ToastStore.toasts) ToastStore.Remove(id);

  await ErrorService.HandleImagePickerError(Object.assign(new Error('failed'), { code }));

  expect(ModalStore.Modals.Confirmation).toHaveBeenCalledTimes(asks);
  expect(openSettings).toHaveBeenCalledTimes(opensSettings);
  expect(ToastStore.toasts).toHaveLength(toasts);
});

test('a crash report names addresses without their queries', async () => {
  ErrorService.Initialize();
  const [{ beforeBreadcrumb, beforeSend }] = jest.mocked(startCrashReports).mock.calls[0];
  const live = 'wss://api.test/socket.io/?socketType=User&auth=1!d!SECRET';
  const breadcrumbs = [
    { category: 'fetch', data: { url: 'https://api.test/verify?authCode=SECRET', status_code: 400 } },
    { category: 'http', data: { url: 'https://api.test/verify', 'http.query': 'authCode=SECRET' } },
    { category: 'navigation', data: { from: '/?code=SECRET', to: '/reset?code=SECRET' } },
    { category: 'console', message: `Lost ${live} again. Why?`, data: { arguments: [{ auth: 'SECRET' }] } },
  ];
  const report = await beforeSend?.(
    {
      type: undefined,
      release: '1.0',
      breadcrumbs,
      exception: { values: [{ value: `No connection to ${live}` }] },
      request: {
        url: 'https://kivo.test/?code=SECRET',
        headers: { Referer: 'https://kivo.test/a?b=SECRET' },
      },
    },
    {},
  );

  // Phones hand each breadcrumb to their native part at once.
  const noted = breadcrumbs.map((breadcrumb) => beforeBreadcrumb?.(breadcrumb));
  expect(JSON.stringify([report, noted])).not.toContain('SECRET');
  // Cleaning a breadcrumb when it is noted and cleaning it within the report must give the same
  // result.
  expect(report).toMatchObject({ release: '1.0', breadcrumbs: noted });
  expect(noted[0]?.data).toEqual({ url: 'https://api.test/verify', status_code: 400 });
  // Only the address loses its query: the question mark that ends the sentence stays.
  expect(noted[3]?.message).toBe('Lost wss://api.test/socket.io/ again. Why?');
});
