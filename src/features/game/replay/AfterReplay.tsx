import { StyleSheet } from 'react-native';
import type { GamePageProps } from '@/features/game/GamePageProps';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { TabScrollComponent } from '@/ui/tabs/TabScrollComponent';

/** Stands in the tabs that would tell how the game ended, for as long as it is replayed. */
export function AfterReplay(props: GamePageProps) {
  return (
    <TabScrollComponent {...props}>
      <EmptyState
        displayIcon="repeat"
        displayPhrase="No spoilers"
        displayInstructions="This will show when the replay is over"
        style={styles.panel}
      />
    </TabScrollComponent>
  );
}

const styles = StyleSheet.create({ panel: { marginTop: 48 } });
