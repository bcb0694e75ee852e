/** @jest-environment node */
import { Linking } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { Navigation } from '@/navigation/Navigation';
import { Screens } from '@/navigation/ScreenNames';
import { LinkingService } from './LinkingService';

jest.mock('@/platform/device/secrets', () => ({
  // Answers null only after 30 ms, while the mocked getInitialURL resolves at once, so the link is
  // known before such a read ends.
  readSecret: () => new Promise((resolve) => setTimeout(resolve, 30, null)),
  writeSecret: async () => {},
}));

test('a link that starts the app waits for the accounts, and the greeting comes on top of its screen', async () => {
  jest.spyOn(Linking, 'addEventListener').mockImplementation();
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('http://localhost:8081/u/mara');
  const pushed: [string, boolean][] = [];
  const greeted = new Promise<void>((resolve) => {
    jest.spyOn(Navigation, 'Push').mockImplementation(async (screen) => {
      // Notes beside each screen whether the accounts were ready when it was pushed, so one
      // comparison checks both the order and the waiting.
      pushed.push([screen, AuthStore.Initialized]);
      if (screen === Screens.Root.Modal) resolve();
    });
  });
  // Not awaited, so the check of the visit starts while the link's address is still pending.
  LinkingService.Initialize();
  AuthStore.CheckInitialVisit();
  await greeted;
  expect(pushed).toEqual([
    [Screens.Shared.User, true],
    [Screens.Root.Modal, true],
  ]);
});
