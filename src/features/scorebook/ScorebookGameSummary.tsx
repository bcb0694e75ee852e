/*
 * Heads the card with both teams and their scores, then up to two lines below. A game in progress
 * can show its display text and the venue, any other the venue and the day. The fields are read
 * from the game model inside an observer, so the score moves without new props, and
 * isScreenshotting only changes the size of the type.
 */
import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { TeamRecord } from '@/api/records/stats';
import { MomentTools } from '@/core/tools/MomentTools';
import type { GameModel } from '@/models/sports/GameModel';
import { PaperText } from './PaperText';
import { Paper, teamColorOf } from './paper';

interface ScorebookGameSummaryProps {
  game: GameModel;
  venueName?: string | null;
  isScreenshotting: boolean;
}

/** The score, and under it how far the game is, where and when. */
export const ScorebookGameSummary = observer(function ScorebookGameSummary(props: ScorebookGameSummaryProps) {
  const { game, venueName, isScreenshotting } = props;
  const { isInProgress, display, day } = game;
  // Shared by the lines under the score, which are larger in a picture than on the screen.
  const line = { type: isScreenshotting ? 'bigBody' : 'label', centered: true } as const;
  // The display text and the day exclude each other through isInProgress. A missing tertiary text
  // is dropped before the join, so no stray space follows the primary one.
  return (
    <View style={styles.summary}>
      <View style={styles.scores}>
        <Score team={game.awayTeam} score={game.awayTeamScore} fallback="Away" />
        <PaperText type={isScreenshotting ? 'heading1' : 'heading2'} ink={Paper.brown} style={styles.at}>
          @
        </PaperText>
        <Score team={game.homeTeam} score={game.homeTeamScore} fallback="Home" />
      </View>
      {isInProgress && display?.primary ? (
        <PaperText {...line} bold style={styles.line}>
          {compact([display.primary, display.tertiary]).join(' ')}
        </PaperText>
      ) : null}
      {venueName ? (
        <PaperText {...line} ink={Paper.brown} style={styles.line}>
          {venueName}
        </PaperText>
      ) : null}
      {!isInProgress && day ? (
        <PaperText {...line} ink={Paper.brown} style={styles.date}>
          {MomentTools.GetDisplayDate(day)}
        </PaperText>
      ) : null}
    </View>
  );
});

function Score({
  team,
  score,
  fallback,
}: {
  team?: TeamRecord | null;
  score?: number | null;
  fallback: string;
}) {
  // A fragment, so that both texts sit directly in the scores row and share its baseline. A score
  // of 0 is printed as such, and only a missing one becomes a dash.
  return (
    <>
      <PaperText type="heading1" bold>
        {team?.key || fallback}
      </PaperText>
      <PaperText type="heading1" bold ink={teamColorOf(team)} style={styles.score}>
        {score ?? '-'}
      </PaperText>
    </>
  );
}

const styles = StyleSheet.create({
  summary: { paddingHorizontal: 20, marginBottom: 12 },
  scores: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center' },
  score: { marginLeft: 6 },
  at: { marginHorizontal: 12 },
  line: { marginTop: 4 },
  date: { marginTop: 2 },
});
