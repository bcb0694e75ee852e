import { observer } from 'mobx-react';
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
}

const KarmaForFlair = 5000;

/** The emoji beside a member's user name. */
export const UserScreenEmojiFlair = observer(function UserScreenEmojiFlair({
  user,
  onPress,
}: UserScreenEmojiFlairProps) {
  const emojiId = user?.additionalInfo?.flairEmojiId;
  const emoji = emojiId ? <KivoImage source={MediaTools.GetEmojiPath(emojiId, 64)} size={20} /> : null;
  if (!onPress) return emoji;
  if (AuthStore.Karma < KarmaForFlair) return null;
  return (
    <KivoTouchable aria-label="Choose a flair" onPress={onPress}>
      {emoji ?? <Icon name="addemoji" size={16} fill={ThemeStore.Colors.Primary} />}
    </KivoTouchable>
  );
});
