import { actionBound, compareStructural, computed, observable, observableStruct, when } from 'mobx';
import { Api } from '@/api/Api';
import type { AuthInfo } from '@/api/AuthTools';
import { MediaServiceApi } from '@/api/MediaServiceApi';
import type { UserRecord } from '@/api/records/users';
import { AppConfig } from '@/core/AppConfig';
import { PlatformInfo } from '@/core/PlatformInfo';
import { StorageEnabled, type StorageMembers } from '@/core/stores/StorageEnabled';
import { ToastStore } from '@/core/stores/ToastStore';
import { AssertionTools } from '@/core/tools/AssertionTools';
import { invariant } from '@/core/tools/invariant';
import { askUpToDate, type Copy, Unsaved } from '@/core/tools/Unsaved';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { ModalTypes } from '@/navigation/modals/ModalTypes';
import { Navigation } from '@/navigation/Navigation';
import { restartApp } from '@/platform/app/restart';
import { listenToOtherTabs } from '@/platform/device/otherTabs';
import { GlobalUserStore } from './GlobalUserStore';
import { SignedInUser } from './SignedInUser';
import { type Account, isText, noteSignOut, readAccounts, signInsOf, writeAccounts } from './storedAccounts';

const pickFields = (record: object, names: readonly string[]) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => names.includes(name)));

/** On iOS, the first release of the app that offers every video link. */
const AdvancedVideoLinksRelease = 6;

/**
 * Every account keeps its place: an answer may arrive after a switch, and must not make its account the active one
 * again. One that was signed out meanwhile stays out.
 */
const withInfo =
  (userId: string | undefined, change: (info: UserRecord) => UserRecord) => (accounts: readonly Account[]) =>
    accounts.map((account) =>
      account.info.id === userId ? { ...account, info: change(account.info) } : account,
    );

/** Every change of a user's record is a write that fails again: once is enough. */
let hasWarnedOfUnsaved = false;

function warnOfUnsaved(accounts: readonly Account[]) {
  if (hasWarnedOfUnsaved || accounts.length === 0) return;
  hasWarnedOfUnsaved = true;
  ToastStore.Error({
    message: "This device can't keep your sign-in. You may have to log in again next time.",
  });
}

/**
 * Who is signed in on this device, and as whom the app acts.
 *
 * The active account and the auth that requests carry change together, in one action: whoever sees an
 * account as active and then makes a request makes it for that account.
 */
class AuthStoreClass extends SignedInUser {
  /** At most one per user. The first is active, the others follow in the order in which they last were. */
  @observableStruct accessor accounts: readonly Account[] = [];
  @observable accessor showThirdPartyContent = false;
  @observable accessor showVideoContent = false;
  @observable accessor showAdvancedVideoLinks = false;
  @observable accessor hasHapticFeedback = true;
  /** How many times an account has made room for another, or for a guest. */
  @observable accessor NumLeft = 0;

  private readonly unsaved = new Unsaved<readonly Account[]>();
  private readonly copy: Copy<readonly Account[]> = {
    sent: () => this.accounts,
    accept: (change) => this.change(change),
    renew: () => this.renew(),
  };

  @computed private get active(): Account | undefined {
    return this.unsaved.over(this.accounts)[0];
  }

  @computed get AuthInfo() {
    return this.active?.authInfo;
  }

  /** The active user's record, as the server wrote it: what a profile shows is `ProfileInfo`. */
  @computed get Info() {
    return this.active?.info;
  }

  /** Of virtual currency. Only the server changes it. */
  @computed get Balance() {
    return this.Info?.virtualCurrencyBalance ?? 0;
  }

  @computed get UserId() {
    return this.AuthInfo?.userId || null;
  }

  @computed get LoggedIn() {
    return this.accounts.length > 0;
  }

  @computed get HasMultipleAccounts() {
    return this.accounts.length > 1;
  }

  @computed get UserName() {
    return this.Info?.userName?.toLowerCase() || null;
  }

