/*
 * Gathers per-sport facts about players, teams and seasons: positions and their display order,
 * expected totals, and switches for stats, injuries and moves. All of it is frozen at load and
 * read by sport, with no order of calls. Switches come in two shapes: boolean tables can say false
 * or have no entry, while sets made with `setOf` only ever say true, so a plain truth test suits
 * both.
 */
import {
  BaseballPositions,
  BasketballPositions,
  HockeyPositions,
  NFLPositions,
  SoccerPositions,
  SportTypes,
} from '@/constants/SharedConstants';
import { type SportTable, setOf, type Table } from '@/constants/Table';

const { NBA, WNBA, NCAAM, NFL, NCAAF, NHL, MLB, NCAABB, FIFA, Soccer, UFC, Golf } = SportTypes;

/**
 * Golf has an empty record and can be looped over without a check, whereas UFC has no entry and
 * gives undefined.
 */
export const PositionsBySport: SportTable<Readonly<Record<string, string>>> = Object.freeze({
  [NBA]: BasketballPositions,
  [WNBA]: BasketballPositions,
  [NCAAM]: BasketballPositions,
  [NFL]: NFLPositions,
  [NCAAF]: NFLPositions,
  [NHL]: HockeyPositions,
  [MLB]: BaseballPositions,
  [NCAABB]: BaseballPositions,
  [FIFA]: SoccerPositions,
  [Soccer]: SoccerPositions,
  [Golf]: {},
});

const basketballPriority = Object.freeze({
  [BasketballPositions.G]: 1,
  [BasketballPositions.F]: 2,
  [BasketballPositions.C]: 3,
});

/**
 * Four ranks cover ten positions, so ties are normal. A position without a rank gives undefined,
 * which turns a subtracting comparator's result into NaN; sorting needs a fallback rank.
 */
const footballPriority = Object.freeze({
  [NFLPositions.QB]: 1,
  [NFLPositions.RB]: 2,
  [NFLPositions.WR]: 2,
  [NFLPositions.TE]: 2,
  [NFLPositions.K]: 3,
  [NFLPositions.P]: 3,
  [NFLPositions.OL]: 4,
  [NFLPositions.DL]: 4,
  [NFLPositions.LB]: 4,
  [NFLPositions.DB]: 4,
});

/** Lower ranks are shown first; positions of equal rank share a place. */
export const PositionDisplayPriority: SportTable<Table<number>> = Object.freeze({
  [NBA]: basketballPriority,
  [WNBA]: basketballPriority,
  [NFL]: footballPriority,
  [NCAAF]: footballPriority,
  [NHL]: Object.freeze({
    [HockeyPositions.G]: 1,
    [HockeyPositions.LW]: 2,
    [HockeyPositions.RW]: 2,
    [HockeyPositions.C]: 2,
    [HockeyPositions.D]: 2,
  }),
});

/**
 * Sports without an entry have no such restriction listed.
 */
export const SportToPositionOnlyPerformanceStats: SportTable<readonly string[]> = Object.freeze({
  [NHL]: Object.freeze([HockeyPositions.G]),
});

export const TotalTeamsPerSport: SportTable<number> = Object.freeze({
  [NBA]: 30,
  [WNBA]: 12,
  [NCAAM]: 100,
  [NFL]: 32,
  [NCAAF]: 100,
  [NHL]: 32,
  [MLB]: 30,
  [NCAABB]: 300,
  [FIFA]: 32,
  [Soccer]: 20,
  [UFC]: 100,
  [Golf]: 44,
});

/**
 * FIFA and UFC have no entry, so check before dividing by this number, or the result is NaN.
 */
export const TotalRegularSeasonGamesPerSport: SportTable<number> = Object.freeze({
  [NBA]: 82,
  [WNBA]: 40,
  [NCAAM]: 30,
  [NFL]: 17,
  [NCAAF]: 11,
  [NHL]: 82,
  [MLB]: 162,
  [NCAABB]: 56,
  [Soccer]: 38,
  [Golf]: 39,
});

/** One number for the sport, or one for each position that is counted. */
export const TotalPlayersBySportPosition: SportTable<number | Table<number>> = Object.freeze({
  [NBA]: 150,
  [WNBA]: 100,
  [NCAAM]: 150,
  [NFL]: Object.freeze({
    [NFLPositions.K]: 32,
    [NFLPositions.P]: 32,
    [NFLPositions.QB]: 100,
    [NFLPositions.WR]: 150,
    [NFLPositions.RB]: 150,
  }),
  [NCAAF]: Object.freeze({
    [NFLPositions.K]: 100,
    [NFLPositions.P]: 100,
    [NFLPositions.QB]: 100,
    [NFLPositions.WR]: 200,
    [NFLPositions.RB]: 200,
  }),
  [NHL]: 250,
  [MLB]: 250,
  [NCAABB]: 250,
  [FIFA]: 250,
  [Soccer]: 150,
  [UFC]: 100,
  [Golf]: 200,
});

/** Whether season stats are given per game, not as totals. */
export const PlayerSeasonStatsPerGame: SportTable<boolean> = Object.freeze({
  [NBA]: true,
  [WNBA]: true,
  [NCAAM]: true,
  [NFL]: true,
  [NCAAF]: true,
  [NHL]: false,
  [MLB]: false,
  [NCAABB]: false,
  [FIFA]: false,
  [Soccer]: true,
  [UFC]: false,
});

/** Sports whose season stats can be switched between per game and totals. */
export const PlayerSeasonStatsTotalsToggleSports: SportTable<true> = setOf(NBA, WNBA, NCAAM);

/**
 * Membership means no here: a listed sport lacks the feature.
 */
export const SportUnsupportedCareerAggregations: SportTable<true> = setOf(NCAAM, NCAAF);

/**
 * FIFA is switched off explicitly, while sports such as NCAAM have no entry; both are falsy, but a
 * strict comparison with false tells them apart.
 */
export const SportTypeToInjuriesEnabled: SportTable<boolean> = Object.freeze({
  [NBA]: true,
  [WNBA]: true,
  [NFL]: true,
  [NHL]: true,
  [MLB]: true,
  [FIFA]: false,
  [Soccer]: true,
});

export const SportTypeToMovesEnabled: SportTable<boolean> = Object.freeze({
  [NBA]: true,
  [WNBA]: false,
  [NCAAM]: false,
  [NFL]: true,
  [NCAAF]: false,
  [NHL]: true,
  [MLB]: true,
  [FIFA]: false,
});

/**
 * MLB is also true in `SportTypeToMovesEnabled`, which is a separate switch.
 */
export const SportTypeToAllMovesEnabled: SportTable<true> = setOf(MLB);

/** Sports whose list of players on the court is kept by hand. */
export const SportTypeToOnCourtManual: SportTable<true> = setOf(NBA, WNBA, NHL, MLB, NCAABB);

/**
 * Empty, so every lookup gives undefined and no sport has its reports disabled.
 */
export const SportTypeToInjuryReportsDisabled: SportTable<true> = Object.freeze({});
