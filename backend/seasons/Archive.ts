import { range } from 'es-toolkit';
import type { SportTypes } from '../../src/constants/SharedConstants';
import { seasonOfPastGame } from '../games/gameIds';
import type { Match } from '../games/simulator/Match';
import { sportsWithSeasons } from './leagues';
import { PlayedSeason, type SeasonSetup } from './PlayedSeason';

const seasonCount = 3;

/** The games from before the backend started. Nothing is played until it is asked for. */
export class Archive {
  readonly firstDay: string;
  /** The current one first. */
  readonly years: number[];
  private readonly setup: SeasonSetup;
  private readonly seasons = new Map<string, PlayedSeason>();

  constructor(setup: SeasonSetup) {
    this.setup = setup;
    this.firstDay = setup.firstDay;
    this.years = range(seasonCount).map((back) => Number(setup.firstDay.slice(0, 4)) - back);
  }

  season(sport: SportTypes, year: number): PlayedSeason {
    const key = `${sport}_${year}`;
    const season = this.seasons.get(key) ?? new PlayedSeason(this.setup, sport, this.years[0] - year);
    this.seasons.set(key, season);
    return season;
  }

  /** Every season, a game at a time. Careers come from three of them, and nobody is to wait while those are played. */
  *playAhead(): Generator<void> {
    for (const sport of sportsWithSeasons) {
      for (const year of this.years) yield* this.season(sport, year).playAhead();
    }
  }

  gameIdsOn(sport: SportTypes, day: string, teamId?: number): number[] {
    return this.years.flatMap((year) => this.season(sport, year).gameIdsOn(day, teamId));
  }

  replay(gameId: number): Match | undefined {
    const { sport, yearsBack } = seasonOfPastGame(gameId);
    const year = this.years[yearsBack];
    return sport && year ? this.season(sport, year).replay(gameId) : undefined;
  }
}
