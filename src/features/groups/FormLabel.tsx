/*
 * Draws a bold heading with an optional second text under it, exposed to assistive technology as a
 * level 2 heading.
 */
import { StyleSheet, View } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** Heads a field or a block of a sheet. */
export function FormLabel({ text, detail }: { text: string; detail?: string }) {
  // An empty detail counts as none, and a long one is cut after two lines.
  return (
    <View style={styles.label}>
      <KivoText type="heading5" bold role="heading" aria-level={2}>
        {text}
      </KivoText>
      {detail ? (
        <KivoText type="label" color="secondary" numberOfLines={2}>
          {detail}
        </KivoText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { paddingHorizontal: StyleConstants.ScreenPadding, marginTop: 20, marginBottom: 8 },
});
