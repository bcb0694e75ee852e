import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** The usual page: sections that scroll. A page that needs the full height, as a feed does, goes without. */
export function Samples({ children }: { children: ReactNode }) {
  return <ScrollView>{children}</ScrollView>;
}

interface Staging {
  /** Shows a spinner or a failed load on purpose: the tour lets it pass. */
  isStaged?: boolean;
  children: ReactNode;
}

/** Widgets that belong together, beside each other as far as they fit. */
export function Section({ title, isStaged, children }: { title: string } & Staging) {
  return (
    <View style={styles.section} testID={isStaged ? 'staged' : undefined}>
      <KivoText type="heading4" bold role="heading">
        {title}
      </KivoText>
      <View style={styles.samples}>{children}</View>
    </View>
  );
}

interface SampleProps extends Staging {
  /** What state it shows. */
  label: string;
  /** Takes a whole row. */
  isWide?: boolean;
}

export function Sample({ label, isWide, isStaged, children }: SampleProps) {
  return (
    <View style={isWide ? styles.wide : styles.sample} testID={isStaged ? 'staged' : undefined}>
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
