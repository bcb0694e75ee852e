import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import { playerBoxScoreLive, pushBoxScores, teamBoxScoreLive } from './boxScoreLive';
import { boxScorePageRoutes } from './boxScorePageRoutes';

/** The page of a player's or a team's performance. The box scores themselves come from the performances. */
export const boxScorePagesDomain: Domain = {
  routes: [boxScorePageRoutes],
  live: { [SocketTypes.PlayerBoxScore]: playerBoxScoreLive, [SocketTypes.TeamBoxScore]: teamBoxScoreLive },
  start: pushBoxScores,
};