  /** Puts an account first. Signing in does more: see `Login`. */
  @actionBound AddAccount({ info, authInfo }: Partial<Account>) {
    if (!info || !authInfo) return;
    this.accounts = [{ info, authInfo }, ...this.accounts.filter((account) => account.info.id !== info.id)];
  }

  /** Changes fields of the active user's record, after the server has. */
  @actionBound SetInfo(fields: Partial<UserRecord>) {
    this.change(withInfo(this.Info?.id, (info) => ({ ...info, ...fields })));
  }

  /** Shows a change of the active user's record before the server has answered. `thing` is less than its fields. */
  @actionBound ShowInfo(change: (info: UserRecord) => Partial<UserRecord>, thing?: string) {
    const { Info } = this;
    const changed = thing ?? Object.keys(Info ? change(Info) : {}).join();
    return this.unsaved.show(
      this.copy,
      withInfo(Info?.id, (info) => ({ ...info, ...change(info) })),
      `${Info?.id} ${changed}`,
    );
  }

  /** Takes a new record from the server, with what it left out because it has not changed. */
  @actionBound SetUserInfo(user: UserRecord) {
    this.unsaved.cross();
    this.change(withInfo(user.id, (info) => ({ ...pickFields(info, user.unsentKeys ?? []), ...user })));
  }

  @actionBound ShallowUpdateUserInfo(user: Partial<UserRecord> & Pick<UserRecord, 'id'>) {
    this.unsaved.cross();
    this.change(withInfo(user.id, (info) => ({ ...info, ...user })));
  }

  private change(change: (accounts: readonly Account[]) => readonly Account[]) {
    this.accounts = change(this.accounts);
  }

  private leave() {
    ModalStore.LeaveAccount();
    this.NumLeft += 1;
  }

  /** Signs an account in, or makes one of the signed-in accounts active. */
  @actionBound Login({ info, authInfo }: Account) {
    AssertionTools.Object(info, 'info');
    invariant(isText(authInfo?.userId), 'valid userId is required');
    invariant(isText(authInfo.token), 'valid token is required');
    invariant(isText(authInfo.deviceId), 'valid deviceId is required');
    invariant(info.id === authInfo.userId, 'valid info and authInfo pair is required');
    // What a guest has open goes on for the account that he signs in to.
    if (this.UserId && this.UserId !== info.id) this.leave();
    GlobalUserStore.Clear();
    this.clearSkins();
    this.SetApiAuthInfo(authInfo);
    this.AddAccount({ info, authInfo });
  }

  /** Answers false when there is nothing to switch to, true when the account is active already. */
  readonly SwitchAccount = async ({ userId }: { userId?: string | null }): Promise<boolean | undefined> => {
    if (typeof userId !== 'string') return false;
    // A tapped notification may start the app and ask for its account while the accounts are still loading.
    if (!this.Initialized) await when(() => this.Initialized);
    if (userId === this.UserId) return true;
    const account = this.accounts.find(({ info }) => info.id === userId);
    if (!account) {
      ToastStore.Info({ message: 'Account not found, please log in' });
      return false;
    }
    await this.activate(account);
  };

  /** Signs the active account out, and makes the one active that was before it. */
  @actionBound LogOut() {
    // Made first: it goes out as the account that leaves. The device forgets it whatever the server answers.
    Api.User.LogOut();
    void noteSignOut(this.AuthInfo);
    this.leave();
    const userId = this.UserId;
    this.accounts = this.accounts.filter(({ authInfo }) => authInfo.userId !== userId);
    const [next] = this.accounts;
    if (next) this.activate(next);
    else GlobalUserStore.Clear();
  }

  /** Switches at once; only the new record of its user is waited for. */
  @actionBound private activate(account: Account): Promise<void> {
    const message = `Switched to ${account.info.userName}`;
    // What was typed in them goes with the former account, and half a sign-up could not be finished.
    const closesForms = Navigation.HasForms;
    if (closesForms) void Navigation.CloseForms();
    ToastStore.Success({ message: closesForms ? `${message}, and closed the unfinished sign-in` : message });
    this.Login(account);
    return this.GetMe();
  }

