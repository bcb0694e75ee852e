/*
 * Carries an account through signup, login, password reset, name changes, second-factor changes
 * and deletion, with one request per step. The flows that end in a sign-in (Login, CompleteSignup
 * and ForgotPasswordComplete) pass their answer through keepAuth, which writes the new identity to
 * the shared auth info. Multi-step flows keep no state here: the caller holds the user id, the
 * authResetChip or the code from one step and passes it to the next. Refusals come back as fields
 * such as success and message, while failed requests reject, except in LogOut.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id, RefusableAnswer, SuccessAnswer } from '@/api/records/common';
import type {
  AccountInfo,
  ActivityConnectionInfo,
  CredentialAnswer,
  LoginAnswer,
  NewCredential,
  SignInAnswer,
  SignupAnswer,
  UserNameChangeInfo,
  UserRecord,
} from '@/api/records/users';
import type { ThemeColors, TwoFactorTypes, UserAuthTypes } from '@/constants/SharedConstants';
import { pick } from './pick';

/** `Api.User`: signing up, in and out, and what secures an account. */
export abstract class UserAccountDal extends DalBase {
  /** The account's next requests carry its token already, before the app as a whole has switched to it. */
  private keepAuth<Answer extends SignInAnswer>(answer: Answer): Answer {
    // A refused answer leaves the auth info as it was, so a wrong password does not disturb an
    // account already in use. The user is read only after this check, since an answer of just `{
    // success: false }` has none.
    if (answer.success) {
      // All three values are replaced together, because they describe one sign-in. User u1 on
      // device d with token t gives the header `u1!d!t`.
      this.SetAuthInfo({ userId: answer.user.id, token: answer.token, deviceId: answer.deviceId });
    }
    return answer;
  }

  GetMe = async () => {
    const body = await this.Get<{ user: UserRecord; activityConnectionInfo: ActivityConnectionInfo | null }>(
      path`/user`,
    );
    return pick(body, 'user', 'activityConnectionInfo');
  };

  GetAccount = async () =>
    pick(await this.Get<{ accountInfo: AccountInfo }>(path`/useraccount`), 'accountInfo');

  /**
   * The ids go in the body of a POST although this only reads. Each entry of the answer names its
   * userId, so match on that and not on position.
   */
  GetAccountsUnread = async ({ userIds }: { userIds: string[] }) => {
    const body = await this.Post<{ unreadInfo: { userId: string; isUnread: boolean }[] }>(
      path`/useraccountsunread`,
      { data: { userIds } },
    );
    return pick(body, 'unreadInfo');
  };

  /**
   * The same call serves with and without a second-factor code. An answer that sets tfaRequired
   * without success leaves the auth info alone, and the caller can call again with tfaAuthCode
   * filled in.
   */
  Login = async (args: { login: string; password: string; tfaAuthCode?: string }) => {
    const { login, password, tfaAuthCode } = args;
    const body = await this.Post<LoginAnswer>(path`/login`, { data: { login, password, tfaAuthCode } });
    // keepAuth works on the picked object, so success, user, deviceId and token must stay in this
    // list even if no caller reads them.
    return this.keepAuth(pick(body, 'success', 'message', 'tfaRequired', 'user', 'deviceId', 'token'));
  };

  /** The device forgets the account whether or not the server hears of it. */
  LogOut = async (): Promise<SuccessAnswer> => {
    // A rejected request turns into `success: false` instead of an exception, so callers need no
    // try of their own. The response body is not looked at: true means only that the request went
    // through.
    try {
      await this.Put(path`/logout`);
      return { success: true };
    } catch {
      return { success: false };
    }
  };

  /**
   * Gives a bare boolean and, unlike LogOut, lets a failed request reject.
   */
  LogOutOtherDevices = async () => (await this.Put<SuccessAnswer>(path`/userlogoutotherdevices`)).success;

