/*
 * Shows one player's streak as a Feat, and a press on it opens that player's screen.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { PlayerRun } from '@/api/records/games';
import type { SportTypes } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { Feat } from './Feat';

interface GamePlayerRunProps {
  run: PlayerRun;
  sport: SportTypes;
  style?: StyleProp<ViewStyle>;
}

export function GamePlayerRun({ run, sport, style }: GamePlayerRunProps) {
  // The link takes its playerId from the run and not from the player record, so it doesn't depend
  // on that record, whose missing name shows as a dash. An absent display passes through the &&
  // and Feat then draws no detail.
  const { playerId, player, display } = run;
  return (
    <KivoTouchable
      role="link"
      onPress={() => Navigation.Player.Push({ playerId, sport })}
      style={[styles.run, style]}
    >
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
