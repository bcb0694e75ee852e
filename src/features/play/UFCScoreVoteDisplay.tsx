/*
 * Sets the two fighters of a round side by side, away on the left and home on the right, each with
 * the crowd's average and number of voters. The crowd's figures come from the play model, while
 * the user's own scores come from a separate record in PlayStore.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { FighterScore } from './FighterScore';

/** How the crowd scores a round. While it lasts, the user is a judge too. */
export const UFCScoreVoteDisplay = observer(function UFCScoreVoteDisplay({ play }: { play: PlayModel }) {
  const { gray1Background } = useContext(ThemeContext);
  const { expandedInfo } = play;
  if (!expandedInfo) return null;
  // Without crowd figures the two columns are still drawn, with their averages and voter counts
  // undefined.
  const scores = expandedInfo.externalInfo ?? {};
  // PlayScreen fills this when its fetch answers. Before that there is no entry, and both fighters
  // get an undefined `knownScore`.
  const ownScores = PlayStore.ownScores[play.id];
  return (
    <View style={styles.section}>
      {scores.title ? <KivoTextHeader>{scores.title}</KivoTextHeader> : null}
      <View style={styles.columns}>
        <FighterScore
          playId={play.id}
          fighterId={play.awayTeamId}
          fighter={play.awayTeam}
          average={scores.awayRoundScoreAverageDisplay}
          voters={scores.awayRoundTotalVotesDisplay}
          knownScore={ownScores?.userAwayTeamScore}
          isLive={scores.isLive}
        />
        <View style={[styles.divider, gray1Background]} />
        <FighterScore
          playId={play.id}
          fighterId={play.homeTeamId}
          fighter={play.homeTeam}
          average={scores.homeRoundScoreAverageDisplay}
          voters={scores.homeRoundTotalVotesDisplay}
          knownScore={ownScores?.userHomeTeamScore}
          isLive={scores.isLive}
        />
      </View>
    </View>
  );
});

/**
 * The negative margin cancels the section's side padding, so that the columns reach the edges.
 */
const styles = StyleSheet.create({
  section: { ...StyleConstants.ItemPadding, gap: 4 },
  // Six buttons side by side need the whole width of a phone.
  columns: { flexDirection: 'row', marginHorizontal: -StyleConstants.ScreenPadding },
  divider: { width: 1 },
});
