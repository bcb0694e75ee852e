/*
 * Shows either a replay button or, while a picture is taken, the branding in the same corner. It
 * holds no state: the caller decides when it appears and does the restarting.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface AnimationRestartButtonProps {
  onRestart: () => void;
  size?: number;
  fill?: string;
  backgroundColor?: string;
  /** While a picture is taken: the branding in place of the button. */
  showWaterMark?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** In the corner of a replay that has ended. */
export function AnimationRestartButton(props: AnimationRestartButtonProps) {
  const { primaryColor, textOnPrimaryColor } = useContext(ThemeContext);
  // By default the icon has the primary colour on the colour meant for text upon it, the reverse
  // of a filled primary button.
  const { onRestart, size = 18, fill = primaryColor, backgroundColor = textOnPrimaryColor, style } = props;
  // Stands after the theme hook, so that switching between the two keeps the order of hooks. The
  // caller's style applies to the button alone.
  if (props.showWaterMark)
    return <ScreenshotBranding type="default" color="black" style={styles.waterMark} />;
  return (
    <TouchableIcon
      name="refresh"
      aria-label="Replay"
      size={size}
      fill={fill}
      onPress={onRestart}
      style={[styles.button, { backgroundColor }, style]}
    />
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: 14, bottom: 14, zIndex: 100, padding: 7, borderRadius: 16 },
  waterMark: { position: 'absolute', right: 12, bottom: 8, opacity: 0.5 },
});
