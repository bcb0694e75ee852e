/*
 * Draws a member's flair in one of two modes, picked by whether `onPress` is given. Without it the
 * emoji is a plain picture, or nothing when the user has none. With it the emoji, or an add icon
 * in its stead, becomes a button for an account with enough karma.
 */
import { observer } from 'mobx-react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { MediaTools } from '@/core/tools/MediaTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface UserScreenEmojiFlairProps {
  user: UserRecord | null;
  /** Makes it the owner's chooser. */
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

const KarmaForFlair = 5000;

/** The emoji beside a member's user name. */
export const UserScreenEmojiFlair = observer(function UserScreenEmojiFlair({
  user,
  onPress,
  style,
}: UserScreenEmojiFlairProps) {
  const emojiId = user?.additionalInfo?.flairEmojiId;
  // The style goes on the outermost element alone, the picture here or the touchable below, so
  // that it is not applied twice.
  const emoji = emojiId ? (
    <KivoImage source={MediaTools.GetEmojiPath(emojiId, 64)} size={20} style={!onPress && style} />
  ) : null;
  if (!onPress) return emoji;
  // Below the threshold nothing is drawn, not even a flair already set: 4999 gives null, 5000 the
  // button.
  if (AuthStore.Karma < KarmaForFlair) return null;
  return (
    <KivoTouchable aria-label="Choose a flair" onPress={onPress} style={style}>
      {emoji ?? <Icon name="addemoji" size={16} fill={ThemeStore.Colors.Primary} />}
    </KivoTouchable>
  );
});
