/*
 * Shows one game of a matchup as a compact score that opens the game when pressed. The record
 * supplies the id and sport to find the model in GameStore, and the score is drawn from that
 * model.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { GameRecord } from '@/api/records/content';
import type { SportTypes } from '@/constants/SharedConstants';
import { GameStore } from '@/models/sports/GameStore';
import { Navigation } from '@/navigation/Navigation';
import { GameScoreDisplay } from '@/shared/games/GameScoreDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';

export const StandingsBracketGameRow = observer(function StandingsBracketGameRow({
  game,
  sport,
}: {
  game: GameRecord;
  sport: SportTypes;
}) {
  // The lookup uses the game's own sport, while the link passes on the sport given by the matchup.
  const model = GameStore.GetGame({ sport: game.sport, gameId: game.id });
  return (
    <KivoTouchable
      role="link"
      hitSlop={null}
      onPress={() => Navigation.Game.Push({ gameId: game.id, sport })}
    >
      <GameScoreDisplay game={model} sport={game.sport} detail="date" isCompact style={styles.score} />
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({ score: { paddingVertical: 8, minHeight: 0 } });
