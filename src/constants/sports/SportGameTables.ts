import { SportFeatures, SportTypes } from '@/constants/SharedConstants';
import { type SportTable, setOf, type Table } from '@/constants/Table';

const {
  NBA,
  WNBA,
  NCAAM,
  NFL,
  NCAAF,
  NHL,
  MLB,
  NCAABB,
  FIFA,
  Soccer,
  UFC,
  Golf,
  Basketball,
  Football,
  Hockey,
  Baseball,
  MMA,
} = SportTypes;

/** The family of a league. A sport without an entry is its own family. */
export const SportTransform: SportTable<SportTypes> = Object.freeze({
  [NBA]: Basketball,
  [NCAAM]: Basketball,
  [WNBA]: Basketball,
  [NHL]: Hockey,
  [MLB]: Baseball,
  [NCAABB]: Baseball,
  [FIFA]: Soccer,
  [UFC]: MMA,
  [NFL]: Football,
  [NCAAF]: Football,
  [Soccer]: Soccer,
});

export const TournamentSports: SportTable<true> = setOf(Golf);

/** Sports whose events belong to no season. */
export const SeasonAgnosticSports: SportTable<true> = setOf(UFC);

export const QuarterBasketballSports: SportTable<true> = setOf(NBA, WNBA);
export const HalfBasketballSports: SportTable<true> = setOf(NCAAM);

const { Squads, StatTracking, SeasonStats, PlayerFeatures, TeamFeatures } = SportFeatures;

/** The features of a sport as bits; a sport without an entry has them all. */
export const SportFeatureMap: SportTable<number> = Object.freeze({
  [UFC]: 0,
  [Golf]: PlayerFeatures | SeasonStats,
  [Soccer]: Squads | PlayerFeatures | TeamFeatures,
  [WNBA]: Squads | StatTracking | SeasonStats | PlayerFeatures | TeamFeatures,
  [MLB]: Squads | StatTracking | SeasonStats | PlayerFeatures | TeamFeatures,
  [NCAABB]: Squads | StatTracking | PlayerFeatures | TeamFeatures,
});

export const PlayerRankingsSports: SportTable<{ readonly label: string; readonly emptyMessage: string }> =
  Object.freeze({
    [Golf]: { label: 'World Golf Rankings', emptyMessage: 'World Golf Rankings unavailable.' },
  });

/** Quarters, halves, periods, innings or rounds; what is played beyond them is overtime. */
export const RegulationPeriodsBySport: SportTable<number> = Object.freeze({
  [NBA]: 4,
  [WNBA]: 4,
  [NCAAM]: 2,
  [NFL]: 4,
  [NCAAF]: 4,
  [NHL]: 3,
  [MLB]: 9,
  [NCAABB]: 9,
  [FIFA]: 2,
  [Soccer]: 2,
  [UFC]: 3,
  [Golf]: 4,
});

export const HalftimeSportTypes: SportTable<boolean> = Object.freeze({
  [NBA]: true,
  [WNBA]: true,
  [NCAAM]: true,
  [NFL]: true,
  [NCAAF]: true,
  [NHL]: false,
  [MLB]: false,
  [NCAABB]: false,
  [FIFA]: true,
  [Soccer]: true,
  [Golf]: false,
});

/** Length of the break, also of sports whose break is no halftime. */
export const SportToHalftimeLengthMinutes: SportTable<number> = Object.freeze({
  [NBA]: 15,
  [WNBA]: 15,
  [NCAAM]: 20,
  [NFL]: 12,
  [NCAAF]: 20,
  [NHL]: 18,
  [MLB]: 3,
  [NCAABB]: 3,
  [FIFA]: 15,
  [Soccer]: 15,
  [Golf]: 0,
});

export const IncludeLineupsBySport: SportTable<boolean> = Object.freeze({
  [NBA]: true,
  [WNBA]: true,
  [NCAAM]: true,
  [NFL]: false,
  [NCAAF]: false,
  [NHL]: false,
  [MLB]: true,
  [FIFA]: false,
  [Soccer]: false,
  [UFC]: false,
  [Golf]: false,
});

/** Sports whose games cannot end in a draw. */
export const SportHasWinnerRequired: SportTable<true> = setOf(NBA, WNBA, NCAAM, NCAAF, NHL, MLB, NCAABB, UFC);

export const SportToEndPeriodNotificationEnabled: SportTable<boolean> = Object.freeze({
  [NBA]: true,
  [WNBA]: true,
  [NCAAM]: true,
  [NFL]: true,
  [NCAAF]: true,
  [NHL]: true,
  [MLB]: false,
  [NCAABB]: false,
  [FIFA]: false,
  [Soccer]: false,
  [Golf]: true,
});

