import { observer } from 'mobx-react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { StatValueRecord } from '@/api/records/content';
import type { SportTypes } from '@/constants/SharedConstants';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { Navigation } from '@/navigation/Navigation';
import { ChartStatValue } from '@/shared/stats/ChartStatValue';
import { StatLine } from './StatLine';

interface GameTeamBoxScoreProps {
  teamBoxScore: TeamBoxScoreModel;
  /** Such as those of one period. Without them, the line follows the model's own. */
  statValues?: readonly StatValueRecord[] | null;
  /** Values of another category are left out; those without one never are. */
  category?: string | null;
  sport?: SportTypes;
  isDynamic?: boolean;
  isVerticallySpaced?: boolean;
  /** The whole line opens the performance. */
  canNavigate?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A team's numbers in one game. */
export const GameTeamBoxScore = observer(function GameTeamBoxScore(props: GameTeamBoxScoreProps) {
  const { teamBoxScore, statValues = teamBoxScore.statValueDisplays, category, sport } = props;
  const open = () => Navigation.TeamBoxScore.Push({ teamBoxScoreId: teamBoxScore.id, sport });
  return (
    <StatLine onPress={props.canNavigate ? open : undefined} style={props.style}>
      {statValues
        ?.filter((stat) => !stat.category || stat.category === category)
        .map((stat) => (
          <ChartStatValue
            key={stat.type}
            stat={stat}
            value={stat.displayValue ?? stat.value}
            secondaryValue={stat.secondaryValue}
            type="heading4"
            size={stat.size}
            isDynamic={props.isDynamic}
            isVerticallySpaced={props.isVerticallySpaced}
          />
        ))}
    </StatLine>
  );
});
