import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SpinnerOverlay } from '@/ui/feedback/SpinnerOverlay';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';

/** The frame of a screen of settings. While it is busy, nothing on it can be pressed. */
export function SettingsPage({ isBusy, children }: { isBusy?: boolean; children: ReactNode }) {
  return (
    <View style={styles.page}>
      <ScreenScrollView contentContainerStyle={styles.content}>{children}</ScreenScrollView>
      {isBusy && <SpinnerOverlay style={styles.overlay} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 48 },
  overlay: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
});
