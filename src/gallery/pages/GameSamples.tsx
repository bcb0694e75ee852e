/*
 * Takes a list of sample games, each with the name of its state, and draws every one through the
 * app's own game displays. A game gets a section with a full and a condensed form, and, unless it
 * is a tournament, a second sample with the compact form and a tile. The flags on the game decide
 * which parts appear, so a new state needs an entry in the list rather than a change here.
 */
import { StyleSheet, View } from 'react-native';
import { GameAlertMessageDisplay } from '@/features/game/header/GameAlertMessageDisplay';
import { GameContextDisplay } from '@/features/game/header/GameContextDisplay';
import { GameScoreCondensedDisplay } from '@/features/game/header/GameScoreCondensedDisplay';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { sampleGames } from '@/gallery/sampleGames';
import type { GameModel } from '@/models/GameModel';
import { GameItem } from '@/shared/games/GameItem';
import { GameStatusDisplay } from '@/shared/games/status/GameStatusDisplay';
import { TeamGameScoreCompact } from '@/shared/games/TeamGameScoreCompact';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * The state's name is title and React key at once, so two games cannot share one. The tile needs a
 * home and an away team, and tournaments go without it; for the same reason their condensed
 * display hides the team scores.
 */
export function GameSamples() {
  return (
    <Samples>
      {sampleGames.map(([state, game]) => (
        <Section key={state} title={state}>
          <Sample label="in full, and condensed" isWide>
            <GameItem game={game} detail="date" style={styles.edgeToEdge} />
            {!game.isSlowmode && <GameContextDisplay game={game} />}
            {game.isDataUnreliable && <GameAlertMessageDisplay />}
            <GameScoreCondensedDisplay game={game} hideTeamGameScores={game.isTournament} />
          </Sample>
          {!game.isTournament && (
            <Sample label="as an embed, and as a tile has it" isWide>
              <GameItem game={game} detail="day" isGameCompact />
              <Tile game={game} />
            </Sample>
          )}
        </Section>
      ))}
    </Samples>
  );
}

/**
 * Puts the away team above the home team, with the status at the right. The ids come from the
 * game, the score texts and loss flags from its `display`: keep the sides paired when editing.
 */
function Tile({ game }: { game: GameModel }) {
  const { display } = game;
  return (
    <View style={styles.tile}>
      <View style={styles.teams}>
        <TeamGameScoreCompact
          game={game}
          teamId={game.awayTeamId}
          scoreDisplay={display.awayScoreDisplay}
          isLoss={display.isAwayLoss}
          caretSize="sm"
        />
        <TeamGameScoreCompact
          game={game}
          teamId={game.homeTeamId}
          scoreDisplay={display.homeScoreDisplay}
          isLoss={display.isHomeLoss}
          caretSize="sm"
        />
      </View>
      <GameStatusDisplay
        game={game}
        detail="time"
        alignment="right"
        showDay
        showEphemeralInfo
        showAux
        showContextIcon
        showContextDisplay
      />
    </View>
  );
}

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -StyleConstants.ScreenPadding },
  tile: { flexDirection: 'row', justifyContent: 'space-between', width: 260, alignSelf: 'center' },
  teams: { gap: 12 },
});