  /**
   * This starts a signup but signs nobody in: no token is picked and keepAuth is not called. That
   * happens in CompleteSignup, which needs the user's id along with the code.
   */
  SignupEmail = async (args: { email: string; userName: string; referralCode?: string }) => {
    const { email, userName, referralCode } = args;
    const body = await this.Post<SignupAnswer>(path`/signup/email`, {
      data: { email, userName, referralCode },
    });
    return pick(body, 'exists', 'user', 'deviceId', 'referralCodeErrorMessage');
  };

  /**
   * The country code is sent beside the number, not joined to it. Otherwise the answer has the
   * same shape as for SignupEmail, so one handler can serve both.
   */
  SignupPhoneNumber = async (args: {
    phoneNumber: string;
    userName: string;
    countryCode: string;
    referralCode?: string;
  }) => {
    const { phoneNumber, userName, countryCode, referralCode } = args;
    const body = await this.Post<SignupAnswer>(path`/signup/phone`, {
      data: { phoneNumber, countryCode, userName, referralCode },
    });
    return pick(body, 'exists', 'user', 'deviceId', 'referralCodeErrorMessage');
  };

  /**
   * Takes the authCode again even if VerifyAuthCode has accepted it, as nothing is remembered
   * between the calls. On success later requests are sent as the new user.
   */
  CompleteSignup = async (args: {
    userId: Id;
    authCode: string;
    password: string;
    userName: string;
    themeColor?: ThemeColors | null;
    timezone?: string;
    referralCode?: string;
  }) => {
    const { userId, authCode, password, userName, themeColor, timezone, referralCode } = args;
    const body = await this.Put<SignInAnswer>(path`/signup/complete`, {
      data: { userId, authCode, password, userName, themeColor, timezone, referralCode },
    });
    return this.keepAuth(pick(body, 'success', 'user', 'deviceId', 'token'));
  };

  /**
   * Serves both flows: a signup has a userId, a password reset has an authResetChip. Both are
   * optional in the type, so the compiler will not notice a call that gives neither.
   */
  VerifyAuthCode = async (args: { userId?: Id; authResetChip?: string; authCode: string }) => {
    const { userId, authResetChip, authCode } = args;
    const body = await this.Post<SuccessAnswer>(path`/signup/verifyauthcode`, {
      data: { userId, authCode, authResetChip },
    });
    return pick(body, 'success');
  };

  /**
   * The entries are typed unknown, so callers must check or cast them before use.
   */
  GetPhoneCountryCodes = async () =>
    (await this.Get<{ countryCodes: unknown[] }>(path`/signup/phone/countrycodes`)).countryCodes;

  /**
   * The returned authResetChip has to be kept by the caller, because ForgotPasswordComplete
   * requires it together with the code.
   */
  ForgotPasswordPhoneNumber = async (args: { phoneNumber: string; countryCode: string }) => {
    const { phoneNumber, countryCode } = args;
    const body = await this.Post<{ success: boolean; authResetChip: string }>(
      path`/forgotpassword/phonenumber`,
      { data: { phoneNumber, countryCode } },
    );
    return pick(body, 'success', 'authResetChip');
  };

  /**
   * Besides the chip, this returns resetType and resetDisplay, which the phone number variant does
   * not.
   */
  ForgotPasswordUserNameEmail = async ({ login }: { login: string }) => {
    const body = await this.Post<{
      success: boolean;
      authResetChip: string;
      resetType: UserAuthTypes;
      resetDisplay: string;
    }>(path`/forgotpassword/usernameemail`, { data: { login } });
    return pick(body, 'success', 'authResetChip', 'resetType', 'resetDisplay');
  };

  /**
   * Setting the new password also signs the user in, through keepAuth, so no separate Login is
   * needed after success.
   */
  ForgotPasswordComplete = async (args: { password: string; authResetChip: string; authCode: string }) => {
    const { password, authResetChip, authCode } = args;
    const body = await this.Put<SignInAnswer>(path`/forgotpassword/complete`, {
      data: { authCode, password, authResetChip },
    });
    return this.keepAuth(pick(body, 'success', 'user', 'deviceId', 'token'));
  };

