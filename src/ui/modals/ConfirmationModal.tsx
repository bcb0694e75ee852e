import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { ModalProps } from './ModalProps';

interface ConfirmationModalProps extends ModalProps {
  header?: string;
  text?: string;
}

/** Asks before something happens. */
export function ConfirmationModal({ header, text, onConfirm, onCancel }: ConfirmationModalProps) {
  return (
    <View style={styles.content}>
      {header && (
        <KivoText type="heading4" bold centered numberOfLines={2} role="heading">
          {header}
        </KivoText>
      )}
      {text && (
        <KivoText centered color="secondary" numberOfLines={null}>
          {text}
        </KivoText>
      )}
      <PrimaryButton text="Confirm" size="lg" onPress={() => onConfirm()} style={styles.button} />
      <TextButton text="Cancel" color="secondary" onPress={onCancel} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: StyleConstants.ScreenPadding, gap: 12 },
  button: { marginTop: 8 },
});
