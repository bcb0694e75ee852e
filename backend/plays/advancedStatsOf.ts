import type { PlayAdvancedStats, StatTotal } from '../../src/api/records/boxScores';
import { RankingEntities, StatsModes } from '../../src/constants/SharedConstants';
import type { Player } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import type { Play } from '../games/simulator/played';
import type { Figures } from '../seasons/Figures';
import { measuresOf } from '../seasons/measuresOf';

const totalsPerPlayer = 4;

/** A player's main figures in a game, each with its rank in the list that it opens: that of the game's day. */
export function rankedTotalsOf({ book, game }: Match, player: Player, day: Figures<Player>): StatTotal[] {
  const total = book.totalOf(player);
  return measuresOf(game.sport, RankingEntities.Player)
    .filter(({ type }) => total[type] && book.sheet.some((stat) => stat.type === type && stat.isHeadline))
    .slice(0, totalsPerPlayer)
    .flatMap((measure) => {
      const place = day.placeOf(player.id, measure, StatsModes.Totals);
      if (!place) return [];
      return {
        id: measure.type,
        label: measure.label,
        display: String(place.value),
        rankDisplay: `#${place.rank}`,
      };
    });
}

/** Where the players of a play stand among all who have played on its day. */
export function advancedStatsOf(match: Match, play: Play, day: Figures<Player>): PlayAdvancedStats {
  const players = match.book
    .castOf(play)
    .map(([player]) => ({ player, totals: rankedTotalsOf(match, player, day) }))
    .filter(({ totals }) => totals.length > 0);
  return { isActive: players.length > 0, header: 'Ranks of the day', players };
}
