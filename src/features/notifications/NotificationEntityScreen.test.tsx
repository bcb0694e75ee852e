/*
 * Checks when the screen closes itself after a removal, and that it does not load for a second
 * account. Each test starts with mara signed in and the screen rendered from a mocked answer that
 * holds a setting, which is what makes the Remove button appear.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { NotificationEntityScreen } from './NotificationEntityScreen';

jest.useFakeTimers();

const [sport, entityType, entityId] = [SportTypes.NBA, ActivityEntities.Team, 1];
const load = jest.spyOn(Api.UserNotification, 'GetNotificationEntitySettingInfo');
const navigation = { goBack: jest.fn(), isFocused: jest.fn() };

/**
 * The async act lets the renders and promises that a login sets off finish before the test goes
 * on.
 */
const signInAs = (id: string) =>
  act(async () => {
    AuthStore.Login({
      info: { id, userName: id },
      authInfo: { userId: id, deviceId: 'device', token: 'token' },
    });
  });

beforeEach(async () => {
  // Resets the counts, so that the single load expected below is the one made by this test's own
  // render.
  jest.clearAllMocks();
  load.mockResolvedValue({ categories: [], setting: { sport, entityType, entityId } });
  await signInAs('mara');
  const route = { params: { category: sport, breakout: entityType, entityId } };
  const props = { route, navigation } as unknown as ScreenProps<'NotificationEntity'>;
  await act(async () => render(<NotificationEntityScreen {...props} />));
});

test.each([
  [true, 1],
  [false, 0],
])('a removal that ends with the screen in view (%s) closes %i screens', async (isInView, closed) => {
  jest.spyOn(ModalStore, 'Open').mockResolvedValue({ confirmed: true } as never);
  jest.spyOn(Api.UserNotification, 'RemoveUserNotificationSetting').mockResolvedValue({ success: true });
  // False plays a user who has moved on to another screen before the removal ended.
  navigation.isFocused.mockReturnValue(isInView);
  await act(async () => {
    fireEvent.click(screen.getByText('Remove'));
    await jest.advanceTimersByTimeAsync(1000);
  });
  expect(navigation.goBack).toHaveBeenCalledTimes(closed);
});

test('an account that takes over is not signed up for the notifications of the former', async () => {
  // The screen stays open across the change of account. Its fetch then answers with no setting and
  // without calling the API, so the button goes too.
  await signInAs('ines');
  expect(load).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Remove')).toBeNull();
});
