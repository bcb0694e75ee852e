/*
 * Finds the other side of a box score's game.
 */
import { isSameId } from '@/core/tools/isSameId';
import type { BoxScoreModel } from './BoxScoreService';

export function opponentOf({ teamId, homeTeamId, homeTeam, awayTeam }: BoxScoreModel) {
  // Ids that do not match count as away.
  const isHome = isSameId(teamId, homeTeamId);
  return { isHome, opponent: isHome ? awayTeam : homeTeam };
}
