import type { Id } from '@/api/records/common';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { type PassMap, passKey } from '@/core/accounts/SignedInUser';

/** A row about a player or team carries the entity's id beside its own. */
interface Player {
  sport: SportTypes;
  playerId?: Id | null;
  id?: Id;
}

interface Team {
  sport: SportTypes;
  teamId?: Id | null;
  id?: Id;
}

interface OfPlayer {
  player?: Player | null;
  passMap?: PassMap | null;
}

interface OfTeam {
  team?: Team | null;
  passMap?: PassMap | null;
}

const ofPlayer = ({ player, passMap }: OfPlayer) =>
  player && passMap?.[passKey(ActivityEntities.Player, player.sport, player.playerId || player.id)];

const ofTeam = ({ team, passMap }: OfTeam) =>
  team && passMap?.[passKey(ActivityEntities.Team, team.sport, team.teamId || team.id)];

/** The user's own name and picture for a player or team, from the `passMap` of `EntityContext`. */
export class EntityDisplayTools {
  static GetPlayerPassEntityAvatar(lookup: OfPlayer): string | null {
    return ofPlayer(lookup)?.entityAvatar || null;
  }

  static GetPlayerPassEntityNickname(lookup: OfPlayer): string | null {
    return ofPlayer(lookup)?.nickname || null;
  }

  static GetTeamPassEntityAvatar(lookup: OfTeam): string | null {
    return ofTeam(lookup)?.entityAvatar || null;
  }

  static GetTeamPassEntityNickname(lookup: OfTeam): string | null {
    return ofTeam(lookup)?.nickname || null;
  }
}
