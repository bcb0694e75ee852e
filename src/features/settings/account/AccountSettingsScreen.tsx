/*
 * Shows how an account signs in and runs its password change, its logout of other devices and its
 * deletion. The Default fetch fills accountInfo, render hands that record down, and whatever may
 * have changed the account calls reload to fetch it anew. Logging out other devices and deleting
 * share one course: stop if a request is running, ask in a modal, send through carryOut, and go on
 * only when that returns true. The screen stays busy through isLoading for such a request and
 * through Fetching.Default for a repeated fetch.
 */
import { observable, observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { AccountInfo } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { SignupStore } from '@/core/accounts/SignupStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { digitsOf } from '@/core/tools/digitsOf';
import { SettingsPage } from '@/features/settings/SettingsPage';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { Screens } from '@/navigation/ScreenNames';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { ManageUserCredential } from './ManageUserCredential';

const DeletionWarning =
  'Are you *for sure* that you want to delete your account? This is a *very* destructive action and cannot be undone. All your cards, Zib, comment history, stats, albums, karma, and entire user profile and data will be permanently deleted.\n\nPlease check your email or phone number for a confirmation code.';

/**
 * The store is marked before the push, so the mark is already in place when the ForgotPassword
 * screen first renders.
 */
function changePassword() {
  SignupStore.SetIsAccountPasswordReset();
  Navigation.PushAuth(Screens.AuthStack.ForgotPassword, { isChangePassword: true });
}

/** How the user signs in, where they are signed in, and leaving for good. */
@ReactionEnabled
@FetchEnabled
@observer
export class AccountSettingsScreen extends ScreenComponent {
  /**
   * True only while carryOut waits for its answer, not while a confirmation is open or the account
   * is being fetched.
   */
  @observable accessor isLoading = false;
  /**
   * Held by reference: MobX notices a new record being assigned, not a change inside the present
   * one, so replace it whole. It is null until the first answer.
   */
  @observableRef accessor accountInfo: AccountInfo | null = null;

  /**
   * The key Default ties four places together: this request, its handler below, the call in reload
   * and the Fetching flag in render. Rename it in all of them or none.
   */
  Fetch = { Default: () => Api.User.GetAccount() };

  HandleFetch: FetchHandlers<AccountSettingsScreen> = {
    Default: ({ accountInfo }) => {
      this.accountInfo = accountInfo;
    },
  };

  /**
   * An arrow field keeps its this when handed to a child as onRefresh. The result is dropped, so
   * callers can't wait for the new record.
   */
  private readonly reload = () => void this.Request('Default');

  /** A new password signs this device in anew, and the others out. */
  readonly Reactions = [
    { func: () => AuthStore.AuthInfo?.token, action: (token?: string) => token && this.reload() },
  ];

  /** Covers the screen meanwhile, and says whether it went through. */
  private async carryOut(request: Promise<boolean>) {
    runInAction(() => (this.isLoading = true));
    const answer = await send(request);
    // Code after an await no longer runs inside the earlier action, so this write needs a
    // runInAction of its own.
    runInAction(() => (this.isLoading = false));
    // Only null counts as failure here. The settings test has the server answer false and expects
    // neither a logout nor a success.
    return answer !== null;
  }

  private readonly logOutOtherDevices = async () => {
    if (this.isLoading) return;
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Log out',
      text: 'Are you sure that you want to log out this account out of all other devices, besides this one? You can log in again later on those devices.',
    });
    // The order matters: the request is created only when the left side lets it through, so
    // cancelling the modal sends nothing.
    if (!confirmed || !(await this.carryOut(Api.User.LogOutOtherDevices()))) return;
    // Fetches the device list and numOtherDevices again; once that count is 0, the button that led
    // here is disabled.
    this.reload();
    ToastStore.Success({ message: 'Logged out of other devices' });
  };

  private readonly deleteAccount = async () => {
    if (this.isLoading) return;
    // Sent before the modal opens and not awaited, so the code can be on its way while the user
    // reads the warning that mentions it. Cancelling doesn't take it back.
    void send(Api.User.SendDeletionAuthCode());
    const answer = await ModalStore.Modals.Confirmation({
      header: 'Delete account',
      text: DeletionWarning,
      returnConfirmationPhrase: true,
      confirmationPlaceholder: 'Type your password',
      returnSecondaryConfirmationPhrase: true,
      secondaryConfirmationPlaceholder: '00000',
      secondaryInputKeyboardType: 'number-pad',
    });
    if (!answer.confirmed) return;
    // The defaults stand in for undefined, so digitsOf and the request get strings even when the
    // modal returns nothing but confirmed.
    const { confirmationPhrase: password = '', secondaryConfirmationPhrase: code = '' } = answer;
    const deletionAuthCode = digitsOf(code);
    if (!(await this.carryOut(Api.User.SendDeleteAccountRequest({ password, deletionAuthCode })))) return;
    // Reached only after the deletion was accepted; a refused one leaves the user logged in and on
    // this screen.
    AuthStore.LogOut();
    await Navigation.PopToTabs();
  };

  /**
   * A numOtherDevices that is missing or 0 disables the logout button, while any other number
   * enables it.
   */
  private renderAccount(accountInfo: AccountInfo) {
    return (
      <>
        <ManageUserCredential accountInfo={accountInfo} onRefresh={this.reload} />
        <View style={styles.block}>
          <KivoTextHeader>Password</KivoTextHeader>
          <TextButton text="Change password" size="lg" onPress={changePassword} />
        </View>
        <View style={[styles.block, styles.devices, ThemeStore.Borders.Gray0]}>
          <KivoTextHeader>Manage devices</KivoTextHeader>
          <KivoText numberOfLines={null}>{accountInfo.loggedInDeviceDetails}</KivoText>
          <TextButton
            text="Logout of other devices"
            size="lg"
            isDisabled={!accountInfo.numOtherDevices}
            onPress={() => void this.logOutOtherDevices()}
          />
        </View>
        <View style={styles.block}>
          <TextButton text="Delete account" size="lg" color="red" onPress={() => void this.deleteAccount()} />
        </View>
      </>
    );
  }

  override render() {
    // Until the first load has finished, Loaded alone deals with the waiting. After that a fetch
    // marks the page busy instead, and the old record stays in place below it.
    const load = this.Load();
    return (
      <SettingsPage isBusy={this.isLoading || (load.HasLoaded && this.Fetching.Default)}>
        <Loaded load={load}>{() => this.renderAccount(this.accountInfo ?? {})}</Loaded>
      </SettingsPage>
    );
  }
}

const styles = StyleSheet.create({
  block: { ...StyleConstants.ItemPadding, alignItems: 'flex-start', gap: 4 },
  devices: { borderTopWidth: 1, borderBottomWidth: 1 },
});
