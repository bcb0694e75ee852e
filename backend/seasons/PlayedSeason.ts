/*
 * Draws the fixtures of one league's season at once, and plays them only when results are needed.
 * `regular` turns the fixtures into results. `playoffs` seeds its series from the table of those
 * results and adds its own games to the same `fixtures` as they are played, so whoever looks for a
 * playoff game must call it first. Both run once and keep their answer. `playAhead` does the work
 * of `regular` in small steps and leaves it in `ahead`, while `replay` hands out whole matches.
 */
import { once, range } from 'es-toolkit';
import { SeasonTypes, type SportTypes } from '../../src/constants/SharedConstants';
import type { Directory, Team } from '../directory/Directory';
import { firstPastGameIdOf } from '../games/gameIds';
import { newGame } from '../games/newGame';
import { createMatch } from '../games/simulator/createMatch';
import type { Match } from '../games/simulator/Match';
import { addDays } from '../games/sportsDay';
import { hashOf, Random } from '../Random';
import { type League, leagueOf } from './leagues';
import { playoffsOf, type Series } from './playoffsOf';
import { type Result, resultOf } from './resultOf';
import { tableOf } from './tableOf';

export interface SeasonSetup {
  directory: Directory;
  /**
   * Goes into both the draw of the fixtures and the course of each game, so another seed gives
   * another history.
   */
  seed: number;
  /** On which the backend started. */
  firstDay: string;
}

interface Fixture {
  id: number;
  day: string;
  home: Team;
  away: Team;
  seasonType: SeasonTypes;
}

/**
 * The last rounds, which are played on consecutive days.
 */
const dailyRounds = 7;
/**
 * Added to the season's first id. A regular season must stay below this many games, or its ids
 * would run into those of the playoffs.
 */
const firstPlayoffNumber = 500;
/**
 * The most games that a series can have before its ids reach those of the next.
 */
const numbersPerSeries = 10;
const hourMs = 3_600_000;

/**
 * Spreads games over five starts by id, from 17:00 to 23:00 UTC. An id ending in 3 gives 3 * 1.5
 * hours, so 21:30.
 */
export const startOf = ({ id, day }: Pick<Fixture, 'id' | 'day'>) =>
  Date.parse(`${day}T17:00:00Z`) + (id % 5) * 1.5 * hourMs;

/**
 * What was played of one season before the backend started. A game follows from the seed and its id alone, so only
 * results are kept, and its plays are played over when somebody opens it.
 */
export class PlayedSeason {
  /**
   * Turns true as soon as `regular` is called, which tells `playAhead` to stop.
   */
  isPlayed = false;
  private readonly setup: SeasonSetup;
  private readonly league: League;
  private readonly teams: Team[];
  private readonly yearsBack: number;
  private readonly firstId: number;
  /**
   * In order of play for the regular season; playoff games join at the end once they are played.
   */
  private readonly fixtures: Fixture[];
  /** The schedule keeps these anyway, so their results cost no second playing. */
  private readonly replayed = new Map<number, Match>();
  /**
   * Results by game id that `playAhead` has ready for `regular`.
   */
  private readonly ahead = new Map<number, Result>();

  constructor(setup: SeasonSetup, sport: SportTypes, yearsBack: number) {
    this.setup = setup;
    this.league = leagueOf(sport);
    this.teams = setup.directory.teamsOf(sport);
    this.yearsBack = yearsBack;
    this.firstId = firstPastGameIdOf(sport, yearsBack);
    // Has to come last, as the draw reads the fields set above.
    this.fixtures = this.drawFixtures();
  }

  /**
   * Maps all fixtures without a filter. That holds because `playoffs` calls this before it adds
   * any of its own.
   */
  readonly regular = once(() => {
    this.isPlayed = true;
    return this.fixtures.map((fixture) => this.ahead.get(fixture.id) ?? this.resultOf(fixture));
  });

  /** Plays the season game by game, for whoever has time to spare before it is asked for. */
  *playAhead(): Generator<void> {
    for (const fixture of this.regularFixtures) {
      // Somebody asked for the season between two steps, so its results are complete already.
      if (this.isPlayed) return;
      this.ahead.set(fixture.id, this.resultOf(fixture));
      yield;
    }
    // Plays nothing more: each result is in `ahead`. It gathers them and marks the season as
    // played.
    this.regular();
  }

  /** Empty until they begin. */
  readonly playoffs = once((): Series[] => {
    if (!this.hasPlayoffs) return [];
    // A cup begins while the league is still running, so only games before its first day decide
    // who takes part.
    const before = this.regular().filter(({ game }) => game.day < this.playoffDay(0, 0));
    return playoffsOf(this.league, tableOf(this.teams, before), ({ number, round, results }, home, away) => {
      // Series 3 with two games behind it gives the first id + 500 + 30 + 2.
      const id = this.firstId + firstPlayoffNumber + number * numbersPerSeries + results.length;
      const day = this.playoffDay(round, results.length);
      // In the current season nothing from the last week on is played here. A cup thus has its
      // rounds at -18 and -9, and its final on day 2 stays open.
      if (day >= this.dayAt(-dailyRounds) && this.yearsBack === 0) return undefined;
      const fixture = { id, day, home, away, seasonType: SeasonTypes.Postseason };
      this.fixtures.push(fixture);
      return resultOf(this.play(fixture));
    });
  });

