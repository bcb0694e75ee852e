/*
 * Shows a centred sentence with links to the privacy policy and the terms of use, whose addresses
 * come from `AppConfig`.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { tryOpenUrl } from '@/core/tools/tryOpenUrl';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface PrivacyTermsConsentProps {
  /** Null for the links alone. */
  prefix?: string | null;
  style?: StyleProp<TextStyle>;
}

/**
 * Text within text, so that the links wrap with the sentence. The message hands the user the
 * address to open by hand.
 */
const link = (text: string, url: string) => (
  <KivoText
    type="fine"
    color="secondary"
    bold
    role="link"
    numberOfLines={null}
    onPress={() => tryOpenUrl(url, `Please visit "${url}" in your browser`)}
  >
    {text}
  </KivoText>
);

export function PrivacyTermsConsent({
  prefix = 'By tapping "Next" you agree to our',
  style,
}: PrivacyTermsConsentProps) {
  // The full stop on its own line follows the last link directly, because JSX drops the line
  // breaks around it.
  return (
    <KivoText type="fine" color="secondary" centered numberOfLines={null} style={[styles.line, style]}>
      {prefix ? `${prefix} ` : null}
      {link('Privacy Policy', AppConfig.PrivacyPolicyUrl)} and {link('Terms of Use', AppConfig.TermsOfUseUrl)}
      .
    </KivoText>
  );
}

const styles = StyleSheet.create({ line: { marginHorizontal: StyleConstants.ScreenPadding } });
