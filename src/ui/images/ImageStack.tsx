import { compact, uniq } from 'es-toolkit';
import { View } from 'react-native';
import type { MediaCategories } from '@/constants/SharedConstants';
import { MediaTools } from '@/core/tools/MediaTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { KivoImage } from './KivoImage';

interface StackedImage {
  category: MediaCategories;
  key: string | number;
}

interface ImageStackProps {
  images: readonly StackedImage[];
  size?: number;
  circle?: boolean;
}

/** A row of small pictures, each once, the first on top. */
export function ImageStack({ images, size = 28, circle }: ImageStackProps) {
  const pathOf = (image: StackedImage) => MediaTools.GetImagePath({ ...image, dimension: size });
  const sources = uniq(compact(images.map(pathOf)));
  const offset = size > 24 ? -6 : 2;
  return (
    <View style={StyleConstants.Row}>
      {sources.map((source, index) => (
        <KivoImage
          key={source}
          source={source}
          size={size}
          circle={circle}
          style={{ marginLeft: index > 0 ? offset : 0, zIndex: sources.length - index }}
        />
      ))}
    </View>
  );
}