  /** Oldest first. Known without playing them. */
  get regularFixtures(): Fixture[] {
    return this.fixtures.filter(({ seasonType }) => seasonType === SeasonTypes.RegularSeason);
  }

  gameIdsOn(day: string, teamId?: number): number[] {
    // Without playoffs the defaults give log2(1) = 0 rounds, so no day matches. Eight teams give
    // three rounds.
    const { teams = 1, bestOf = 0 } = this.league.playoffs ?? {};
    const isPlayoffDay = range(Math.log2(teams)).some((round) =>
      range(bestOf).some((game) => this.playoffDay(round, game) === day),
    );
    // Playoff fixtures exist only once played, and that takes the whole regular season. Other days
    // are spared this cost.
    if (isPlayoffDay) this.playoffs();
    return this.fixtures
      .filter((fixture) => fixture.day === day)
      .filter(({ home, away }) => !teamId || home.id === teamId || away.id === teamId)
      .map(({ id }) => id);
  }

  replay(gameId: number): Match | undefined {
    if (gameId >= this.firstId + firstPlayoffNumber) this.playoffs();
    const fixture = this.fixtures.find(({ id }) => id === gameId);
    const match = fixture && this.play(fixture);
    // If the season is still to be played, `resultOf` takes this match and does not play it again.
    if (match) this.replayed.set(gameId, match);
    return match;
  }

  private resultOf(fixture: Fixture): Result {
    return resultOf(this.replayed.get(fixture.id) ?? this.play(fixture));
  }

  private get hasPlayoffs(): boolean {
    const { playoffs } = this.league;
    return Boolean(playoffs && (this.yearsBack > 0 || playoffs.isCup));
  }

  /**
   * Day 0 is the one on which the backend started, moved back by 365 days for each past year.
   */
  private dayAt(offset: number): string {
    return addDays(this.setup.firstDay, offset - this.yearsBack * 365);
  }

  /** A cup's days lie between those of the league. */
  private playoffDay(round: number, game: number): string {
    const { isCup, bestOf = 1 } = this.league.playoffs ?? {};
    // Each round takes `bestOf` days and two free ones. In a best of 7 the first round starts on
    // day 2 and the second on day 11.
    return this.dayAt(isCup ? [-18, -9, 2][round] : 2 + round * (bestOf + 2) + game);
  }

  /** Everybody meets everybody in turn: every third day, and in the last week daily. */
  private drawFixtures(): Fixture[] {
    const { rounds } = this.league;
    const [fixed, ...circle] = new Random(this.setup.seed + this.firstId).shuffled(this.teams);
    const perRound = this.teams.length / 2;
    return range(rounds).flatMap((round) => {
      const back = rounds - round;
      // The last round has `back` 1 and falls on the day before the start. `back` 7 gives day -7,
      // 8 gives -10 and 9 gives -13.
      const day = this.dayAt(-back - 2 * Math.max(0, back - dailyRounds));
      // One team stays put while the others move on a place each round, and the first meets the
      // last, the second the last but one. With F, A, B, C the rounds are F-C and A-B, then F-A
      // and B-C, then F-B and C-A. This needs an even number of teams.
      const order = [fixed, ...circle.map((_, place) => circle[(place + round) % circle.length])];
      return range(perRound).map((index) => {
        const pair = [order[index], order[order.length - 1 - index]];
        const [home, away] = round % 2 === 0 ? pair : pair.reverse();
        const id = this.firstId + round * perRound + index;
        return { id, day, home, away, seasonType: SeasonTypes.RegularSeason };
      });
    });
  }

  private play({ id, day, home, away, seasonType }: Fixture): Match {
    const { directory, seed, firstDay } = this.setup;
    const sideOf = (team: Team) => directory.sideOf(team, { isFormer: this.yearsBack > 0 });
    const season = Number(firstDay.slice(0, 4)) - this.yearsBack;
    const pairing = { id, day, season, home: sideOf(home), away: sideOf(away) };
    const start = startOf({ id, day });
    // Made once, outside the loop: a level playoff game is played again with the next draws. A new
    // one each time would repeat the same tie forever.
    const random = new Random(hashOf(`${seed} ${id}`));
    for (;;) {
      const game = { ...newGame(pairing, start, random), seasonType };
      const match = createMatch({ ...pairing, game, random });
      match.catchUp(start, () => false);
      // A playoff game needs a winner.
      if (match.leader || seasonType === SeasonTypes.RegularSeason) return match;
    }
  }
}
