import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { GameRecord } from '@/api/records/content';
import { MomentTools } from '@/core/MomentTools';
import { GameStore } from '@/models/GameStore';
import { Navigation } from '@/navigation/Navigation';
import { KivoText } from '@/ui/KivoText';
import { KivoTouchable } from '@/ui/KivoTouchable';
import { StyleConstants } from '@/ui/StyleConstants';

/** A game as the shared model has it: a live event redraws this row alone. */
export const GameRow = observer(function GameRow({ game: { id, sport } }: { game: GameRecord }) {
  const game = GameStore.GetGame({ sport, gameId: id });
  if (!game) return null;
  const sides = [
    [game.awayTeam, game.awayTeamScore],
    [game.homeTeam, game.homeTeamScore],
  ] as const;
  return (
    <KivoTouchable
      hitSlop={null}
      style={[StyleConstants.Row, StyleConstants.ItemPadding]}
      onPress={() => Navigation.Game.Push({ gameId: id, sport })}
    >
      <View style={styles.sides}>
        {sides.map(([team, score]) => (
          <View key={team?.id} style={StyleConstants.Row}>
            <KivoText bold style={styles.team}>
              {team?.name ?? '-'}
            </KivoText>
            {!game.isScheduled && <KivoText bold>{score ?? 0}</KivoText>}
          </View>
        ))}
      </View>
      <KivoText type="label" color={game.isInProgress ? 'primary' : 'secondary'} style={styles.status}>
        {game.isScheduled ? MomentTools.GetScheduledGameTime(game.dateTime) : game.status}
      </KivoText>
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  sides: { flex: 1, gap: 4 },
  team: { flex: 1 },
  status: { width: 96, textAlign: 'right' },
});
