/*
 * Draws a form's explanatory text, centred and wrapping over as many lines as it needs within a
 * width of 300.
 */
import { StyleSheet } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';

/** The sentence under a form's heading. */
export function AuthDescription({ children }: { children: string }) {
  return (
    <KivoText color="secondary" centered numberOfLines={null} style={styles.text}>
      {children}
    </KivoText>
  );
}

const styles = StyleSheet.create({ text: { alignSelf: 'center', maxWidth: 300 } });
