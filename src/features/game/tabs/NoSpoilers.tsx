import { StyleSheet } from 'react-native';
import type { GamePageProps } from '@/features/game/GamePageProps';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { TabScrollComponent } from '@/ui/tabs/TabScrollComponent';

interface NoSpoilersProps extends GamePageProps {
  /** In slow mode: the figures have no delay. A replay gives them back by itself. */
  onShow?: () => void;
}

/** Stands in the tabs that would tell how the game went on. */
export function NoSpoilers({ onShow, ...page }: NoSpoilersProps) {
  return (
    <TabScrollComponent {...page}>
      <EmptyState
        displayIcon={onShow ? 'turtle' : 'repeat'}
        displayPhrase="No spoilers"
        displayInstructions={
          onShow ? 'These figures are live, without your delay' : 'This will show when the replay is over'
        }
        style={styles.panel}
      >
        {onShow && <PrimaryButton text="Show anyway" onPress={onShow} isTertiary style={styles.button} />}
      </EmptyState>
    </TabScrollComponent>
  );
}

const styles = StyleSheet.create({
  panel: { marginTop: 48 },
  button: { marginTop: 16 },
});
