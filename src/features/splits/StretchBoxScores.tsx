/*
 * Draws a heading and then one bordered row for each box score, player rows before team rows. It
 * keeps no state: the caller passes the games and says whether the cap holds, and a render with
 * the cap lifted draws the full lists. Without a single row it draws nothing, so no heading stands
 * alone.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { PlayerPerformance } from '@/shared/performances/PlayerPerformance';
import { TeamPerformance } from '@/shared/performances/TeamPerformance';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { StretchGames } from './stretchKinds';

export type HeldGames = StretchGames<PlayerBoxScoreModel, TeamBoxScoreModel>;

const CappedCount = 10;

/** The games of a stretch. While capped, only the first are drawn: they are heavy, and most are never reached. */
export function StretchBoxScores({ games, isCapped }: { games: HeldGames; isCapped: boolean }) {
  const { gray0Border } = useContext(ThemeContext);
  // The cap counts for each list by itself: 12 player games and 3 team games give 10 and 3 rows.
  // The default stands in for a list that is absent, as in the empty object the screen starts
  // from. The comma after the type parameter keeps TSX from reading it as a tag.
  const shown = <Each,>(all: Each[] = []) => (isCapped ? all.slice(0, CappedCount) : all);
  const [ofPlayer, ofTeam] = [shown(games.playerBoxScores), shown(games.teamBoxScores)];
  if (ofPlayer.length + ofTeam.length === 0) return null;

  // Built from the capped list, so the infos match the rows on screen; every player row gets this
  // same array.
  const infos = ofPlayer.map(({ player, value, id }) => ({ player, value, playerBoxScoreId: id }));
  const row = [styles.row, gray0Border];
  return (
    <>
      <KivoTextHeader style={styles.title}>{games.sectionTitle}</KivoTextHeader>
      {ofPlayer.map((boxScore) => (
        <View key={boxScore.id} style={row}>
          <PlayerPerformance playerBoxScore={boxScore} playerBoxScoreInfos={infos} />
        </View>
      ))}
      {ofTeam.map((boxScore) => (
        <View key={boxScore.id} style={row}>
          <TeamPerformance teamBoxScore={boxScore} />
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginLeft: StyleConstants.ScreenPadding, marginTop: 12, marginBottom: 8 },
  row: { borderTopWidth: 1 },
});
