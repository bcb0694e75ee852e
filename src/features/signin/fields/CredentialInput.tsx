import type { StyleProp, ViewStyle } from 'react-native';
import { KivoInput, type KivoInputProps } from '@/ui/inputs/KivoInput';

export interface CredentialInputProps extends Pick<KivoInputProps, 'onSubmitEditing' | 'canSubmit'> {
  value: string;
  onChange: (text: string) => void;
  /** Only marks the field: its owner shows the text. */
  errorMessage?: string;
  available?: boolean;
  isLoading?: boolean;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
}

type Kind = Pick<KivoInputProps, 'placeholder' | 'inputMode' | 'children'>;

/** What the fields for an e-mail address and a phone number have in common. */
export function CredentialInput(props: CredentialInputProps & Kind) {
  const { onChange, errorMessage, available, autoFocus = true, ...passed } = props;
  const verdict = available ? 'success' : null;
  return (
    <KivoInput
      {...passed}
      onChangeText={onChange}
      autoFocus={autoFocus}
      type={errorMessage ? 'error' : verdict}
      returnKeyType="next"
      disableAutoCorrect
    />
  );
}
