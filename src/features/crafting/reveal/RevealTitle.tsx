/*
 * Renders a centred heading of at most two lines, with an optional smaller line below that may
 * wrap freely.
 */
import { StyleSheet, View } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';

/** Stands over a new card. */
export function RevealTitle({ header, subHeader }: { header: string; subHeader?: string }) {
  return (
    <View style={styles.title}>
      <KivoText type="heading3" bold centered numberOfLines={2} role="heading">
        {header}
      </KivoText>
      {subHeader ? (
        <KivoText type="label" centered numberOfLines={null}>
          {subHeader}
        </KivoText>
      ) : null}
    </View>
  );
}

/**
 * Stretching gives the texts the parent's full width to centre in.
 */
const styles = StyleSheet.create({ title: { alignSelf: 'stretch', gap: 4 } });
