/*
 * Turns a user record into the props of the shared ScreenAvatar: a picture key when there is one,
 * and the first sign of the user name.
 */
import { useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import { MediaCategories } from '@/constants/SharedConstants';
import { firstSign } from '@/core/tools/firstSign';
import { ScreenAvatar } from '@/shared/entities/ScreenAvatar';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export interface UserScreenAvatarProps {
  /**
   * The picture key joins id and avatarKey, so mara with k1 gives mara_k1. Without an avatarKey no
   * picture is asked for.
   */
  user?: UserRecord | null;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The image is drawn 2 smaller than this, which leaves 1 on each side for the ring.
 */
const Size = StyleConstants.UserScreenAvatarSize;

/** Another member's large avatar, on a ring of the page's colour. */
export function UserScreenAvatar({ user, isLoading, style }: UserScreenAvatarProps) {
  // Comes before the caller's style, which can therefore replace it.
  const { background } = useContext(ThemeContext);
  return (
    <ScreenAvatar
      category={MediaCategories.User}
      avatar={user?.avatarKey && `${user.id}_${user.avatarKey}`}
      abbr={user && firstSign(user.userName)}
      size={Size}
      imageSize={Size - 2}
      hasBackgroundStyle={false}
      isLoading={isLoading}
      style={[background, style]}
    />
  );
}
