import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { UserAuthCodeLength } from '@/constants/SharedConstants';
import { digitsOf } from '@/core/tools/digitsOf';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { KivoInput } from '@/ui/inputs/KivoInput';

interface AuthCodeInputProps {
  value: string;
  /** Tells the fields for several codes apart. */
  sentTo?: string;
  /** Is given the digits only. */
  onChange: (code: string) => void;
  /** What Enter does. Left out while there is nothing to send. */
  onSubmit?: () => unknown;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const isWholeCode = (code: string) => code.length === UserAuthCodeLength;

/** The field for a code that the server has sent. */
export function AuthCodeInput(props: AuthCodeInputProps) {
  const { value, sentTo, onChange, onSubmit, autoFocus = true, style } = props;
  const handleChange = (text: string) => {
    HapticFeedbackTools.LightImpact();
    // Cut here and not by `maxLength`, which would count the blanks of a pasted code.
    onChange(digitsOf(text).slice(0, UserAuthCodeLength));
  };
  return (
    <KivoInput
      value={value}
      onChangeText={handleChange}
      onSubmitEditing={onSubmit}
      autoFocus={autoFocus}
      placeholder="00000"
      aria-label={sentTo ? `Code sent to ${sentTo}` : 'Code'}
      inputMode="numeric"
      autoComplete="one-time-code"
      spellCheck={false}
      clearButtonMode="never"
      color="primary"
      style={style}
      inputStyle={styles.code}
    />
  );
}

const styles = StyleSheet.create({
  code: { width: '100%', height: 72, fontSize: 48, lineHeight: 56, textAlign: 'center' },
});
