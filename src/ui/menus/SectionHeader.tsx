import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** The small heading over one part of a page of menus. */
export function SectionHeader({ children }: { children: ReactNode }) {
  return <KivoTextHeader style={styles.header}>{children}</KivoTextHeader>;
}

const { ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  header: { marginHorizontal: ScreenPadding, marginTop: ScreenPadding, marginBottom: 4 },
});
