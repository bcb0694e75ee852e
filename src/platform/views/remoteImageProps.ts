import type { StyleProp, ViewStyle } from 'react-native';

export interface RemoteImageProps {
  /** Null leaves the picture's place empty. */
  uri: string | null;
  fit: 'contain' | 'cover' | 'fill';
  /** The picture can't be had. */
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
}
