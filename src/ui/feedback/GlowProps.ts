import type { ViewProps } from 'react-native';

export interface GlowProps extends Pick<ViewProps, 'style' | 'testID' | 'children'> {
  /** How long each of its three steps takes. */
  stepMs: number;
}
