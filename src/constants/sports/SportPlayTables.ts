/*
 * Sorts each sport's play types into the groups that feeds and highlights need: all types, primary
 * ones, top ones, and those always visible, along with how many plays to list and what counts as a
 * longest play. Leagues of one family mostly point to the same frozen list or set, so an edit to a
 * shared constant changes all of them at once. Lists keep their order, while sets are records
 * meant for lookup by play type. `SportConstants` spreads these exports together with those of its
 * sibling modules, so a name used twice would be silently overwritten by the later spread.
 */
import {
  BaseballPlayTypes,
  BasketballPlayTypes,
  GolfPlayTypes,
  HockeyPlayTypes,
  MMAPlayTypes,
  NFLPlayTypes,
  SoccerPlayTypes,
  SportTypes,
} from '@/constants/SharedConstants';
import { type SportTable, setOf, type Table } from '@/constants/Table';

/**
 * `Basketball` and `Hockey` stand for whole families; the primary and top tables have entries for
 * them beside their leagues, so a lookup by either value works there.
 */
const { NBA, WNBA, NCAAM, NFL, NCAAF, NHL, MLB, NCAABB, FIFA, Soccer, UFC, Golf, Basketball, Hockey } =
  SportTypes;

/**
 * The values are whole enumerations, not lists, so they have to be passed through `Object.values`
 * to be looped over.
 */
export const SportToPlayTypes: SportTable<Readonly<Record<string, string>>> = Object.freeze({
  [NFL]: NFLPlayTypes,
  [NCAAF]: NFLPlayTypes,
  [NBA]: BasketballPlayTypes,
  [NCAAM]: BasketballPlayTypes,
  [WNBA]: BasketballPlayTypes,
  [NHL]: HockeyPlayTypes,
  [MLB]: BaseballPlayTypes,
  [NCAABB]: BaseballPlayTypes,
  [Soccer]: SoccerPlayTypes,
  [Golf]: GolfPlayTypes,
  [UFC]: MMAPlayTypes,
});

const primaryBasketball = Object.freeze([
  BasketballPlayTypes.FieldGoalMade,
  BasketballPlayTypes.Block,
  BasketballPlayTypes.Steal,
  BasketballPlayTypes.Rebound,
]);
/**
 * `BlockedKick` is the one type here that `topFootball` leaves out.
 */
const primaryFootball = Object.freeze([
  NFLPlayTypes.Touchdown,
  NFLPlayTypes.Rush,
  NFLPlayTypes.PassCompleted,
  NFLPlayTypes.PassIntercepted,
  NFLPlayTypes.Fumble,
  NFLPlayTypes.Safety,
  NFLPlayTypes.Sack,
  NFLPlayTypes.FieldGoal,
  NFLPlayTypes.BlockedKick,
]);
const primaryHockey = Object.freeze([
  HockeyPlayTypes.Goal,
  HockeyPlayTypes.ShotOnGoal,
  HockeyPlayTypes.BlockedShot,
  HockeyPlayTypes.Hit,
  HockeyPlayTypes.Fight,
]);
/**
 * Only the general type is primary in baseball; the kinds of hit appear in `topBaseball` instead.
 */
const primaryBaseball = Object.freeze([BaseballPlayTypes.General]);
const primarySoccer = Object.freeze([
  SoccerPlayTypes.Goal,
  SoccerPlayTypes.ShotOnGoal,
  SoccerPlayTypes.Corner,
]);

export const SportToPrimaryPlayTypes: SportTable<readonly string[]> = Object.freeze({
  [Basketball]: primaryBasketball,
  [NBA]: primaryBasketball,
  [WNBA]: primaryBasketball,
  [NCAAM]: primaryBasketball,
  [NFL]: primaryFootball,
  [NCAAF]: primaryFootball,
  [Hockey]: primaryHockey,
  [NHL]: primaryHockey,
  [MLB]: primaryBaseball,
  [NCAABB]: primaryBaseball,
  [FIFA]: primarySoccer,
  [Soccer]: primarySoccer,
  [Golf]: Object.freeze([
    GolfPlayTypes.Hole,
    GolfPlayTypes.Albatross,
    GolfPlayTypes.Eagle,
    GolfPlayTypes.Birdie,
    GolfPlayTypes.Par,
    GolfPlayTypes.Bogey,
    GolfPlayTypes.DoubleBogey,
    GolfPlayTypes.TripleBogey,
    GolfPlayTypes.QuadBogeyPlus,
  ]),
});

