import type { ActivityEntities, SeasonTypes, SportTypes, StatsModes } from '@/constants/SharedConstants';
import type { Day, Id, MediaSource, OptionRecord, Season, Timestamp } from './common';
import type { GameRecord, StatValueRecord } from './content';
import type { SocialLinks, UserRecord } from './users';

/** Places in the rankings of the last 7 days, the last 30 days, the season and of all time. */
export interface EntityRankings {
  tertiaryRanking?: number;
  secondaryRanking?: number;
  primaryRanking?: number;
  alltimeRanking?: number;
}

export interface EntityAdditionalInfo extends SocialLinks {
  details?: string[];
  charities?: SocialLinks[];
  fanPages?: SocialLinks[];
}

export interface TeamRecord {
  id: Id;
  /** Set instead of `id` where the record is a row about a team. */
  teamId?: Id;
  sport: SportTypes;
  name?: string;
  displayName?: string;
  shortName?: string;
  abbr?: string;
  key: string;
  avatar?: string | null;
  primaryColorKivo?: string;
  secondaryColorKivo?: string;
  /** A college team's place in the national ranking. */
  overallRank?: number;
  conference?: string;
  division?: string;
  season?: Season;
  seasonLabel?: string;
  detailDisplay?: string;
  passCount?: number;
  followCount?: number;
  rankings?: EntityRankings;
  isNotificationsEnabled?: boolean;
  additionalInfo?: EntityAdditionalInfo;
}

/** A line under a player's name. */
export interface PlayerDetail {
  text: string;
  bold?: boolean;
  color?: string;
  type?: string;
}

export interface PlayerRecord {
  id: Id;
  /** Set instead of `id` where the record is a row about a player. */
  playerId?: Id;
  sport: SportTypes;
  firstName?: string;
  lastName?: string;
  displayName?: string;
  /** On a pass, for a player without a picture. */
  abbreviation?: string;
  avatar?: string | null;
  backgroundColor?: string | null;
  teamId?: Id;
  team?: TeamRecord;
  internationalTeam?: TeamRecord;
  position?: string;
  jersey?: number;
  fantasyPosition?: string;
  hasInjuryInfo?: boolean;
  injuryStatus?: string;
  injuryBodyPart?: string;
  injuryNotes?: string;
  season?: Season;
  seasonLabel?: string;
  details?: PlayerDetail[];
  detailDisplay?: string;
  /** Season averages by the name of the stat's field. */
  seasonAverages?: Record<string, number>;
  gameId?: Id;
  /** The member's account that belongs to the player. */
  user?: UserRecord;
  passCount?: number;
  followCount?: number;
  rankings?: EntityRankings;
  isNotificationsEnabled?: boolean;
  showStatus?: boolean;
  birthDate?: string;
  birthCity?: string;
  birthState?: string;
  birthCountry?: string;
  /** In inches and pounds. */
  height?: number;
  weight?: number;
  college?: string;
  draftDisplay?: string;
  draftTeam?: TeamRecord;
  additionalInfo?: EntityAdditionalInfo & {
    teams?: TeamStint[];
  };
}

/** A team, with the years that a player spent there. */
export interface TeamStint extends TeamRecord {
  seasonStart: string;
  seasonEnd?: string;
}

/** An entry of a search's answer. */
export type PlayerSuggestion = Partial<PlayerRecord> & { id: Id; key: Id; name?: string };

export interface TagRecord {
  id: Id;
  sport: SportTypes;
  type?: string;
  hashTag: string;
  label?: string;
  name?: string;
  description?: string;
  icon?: string | null;
  imageSrc?: MediaSource | null;
  count?: number;
  subText?: string;
  isCrowdSourced?: boolean;
  hasBeenAdded?: boolean;
  hasAssociatedNotification?: boolean;
  isNotificationsEnabled?: boolean;
}

/** An entry of a search's answer; a heading has type "category" and no id. */
export type TagSuggestion = Partial<TagRecord> & { key?: Id };

/** What the signed-in user holds of a player or team. */
export interface UserPassInfo {
  hasPass: boolean;
}

export type SeasonOption = OptionRecord & {
  /** The whole career instead of one season. */
  isCareer?: boolean;
};

export interface SeasonRecord {
  season: Season;
  seasonType: SeasonTypes;
  label: string;
  isActive?: boolean;
}

export interface StatEntry {
  statType: string;
  rankStatType?: string;
  label: string;
  value: string | number;
  rank?: number;
  totalValue?: string | number;
  totalRank?: number;
  hideOnTotals?: boolean;
}

export interface AwardDisplay {
  key: string;
  label: string;
  icon: string;
  color?: string;
  count: number;
}

export interface SeasonStatsInfo {
  sport: SportTypes;
  season: Season;
  conference?: string;
  seasonLabel?: string;
  yearLabel?: string;
  games?: number;
  showSplits?: boolean;
}

export interface TeamStatsInfo extends SeasonStatsInfo {
  teamId: Id;
  categories: string[];
  stats: Record<string, StatEntry[]>;
  isStatsCompareDisabled?: boolean;
  isCalendarDisabled?: boolean;
}

