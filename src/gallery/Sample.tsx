import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** Widgets that belong together, beside each other as far as they fit. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <KivoText type="heading4" bold role="heading">
        {title}
      </KivoText>
      <View style={styles.samples}>{children}</View>
    </View>
  );
}

interface SampleProps {
  /** What state it shows. */
  label: string;
  /** Takes a whole row. */
  isWide?: boolean;
  children: ReactNode;
}

export function Sample({ label, isWide, children }: SampleProps) {
  return (
    <View style={isWide ? styles.wide : styles.sample}>
      {children}
      <KivoText type="timestamp" color="secondary" numberOfLines={null}>
        {label}
      </KivoText>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: StyleConstants.ScreenPadding, paddingVertical: 20, gap: 16 },
  samples: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 20 },
  sample: { maxWidth: '100%', alignItems: 'flex-start', gap: 6 },
  wide: { width: '100%', gap: 6 },
});
