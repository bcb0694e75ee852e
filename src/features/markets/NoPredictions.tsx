import { StyleSheet } from 'react-native';
import { EmptyState } from '@/ui/feedback/EmptyState';

/** Stands for any list of markets or positions that has none. */
export function NoPredictions({ phrase, instructions }: { phrase: string; instructions: string }) {
  return (
    <EmptyState
      displayIcon="crystalBall"
      displayPhrase={phrase}
      displayInstructions={instructions}
      style={styles.panel}
    />
  );
}

const styles = StyleSheet.create({ panel: { paddingVertical: 48 } });
