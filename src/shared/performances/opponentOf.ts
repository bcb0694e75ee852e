import type { BoxScoreModel } from './BoxScoreService';

export function opponentOf({ teamId, homeTeamId, homeTeam, awayTeam }: BoxScoreModel) {
  // Ids come as numbers and as texts.
  const isHome = String(teamId) === String(homeTeamId);
  return { isHome, opponent: isHome ? awayTeam : homeTeam };
}
