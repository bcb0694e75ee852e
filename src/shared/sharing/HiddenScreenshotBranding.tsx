import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SecureWindow } from '@/platform/views/SecureWindow';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ScreenshotBranding } from './ScreenshotBranding';

interface HiddenScreenshotBrandingProps {
  /** Places the box. */
  style?: StyleProp<ViewStyle>;
}

/** The branding under a cover: it shows only in a system screenshot that leaves the cover out. */
export const HiddenScreenshotBranding = memo(function HiddenScreenshotBranding({
  style,
}: HiddenScreenshotBrandingProps) {
  const { background } = useContext(ThemeContext);
  return (
    <View style={[styles.box, style]} aria-hidden>
      <ScreenshotBranding />
      <SecureWindow style={[styles.cover, background]} />
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    width: 120,
    height: 22,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  cover: { ...StyleSheet.absoluteFill, zIndex: 1 },
});
