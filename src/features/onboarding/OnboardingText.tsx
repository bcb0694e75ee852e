/*
 * Centred guide text whose heading size depends on the platform. The caller's props are spread
 * after the defaults and so override them, while its style is merged last, over the side padding.
 */
import { StyleSheet } from 'react-native';
import { PlatformInfo } from '@/core/PlatformInfo';
import type { KivoTextProps } from '@/ui/text/KivoText';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** A sentence of the guide. */
export function OnboardingText({ style, ...passed }: KivoTextProps) {
  return (
    <KivoText
      type={PlatformInfo.IsAndroid ? 'heading5' : 'heading4'}
      centered
      numberOfLines={null}
      {...passed}
      style={[styles.text, style]}
    />
  );
}

const styles = StyleSheet.create({ text: { paddingHorizontal: StyleConstants.ScreenPadding } });
