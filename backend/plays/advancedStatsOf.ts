import type { PlayAdvancedStats, StatTotal } from '../../src/api/records/boxScores';
import type { Player } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import type { Play } from '../games/simulator/played';

const totalsPerPlayer = 4;

/** A player's main figures, each with its rank among all in the game. */
export function rankedTotalsOf({ book, home, away }: Match, player: Player): StatTotal[] {
  const everybody = [...home.players, ...away.players];
  return book.sheet
    .filter(({ type, isHeadline }) => isHeadline && book.totalOf(player)[type])
    .slice(0, totalsPerPlayer)
    .map(({ type, label }) => {
      const figureOf = (each: Player) => book.totalOf(each)[type] ?? 0;
      const ahead = everybody.filter((other) => figureOf(other) > figureOf(player));
      return { id: type, label, display: String(figureOf(player)), rankDisplay: `#${ahead.length + 1}` };
    });
}

/** Where the players of a play stand among all in its game. */
export function advancedStatsOf(match: Match, play: Play): PlayAdvancedStats {
  const players = match.book
    .castOf(play)
    .map(([player]) => ({ player, totals: rankedTotalsOf(match, player) }))
    .filter(({ totals }) => totals.length > 0);
  return { isActive: players.length > 0, header: 'In this game', players };
}
