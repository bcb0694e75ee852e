/*
 * Puts a soccer pitch in a padded, rounded frame and lays the children over it in a layer of
 * exactly the pitch's size, so percentages in the children refer to the pitch alone.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PitchPadding } from './pitch';
import { SoccerField } from './SoccerField';

interface FramedPitchProps {
  /** Of the pitch, without the frame. */
  width: number;
  height: number;
  hideWatermark?: boolean;
  style?: StyleProp<ViewStyle>;
  /** They are placed from the pitch's top left corner. */
  children: ReactNode;
}

/**
 * Padding counts towards a view's width, hence twice the padding is added. The height is left to
 * the field inside.
 */
export function FramedPitch({ width, height, hideWatermark, style, children }: FramedPitchProps) {
  return (
    <View style={[styles.frame, { width: width + 2 * PitchPadding }, style]}>
      <SoccerField
        buildUpContainerWidth={width}
        buildUpContainerHeight={height}
        hideWatermark={hideWatermark}
      />
      <View style={[styles.layers, { width, height }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { padding: PitchPadding, borderRadius: 8, backgroundColor: '#0F5132' },
  layers: { position: 'absolute', top: PitchPadding, left: PitchPadding },
});
