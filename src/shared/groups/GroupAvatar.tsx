/*
 * Draws a square group picture, choosing between an image and a tile with an abbreviation of the
 * name. A picture pending on the device counts as a picture, so it shows even for a group without
 * an avatar.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { MediaCategories } from '@/constants/SharedConstants';
import { MediaTools } from '@/core/tools/MediaTools';
import { StringTools } from '@/core/tools/StringTools';
import { EmptyLogoIcon } from '@/ui/icons/EmptyLogoIcon';
import { KivoImage } from '@/ui/images/KivoImage';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface GroupAvatarProps {
  avatar?: string | null;
  name?: string;
  /** A picture just picked on the device. */
  pendingPath?: string | null;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** A group's picture, or its initials on a tile. */
export const GroupAvatar = memo(function GroupAvatar(props: GroupAvatarProps) {
  const { avatar, name = '', pendingPath, size, style } = props;
  // Both outcomes share this box, so they take the same space. A size of 24 gets a radius of 3,
  // and 25 gets the common one.
  const box = { size, borderRadius: size <= 24 ? 3 : StyleConstants.BorderRadius, style };
  if (!pendingPath && !avatar) {
    return <EmptyLogoIcon {...box} circle={false} abbr={StringTools.GetAbbreviation(name)} />;
  }
  const source = MediaTools.GetImagePath({ category: MediaCategories.Group, key: avatar, dimension: size });
  return <KivoImage {...box} source={source} localSource={pendingPath} />;
});
