/*
 * Lays small pictures out in an overlapping or slightly spaced row. Each entry becomes a path
 * first, and empty and repeated paths are dropped before anything is drawn.
 */
import { compact, uniq } from 'es-toolkit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { MediaCategories } from '@/constants/SharedConstants';
import { MediaTools } from '@/core/tools/MediaTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { KivoImage } from './KivoImage';

interface StackedImage {
  /** A path from `MediaTools`; without one, `category` and `key` make it. */
  source?: string | null;
  category?: MediaCategories;
  key?: string | number | null;
}

interface ImageStackProps {
  images: readonly StackedImage[];
  size?: number;
  circle?: boolean;
  /** Small pictures overlap too. */
  isCompact?: boolean;
  imageStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A row of small pictures, each once, the first on top. */
export function ImageStack({ images, size = 28, circle, isCompact, imageStyle, style }: ImageStackProps) {
  const pathOf = ({ source, category, key }: StackedImage) =>
    source || (category && MediaTools.GetImagePath({ category, key, dimension: size }));
  // Paths serve as React keys below, so repeats have to go. An entry with neither source nor
  // category yields undefined and is dropped.
  const sources = uniq(compact(images.map(pathOf)));
  const smallOffset = isCompact ? -10 : 2;
  // Above 24 pictures overlap by 6 and isCompact changes nothing. At 24 or less they stand 2
  // apart, or overlap by 10 when compact. Three pictures get zIndex 3, 2 and 1.
  const offset = size > 24 ? -6 : smallOffset;
  return (
    <View style={[StyleConstants.Row, style]}>
      {sources.map((source, index) => (
        <KivoImage
          key={source}
          source={source}
          size={size}
          circle={circle}
          style={[imageStyle, { marginLeft: index > 0 ? offset : 0, zIndex: sources.length - index }]}
        />
      ))}
    </View>
  );
}
