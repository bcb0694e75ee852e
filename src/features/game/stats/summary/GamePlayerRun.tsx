import { StyleSheet } from 'react-native';
import type { PlayerRun } from '@/api/records/games';
import type { SportTypes } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { Feat } from './Feat';

export function GamePlayerRun({ run, sport }: { run: PlayerRun; sport: SportTypes }) {
  const { playerId, player, display } = run;
  return (
    <KivoTouchable role="link" onPress={() => Navigation.Player.Push({ playerId, sport })} style={styles.run}>
      <Feat
        image={<PlayerImage player={player} size={32} />}
        name={player?.displayName || '-'}
        figure={run.run}
        detail={display && `at ${display}`}
      />
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  run: { flexShrink: 1 },
});