/** How far ahead games are set up. */
export const SportToSetupAdvanceInterval: SportTable<string> = Object.freeze({
  [NBA]: '2 days',
  [WNBA]: '2 days',
  [NCAAM]: '2 days',
  [NFL]: '5 days',
  [NCAAF]: '2 days',
  [NHL]: '2 days',
  [MLB]: '2 days',
  [NCAABB]: '2 days',
  [FIFA]: '2 days',
  [Soccer]: '3 days',
  [UFC]: '5 days',
  [Golf]: '8 days',
});

/** What the start of a game is called. */
export const SportStartTagline: SportTable<string> = Object.freeze({
  [NBA]: 'tip-off 🏀',
  [WNBA]: 'tip-off 🏀',
  [NCAAM]: 'tip-off 🏀',
  [NFL]: 'kick-off 🏈',
  [NCAAF]: 'kick-off 🏈',
  [NHL]: 'puck-drop 🏒',
  [MLB]: 'first-pitch ⚾️',
  [NCAABB]: 'first-pitch ⚾️',
  [FIFA]: 'kick-off ⚽️',
  [Soccer]: 'kick-off ⚽️',
  [UFC]: 'glove-touch 🥊',
  [Golf]: 'tee-off 🏌️',
});

export interface GameFeatures {
  /** Timeouts of each team. */
  readonly numTimeoutsTotal?: number | null;
  /** Players of a side on the field at once; in golf, the size of the field. */
  readonly onFieldAmount?: number | null;
  /** The players now on the field are not shown while the game runs. */
  readonly inProgressBoxDisabled?: boolean;
  readonly teamTabsDisabled?: boolean;
  readonly hideBoxScore?: boolean;
  /** Box scores cover the whole field of the event. */
  readonly hasGlobalBoxScores?: boolean;
  readonly teamBoxScoreDisabled?: boolean;
  readonly hasLeaderboard?: boolean;
}

export const SportToGameFeatures: SportTable<GameFeatures> = Object.freeze({
  [NBA]: { numTimeoutsTotal: 7, onFieldAmount: 5 },
  [WNBA]: { numTimeoutsTotal: 5, onFieldAmount: 5 },
  [NFL]: { numTimeoutsTotal: 3, onFieldAmount: null },
  [NCAAF]: { numTimeoutsTotal: null, onFieldAmount: null },
  [NHL]: { numTimeoutsTotal: null, onFieldAmount: null, inProgressBoxDisabled: true },
  [NCAAM]: { numTimeoutsTotal: null, onFieldAmount: 5, inProgressBoxDisabled: true },
  [MLB]: { numTimeoutsTotal: null, onFieldAmount: 9, inProgressBoxDisabled: true },
  [NCAABB]: { numTimeoutsTotal: null, onFieldAmount: 9, inProgressBoxDisabled: true },
  [FIFA]: { numTimeoutsTotal: null, onFieldAmount: 11, inProgressBoxDisabled: true },
  [Soccer]: { numTimeoutsTotal: null, onFieldAmount: 11, inProgressBoxDisabled: true },
  [UFC]: { teamTabsDisabled: true, hideBoxScore: true },
  [Golf]: {
    onFieldAmount: 300,
    teamTabsDisabled: true,
    hideBoxScore: true,
    hasGlobalBoxScores: true,
    teamBoxScoreDisabled: true,
    hasLeaderboard: true,
  },
});

export const SportToHideScoreDisplay: SportTable<true> = setOf(Golf);
export const SportToFetchPersistedMetadata: SportTable<true> = setOf(Golf, Soccer);

/** Sports whose player polls leave out the option "no one". */
export const SportToExcludeNoOnePollOption: SportTable<true> = setOf(Golf);

export const RyderCupGameIds: SportTable<Table<true>> = Object.freeze({
  [Golf]: { 12023510: true, 12025410: true },
});

// Sports whose games or players carry the id of an outside data provider.
export const SportToGameSportRadarIdEnabled: SportTable<true> = setOf(WNBA, NBA, Soccer);
export const SportToPlayerSportRadarIdEnabled: SportTable<true> = setOf(WNBA, Soccer);
export const SportToGameStatsPerformIdEnabled: SportTable<true> = setOf(Soccer);
export const SportToPlayerStatsPerformIdEnabled: SportTable<true> = setOf(Soccer);
export const SportToGamePGATourIdEnabled: SportTable<true> = setOf(Golf);