  /**
   * An omitted isChangingUserName is sent as an explicit false.
   */
  GetUserNameAvailability = async (args: { userName: string; isChangingUserName?: boolean }) => {
    const { userName, isChangingUserName = false } = args;
    const body = await this.Post<{ available: boolean }>(path`/signup/verifyusername`, {
      data: { userName, isChangingUserName },
    });
    return pick(body, 'available');
  };

  GetUserNameChangeInfo = async () =>
    pick(await this.Get<{ info: UserNameChangeInfo }>(path`/user/changeusernameinfo`), 'info');

  ChangeUserName = async ({ userName }: { userName: string }) => {
    const body = await this.Post<RefusableAnswer>(path`/user/changeusername`, { data: { userName } });
    return pick(body, 'success', 'message');
  };

  /** Whether a taken name belongs to an account that nobody uses any more. */
  GetIsUserNameInactive = async ({ userName }: { userName: string }) => {
    const body = await this.Get<RefusableAnswer>(path`/usernameinactive`, { params: { userName } });
    return pick(body, 'success', 'message');
  };

  /**
   * Posts to an endpoint of its own, so ChangeUserName is no substitute for a name that
   * GetIsUserNameInactive has reported on.
   */
  ChangeUserNameInactive = async ({ userName }: { userName: string }) => {
    const body = await this.Post<RefusableAnswer>(path`/changeusernameinactive`, { data: { userName } });
    return pick(body, 'success', 'message');
  };

  /**
   * The credential is sent as it stands, without picking fields, so any extra property on the
   * object goes to the server too.
   */
  InitializeManageAuth = async (credential: NewCredential) => {
    const body = await this.Post<CredentialAnswer>(path`/initializemanageauth`, { data: credential });
    return pick(body, 'success', 'message', 'confirmCredential', 'validateCredential');
  };

  /**
   * This PUT sends its values as params, not as data like the other PUTs here that carry values.
   * Moving them would change the request that the server receives.
   */
  VerifyCredential = async (args: { code: string; manageAuthCode: string; type: UserAuthTypes }) => {
    const { code, manageAuthCode, type } = args;
    const body = await this.Put<RefusableAnswer>(path`/verifymanageauthcredential`, {
      params: { code, manageAuthCode, type },
    });
    return pick(body, 'success', 'message');
  };

  /** No type switches the second factor off. */
  ManageTwoFactorAuthentication = async ({ tfaType }: { tfaType?: TwoFactorTypes | null }) => {
    // The CredentialAnswer arrives nested under `info` here, whereas InitializeManageAuth returns
    // such fields at the top level.
    const body = await this.Post<{ info: CredentialAnswer }>(path`/twofactorauthentication`, {
      data: { tfaType },
    });
    return pick(body, 'info');
  };

  /**
   * The tfaType must be given again with the code, and should match the one passed to
   * ManageTwoFactorAuthentication, since nothing here remembers it.
   */
  UpdateTwoFactorAuthentication = async (args: { tfaAuthCode: string; tfaType?: TwoFactorTypes | null }) => {
    const { tfaAuthCode, tfaType } = args;
    const body = await this.Put<RefusableAnswer>(path`/twofactorauthentication`, {
      data: { tfaAuthCode, tfaType },
    });
    return pick(body, 'success', 'message');
  };

  SendDeletionAuthCode = async () => (await this.Post<SuccessAnswer>(path`/userdeletionauthcode`)).success;

  /**
   * Needs the password as well as a deletion code, so SendDeletionAuthCode comes first. The result
   * is a bare boolean.
   */
  SendDeleteAccountRequest = async (args: { password: string; deletionAuthCode: string }) => {
    const { password, deletionAuthCode } = args;
    const body = await this.Put<SuccessAnswer>(path`/userdeleteaccount`, {
      data: { password, deletionAuthCode },
    });
    return body.success;
  };
}
