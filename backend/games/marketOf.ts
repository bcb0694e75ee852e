/*
 * Turns the state of a match into a market on the winner, with two prices in percent that add up
 * to 100.
 */
import { clamp } from 'es-toolkit';
import type { MarketRecord } from '../../src/api/records/predictions';
import type { Team } from '../directory/Directory';
import type { Match } from './simulator/Match';

/** Who wins. The prices follow the lead, and the more so the less is left to play. A tournament has none. */
export function marketOf(match: Match): MarketRecord | null {
  const { game, lead, closeLead, progress, isOver, leader } = match;
  if (game.isTournament) return null;
  const favour = (game.spreadTeamId === game.homeTeamId ? 0.3 : -0.3) * (1 - progress);
  // With a close lead of 10, the home team favoured and 5 ahead, this gives 65% at the start and
  // 71% at progress 0.9. The 1.05 keeps the divisor above zero at the very end.
  const edge = (favour + (0.5 * lead) / Math.max(1, closeLead * 0.8)) / Math.sqrt(1.05 - progress);
  const final = leader ? Number(leader === match.home) * 100 : 50;
  // A running game stays between 1 and 99; only a finished one reaches 0 or 100, or 50 for a tie.
  const homePercent = isOver ? final : clamp(Math.round(100 / (1 + Math.exp(-edge))), 1, 99);
  const outcome = ({ id, key, primaryColorKivo }: Team, percent: number) => ({
    id,
    marketId: game.id,
    key,
    label: key,
    priceLabel: `${percent}%`,
    backgroundColor: primaryColorKivo,
  });
  return {
    id: game.id,
    label: `${game.awayTeam.shortName} @ ${game.homeTeam.shortName}`,
    marketName: 'Winner',
    outcomes: [outcome(game.awayTeam, 100 - homePercent), outcome(game.homeTeam, homePercent)],
    isLocked: isOver,
    isSettled: isOver,
    ...(isOver && { settledLabel: leader ? `${leader.team.shortName} won` : 'Tie', settledColor: 'green' }),
  };
}
