/*
 * Derives what a view needs to draw one side of a game: its team, display name, follow state and
 * press handler. The stores are read during render, so the calling component has to observe them.
 */
import { useContext } from 'react';
import type { Id } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { isSameId } from '@/core/tools/isSameId';
import type { GameModel } from '@/models/sports/GameModel';
import { Navigation } from '@/navigation/Navigation';
import { EntityContext } from '@/ui/EntityContext';
import { EntityDisplayTools } from '@/ui/EntityDisplayTools';
import { GameDisplayTools } from './GameDisplayTools';

export interface GameTeamProps {
  game?: GameModel | null;
  sport?: SportTypes;
  teamId?: Id | null;
  /** A press opens the team's page. */
  canNavigate?: boolean;
}

/** For an observer: one side of a game, as the user knows it. */
export function useGameTeam({ game, sport = game?.sport, teamId, canNavigate }: GameTeamProps) {
  const { passMap } = useContext(EntityContext);
  // Any id other than the home team's selects the away team.
  const team = isSameId(game?.homeTeamId, teamId) ? game?.homeTeam : game?.awayTeam;
  // An empty nickname falls through as a missing one does: '' with no short name gives the full
  // name, and without a team the name is ''.
  const nickname = EntityDisplayTools.GetTeamPassEntityNickname({ team, passMap });
  return {
    team,
    name: nickname || team?.shortName || team?.name || '',
    isFollowed: GameDisplayTools.GetIsFollowingTeam(AuthStore.Following, { teamId, sport }),
    open:
      canNavigate && game && teamId
        ? () => void Navigation.Team.Push({ sport, teamId, season: game.season })
        : undefined,
  };
}
