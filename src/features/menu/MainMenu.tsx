import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { Screens } from '@/navigation/ScreenNames';
import { ScrollView } from '@/platform/ScrollView';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore, Themes } from '@/ui/theme/ThemeStore';

/** A plain menu, until the real one is built. */
export const MainMenu = observer(function MainMenu({ onClose }: { onClose: () => void }) {
  const signOut = async () => {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Log out',
      text: `Log out ${AuthStore.UserName}?`,
    });
    if (confirmed) AuthStore.LogOut();
  };
  const entries: [string, () => unknown][] = [
    ...AuthStore.accounts
      .filter(({ info }) => info.id !== AuthStore.UserId)
      .map(({ info }): [string, () => unknown] => [
        `Switch to ${info.userName}`,
        () => AuthStore.SwitchAccount({ userId: info.id }),
      ]),
    ['Add an account', () => ModalStore.Modals.CreateAccount()],
    ['Messages', () => Navigation.Push(Screens.Root.Messages)],
    ['Settings', () => Navigation.Push(Screens.Root.Settings)],
    ...Object.entries(Themes).map(([name, theme]): [string, () => unknown] => [
      `${name} theme`,
      () => ThemeStore.SetTheme(theme),
    ]),
    ...(AuthStore.LoggedIn ? [['Log out', signOut] as [string, () => unknown]] : []),
    ['Close', onClose],
  ];
  return (
    <ScrollView contentContainerStyle={styles.menu}>
      <KivoText type="heading3" bold role="heading">
        {AuthStore.UserName || 'Kivo'}
      </KivoText>
      {entries.map(([text, onPress]) => (
        <TextButton key={text} text={text} color="default" onPress={onPress} style={styles.entry} />
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  menu: { padding: StyleConstants.ScreenPadding, gap: 12 },
  entry: { alignSelf: 'flex-start' },
});
