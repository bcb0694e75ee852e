import { memo, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { listenToRenewal } from '@/core/returns';
import { MediaTools } from '@/core/tools/MediaTools';
import { RemoteImage } from '@/platform/views/RemoteImage';
import { useRetryOnReturn } from '@/ui/feedback/useRetryOnReturn';
import { type BoxSize, StyleCache } from '@/ui/theme/StyleCache';

interface KivoImageProps extends BoxSize {
  /** A path from `MediaTools`; without one the picture's place stays empty. */
  source?: string | null;
  /** In place of `source`. */
  emojiId?: string | null;
  /** A whole address, such as that of a picture just picked on the device. Wins over both. */
  localSource?: string | null;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** Takes the place of a picture that can't be had, which otherwise stays empty. */
  fallback?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const KivoImage = memo(function KivoImage(props: KivoImageProps) {
  const { source, emojiId, localSource, resizeMode = 'contain', fallback, style, ...box } = props;
  const path = emojiId ? MediaTools.GetEmojiPath(emojiId) : source;
  const uri = localSource || (path ? `${AppConfig.MediaEndpoint}/${path}` : null);
  const [lostUri, setLostUri] = useState<string | null>(null);
  const frame = [StyleCache.Get(box), style];
  if (uri && uri === lostUri) {
    return <Lost onRetry={() => setLostUri(null)}>{fallback ?? <View style={frame} />}</Lost>;
  }
  return (
    <RemoteImage
      uri={uri}
      fit={resizeMode === 'stretch' ? 'fill' : resizeMode}
      onError={() => setLostUri(uri)}
      style={frame}
    />
  );
});

function Lost({ onRetry, children }: { onRetry: () => void; children: ReactNode }) {
  useRetryOnReturn(onRetry);
  const retry = useEffectEvent(onRetry);
  useEffect(() => listenToRenewal(() => retry()), []);
  return children;
}
