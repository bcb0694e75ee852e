/*
 * Shows one fighter's average, number of voters and name, and while the round is live a button for
 * each score that can be given. A press goes through `vote`, which marks the score at once and
 * then sends it without waiting for an answer. The choice lives in this component's state, so it
 * lasts while the column stays mounted.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { TeamRecord } from '@/api/records/stats';
import { mayFail } from '@/api/tools/mayFail';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { TeamNameAndImage } from '@/shared/entities/TeamNameAndImage';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Icon } from '@/ui/icons/Icon';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface FighterScoreProps {
  playId: Id;
  /**
   * Without it the buttons still show, but pressing them does nothing.
   */
  fighterId?: Id;
  fighter: TeamRecord | null;
  average?: string;
  voters?: string;
  /** The user's score as the server has it. One that is chosen here wins over it. */
  knownScore?: number | null;
  /**
   * Governs the score buttons alone; average, voters and name show regardless.
   */
  isLive?: boolean;
}

const scoreOptions = [8, 9, 10];
/**
 * The buttons stand 4 apart, so 2 on either side lets the touch areas meet in the middle of the
 * gap without overlapping.
 */
const ScoreButtonHitSlop = { top: 8, bottom: 8, left: 2, right: 2 };

/** One fighter's column of the crowd's scorecard. */
export function FighterScore(props: FighterScoreProps) {
  const { playId, fighterId, fighter, average, voters, knownScore, isLive } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  const [chosenScore, setChosenScore] = useState<number>();
  // `??` lets the server's score through until something is chosen. From then on a changed
  // `knownScore` no longer shows in this column.
  const userScore = chosenScore ?? knownScore;

  const vote = (score: number) => {
    // Compares with the score in effect, not with the server's. With a known 10, pressing 10 sends
    // nothing, 9 is sent, a second 9 is not, and going back to 10 is sent again. Null and
    // undefined equal none of the options, so a first vote passes.
    if (score === userScore || !fighterId) return;
    // Set before sending, and not taken back when the request fails, so the button stays marked.
    setChosenScore(score);
    HapticFeedbackTools.LightImpact();
    // Like a reaction: one that does not arrive is not worth an error.
    mayFail(Api.Play.UFCScoreVote({ playId, teamId: fighterId, score }));
  };

  return (
    <View style={styles.column}>
      <View style={styles.figures}>
        {average ? <RotatingText text={average} type="heading3" bold /> : null}
        {voters ? (
          <View style={styles.voters}>
            <RotatingText text={voters} type="label" color="secondary" bold />
            <Icon name="group" size={12} fill={secondaryTextColor} />
          </View>
        ) : null}
      </View>
      {fighter && <TeamNameAndImage team={fighter} size={20} canNavigate style={styles.name} />}
      {isLive && (
        <View style={styles.scores}>
          {scoreOptions.map((score) => (
            <PrimaryButton
              key={score}
              text={String(score)}
              size="sm"
              isNarrow
              isTertiary
              isTertiarySelected={score === userScore}
              hitSlop={ScoreButtonHitSlop}
              onPress={() => vote(score)}
              style={styles.score}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Three scores of 56 with two gaps of 4 need 176. In a narrower column `flexShrink` with a
 * `minWidth` of 0 lets them shrink instead of running over the edge.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', paddingHorizontal: 10 },
  figures: { ...StyleConstants.Row, height: 40, gap: 8 },
  voters: { ...StyleConstants.Row, gap: 4 },
  name: { maxWidth: '100%' },
  scores: { flexDirection: 'row', gap: 4, marginTop: 12, maxWidth: '100%' },
  score: { width: 56, minWidth: 0, flexShrink: 1 },
});
