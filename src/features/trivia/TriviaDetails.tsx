/*
 * Draws one centred row of secondary text, with a group icon before it on request.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** The line under a heading. It has an icon where it counts people. */
export function TriviaDetails({ text, countsPeople }: { text?: string; countsPeople?: boolean }) {
  const { secondaryTextColor } = useContext(ThemeContext);
  // The icon does not wait for the text, so countsPeople without a text shows the icon alone. An
  // empty text becomes null, since React Native rejects a bare string inside a View.
  return (
    <View style={styles.row}>
      {countsPeople && <Icon name="group" size={11} fill={secondaryTextColor} />}
      {text ? <KivoText color="secondary">{text}</KivoText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, justifyContent: 'center', maxWidth: '100%', gap: 4 },
});
