import { StyleSheet } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** Tells the owner how to fill an empty place. */
export const Hint = ({ text }: { text: string }) => (
  <KivoText color="secondary" style={styles.hint}>
    {text}
  </KivoText>
);

const styles = StyleSheet.create({ hint: { paddingHorizontal: StyleConstants.ScreenPadding } });
