import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';
import type { RemoteImageProps } from './remoteImageProps';

/** A picture from an address, kept on the device once it was loaded. */
export function RemoteImage({ uri, fit, onError, style }: RemoteImageProps) {
  return (
    <Image
      source={uri}
      // A row that a list uses again does not show the last row's picture until its own has arrived.
      recyclingKey={uri}
      contentFit={fit}
      cachePolicy="memory-disk"
      onError={onError}
      style={style as StyleProp<ImageStyle>}
    />
  );
}
