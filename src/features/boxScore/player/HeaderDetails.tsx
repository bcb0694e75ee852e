/*
 * Draws a run of short details from a box score and an optional score card: label, breakout score,
 * momentum, start time and a starter badge. Each of the first four needs a value and brings its
 * own bullet, so a missing one leaves no stray separator. They come in a fragment, so the parent
 * decides how they sit together.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { ScoreCardRecord } from '@/api/records/scoreCards';
import { MomentTools } from '@/core/tools/MomentTools';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { TournamentLeaderMomentum } from '@/shared/games/tournament/TournamentLeaderMomentum';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { type TextColor, ThemeStore } from '@/ui/theme/ThemeStore';

interface HeaderDetailsProps {
  playerBoxScore: PlayerBoxScoreModel;
  scoreCard?: ScoreCardRecord | null;
}

/** What follows the app's name above a player's figures. */
export const HeaderDetails = observer(function HeaderDetails({
  playerBoxScore,
  scoreCard,
}: HeaderDetailsProps) {
  const { hideDisplayLabel, additionalLabel, label, labelColor, started } = playerBoxScore;
  // The additional label wins over the plain one, an empty one falls through to it, and
  // hideDisplayLabel drops both.
  const displayLabel = hideDisplayLabel ? null : additionalLabel || label;
  // A tee time on the score card takes the place of the box score's own start time.
  const startTime = scoreCard?.teeTime ?? playerBoxScore.startTime;
  // One element is reused before each detail. It sits inside the conditions below, never outside
  // them, which ties it to its detail.
  const bullet = (
    <KivoText bold color="secondary" style={styles.bullet}>
      {StyleConstants.Bullet}
    </KivoText>
  );
  return (
    <>
      {displayLabel ? (
        <>
          {bullet}
          <KivoText bold color={(labelColor || 'secondary') as TextColor} style={styles.label}>
            {displayLabel}
          </KivoText>
        </>
      ) : null}
      {scoreCard?.breakoutScoreDisplay ? (
        <>
          {bullet}
          <KivoText bold>{scoreCard.breakoutScoreDisplay}</KivoText>
        </>
      ) : null}
      {scoreCard?.momentum ? (
        <>
          {bullet}
          <TournamentLeaderMomentum momentum={scoreCard.momentum} type="default" size={14} />
        </>
      ) : null}
      {startTime ? (
        <>
          {bullet}
          <KivoText bold color="secondary">
            {MomentTools.GetScheduledGameTime(startTime)}
          </KivoText>
        </>
      ) : null}
      {started && (
        <View style={[styles.starter, ThemeStore.Backgrounds.Gray1]}>
          <KivoText type="label" bold uppercase role="img" aria-label="Starter">
            S
          </KivoText>
        </View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  bullet: { marginHorizontal: 4 },
  label: { flexShrink: 1 },
  starter: {
    width: 18,
    height: 18,
    borderRadius: 9,
    marginLeft: 6,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
