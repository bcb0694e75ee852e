/*
 * Works out a team's name and what pressing it does, and gives both to the shared name line. The
 * performance info follows below once the clock has passed the start. Unlike a player, a team gets
 * nothing in its place before that.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { Navigation } from '@/navigation/Navigation';
import { EntityContext } from '@/ui/EntityContext';
import { EntityDisplayTools } from '@/ui/EntityDisplayTools';
import { PerformanceInfo } from './PerformanceInfo';
import { type NameLineOptions, PerformanceNameLine } from './PerformanceNameLine';
import { useHasBegun } from './useHasBegun';

interface TeamPerformanceDisplayProps extends NameLineOptions {
  teamBoxScore: TeamBoxScoreModel;
  canNavigateToTeam?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A team's name, and once the game has begun its top stats. */
export const TeamPerformanceDisplay = observer(function TeamPerformanceDisplay(
  props: TeamPerformanceDisplayProps,
) {
  const { teamBoxScore, canNavigateToTeam, style, ...options } = props;
  // The team's own id steps in when `teamId` is undefined, but not when it is null. With no id at
  // all the name cannot be pressed.
  const { team, teamId = team?.id, sport, season, dateTime } = teamBoxScore;
  const { passMap } = useContext(EntityContext);
  const hasStarted = useHasBegun(dateTime);
  // The nickname from the pass map goes before the team's name. `??` lets an empty nickname
  // through, which the name line then shows as "-".
  return (
    <View style={style}>
      <PerformanceNameLine
        {...options}
        boxScore={teamBoxScore}
        name={EntityDisplayTools.GetTeamPassEntityNickname({ team, passMap }) ?? team?.name}
        onNamePress={
          canNavigateToTeam && teamId ? () => Navigation.Team.Push({ teamId, sport, season }) : undefined
        }
      />
      {hasStarted && <PerformanceInfo boxScore={teamBoxScore} />}
    </View>
  );
});