  @actionBound SetApiAuthInfo(authInfo: AuthInfo) {
    invariant(authInfo, 'authInfo is required');
    Api.SetAuthInfo(authInfo);
    MediaServiceApi.SetAuthInfo(authInfo);
  }

  readonly GetMe = async () => {
    if (!this.UserId) return;
    try {
      await this.renew();
    } catch {
      // The record that is there stays until the user's live channel brings a new one.
    }
  };

  private async renew() {
    const { user } = await askUpToDate(Api.User.GetMe);
    this.SetUserInfo(user);
  }

  /** For actions that need an account: asks a signed-out user to sign in, and answers whether one is now. */
  readonly VerifyLoggedIn = async (): Promise<boolean> => {
    if (!this.LoggedIn) await ModalStore.Modals.CreateAccount();
    return this.LoggedIn;
  };

  /** Greets a device on which nobody is signed in. */
  readonly CheckInitialVisit = async () => {
    await when(() => this.Initialized);
    if (this.LoggedIn || ModalStore.LeadToAppStore) return;
    await ModalStore.Modals.CreateAccount(
      { header: 'Kivo Sports', showIcon: true, isFirstLaunch: true },
      { type: ModalTypes.Sheet, isGestureDisabled: true },
    );
  };

  /**
   * A browser's tabs share the accounts. One that went on with those it knows would write another tab's sign-in
   * away, so it starts anew.
   */
  readonly FollowOtherTabs = () => {
    let isRestarting = false;
    return listenToOtherTabs('accounts', async () => {
      await when(() => this.Initialized);
      const stored = await readAccounts().catch(() => this.accounts);
      // One sign-out writes several times. Chromium's tabs can crash when they are told to reload again.
      if (isRestarting || compareStructural(signInsOf(stored), signInsOf(this.accounts))) return;
      isRestarting = true;
      restartApp();
    });
  };

  /** Whether pictures from outside the service are shown. */
  @computed get ShowThirdPartyContent() {
    return this.LoggedIn || AppConfig.IsWeb || this.showThirdPartyContent;
  }

  @computed get ShowVideoContent() {
    return !AppConfig.IsTest && this.showVideoContent;
  }

  @computed get ShowAdvancedVideoLinks() {
    if (AppConfig.IsWeb) return true;
    if (!this.showAdvancedVideoLinks) return false;
    return PlatformInfo.IsAndroid || Number(PlatformInfo.Version.split('.')[0]) >= AdvancedVideoLinksRelease;
  }

  @computed get HasHapticFeedback() {
    return this.hasHapticFeedback;
  }

  @actionBound SetShowThirdPartyContent(value: boolean) {
    this.showThirdPartyContent = value;
  }

  @actionBound SetShowVideoContent(value: boolean) {
    this.showVideoContent = value;
    return value;
  }

  @actionBound SetShowAdvancedVideoLinks(value: boolean) {
    this.showAdvancedVideoLinks = value;
    return value;
  }

  @actionBound SetHasHapticFeedback(value: boolean) {
    this.hasHapticFeedback = value;
    return value;
  }
}
interface AuthStoreClass extends StorageMembers {}

export const AuthStore = new (StorageEnabled<AuthStoreClass>([
  {
    key: 'accounts',
    defaultValue: [],
    secret: { read: readAccounts, write: writeAccounts, handleUnsaved: warnOfUnsaved },
    // Whoever signed in while the storage could not be read keeps the accounts that were there before.
    joinValues: (assigned, stored) => [
      ...assigned,
      ...stored.filter(({ info }) => !assigned.some((account) => account.info.id === info.id)),
    ],
    handleInitialValue: ([active], store) => {
      if (active) store.SetApiAuthInfo(active.authInfo);
    },
  },
  { key: 'showThirdPartyContent', defaultValue: false },
  { key: 'hasHapticFeedback', defaultValue: true },
])(AuthStoreClass))();
