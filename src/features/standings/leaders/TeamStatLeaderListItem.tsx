/*
 * Gives a team row its display name and passes it on to the shared leader row.
 */
import { memo, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { StatLeader, TeamRecord } from '@/api/records/stats';
import { StatLeaderListItem } from '@/shared/stats/StatLeaderListItem';
import { EntityContext } from '@/ui/EntityContext';
import { EntityDisplayTools } from '@/ui/EntityDisplayTools';

interface TeamStatLeaderListItemProps {
  team: TeamRecord & StatLeader;
  style?: StyleProp<ViewStyle>;
}

/** A team among the best, under the name that the user's pass gives it. */
export const TeamStatLeaderListItem = memo(function TeamStatLeaderListItem({
  team,
  style,
}: TeamStatLeaderListItemProps) {
  const { passMap } = useContext(EntityContext);
  // The team's own name counts when the pass gives none.
  const displayName = EntityDisplayTools.GetTeamPassEntityNickname({ team, passMap }) ?? team.name;
  // A copy carries displayName, so the record itself stays as it is.
  return <StatLeaderListItem team={{ ...team, displayName }} style={style} />;
});
