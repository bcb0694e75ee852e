/*
 * Chooses between a tile and an image for an album. The tile appears only when there is neither a
 * picked path nor a stored avatar. Otherwise the image gets both: the picked path as its local
 * source, and the stored avatar as a path made from its category, key and size.
 */
import { observer } from 'mobx-react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { AlbumRecord } from '@/api/records/albums';
import { MediaCategories } from '@/constants/SharedConstants';
import { MediaTools } from '@/core/tools/MediaTools';
import { EmptyLogoIcon } from '@/ui/icons/EmptyLogoIcon';
import { KivoImage } from '@/ui/images/KivoImage';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface AlbumAvatarProps {
  album?: Pick<AlbumRecord, 'avatar'> | null;
  size: number;
  /** A cover just picked on the device. */
  pendingPath?: string | null;
  /** It is a gallery of cards. */
  isCardAlbumSection?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** An album's cover, or a tile in its place. */
export const AlbumAvatar = observer(function AlbumAvatar(props: AlbumAvatarProps) {
  const { album, size, pendingPath, isCardAlbumSection, style } = props;
  if (!pendingPath && !album?.avatar) {
    return (
      <EmptyLogoIcon
        name={isCardAlbumSection ? 'cards' : 'layers'}
        size={size}
        circle={false}
        borderRadius={StyleConstants.BorderRadius}
        style={style}
      />
    );
  }
  const category = isCardAlbumSection ? MediaCategories.CardAlbum : MediaCategories.Album;
  // For an album with a picked cover but no avatar yet, the key is undefined, and the image has
  // the local source to go by.
  return (
    <KivoImage
      source={MediaTools.GetImagePath({ category, key: album?.avatar, dimension: size })}
      localSource={pendingPath}
      size={size}
      borderRadius={StyleConstants.LargeBorderRadius}
      style={style}
    />
  );
});
