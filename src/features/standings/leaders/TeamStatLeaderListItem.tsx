import { memo, useContext } from 'react';
import type { StatLeader, TeamRecord } from '@/api/records/stats';
import { StatLeaderListItem } from '@/shared/stats/StatLeaderListItem';
import { EntityContext } from '@/ui/EntityContext';
import { EntityDisplayTools } from '@/ui/EntityDisplayTools';

/** A team among the best, under the name that the user's pass gives it. */
export const TeamStatLeaderListItem = memo(function TeamStatLeaderListItem({
  team,
}: {
  team: TeamRecord & StatLeader;
}) {
  const { passMap } = useContext(EntityContext);
  const displayName = EntityDisplayTools.GetTeamPassEntityNickname({ team, passMap }) ?? team.name;
  return <StatLeaderListItem team={{ ...team, displayName }} />;
});