/**
 * A narrower pick than `primaryBasketball`: steals and rebounds are primary but never top plays.
 */
const topBasketball = Object.freeze([BasketballPlayTypes.FieldGoalMade, BasketballPlayTypes.Block]);
const topFootball = Object.freeze([
  NFLPlayTypes.Touchdown,
  NFLPlayTypes.FieldGoal,
  NFLPlayTypes.PassCompleted,
  NFLPlayTypes.Rush,
  NFLPlayTypes.PassIntercepted,
  NFLPlayTypes.Fumble,
  NFLPlayTypes.Sack,
  NFLPlayTypes.Safety,
]);
/**
 * The same five types as `primaryHockey` in a different order, so merging the two constants would
 * change the order for one of the tables.
 */
const topHockey = Object.freeze([
  HockeyPlayTypes.Goal,
  HockeyPlayTypes.ShotOnGoal,
  HockeyPlayTypes.Fight,
  HockeyPlayTypes.Hit,
  HockeyPlayTypes.BlockedShot,
]);
const topBaseball = Object.freeze([
  BaseballPlayTypes.HomeRun,
  BaseballPlayTypes.Double,
  BaseballPlayTypes.Triple,
  BaseballPlayTypes.Single,
]);
const topSoccer = Object.freeze([SoccerPlayTypes.Goal]);

export const SportToTopPlayTypes: SportTable<readonly string[]> = Object.freeze({
  [Basketball]: topBasketball,
  [NBA]: topBasketball,
  [WNBA]: topBasketball,
  [NCAAM]: topBasketball,
  [NFL]: topFootball,
  [NCAAF]: topFootball,
  [Hockey]: topHockey,
  [NHL]: topHockey,
  [MLB]: topBaseball,
  [NCAABB]: topBaseball,
  [FIFA]: topSoccer,
  [Soccer]: topSoccer,
  [Golf]: Object.freeze([GolfPlayTypes.Albatross, GolfPlayTypes.Eagle, GolfPlayTypes.Birdie]),
});

/**
 * How many top plays to take for a sport. UFC has no entry and so gives undefined, although it
 * does have a number in `SportNumLatestGameFeedPlays`.
 */
export const SportNumTopPlays: SportTable<number> = Object.freeze({
  [NBA]: 15,
  [WNBA]: 15,
  [NCAAM]: 15,
  [NFL]: 10,
  [NCAAF]: 10,
  [NHL]: 1,
  [MLB]: 3,
  [NCAABB]: 3,
  [FIFA]: 5,
  [Soccer]: 5,
  [Golf]: 5,
});

export const SportNumLatestGameFeedPlays: SportTable<number> = Object.freeze({
  [NBA]: 5,
  [WNBA]: 5,
  [NCAAM]: 5,
  [NFL]: 5,
  [NCAAF]: 5,
  [NHL]: 3,
  [MLB]: 5,
  [NCAABB]: 5,
  [FIFA]: 5,
  [Soccer]: 5,
  [UFC]: 5,
  [Golf]: 5,
});

/**
 * `setOf` turns the values into keys, so testing a play is a lookup by its type: true if it is a
 * member, undefined if not.
 */
const visibleBasketball = setOf(BasketballPlayTypes.Period, BasketballPlayTypes.General);
/**
 * Not simply the primary types: rushes, completed passes and sacks are missing, while periods,
 * two-point conversions and general plays are added.
 */
const visibleFootball = setOf(
  NFLPlayTypes.Period,
  NFLPlayTypes.Touchdown,
  NFLPlayTypes.FieldGoal,
  NFLPlayTypes.PassIntercepted,
  NFLPlayTypes.TwoPointConversion,
  NFLPlayTypes.Fumble,
  NFLPlayTypes.Safety,
  NFLPlayTypes.General,
);
/**
 * Singles and doubles can be top plays, yet they are not forced into the feed.
 */
