/*
 * Draws one game as a pressable row, with the two teams on the left and up to two status lines on
 * the right. From the record passed in it takes just the id and sport, and looks up the rest in
 * GameStore. A press pushes the game's page with that same pair.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { GameRecord } from '@/api/records/content';
import { MomentTools } from '@/core/tools/MomentTools';
import { GameStore } from '@/models/GameStore';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** A game as the shared model has it: a live event redraws this row alone. */
export const GameRow = observer(function GameRow({ game: { id, sport } }: { game: GameRecord }) {
  const game = GameStore.GetGame({ sport, gameId: id });
  // The passed record is no fallback: until the store holds the game, the row draws nothing.
  if (!game) return null;
  const { awayTeam, homeTeam, display } = game;
  // The display score wins over the plain one, and a display score of 0 still counts as present.
  // With no display and awayTeamScore 3 the row shows 3; with neither it shows 0 once the game is
  // no longer scheduled.
  const sides = [
    { side: 'away', team: awayTeam, score: display?.awayScoreDisplay ?? game.awayTeamScore },
    { side: 'home', team: homeTeam, score: display?.homeScoreDisplay ?? game.homeTeamScore },
  ];
  // A scheduled game has its time as the one line; empty lines are left out below.
  const status = game.isScheduled
    ? [MomentTools.GetScheduledGameTime(game.dateTime)]
    : [display?.primary ?? game.status, display?.secondary];
  return (
    <KivoTouchable
      hitSlop={null}
      style={[StyleConstants.Row, StyleConstants.ItemPadding]}
      onPress={() => Navigation.Game.Push({ gameId: id, sport })}
    >
      <View style={styles.sides}>
        {sides.map(({ side, team, score }) => (
          <View key={side} style={[StyleConstants.Row, styles.side]}>
            <TeamImage team={team} size={24} />
            <KivoText bold style={styles.team}>
              {team?.name ?? '-'}
            </KivoText>
            {!game.isScheduled && <KivoText bold>{score ?? 0}</KivoText>}
          </View>
        ))}
      </View>
      <View style={styles.status}>
        {status.map((line, index) =>
          line ? (
            <KivoText
              // biome-ignore lint/suspicious/noArrayIndexKey: the two lines stand still.
              key={index}
              type="label"
              color={game.isInProgress ? 'primary' : 'secondary'}
            >
              {line}
            </KivoText>
          ) : null,
        )}
      </View>
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  sides: { flex: 1, gap: 6 },
  side: { gap: 10 },
  team: { flex: 1 },
  status: { width: 92, alignItems: 'flex-end' },
});
