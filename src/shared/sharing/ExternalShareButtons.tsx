/*
 * Draws two buttons of equal width for the same content: one copies it, the other opens the share
 * sheet with it. What is shared is worked out anew at each render, so a press acts on the props
 * that were drawn last.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ClipboardService } from '@/core/ClipboardService';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { openShareSheet, textOf } from './openShareSheet';

interface ExternalShareButtonsProps {
  url?: string | null;
  /** What is shared when there is no `url`. */
  message?: string;
  copyButtonText?: string;
  /**
   * Goes to the share sheet as well as to the copy.
   */
  copySuccessMessage?: string;
  style?: StyleProp<ViewStyle>;
}

/** "Copy" and "Share" for a link or a text, such as an invitation. */
export function ExternalShareButtons(props: ExternalShareButtonsProps) {
  const { url, message = '', copyButtonText = 'Copy', copySuccessMessage, style } = props;
  // Only one of the two goes on: a `message` given beside a `url` is dropped.
  const content = url ? { url } : { message };
  const copy = () => void ClipboardService.Copy({ text: textOf(content), message: copySuccessMessage });
  const share = () => openShareSheet(content, copySuccessMessage);
  return (
    <View style={[styles.row, style]}>
      <PrimaryButton icon="copy" text={copyButtonText} onPress={copy} style={styles.button} />
      <PrimaryButton icon="shareExternal" text="Share" onPress={share} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
});
