import { range } from 'es-toolkit';
import type { SportTypes } from '../../src/constants/SharedConstants';
import { seasonOfPastGame } from '../games/gameIds';
import type { Match } from '../games/simulator/Match';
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

  gameIdsOn(sport: SportTypes, day: string, teamId?: number): number[] {
    return this.years.flatMap((year) => this.season(sport, year).gameIdsOn(day, teamId));
  }

  replay(gameId: number): Match | undefined {
    const { sport, yearsBack } = seasonOfPastGame(gameId);
    const year = this.years[yearsBack];
    return sport && year ? this.season(sport, year).replay(gameId) : undefined;
  }
}
