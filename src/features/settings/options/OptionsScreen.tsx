/*
 * Builds the settings menu from the login state, the platform and the account's flags. Each
 * conditional row is written as a condition followed by the row, so an unmet condition leaves
 * false in its place in the list. Rows lead on in three ways: through the Navigation helpers,
 * through a push on this screen's own navigator, or into a modal. Since the component is an
 * observer, logging in or out rebuilds the lists.
 */
import { StackActions } from '@react-navigation/core';
import { observer } from 'mobx-react';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { openWebAddress } from '@/core/tools/tryOpenUrl';
import { SettingsPage } from '@/features/settings/SettingsPage';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { Screens } from '@/navigation/ScreenNames';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { type ActionRow, MenuSection } from '@/ui/menus/MenuSection';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * Shared by all three contact rows, so feedback and support lead to the same address as the
 * Discord row.
 */
async function openCommunity() {
  const isOpen = await openWebAddress(ProductStore.GetHelpUrl('discord') ?? '');
  // A failed opening is told by the result, so it ends in a toast.
  if (!isOpen) ToastStore.Error({ message: 'Please download Discord to continue' });
}

/**
 * Serves both the logged-out row for creating an account and the logged-in row for adding another.
 */
const createAccount = () => void ModalStore.Modals.CreateAccount();

/** A row that leads to another screen. */
const page = (label: string, icon: ActionRow['icon'], onPress: () => unknown): ActionRow => ({
  label,
  value: label,
  icon,
  hasChevron: true,
  onPress,
});

/** The first screen of the settings. */
export const OptionsScreen = observer(function OptionsScreen({ navigation }: ScreenProps<'Settings'>) {
  // Taken from the store inside the render, so observer sees each of these being read.
  const { LoggedIn, HasMultipleAccounts, UserName, Flags } = AuthStore;
  const { IsWeb } = AppConfig;
  const { Colors } = ThemeStore;

  // Yields false on the web, which is why Device, About and Admin are missing there. The name is
  // at once label and route, so it must be a key of OptionsStack; changing a label this way means
  // changing the route.
  const ownPage = (name: keyof typeof Screens.OptionsStack, icon: ActionRow['icon']) =>
    !IsWeb && page(name, icon, () => navigation.dispatch(StackActions.push(name)));

  const logOut = async () => {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Logout',
      text: `Are you sure you want to log out of @${UserName}? You will need your password to get back into this account.`,
    });
    // Cancelling leaves both the session and the screen as they are.
    if (!confirmed) return;
    // Logs out first and then leaves the settings, both without waiting for anything in between.
    AuthStore.LogOut();
    navigation.goBack();
  };

  // Traced for a logged-out user on the web, Options holds Notifications, Theme, Stats and Sports,
  // and General holds Create account. Logged in on a device, Notifications gives way to Device,
  // and Privacy, About, Account, Add account and Log out appear. Admin needs a login, the isAdmin
  // flag and a platform other than the web; Switch account depends on HasMultipleAccounts alone.
  return (
    <SettingsPage>
      <MenuSection
        header="Options"
        rows={[
          IsWeb && page('Notifications', 'bell', () => Navigation.Notifications.Push()),
          page('Theme', 'paintbrush', () => Navigation.Theme.Push()),
          page('Stats', 'stats', () => Navigation.StatsSettings.Push()),
          page('Sports', 'basketball', () => Navigation.Sports.Push()),
          ownPage('Device', 'device'),
          LoggedIn && page('Privacy', 'eye', () => Navigation.Privacy.Push()),
        ]}
      />
      <MenuSection
        header="Contact"
        rows={[
          {
            label: 'Join Discord',
            value: 'Discord',
            icon: 'discord',
            iconFill: Colors.Discord,
            onPress: openCommunity,
          },
          { label: 'Give feedback', value: 'Feedback', icon: 'comment', onPress: openCommunity },
          { label: 'Get support', value: 'Support', icon: 'handHoldingHeart', onPress: openCommunity },
        ]}
      />
      <MenuSection
        header="General"
        rows={[
          !LoggedIn && {
            label: 'Create account',
            value: 'CreateAccount',
            icon: 'user',
            detail: 'Signup',
            isDetailBadge: true,
            onPress: createAccount,
          },
          ownPage('About', 'info'),
          LoggedIn && page('Account', 'user', () => Navigation.AccountSettings.Push()),
          LoggedIn && Flags.isAdmin && ownPage('Admin', 'cog'),
          HasMultipleAccounts && {
            label: 'Switch account',
            value: 'SwitchAccount',
            icon: 'repeat',
            onPress: () => void ModalStore.Modals.AccountManager(),
          },
          LoggedIn && { label: 'Add account', value: 'AddAccount', icon: 'plus', onPress: createAccount },
          LoggedIn && {
            label: 'Log out',
            value: 'Logout',
            icon: 'logout',
            labelColor: 'secondary',
            iconFill: Colors.TextSecondary,
            detail: UserName,
            onPress: logOut,
          },
        ]}
      />
    </SettingsPage>
  );
});
