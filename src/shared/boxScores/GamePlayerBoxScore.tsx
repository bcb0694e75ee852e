/*
 * Draws a player's values in a line, after a text for an injury or an absence if there is one. The
 * values come from the caller or else from the model, are cut to a cap on request, and keep their
 * order. The line gets its press handler only with `canNavigate`, while each value is given
 * `explain` and told by a flag whether it can be pressed.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { StatValueRecord } from '@/api/records/content';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { ChartStatValue } from '@/shared/stats/ChartStatValue';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { type GetPlayerBoxScoreInfos, openPlayerBoxScore } from './openPlayerBoxScore';
import { StatLine } from './StatLine';

interface GamePlayerBoxScoreProps {
  playerBoxScore: PlayerBoxScoreModel;
  /** Such as those of one period. Without them, the line follows the model's own. */
  statValues?: readonly StatValueRecord[] | null;
  /** Only the first values are drawn. */
  isStatCapped?: boolean;
  isInProgress?: boolean;
  isScheduled?: boolean;
  isVerticallySpaced?: boolean;
  isDynamic?: boolean;
  /** The whole line opens the performance. */
  canNavigate?: boolean;
  textType?: TextType;
  /** Each value opens its explanation. */
  isChartValuePressable?: boolean;
  showInjuryDisplay?: boolean;
  showDidNotPlayDisplay?: boolean;
  playerBoxScoreInfos?: GetPlayerBoxScoreInfos;
  style?: StyleProp<ViewStyle>;
}

/**
 * Of 12 values, a capped line draws the first 9, and `explain` passes on only those.
 */
const StatCap = 9;

/**
 * Progress is asked about first, so it wins if both flags are set. With neither, the game is taken
 * to be over.
 */
function didNotPlayText({ isInProgress, isScheduled }: GamePlayerBoxScoreProps) {
  if (isInProgress) return 'Has not played';
  return isScheduled ? 'Game has not started' : 'Did not play';
}

/** A player's numbers in one game. */
export const GamePlayerBoxScore = observer(function GamePlayerBoxScore(props: GamePlayerBoxScoreProps) {
  const {
    playerBoxScore,
    textType = 'heading4',
    showInjuryDisplay = true,
    showDidNotPlayDisplay = true,
  } = props;
  // The default steps in for undefined only. Null from the caller means no values, not the
  // model's.
  const { statValues = playerBoxScore.statValueDisplays } = props;
  // The types must differ within the list, as they serve as keys below.
  const stats = statValues?.slice(0, props.isStatCapped ? StatCap : undefined) ?? [];
  const injury = showInjuryDisplay && playerBoxScore.injuryDisplay;
  // An injury goes before the other texts and shows even for a player who has played. Neither text
  // hides the values.
  const absence = injury || (showDidNotPlayDisplay && playerBoxScore.didNotPlay && didNotPlayText(props));

  // The infos are asked for at the press, so they are as current as the caller's function makes
  // them.
  const open = () => openPlayerBoxScore(playerBoxScore.id, props.playerBoxScoreInfos?.());
  const explain = (stat: StatValueRecord) => {
    const { id: playerBoxScoreId, sport, position, player } = playerBoxScore;
    const displayName = player?.displayName ?? '';
    return ModalStore.Modals.StatInfoModal({ stat, stats, sport, position, displayName, playerBoxScoreId });
  };

  return (
    <StatLine onPress={props.canNavigate ? open : undefined} style={props.style}>
      {absence ? (
        <KivoText color={injury ? 'red' : 'secondary'} numberOfLines={null} style={styles.absence}>
          {absence}
        </KivoText>
      ) : null}
      {stats.map((stat) => (
        <ChartStatValue
          key={stat.type}
          stat={stat}
          value={stat.value}
          type={textType}
          size={stat.size}
          isDynamic={props.isDynamic}
          isVerticallySpaced={props.isVerticallySpaced}
          isPressable={props.isChartValuePressable}
          onPress={explain}
        />
      ))}
    </StatLine>
  );
});

const styles = StyleSheet.create({
  absence: { flexShrink: 1, marginRight: 12, marginBottom: 12 },
});
