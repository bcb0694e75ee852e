/*
 * Draws every sample game in each of its forms: the full item, its context, an alert, the
 * condensed score and the compact embed. Each entry of `sampleGames` pairs a state's name with a
 * game, and the flags on the game decide which pieces appear.
 */
import { StyleSheet } from 'react-native';
import { GameAlertMessageDisplay } from '@/features/game/header/GameAlertMessageDisplay';
import { GameContextDisplay } from '@/features/game/header/GameContextDisplay';
import { GameScoreCondensedDisplay } from '@/features/game/header/GameScoreCondensedDisplay';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { sampleGames } from '@/gallery/sampleGames';
import { GameItem } from '@/shared/games/GameItem';
import { StyleConstants } from '@/ui/theme/StyleConstants';

export function GameSamples() {
  // The state is both title and React key, so the names in `sampleGames` must be unique. Slow-mode
  // games have no context line, only games with unreliable data show the alert, and tournaments
  // hide the team scores and have no embed.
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
            <Sample label="as an embed" isWide>
              <GameItem game={game} detail="day" isGameCompact />
            </Sample>
          )}
        </Section>
      ))}
    </Samples>
  );
}

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -StyleConstants.ScreenPadding },
});