export interface PlayerStatsInfo extends SeasonStatsInfo {
  playerId: Id;
  seasonType?: SeasonTypes;
  stats: StatEntry[];
  isCareer?: boolean;
  supportsTotalsToggle?: boolean;
  statsModeOptions?: { id?: StatsModes; value?: StatsModes; label: string }[];
  awardDisplays?: AwardDisplay[];
  hiddenAwardDisplays?: AwardDisplay[];
  hiddenAwardCount?: number;
  /** Parts of the season; what one carries replaces the fields around it. */
  buckets?: (Partial<PlayerStatsInfo> & { id: string; label: string })[];
}

export interface ConferenceStats<Info> {
  conference: string;
  statsInfo: Info;
}

export interface BarRecord {
  value: number;
  displayValue?: string;
  primaryLabel?: string;
  subLabel?: string;
  path?: string;
}

export interface BarPage {
  /** Names its tab where there are several pages. */
  title: string;
  data: BarRecord[];
  emptyLabel?: string;
}

export interface BarChartRecord {
  title: string;
  data: BarPage[];
}

/** The roster's categories, each also its own label, and the positions that belong to each. */
export interface RosterInfo {
  categories: string[];
  categoryToPositions: Record<string, string[]>;
}

export interface CompareStat {
  stat: string;
  label: string;
  value: string | number;
  rank?: number;
}

export interface ComparisonStat {
  stat: string;
  label: string;
  /** The side that leads. */
  isLeft?: boolean;
  isRight?: boolean;
}

/** A place on a list of players or teams; `pagedRank` asks for the next page. */
export interface RankedEntry {
  rank: number;
  pagedRank: number;
  value: string | number;
}

export interface StatOption {
  value: string;
  label: string;
  category?: string;
}

export interface StatLeaderOptions {
  seasons: SeasonRecord[];
  categories?: string[];
  statOptions: StatOption[];
  defaultStatType?: string;
  conferences?: string[];
  excludeAllTeams?: boolean;
  emptyMessage?: string;
}

export interface PlayerStatLeaderOptions extends StatLeaderOptions {
  teams: Pick<TeamRecord, 'id' | 'name'>[];
  positionOptions?: OptionRecord[];
  conferenceToTeams?: Record<string, Pick<TeamRecord, 'id' | 'name'>[]>;
}

export interface StretchOption {
  value: string;
  label: string;
  numGameOptions: { value: number; label: string }[];
}

export interface StretchStats {
  seasonDisplay?: string;
  totalStats?: StatValueRecord[];
  averageStats?: StatValueRecord[];
  firstSectionTitle?: string;
  secondSectionTitle?: string;
  disclaimer?: string;
  statEducationText?: string;
  /** Whose stats they are, where they stand in a document. */
  player?: PlayerRecord;
  team?: TeamRecord;
}

/** What a player or team has besides, in a list of the best. */
export interface StatLeader {
  /** From 1. */
  rank?: number | null;
  value?: number | string | null;
}

export interface StatDefinition {
  label: string;
  displayLabel?: string;
  description?: string;
  size?: 'sm' | 'lg' | 'xl';
  colored?: boolean;
}

export interface TrackedStat {
  id?: Id;
  /** The stat with its target: a group holds each key once. */
  key: string;
  label: string;
  subLabel?: string;
  avatarSource?: MediaSource | null;
  entityType?: ActivityEntities;
  entityId?: Id;
  /** The whole player or game, on a line that the editor has just made. */
  entity?: object;
  gameId?: Id;
  statType?: string;
  /** "over" or "under"; for a team, "homeCover" or "awayCover". */
  type: string;
  /** A spread is counted from the home team's side here, and from the picked team's in `displayValue`. */
  value?: number;
  displayValue?: string | number;
  valueLabel?: string;
  actualValue?: string;
  percentage?: number;
  team?: TeamRecord | null;
  isTeamSelection?: boolean;
  isMoneyline?: boolean;
  isLive?: boolean;
  isSatisfied?: boolean;
}

export interface StatTrackerGroupRecord {
  id: Id;
  userId: Id;
  sport: SportTypes;
  day: Day;
  dayDisplay?: string;
  notificationLabel?: string;
  notificationType?: string;
  createdAt: Timestamp;
  stats: TrackedStat[];
}

export interface StatTrackerDay {
  header?: string;
  description?: string;
  statTrackerGroups: StatTrackerGroupRecord[];
}

export interface StatTrackerGroupInfo {
  header: string;
  user: UserRecord;
  instructions?: string;
}

export interface TrackableStat {
  statType: string;
  label: string;
  valueLabel?: string;
  overLabel?: string;
  underLabel?: string;
  /** The season averages whose sum is a player's default value. */
  statFields?: string[];
  isTeamSelection?: boolean;
  isSpread?: boolean;
  isMoneyline?: boolean;
  entities: Record<
    string,
    {
      label?: string;
      min: number;
      max: number;
      increment?: number;
      defaultValue?: number;
      defaultValueField?: string;
    }
  >;
}

/** It also has the fields that the stats name as their `defaultValueField`. */
export type TrackableGame = GameRecord & {
  awayTeam: TeamRecord;
  homeTeam: TeamRecord;
  [field: string]: unknown;
};

export interface StatTrackerEditorInfo {
  defaultNotificationType: string;
  notificationTypes: (OptionRecord & { value: string })[];
  tabs: (OptionRecord & { value: ActivityEntities })[];
  stats: TrackableStat[];
  games?: TrackableGame[];
}

export interface SquadRecord {
  id: Id;
  name: string;
  sport: SportTypes;
  players: PlayerRecord[];
}

export interface AwardWinner extends PlayerRecord {
  season: Season;
  seasonLabel: string;
}
