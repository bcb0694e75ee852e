/*
 * Shows the signed-in user's avatar, name and two figures as one pressable block at the top of the
 * menu. All of it is read from AuthStore during the observed render, so a change to the account
 * there redraws the block. A press pushes the profile and then closes the menu, while a long press
 * opens the account manager and leaves the menu as it is.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { UserKarma } from '@/shared/people/UserKarma';
import { UserVirtualCurrency } from '@/shared/people/UserVirtualCurrency';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface MainMenuProfileProps {
  /**
   * Left out where the menu is a screen of its own and has nothing to close.
   */
  onCloseMenu?: () => void;
  /**
   * Added after the block's own style, so it can override the padding.
   */
  style?: StyleProp<ViewStyle>;
}

/** Who is signed in. A press opens their profile, a long one the device's accounts. */
export const MainMenuProfile = observer(function MainMenuProfile({
  onCloseMenu,
  style,
}: MainMenuProfileProps) {
  // Props common to both figures, kept together so that they look and behave alike. The const
  // assertion keeps 'default' a literal type instead of a plain string.
  const figure = { user: AuthStore.Info, type: 'default', hideLabel: true, canNavigate: false } as const;
  const openProfile = () => {
    Navigation.Profile.Push();
    onCloseMenu?.();
  };
  return (
    <KivoTouchable
      role="button"
      hitSlop={null}
      onPress={openProfile}
      onLongPress={() => ModalStore.Modals.AccountManager()}
      style={[styles.profile, style]}
    >
      <UserAvatar user={AuthStore.Info} size={44} />
      <View style={styles.texts}>
        <KivoText type="heading4" color="primary" bold>
          @{AuthStore.UserName}
        </KivoText>
        <View style={styles.figures}>
          <UserKarma {...figure} />
          <UserVirtualCurrency {...figure} />
        </View>
      </View>
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  profile: { ...StyleConstants.Row, gap: 12, padding: StyleConstants.ScreenPadding, paddingBottom: 4 },
  texts: { flex: 1, gap: 2 },
  figures: { ...StyleConstants.Row, gap: 12 },
});
