/*
 * Runs the account and privacy screens against mocked Api calls and instantly answered modals,
 * then checks the colour conversion by itself. The screen tests go through the same steps: sign
 * in, mock, render, press a text, and look at what was called or shown.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { UserRecord } from '@/api/records/users';
import { UserPrivacySettingTypes, VisibilityTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { AccountSettingsScreen } from './account/AccountSettingsScreen';
import { PrivacyScreen } from './PrivacyScreen';
import { toHex, toHsv } from './theme/hsv';

jest.useFakeTimers();

/**
 * Wrapped in act because a login changes stores that mounted screens may be observing.
 */
const signInAs = (id: string) =>
  act(() => {
    const info: UserRecord = { id, userName: id };
    AuthStore.Login({ info, authInfo: { userId: id, deviceId: 'device', token: 'token' } });
  });

const press = (text: string) =>
  act(async () => {
    fireEvent.click(screen.getByText(text));
    // The async form also lets promises settle between timers, so modal, request and redraw are
    // through before the test goes on.
    await jest.advanceTimersByTimeAsync(1000);
  });

/**
 * Any modal opened through ModalStore.Open resolves as confirmed, with the given values added.
 */
const answerModals = (values: object) =>
  jest.spyOn(ModalStore, 'Open').mockResolvedValue({ confirmed: true, ...values } as never);

// Needed before each test, since one of them ends with another account signed in.
beforeEach(() => signInAs('mara'));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['Delete account', 'SendDeleteAccountRequest', false, 0],
  ['Delete account', 'SendDeleteAccountRequest', true, 1],
  ['Logout of other devices', 'LogOutOtherDevices', false, 0],
] as const)('"%s" is believed only if %s says so: %s', async (button, operation, success, logOuts) => {
  // With a count of 0 the logout button would be disabled and the press would do nothing.
  jest.spyOn(Api.User, 'GetAccount').mockResolvedValue({ accountInfo: { numOtherDevices: 1 } });
  jest.spyOn(Api.User, 'SendDeletionAuthCode').mockResolvedValue(true);
  jest.spyOn(Api.User, operation).mockResolvedValue(success);
  const logOut = jest.spyOn(Api.User, 'LogOut').mockImplementation();
  const error = jest.spyOn(ToastStore, 'Error');
  answerModals({});
  await act(async () => render(<AccountSettingsScreen />));
  await press(button);
  // Exactly one of the two must happen in each row: an accepted deletion gives [1, 0], a refusal
  // gives [0, 1].
  expect([logOut.mock.calls.length, error.mock.calls.length]).toEqual([logOuts, 1 - logOuts]);
});

test.each([
  ['mara', true],
  ['ines', false],
])("mara's new privacy level arrives while %s is active: kept %s", async (active, isKept) => {
  const level = { [UserPrivacySettingTypes.ReplyAllowedVisibility]: VisibilityTypes.Following };
  const update = jest.spyOn(Api.User, 'UpdateUserPrivacySettings').mockImplementation(async (sent) => {
    // Puts the account switch after the request has started, so the answer arrives under the other
    // user.
    await null;
    if (active !== 'mara') signInAs(active);
    return sent;
  });
  answerModals({ value: VisibilityTypes.Following });
  render(<PrivacyScreen />);
  await press('Replies');
  expect(update).toHaveBeenCalledWith(level);
  expect(screen.queryByText('People you follow') !== null).toBe(isKept);
});

test.each(['#000000', '#ffffff', '#ff0080', '#12c4a0', '#7289da'])(
  'the wheel gives %s back as it took it',
  (hex) => {
    // Guards against rounding drift: a colour that is merely shown must not come back as a
    // slightly different hex.
    expect(toHex(toHsv(hex))).toBe(hex);
  },
);
