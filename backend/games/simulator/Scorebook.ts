import type { Id } from '../../../src/api/records/common';
import type { Player } from '../../directory/Directory';
import type { Game, Play, Role, Tally } from './played';
import { addUp, fantasyStatsOf, type StatSheet, statLine } from './statSheets';

/** A player's line in a game has an id that follows from both, and so has a team's. */
export const boxScoreIdOf = (game: Game, { id, teamId }: Player) =>
  game.id * 100 + (teamId === game.homeTeam.id ? 50 : 0) + (id % 100);

export const teamBoxScoreIdOf = (game: Game, teamId: number) =>
  game.id * 10 + (teamId === game.homeTeam.id ? 2 : 1);

/**
 * Who did what in each play. The score, the players' totals and the lines under the plays are all added up
 * from it, so they agree, also after a correction.
 */
export class Scorebook {
  readonly sheet: StatSheet;
  private readonly game: Game;
  /** In the order played. */
  private readonly casts = new Map<Play, readonly Role[]>();
  private readonly totals = new Map<Id, Tally>();
  private readonly fielded = new Set<Id>();

  constructor(game: Game, sheet: StatSheet) {
    this.game = game;
    this.sheet = sheet;
  }

  totalOf({ id }: Player): Tally {
    return this.totals.get(id) ?? {};
  }

  hasPlayed({ id }: Player): boolean {
    return this.totals.has(id) || this.fielded.has(id);
  }

  /** They have played, even if no play names them. */
  field(players: readonly Player[]): void {
    for (const { id } of players) this.fielded.add(id);
  }

  lineOf(player: Player): string {
    return statLine(this.sheet, this.totalOf(player));
  }

  castOf(play: Play): readonly Role[] {
    return this.casts.get(play) ?? [];
  }

  /** What these plays count for a player. */
  tallyOver(plays: readonly Play[], player: Player): Tally {
    const tallies = plays.flatMap((play) =>
      this.castOf(play).flatMap(([each, tally = {}], index) =>
        each === player ? [tally, { pts: index === 0 ? play.points : 0 }] : [],
      ),
    );
    return addUp(tallies);
  }

  /** A new play, or a known one as it is now. */
  enter(play: Play, cast: readonly Role[]): void {
    const wasCounted = this.castOf(play).some(([, tally]) => tally);
    this.casts.set(play, cast);
    if (!wasCounted) {
      this.count(play);
      return;
    }
    this.totals.clear();
    Object.assign(this.game, { homeTeamScore: 0, awayTeamScore: 0 });
    for (const each of this.casts.keys()) this.count(each);
  }

  private count(play: Play): void {
    const { game, sheet } = this;
    if (play.teamId === game.homeTeam.id) game.homeTeamScore += play.points;
    if (play.teamId === game.awayTeam.id) game.awayTeamScore += play.points;
    play.homeTeamScore = game.homeTeamScore;
    play.awayTeamScore = game.awayTeamScore;

    const cast = this.castOf(play);
    const defaultStats: Record<Id, string> = {};
    play.display = { ...play.display, defaultStats };
    play.metadata = { freeThrows: play.metadata?.freeThrows };
    for (const [index, [player, tally = {}]] of cast.entries()) {
      const total = addUp([this.totalOf(player), tally, { pts: index === 0 ? play.points : 0 }]);
      this.totals.set(player.id, total);
      defaultStats[player.id] = statLine(sheet, total);
      play.metadata[player.id] = { fantasyStats: fantasyStatsOf(sheet, total) };
    }

    const [first = null, second = null, third = null, fourth, fifth] = cast.map(([player]) => player);
    play.primaryPlayer = first;
    play.primaryPlayerId = first?.id ?? null;
    // A fighter is his own team, and is not to be named twice.
    play.secondaryPlayer = play.opponentTeam ? null : second;
    play.secondaryPlayerId = second?.id ?? null;
    play.tertiaryPlayer = third;
    play.tertiaryPlayerId = third?.id ?? null;
    play.quaternaryPlayer = fourth;
    play.quinaryPlayer = fifth;
    play.playerBoxScoreId = first && boxScoreIdOf(game, first);
  }
}
