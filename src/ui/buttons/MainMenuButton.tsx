/*
 * Joins the account, the activity and the menu in one header button. It reads the stores while it
 * renders, and as an observer it is drawn anew when an observed value among them changes.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { DotBadge } from '@/ui/badges/DotBadge';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { KivoTouchable } from './KivoTouchable';
import { TouchableIcon } from './TouchableIcon';

/**
 * The button is 40 points high; with 10 above and 4 below, presses count over a height of 54.
 */
const HitSlop = { top: 10, left: 16, right: 8, bottom: 4 };

/**
 * Wrapped in a function, so that the press event is not passed on as an argument and the method
 * keeps its store as `this`.
 */
const openMenu = () => HomeStore.ToggleMainMenu();
const manageAccounts = () => ModalStore.Modals.AccountManager();

/** Opens the main menu from a tab's header. Signed in it is the user's picture, and a long press lists the accounts. */
export const MainMenuButton = observer(function MainMenuButton({ style }: { style?: StyleProp<ViewStyle> }) {
  // Both forms share label, action and frame, so signing in changes only what is drawn inside.
  const button = { 'aria-label': 'Menu', onPress: openMenu, style: [styles.button, style] };
  // Null switches the extra reach off; left out, KivoTouchable would apply its default.
  if (!AuthStore.LoggedIn) return <TouchableIcon {...button} name="bars" size={24} hitSlop={null} />;
  return (
    <KivoTouchable {...button} hitSlop={HitSlop} onLongPress={manageAccounts}>
      <UserAvatar user={AuthStore.Info} size={32} />
      {ActivityStore.IsMenuBadged && <DotBadge border={ThemeStore.Borders.Background} style={styles.dot} />}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  button: {
    height: 40,
    paddingHorizontal: StyleConstants.ScreenPadding,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { top: 3, right: 14 },
});
