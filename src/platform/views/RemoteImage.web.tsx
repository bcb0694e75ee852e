import { StyleSheet, View } from 'react-native';
import type { RemoteImageProps } from './remoteImageProps';

/** Browsers load, keep and postpone pictures by themselves. */
export function RemoteImage({ uri, fit, onError, style }: RemoteImageProps) {
  return (
    <View style={[styles.frame, style]}>
      {uri && (
        <img
          key={uri}
          src={uri}
          // What a picture shows stands beside it as text.
          alt=""
          loading="lazy"
          decoding="async"
          draggable={false}
          onError={onError}
          style={{ width: '100%', height: '100%', objectFit: fit }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
