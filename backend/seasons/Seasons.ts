import type { EntityRankings } from '../../src/api/records/stats';
import {
  CareerSeasonKey,
  RankingTypes,
  SeasonTypes,
  type SportTypes,
} from '../../src/constants/SharedConstants';
import type { Player, Team } from '../directory/Directory';
import { addDays, sportsDayOf } from '../games/sportsDay';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { Figures } from './Figures';
import { leagueOf } from './leagues';
import { playoffsOf, type Series } from './playoffsOf';
import { type Line, type Result, resultOf } from './resultOf';
import { type Standing, tableOf } from './tableOf';

export interface Span {
  sport: SportTypes;
  /** A year, as a number or as text, or "career". The current season without. */
  season?: string | number;
  /** The regular season without; `All` for the playoffs as well. */
  seasonType?: string;
}

const daysOfRanking: Partial<Record<string, number>> = {
  [RankingTypes.Tertiary]: 7,
  [RankingTypes.Secondary]: 30,
};

/** Everything across games: the archive's results, and those of the games that have ended since. */
export class Seasons {
  private readonly world: World;

  constructor(world: World) {
    this.world = world;
  }

  /** The current one first. */
  get years(): number[] {
    return this.world.schedule.archive.years;
  }

  /** What has no figures of a career gives those of the current season. */
  yearOf(season: Span['season'] = this.years[0]): number {
    const year = season === CareerSeasonKey ? this.years[0] : Number(season);
    if (!this.years.includes(year)) throw new Refusal(404, `There is no season ${season}`);
    return year;
  }

  /** Oldest first. */
  results({ sport, season, seasonType = SeasonTypes.RegularSeason }: Span): Result[] {
    const { schedule } = this.world;
    return (season === CareerSeasonKey ? this.years : [this.yearOf(season)])
      .flatMap((year) => {
        const played = schedule.archive.season(sport, year);
        const playoffs = seasonType === SeasonTypes.RegularSeason ? [] : played.playoffs();
        const since = year === this.years[0] ? schedule.endedSinceStart(sport) : [];
        return [...played.regular(), ...playoffs.flatMap(({ results }) => results), ...since.map(resultOf)];
      })
      .filter(({ game }) => seasonType === SeasonTypes.All || game.seasonType === seasonType)
      .sort((a, b) => a.game.dateTime.localeCompare(b.game.dateTime));
  }

  players(span: Span): Figures<Player> {
    return new Figures(this.results(span).flatMap(({ players }) => players));
  }

  /** With the games that are still running. */
  playersOn({ sport, day }: { sport: string; day?: string | null }): Figures<Player> {
    const matches = day ? this.world.schedule.matchesOn(sport, day, Date.now()) : [];
    return new Figures(matches.flatMap((match) => resultOf(match).players));
  }

  teams(span: Span): Figures<Team> {
    return new Figures(this.results(span).flatMap(({ teams }) => teams));
  }

  table({ sport, season }: Span): Standing[] {
    return tableOf(this.world.directory.teamsOf(sport), this.results({ sport, season }));
  }

  /** Before they begin: as they would be if the season ended today. */
  playoffs({ sport, season }: Span): Series[] {
    const begun = this.world.schedule.archive.season(sport, this.yearOf(season)).playoffs();
    return begun.length > 0 ? begun : playoffsOf(leagueOf(sport), this.table({ sport, season }));
  }

  /** The lines that count for one of the `RankingTypes`. The last days of a past season are those before its end. */
  rankedLines(entity: 'players' | 'teams', { sport, season }: Span, ranking: string): Figures<Player | Team> {
    const results = this.results({
      sport,
      season: ranking === RankingTypes.AllTime ? CareerSeasonKey : season,
    });
    const days = daysOfRanking[ranking];
    const lastDay = results.at(-1)?.game.day ?? sportsDayOf(Date.now());
    const after = days ? addDays(lastDay, -days) : '';
    return new Figures(results.flatMap((result): Line[] => (result.game.day > after ? result[entity] : [])));
  }

  /** The all-time place only once every season has been played: no page is to wait seconds for it. */
  rankingsOf(who: Player | Team, season?: Span['season']): EntityRankings {
    const entity = 'position' in who ? 'players' : 'teams';
    const placeIn = (ranking: RankingTypes) => {
      const sums = this.rankedLines(entity, { sport: who.sport, season }, ranking).ranking;
      return sums.findIndex((sum) => sum.who.id === who.id) + 1 || undefined;
    };
    const { archive } = this.world.schedule;
    const isAllPlayed = this.years.every((year) => archive.season(who.sport, year).isPlayed);
    return {
      tertiaryRanking: placeIn(RankingTypes.Tertiary),
      secondaryRanking: placeIn(RankingTypes.Secondary),
      primaryRanking: placeIn(RankingTypes.Primary),
      alltimeRanking: isAllPlayed ? placeIn(RankingTypes.AllTime) : undefined,
    };
  }
}
