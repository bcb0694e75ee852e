import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface RevealStageProps {
  above?: ReactNode;
  below?: ReactNode;
  /** The card, or what holds its place. */
  children: ReactNode;
}

/** Keeps a card in the middle, whatever comes to stand above and below it at its reveal. */
export function RevealStage({ above, below, children }: RevealStageProps) {
  return (
    <View style={styles.stage}>
      <View style={[styles.side, styles.above]}>{above}</View>
      {children}
      <View style={styles.side}>{below}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', gap: 20, paddingHorizontal: StyleConstants.ScreenPadding },
  side: { flex: 1, alignSelf: 'stretch', alignItems: 'center' },
  above: { justifyContent: 'flex-end' },
});
