import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MediaSource } from '@/api/records/common';
import { KivoImage } from '@/ui/images/KivoImage';

const Size = { width: 30, height: 40 };

/** A card's background in the size of a stamp, with a small picture on it. */
export function MiniCard({ bgSource, children }: { bgSource: MediaSource; children?: ReactNode }) {
  return (
    <View style={styles.card}>
      <KivoImage source={bgSource} {...Size} resizeMode="cover" style={styles.background} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...Size, alignItems: 'center', justifyContent: 'center', borderRadius: 4, overflow: 'hidden' },
  background: { position: 'absolute' },
});