const visibleBaseball = setOf(BaseballPlayTypes.Triple, BaseballPlayTypes.HomeRun);

/** Play types that show in a feed whatever its filters. */
export const AlwaysVisiblePlayTypes: SportTable<Table<true>> = Object.freeze({
  [NBA]: visibleBasketball,
  [WNBA]: visibleBasketball,
  [NCAAM]: visibleBasketball,
  [NHL]: setOf(
    HockeyPlayTypes.Period,
    HockeyPlayTypes.Goal,
    HockeyPlayTypes.ShootoutGoal,
    HockeyPlayTypes.ShootoutMissedShot,
    HockeyPlayTypes.ShootoutShotOnGoal,
    HockeyPlayTypes.Penalty,
    HockeyPlayTypes.Fight,
  ),
  [NFL]: visibleFootball,
  [NCAAF]: visibleFootball,
  [MLB]: visibleBaseball,
  [NCAABB]: visibleBaseball,
  [FIFA]: setOf(
    SoccerPlayTypes.Period,
    SoccerPlayTypes.RedCard,
    SoccerPlayTypes.ShootoutGoal,
    SoccerPlayTypes.PenaltyMissed,
    SoccerPlayTypes.Goal,
    SoccerPlayTypes.VAR,
  ),
  [Soccer]: setOf(
    SoccerPlayTypes.Period,
    SoccerPlayTypes.ShootoutGoal,
    SoccerPlayTypes.ShootoutAttSaved,
    SoccerPlayTypes.ShootoutAttMissed,
    SoccerPlayTypes.PenaltyMissed,
    SoccerPlayTypes.Goal,
    SoccerPlayTypes.VAR,
  ),
  [UFC]: setOf(MMAPlayTypes.Round),
  [Golf]: setOf(GolfPlayTypes.Albatross),
});

/**
 * Keyed by type, then by subtype. A technical foul is not in `visibleBasketball`, so it is always
 * visible only when its subtype is `Ejection`. The lookup may stop at any level, so each step
 * needs optional chaining.
 */
const visibleBasketballSubtypes = Object.freeze({
  [BasketballPlayTypes.TechnicalFoul]: setOf(BasketballPlayTypes.Ejection),
});

/** Subtypes that make a play of an otherwise ordinary type always visible. */
export const AlwaysVisiblePlaySubtypes: SportTable<Table<Table<true>>> = Object.freeze({
  [NBA]: visibleBasketballSubtypes,
  [WNBA]: visibleBasketballSubtypes,
});

export interface TopMetricPlaysConfig {
  /** The measured quantity. */
  readonly metric: string;
  /** The least value that counts, in the unit of the sport. */
  readonly minValue: number;
  /**
   * Types from the sport's own enumeration; a long play of another type is not meant to be listed.
   */
  readonly playTypes: readonly string[];
  readonly headerDisplay: string;
  /**
   * Repeats `minValue` as text, such as 25 and '(min 25-yd)'. Nothing derives one from the other,
   * so change them together.
   */
  readonly disclaimer: string;
}

/**
 * One object serves both NFL and NCAAF, so a different limit for either needs a config of its own.
 */
const longestFootballPlays: TopMetricPlaysConfig = {
  metric: 'distance',
  minValue: 25,
  playTypes: [NFLPlayTypes.Touchdown, NFLPlayTypes.PassCompleted, NFLPlayTypes.Rush],
  headerDisplay: 'Longest plays',
  disclaimer: '(min 25-yd)',
};

/** Set-up of the list of a sport's longest plays. */
export const SportToTopMetricPlaysConfig: SportTable<TopMetricPlaysConfig> = Object.freeze({
  [MLB]: {
    metric: 'distance',
    minValue: 310,
    playTypes: [BaseballPlayTypes.HomeRun],
    headerDisplay: 'Longest homers',
    disclaimer: "(min 310')",
  },
  [NFL]: longestFootballPlays,
  [NCAAF]: longestFootballPlays,
});
