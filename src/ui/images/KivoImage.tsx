import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { MediaTools } from '@/core/tools/MediaTools';
import { RemoteImage } from '@/platform/views/RemoteImage';
import { type BoxSize, StyleCache } from '@/ui/theme/StyleCache';

interface KivoImageProps extends BoxSize {
  /** A path from `MediaTools`; without one the picture's place stays empty. */
  source?: string | null;
  /** In place of `source`. */
  emojiId?: string | null;
  /** A whole address, such as that of a picture just picked on the device. Wins over both. */
  localSource?: string | null;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  style?: StyleProp<ViewStyle>;
}

export const KivoImage = memo(function KivoImage(props: KivoImageProps) {
  const { source, emojiId, localSource, resizeMode = 'contain', style, ...box } = props;
  const path = emojiId ? MediaTools.GetEmojiPath(emojiId) : source;
  return (
    <RemoteImage
      uri={localSource || (path ? `${AppConfig.MediaEndpoint}/${path}` : null)}
      fit={resizeMode === 'stretch' ? 'fill' : resizeMode}
      style={[StyleCache.Get(box), style]}
    />
  );
});
