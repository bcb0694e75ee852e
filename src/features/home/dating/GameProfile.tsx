/*
 * Fills a swipe card with the score, the latest play, the pickup line and the top players of one
 * game. The score and the play come from the model, which may be the shared live one; the line and
 * the players come from the fetched record and stay as they were dealt.
 */
import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { AprilFoolsGame } from '@/api/records/home';
import type { PlayerRecord } from '@/api/records/stats';
import { GameScoreDisplay } from '@/shared/games/GameScoreDisplay';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { modelOf } from './modelOf';

/** What a game has to say for itself on its card. */
export const GameProfile = observer(function GameProfile({ game }: { game: AprilFoolsGame }) {
  // Looked up during render, so the observer follows the model fields read here and a new play
  // redraws the card.
  const model = modelOf(game);
  // Drops a side that has no top player and keeps away before home. With neither, the list is
  // empty and the whole section is left out.
  const players = compact([game.awayTopPlayer, game.homeTopPlayer]);
  // Built at each render because the border takes its colour from the current theme, which a
  // static style could not follow.
  const section = [styles.section, { borderTopColor: ThemeStore.Colors.Gray2 }];
  return (
    <>
      <GameScoreDisplay game={model} sport={game.sport} />
      {model.latestPlay && (
        <View style={section}>
          <KivoText type="fine" color="secondary" bold>
            Latest
          </KivoText>
          <KivoText numberOfLines={2}>{model.latestPlay.display?.label || 'In progress'}</KivoText>
        </View>
      )}
      <View style={section}>
        <KivoText type="defaultPlus" centered numberOfLines={2} style={styles.line}>
          {game.pickupLine}
        </KivoText>
      </View>
      {players.length > 0 && (
        <View style={section}>
          <KivoText type="label" color="secondary" bold centered>
            Top Players
          </KivoText>
          <View style={styles.players}>
            {players.map((player) => (
              <TopPlayerDisplay key={player.id} player={player} />
            ))}
          </View>
        </View>
      )}
    </>
  );
});

/**
 * Each player takes an equal share of the row through flex, so two stand in halves and a single
 * one is centred.
 */
function TopPlayerDisplay({ player }: { player: PlayerRecord }) {
  return (
    <View style={styles.player}>
      <PlayerImage player={player} size={56} />
      <KivoText type="label">{player.displayName}</KivoText>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { borderTopWidth: StyleSheet.hairlineWidth, paddingTop: 12, gap: 6 },
  line: { fontStyle: 'italic' },
  players: { flexDirection: 'row', justifyContent: 'space-evenly' },
  player: { flex: 1, alignItems: 'center', gap: 4 },
});
