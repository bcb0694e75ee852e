import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from './Spinner';

interface SpinnerOverlayProps {
  fill?: string;
  borderRadius?: number;
  /** It has no background but one from here. */
  style?: StyleProp<ViewStyle>;
}

/** Covers its parent while something loads. */
export function SpinnerOverlay({ fill = 'white', borderRadius, style }: SpinnerOverlayProps) {
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer, { borderRadius }, style]}>
      <Spinner fill={fill} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 2, alignItems: 'center', justifyContent: 'center' },
});
