/*
 * Draws the background picture of a card album, or an empty logo in the same box when there is
 * none. A picture picked on the device is passed along as the local source, beside the path built
 * from the album's stored key.
 */
import { observer } from 'mobx-react';
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { AlbumRecord } from '@/api/records/albums';
import { ImageSizes, MediaCategories } from '@/constants/SharedConstants';
import { MediaTools } from '@/core/tools/MediaTools';
import { EmptyLogoIcon } from '@/ui/icons/EmptyLogoIcon';
import { KivoImage } from '@/ui/images/KivoImage';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface CardAlbumBackgroundProps {
  cardAlbum?: Pick<AlbumRecord, 'background'> | null;
  /** A picture just picked on the device. */
  pendingPath?: string | null;
  width: number;
  height: number;
  dimension?: ImageSizes;
  resizeMode?: ComponentProps<typeof KivoImage>['resizeMode'];
  style?: StyleProp<ViewStyle>;
}

export const CardAlbumBackground = observer(function CardAlbumBackground(props: CardAlbumBackgroundProps) {
  // What is left in box is width, height and style, which both the logo and the picture get.
  const { cardAlbum, pendingPath, dimension = ImageSizes.Small, resizeMode = 'cover', ...box } = props;
  const key = cardAlbum?.background;
  // An empty key counts as no picture. A pending path alone is enough to draw the image, even
  // without an album.
  if (!key && !pendingPath)
    return <EmptyLogoIcon {...box} circle={false} borderRadius={StyleConstants.BorderRadius} />;
  return (
    <KivoImage
      {...box}
      source={MediaTools.GetImagePath({
        category: MediaCategories.CardAlbumBackground,
        key,
        size: dimension,
      })}
      localSource={pendingPath}
      resizeMode={resizeMode}
    />
  );
});
