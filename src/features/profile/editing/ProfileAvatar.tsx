/*
 * Draws the user's own avatar as a button that leads to the image picker. While a picture is being
 * chosen and uploaded, the button is disabled and covered by a spinner. The new picture is not
 * passed back here: the upload service puts it into the kept profile, and the observer draws what
 * the account store holds.
 */
import { observer } from 'mobx-react';
import { useContext, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { MediaCategories } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { MediaTools } from '@/core/tools/MediaTools';
import type { UserScreenAvatarProps } from '@/features/profile/frame/UserScreenAvatar';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlusIcon } from '@/ui/buttons/PlusIcon';
import { SpinnerOverlay } from '@/ui/feedback/SpinnerOverlay';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { KivoImageService } from './KivoImageService';

interface ProfileAvatarProps extends UserScreenAvatarProps {
  /** A press goes straight to the picker. */
  isEditing?: boolean;
  /** Of the ring around it. */
  backgroundStyle?: StyleProp<ViewStyle>;
}

const Size = StyleConstants.UserScreenAvatarSize;
/**
 * Used both as the displayed size and as the requested image dimension, so the two stay in step.
 */
const ViewedSize = 300;

/**
 * Shows the current picture with a single option, so a confirmation can only mean that the user
 * wants to change it.
 */
async function wantsAnother(key: string) {
  const { confirmed } = await ModalStore.Modals.ImageMenu({
    size: ViewedSize,
    source: MediaTools.GetImagePath({ category: MediaCategories.User, dimension: ViewedSize, key }),
    options: [{ label: 'Change avatar', value: 'change', icon: 'polaroid' }],
  });
  return confirmed;
}

/** The large avatar of the own profile, or of its selected skin, which a press changes. */
export const ProfileAvatar = observer(function ProfileAvatar({
  isEditing,
  backgroundStyle,
  style,
}: ProfileAvatarProps) {
  const { background, backgroundBorder } = useContext(ThemeContext);
  const [isLoading, setIsLoading] = useState(false);
  const { Avatar, ProfileInfo } = AuthStore;

  const change = async () => {
    // The picture is shown first only if there is one and the form is not being edited. Closing
    // that view ends the press before loading starts.
    if (Avatar && !isEditing && !(await wantsAnother(Avatar))) return;
    setIsLoading(true);
    // Reads the selected skin at this moment, after the menu. Failures in picking or uploading are
    // handled inside the service, so the line below still turns the spinner off.
    await KivoImageService.UploadUserAvatar({ skinId: AuthStore.SelectedSkinId });
    setIsLoading(false);
  };

  return (
    <KivoTouchable
      aria-label="Your avatar"
      hitSlop={null}
      isDisabled={isLoading}
      onPress={() => void change()}
      style={[styles.ring, backgroundStyle ?? background, style]}
    >
      <UserAvatar user={ProfileInfo} size={Size} />
      {isLoading && <SpinnerOverlay borderRadius={Size} style={styles.shade} />}
      {(isEditing || !Avatar) && <PlusIcon style={[styles.plus, backgroundBorder]} />}
    </KivoTouchable>
  );
});

/**
 * The ring's radius is half the avatar plus its padding of 1. An avatar of 100 gives a ring 102
 * wide with a radius of 51, a full circle.
 */
const styles = StyleSheet.create({
  ring: { padding: 1, borderRadius: Size / 2 + 1 },
  shade: { backgroundColor: DefaultColors.TransparentBlack },
  plus: { position: 'absolute', right: 2, bottom: 2, zIndex: 3, borderWidth: 1 },
});
