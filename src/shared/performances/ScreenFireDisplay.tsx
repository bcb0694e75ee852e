import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PlatformInfo } from '@/core/PlatformInfo';
import { Fire } from '@/shared/plays/Fire';

interface ScreenFireDisplayProps {
  isBlazing?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The tips of flames that hang from the top of its parent, on the page of what is on fire. */
export const ScreenFireDisplay = memo(function ScreenFireDisplay({
  isBlazing,
  style,
}: ScreenFireDisplayProps) {
  if (!PlatformInfo.IsIOS) return null;
  return (
    <View style={[styles.strip, style]}>
      <Fire isBlazing={isBlazing} style={styles.fire} />
    </View>
  );
});

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    height: 40,
    width: 200,
    alignSelf: 'center',
    overflow: 'hidden',
    zIndex: -1,
    pointerEvents: 'none',
  },
  fire: { top: -44, alignSelf: 'center', transform: [{ scaleY: -1 }] },
});
