/*
 * Lays out a round as a bordered box with one NineHoles row for each nine, under the course label
 * if there is one. It passes the mode and the owner's ids down unchanged, and draws nothing while
 * loading or without a card.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScoreCardRecord } from '@/api/records/scoreCards';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { RoundOwner } from './Hole';
import { NineHoles } from './NineHoles';

interface GamePlayerScoreCardProps extends RoundOwner {
  scoreCard?: ScoreCardRecord | null;
  mode?: string;
  isLoading?: boolean;
}

/** A golfer's round, nine holes to a row. */
export function GamePlayerScoreCard(props: GamePlayerScoreCardProps) {
  // What remains in owner is the sport, game and player, which each hole needs to open its plays.
  const { scoreCard, isLoading, mode = 'scores', ...owner } = props;
  const { gray0Border } = useContext(ThemeContext);
  if (isLoading || !scoreCard) return null;

  const { firstNine, secondNine, additionalInfo } = scoreCard;
  // A second nine without holes counts as none. The first row then still draws its own bottom
  // rule, so the box gives up its bottom border to avoid a double line.
  const hasSecondNine = Boolean(secondNine?.holes?.length);
  return (
    <View style={styles.card}>
      {additionalInfo?.courseLabel ? (
        <KivoText type="flair" color="secondary" numberOfLines={2} style={styles.course}>
          {additionalInfo.courseLabel}
        </KivoText>
      ) : null}
      <View style={[styles.box, gray0Border, !hasSecondNine && styles.open]}>
        {firstNine && <NineHoles {...owner} nine={firstNine} mode={mode} />}
        {secondNine && hasSecondNine && <NineHoles {...owner} nine={secondNine} mode={mode} isLast />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: StyleConstants.ScreenPadding },
  course: { marginTop: 4 },
  box: { marginTop: 10, borderRadius: 8, borderWidth: 1, overflow: 'hidden' },
  open: { borderBottomWidth: 0 },
});
