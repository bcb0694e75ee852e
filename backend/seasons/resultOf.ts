import type { Player, Side, Team } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import type { Game, Tally } from '../games/simulator/played';
import { boxScoreIdOf, teamBoxScoreIdOf } from '../games/simulator/Scorebook';
import { teamTotal } from '../games/stats/boxScores';
import { ratingOf } from '../games/stats/ratingOf';

/** What a player or a team did in one game. */
export interface Line<Who = Player | Team> {
  who: Who;
  game: Game;
  team: Team;
  opponent: Team;
  isHome: boolean;
  outcome: 'W' | 'L' | 'T';
  /** By the stats of the sport's sheet; a team's also has `scored` and `allowed`. */
  tally: Tally;
  rating: number;
  boxScoreId: number;
}

/** All that is kept of a game. Its plays come back with `schedule.match(game.id)`. */
export interface Result {
  game: Game;
  /** None in a tournament. */
  teams: Line<Team>[];
  /** Those who played. */
  players: Line<Player>[];
}

export function resultOf(match: Match): Result {
  const { game, book, home, away, leader } = match;
  const sides = [away, home];
  const scoreOf = (isHome: boolean) => (isHome ? game.homeTeamScore : game.awayTeamScore);
  const headOf = (side: Side) => {
    const decided = leader === side ? 'W' : 'L';
    const opponent = (side === home ? away : home).team;
    return {
      game,
      team: side.team,
      opponent,
      isHome: side === home,
      outcome: leader ? decided : 'T',
    } as const;
  };
  return {
    game,
    teams: (game.isTournament ? [] : sides).map((side) => ({
      ...headOf(side),
      who: side.team,
      tally: { ...teamTotal(match, side), scored: scoreOf(side === home), allowed: scoreOf(side !== home) },
      rating: ratingOf(match, side.players),
      boxScoreId: teamBoxScoreIdOf(game, side.team.id),
    })),
    players: sides.flatMap((side) =>
      side.players
        .filter((player) => book.hasPlayed(player))
        .map((player) => ({
          ...headOf(side),
          who: player,
          tally: book.totalOf(player),
          rating: ratingOf(match, [player]),
          boxScoreId: boxScoreIdOf(game, player),
        })),
    ),
  };
}
