import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface SectionProps {
  title?: string;
  secondaryTitle?: string;
  onViewAll?: () => unknown;
  children: ReactNode;
}

/** For what brings its own heading. */
export const sectionSpace = { marginTop: 24 };

/** A long line wraps: nothing scrolls in a picture, or sideways inside the switcher. */
export const statLineStyle = { flexWrap: 'wrap', paddingHorizontal: StyleConstants.ScreenPadding } as const;

/** Something under a heading. If it cannot be drawn, both are left out. */
export function Section({ title, secondaryTitle, onViewAll, children }: SectionProps) {
  return (
    <ErrorBoundary>
      <View style={styles.header}>
        <KivoTextHeader style={styles.title}>
          {title}
          {secondaryTitle ? <KivoText color="secondary" normal>{` ${secondaryTitle}`}</KivoText> : null}
        </KivoTextHeader>
        {onViewAll && <IconTextButton text="View all" header={title} onPress={onViewAll} />}
      </View>
      {children}
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({
  header: {
    ...StyleConstants.Row,
    ...sectionSpace,
    minHeight: 22,
    marginBottom: 6,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  title: { flex: 1 },
});
