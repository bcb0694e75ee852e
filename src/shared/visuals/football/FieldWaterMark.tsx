/*
 * Centres a faded black icon over whatever area its parent gives it.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';

/** The logo, painted on the middle of a field. */
export function FieldWaterMark({ size, opacity = 0.55 }: { size: number; opacity?: number }) {
  return (
    <View style={[StyleSheet.absoluteFill, styles.middle, { opacity }]}>
      <Icon name="kivo" size={size} fill="#000000" />
    </View>
  );
}

/**
 * Touches pass through to what lies beneath, though the layer covers the whole area.
 */
const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
