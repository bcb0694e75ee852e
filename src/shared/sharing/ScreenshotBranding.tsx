/*
 * Draws the app's web address as one bold, centred line, in the `comment` type unless another is
 * given. `memo` spares a redraw while the props stay the same, and presses go through it to
 * whatever lies beneath.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface ScreenshotBrandingProps extends Pick<KivoTextProps, 'type' | 'color'> {
  style?: StyleProp<ViewStyle>;
}

/** Tells whoever sees a shared picture where it is from. */
export const ScreenshotBranding = memo(function ScreenshotBranding(props: ScreenshotBrandingProps) {
  const { type = 'comment', color, style } = props;
  return (
    <View style={[StyleConstants.Row, styles.branding, style]}>
      <KivoText type={type} color={color} bold>
        kivo.app
      </KivoText>
    </View>
  );
});

const styles = StyleSheet.create({ branding: { justifyContent: 'center', pointerEvents: 'none' } });
