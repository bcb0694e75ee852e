/*
 * Shows a centred yellow warning in the words it is given, or in words of its own when there are
 * none.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface GameAlertMessageDisplayProps {
  /**
   * An empty string counts as no message too, so the warning never appears without words.
   */
  alertMessage?: string | null;
  style?: StyleProp<TextStyle>;
}

/** Warns that what is shown of the game may be wrong. */
export function GameAlertMessageDisplay({ alertMessage, style }: GameAlertMessageDisplayProps) {
  return (
    <KivoText color="yellow" bold centered numberOfLines={null} style={[styles.alert, style]}>
      {alertMessage || '⚠️ Data might be unreliable'}
    </KivoText>
  );
}

const styles = StyleSheet.create({ alert: { paddingHorizontal: StyleConstants.ScreenPadding } });
