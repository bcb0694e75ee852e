/*
 * Describes the data behind karma leaderboards, ranking lists, and a sport's standings as a table
 * or a bracket. The types are erased on compiling, so nothing here checks what the server sends.
 * `StandingsInfo` carries the choices and says by season whether there is a bracket;
 * `TeamStanding` is a row of the table, and `StandingsBracketRecord` holds the bracket's entries
 * by round.
 */
import type { KarmaLeaderboardTypes, SportTypes } from '@/constants/SharedConstants';
import type { Id, OptionRecord, Season } from './common';
import type { GameRecord } from './content';
import type { EntityRankings, PlayerRecord, RankedEntry, TeamRecord } from './stats';

export interface LeaderboardCategory {
  season: Season;
  seasonDisplay: string;
  type: KarmaLeaderboardTypes;
  /** The latest first. */
  typeValues: Id[];
}

/** A team or player on a ranking: `value` is its place. */
export type RankingItem = (TeamRecord | PlayerRecord) & { value: number; rating?: number };

export interface RankingInfo {
  season: Season;
  seasons: { season: Season; label: string }[];
  tabs: OptionRecord[];
  /** The ranking that the server chose to answer with. */
  ranking?: string;
}

export type RankedPlayer = PlayerRecord & RankedEntry & { rankings?: EntityRankings };

export interface WorldRankingsInfo {
  label: string;
  emptyMessage: string;
}

export interface StandingsInfo {
  conferences?: OptionRecord[];
  defaultConference?: Id;
  defaultDivision?: string;
  showDivisions?: boolean;
  divisionConferenceMap?: Record<string, string[]>;
  seasons?: { season: Season; label: string }[];
  /**
   * Keyed by season. `conferences` is required even where `hasBracket` is false, so such a season
   * needs at least an empty list.
   */
  seasonToBracketInfo?: Record<string, { hasBracket: boolean; conference?: Id; conferences: Id[] }>;
  viewModeTabs?: OptionRecord[];
  defaultTab?: 'table' | 'bracket';
  playerRankings?: WorldRankingsInfo;
  notSupportedMessage?: string;
}

/**
 * `id` is taken out, so a row can't stand in for a `TeamRecord`: identify it by `teamId`, which is
 * required here.
 */
export interface TeamStanding extends Omit<TeamRecord, 'id'> {
  teamId: Id;
  name: string;
  /**
   * May be text, and two texts compare by character: "10" sorts before "9".
   */
  rank: string | number;
  isPrimary?: boolean;
  isSecondary?: boolean;
  symbol?: string;
  secondaryDetails?: { detail: string; label: string }[];
  details?: { detail: string; label: string }[];
  stats?: { label: string; value: string | number; size?: 'sm' | 'lg' | 'xl'; colored?: boolean }[];
}

export interface StandingsDetailInfo {
  title?: string;
  sections?: { title: string; body?: string; items?: string[] }[];
}

export interface StandingsBracketEntry {
  id: Id;
  position: number;
  /**
   * Links the entries into a tree by id, across the lists in `rounds`.
   */
  nextStandingsBracketEntryId?: Id;
  awayTeam?: TeamRecord;
  homeTeam?: TeamRecord;
  awayTeamRank?: string | number;
  homeTeamRank?: string | number;
  potentialTeams?: TeamRecord[];
  placeholderDisplay?: string;
  gameDatesDisplay?: string;
  scoreTitle?: string;
  gameDetails?: { game: GameRecord }[];
  additionalInfo?: { winningTeamId?: Id; aggregateAwayScore?: number; aggregateHomeScore?: number };
}

/** Keys are the rounds' numbers. */
export interface StandingsBracketRecord {
  sport: SportTypes;
  /**
   * Whole-number keys are enumerated in ascending order, however they were added: "1", "2", "10".
   */
  rounds: Record<string, StandingsBracketEntry[]>;
  roundLabels: Record<string, string>;
  defaultTab: string;
  regionTitles?: Record<string, Record<string, string>>;
}
