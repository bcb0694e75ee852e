import type { GameStatuses, SeasonTypes, SportTypes } from '@/constants/SharedConstants';
import type { CommentRecord } from './comments';
import type { Day, Id, MediaSource, Season, Timestamp } from './common';
import type { ContentDocument } from './documents';
import type {
  GameAdditionalInfo,
  GameEventInfo,
  GameMetadata,
  GameScorers,
  TournamentLeader,
} from './gameDetails';
import type { PlayAdditionalInfo, PlayExpandedInfo, PlayMetadata } from './playDetails';
import type { ScoreCardRecord } from './scoreCards';
import type { PlayerRecord, TagRecord, TeamRecord } from './stats';
import type { UserRecord } from './users';

export interface EmojiCountRecord {
  emojiId: string;
  count: number;
  /** When the emoji was first used on the item. */
  createdAt?: Timestamp;
}

/** One reaction of the signed-in user. */
export interface EmojiUsageRecord {
  emojiId: string;
  playId?: Id;
  postId?: Id;
  playerBoxScoreId?: Id;
  teamBoxScoreId?: Id;
  intelliSearchId?: Id;
  newsId?: Id;
}

/** What everything that can be commented on and reacted to has. */
export interface ContentRecord {
  commentCount?: number;
  /** The comment shown under the item in feeds. */
  topComment?: Partial<CommentRecord> | null;
  /** Most used first. */
  emojis?: readonly EmojiCountRecord[] | null;
}

/** A short line that the server adds to what it describes. */
export interface DisplayExtra {
  label: string;
  emojiId?: string;
  avatarSource?: MediaSource;
  isBadge?: boolean;
  isLoading?: boolean;
}

export interface GameDisplay {
  primary?: string | null;
  secondary?: string | null;
  tertiary?: string | null;
  isClutchTime?: boolean;
  auxDisplay?: string | null;
  textType?: string;
  awayScoreDisplay?: string | null;
  homeScoreDisplay?: string | null;
  awayBonusDisplay?: string | null;
  homeBonusDisplay?: string | null;
  awayAuxDisplay?: string | null;
  homeAuxDisplay?: string | null;
  isAwayLoss?: boolean;
  isHomeLoss?: boolean;
}

export interface GameContextInfo {
  /** Takes the place of the start time of a game that has not begun. */
  statusLabel?: string;
  balls?: number;
  strikes?: number;
  outs?: number;
  /** Player ids by base. */
  runners?: Record<string, Id>;
}

export interface GameHostRecord {
  id: Id;
  isActive?: boolean;
  isPending?: boolean;
  user?: UserRecord;
}

/** A notice that the server puts above a game's feed. */
export interface EphemeralInfoRecord {
  display: string;
  type?: string;
  color?: string;
  avatarSource?: MediaSource | null;
}

export interface GameRecord extends ContentRecord {
  id: Id;
  sport: SportTypes;
  status?: GameStatuses;
  season?: Season;
  seasonType?: SeasonTypes;
  /** The sports day, which ends some hours after midnight. */
  day?: Day;
  dateTime?: Timestamp;
  gameEndDateTime?: Timestamp | null;
  period?: number;
  timeRemainingMinutes?: number;
  timeRemainingSeconds?: number;

  homeTeamId?: Id | null;
  awayTeamId?: Id | null;
  homeTeamKey?: string;
  awayTeamKey?: string;
  homeTeam?: TeamRecord;
  awayTeam?: TeamRecord;
  homeTeamScore?: number | null;
  awayTeamScore?: number | null;
  homeTimeoutsLeft?: number | null;
  awayTimeoutsLeft?: number | null;
  numTimeoutsTotal?: number | null;
  possessionTeamId?: Id | null;
  /** The team with the ball is about to score. */
  urgentPossession?: boolean;
  pointSpread?: number | string | null;
  spreadTeamId?: Id | null;

  seriesLeader?: string | null;
  seriesWins?: number | null;
  seriesLosses?: number | null;
  seriesTotalGames?: number;

  display?: GameDisplay;
  context?: string | null;
  contextInfo?: GameContextInfo | null;
  /** The state of play as each sport draws it. */
  additionalInfo?: GameAdditionalInfo | null;
  scorers?: GameScorers | null;
  activeRun?: { home: number; away: number; timeElapsedDisplay?: string } | null;
  latestPlay?: PlayRecord | null;
  metadata?: GameMetadata | null;
  /** How much the game is worth watching. */
  value?: number | string | null;
  /** The lower, the further up the game is listed. */
  priority?: number;
  channel?: string | null;
  avatar?: MediaSource | null;
  tagInfos?: readonly TagRecord[];
  hosts?: readonly GameHostRecord[];

  activityCount?: number;
  impressionCount?: number;
  viewCount?: number;
  boosterCount?: number;
  onFieldAmount?: number;

  isEvent?: boolean;
  eventInfo?: GameEventInfo | null;
  isTournament?: boolean;
  tournamentLeaders?: TournamentLeader[] | null;
  hasLeaderboard?: boolean;
  isDataUnreliable?: boolean;
  hideBoxScore?: boolean;
  teamTabsDisabled?: boolean;
}

export interface PlayDisplay {
  clock?: { period?: string; time?: string | null; isClutchTime?: boolean };
  period?: string;
  periodTimingDisplay?: string;
  label?: string;
  detail?: string | null;
  extra?: DisplayExtra[];
  emojiId?: string | null;
  emojiShouldAnimate?: boolean;
  stackedAvatar?: boolean;
  avatarStackType?: string;
  positionDisplay?: string;
  isCustomExpanded?: boolean;
  showExpandedDisplay?: boolean;
  showShotGoal?: boolean;
  hideDisplayExtra?: boolean;
  hideScoreDisplay?: boolean;
  isEmphasized?: boolean;
  isOnFire?: boolean;
  isBlazing?: boolean;
  /** By player id: the player's line after the play, and the same in fantasy points. */
  defaultStats?: Record<Id, string>;
  fantasyPoints?: Record<Id, string>;
}

export interface PlayMetric {
  value: number | string;
  label?: string;
}

export interface PlayRecord extends ContentRecord {
  /** Its number in its game. */
  sequence?: number;
  id: Id;
  sport: SportTypes;
  gameId?: Id;
  season?: Season;
  seasonType?: SeasonTypes;
  day?: Day;
  type?: string | null;
  createdAt?: Timestamp;
  /** When the play reached the service, which is the time shown. */
  kivoCreatedAt?: Timestamp;
  updatedAt?: Timestamp;
  period?: number;
  timeRemainingMinutes?: number;
  timeRemainingSeconds?: number;
  /** The seconds with their tenths. */
  clockDecimal?: number | string | null;

  label?: string | null;
  /** The label in metric units, where they differ. */
  metricLabel?: string | null;
  calloutLabel?: string | null;
  smallContextDetail?: string | null;
  context?: string | null;
  detail?: string | null;
  /** How much the play did for its team; negative when it did harm. */
  value?: number | null;
  points?: number | null;
  avatarSource?: MediaSource | null;
  display?: PlayDisplay;
  additionalInfo?: PlayAdditionalInfo | null;
  /** What only the expanded play draws. */
  expandedInfo?: PlayExpandedInfo | null;
  metadata?: PlayMetadata | null;
  isCompact?: boolean | null;
  isBoosted?: boolean;
  visibleInGameFeed?: boolean;
  playGroupId?: Id;
  playGroupDetail?: string;
  playerBoxScoreId?: Id | null;
  fillPercentage?: number;
  primaryMetric?: PlayMetric;
  secondaryMetrics?: PlayMetric[];

  teamId?: Id | null;
  team?: TeamRecord | null;
  opponentTeamId?: Id | null;
  opponentTeam?: TeamRecord | null;
  homeTeamId?: Id;
  awayTeamId?: Id;
  homeTeam?: TeamRecord | null;
  awayTeam?: TeamRecord | null;
  homeTeamScore?: number | null;
  awayTeamScore?: number | null;
  primaryPlayerId?: Id | null;
  secondaryPlayerId?: Id | null;
  tertiaryPlayerId?: Id | null;
  primaryPlayer?: PlayerRecord | null;
  secondaryPlayer?: PlayerRecord | null;
  tertiaryPlayer?: PlayerRecord | null;
  quaternaryPlayer?: PlayerRecord | null;
  quinaryPlayer?: PlayerRecord | null;

  tags?: readonly Id[] | null;
  tagInfo?: readonly TagRecord[] | null;
  videoThumbnail?: string | null;
  videoKey?: string | null;
  videoUrl?: string | null;
  hasExternalMedia?: boolean;
  externalMedia?: { label: string; url: string }[] | null;
  cardCount?: number;
  impressionCount?: number;
}

export interface PostRecord extends ContentRecord {
  id: Id;
  /** Of a general post. */
  day?: Day;
  sport?: SportTypes;
  gameId?: Id;
  userId?: string;
  createdAt?: Timestamp;
  content?: ContentDocument | null;
  header?: string | null;
  avatarSource?: MediaSource | null;
  host?: UserRecord | null;
  impressionCount?: number;
}

/** A saved answer to a question asked in plain language. */
export interface IntelliSearchRecord extends ContentRecord {
  id: Id;
  sport?: SportTypes;
  query?: string;
  contents?: ContentDocument[];
  createdAt?: Timestamp;
  /** Who asked. */
  host?: UserRecord | null;
  impressionCount?: number;
}

/** One cell of a player's or team's line. */
export interface StatValueRecord {
  /** Unique within a line. */
  type: string;
  label: string;
  value?: number | string | null;
  displayValue?: string;
  secondaryValue?: string;
  /** Where two teams are compared: the stat's full name, and what sizes its bar in place of `value`. */
  displayLabel?: string;
  headToHeadValue?: number;
  size?: 'sm' | 'lg' | 'xl';
  /** Green above zero, red below. */
  colored?: boolean;
  /** Offense or defense; a value without one belongs to both. */
  category?: string;
  isPercentage?: boolean;
}

interface BoxScoreRecord extends ContentRecord {
  id: Id;
  sport: SportTypes;
  isScheduled?: boolean;
  season?: Season;
  seasonType?: SeasonTypes;
  day?: Day;
  gameId?: Id;
  dateTime?: Timestamp | null;
  startTime?: Timestamp | null;
  teamId?: Id;
  team?: TeamRecord;
  homeTeamId?: Id | null;
  awayTeamId?: Id | null;
  homeTeam?: TeamRecord;
  awayTeam?: TeamRecord;
  homeTeamScore?: number | null;
  awayTeamScore?: number | null;

  value?: number | null;
  label?: string | null;
  labelColor?: string | null;
  detail?: string | null;
  emojiId?: string | null;
  statValues?: readonly StatValueRecord[] | null;
  topStats?: StatValueRecord[] | null;
  /** Fantasy points by scoring system. */
  fantasyStats?: Record<string, unknown> | null;
  playTagInfos?: readonly TagRecord[];
  performanceTagInfos?: readonly TagRecord[];
  numBreakouts?: number;
  impressionCount?: number;
}

export interface BoxScoreDisplay {
  awayScoreDisplay?: string;
  homeScoreDisplay?: string;
  isOnFire?: boolean;
  isBlazing?: boolean;
}

/** One player's line in one game. */
export interface PlayerBoxScoreRecord extends BoxScoreRecord {
  playerId?: Id;
  player?: PlayerRecord;
  position?: string;
  positionDisplay?: string;
  status?: string;
  started?: boolean;
  didNotPlay?: boolean | null;
  injuryDisplay?: string | null;
  injuryStatus?: string;
  injuryBodyPart?: string;
  injuryNotes?: string;
  additionalLabel?: string | null;
  gameResultLabel?: string | null;
  valueColor?: string;
  awardEmoji?: string;
  display?: BoxScoreDisplay | null;
  hideScoreDisplay?: boolean;
  hideDisplayLabel?: boolean;
  advancedStatValues?: readonly StatValueRecord[] | null;
  bubbleRank?: number | null;
  cardCount?: number;
  breakoutPeriods?: number[];
  isTournament?: boolean;
  tournamentName?: string;
  /** Golf only. */
  scoreCard?: ScoreCardRecord | null;
}

export interface SoccerLineupPlayer extends PlayerRecord {
  /** A starter's spot, in per cent: `x` from the own goal line, `y` from the own right. 0 is no spot. */
  formationCoords?: { x?: number; y?: number } | null;
  subOnMinute?: string | null;
  subOffMinute?: string | null;
}

export interface LineupEmoji {
  emojiId: string;
  /** How many times it is shown. */
  value: number;
}

/** The starting players by place, who sat out at first, and emojis by player id. */
export interface SoccerLineup {
  lineup?: Record<string, SoccerLineupPlayer>;
  bench?: SoccerLineupPlayer[];
  lineupEmojis?: Record<Id, LineupEmoji[]>;
}

/** One team's line in one game. */
export interface TeamBoxScoreRecord extends BoxScoreRecord, SoccerLineup {
  recordLabel?: string | null;
  recordLabelColor?: string | null;
  display?: BoxScoreDisplay;
}

/** How many games are live, by sport. */
export type LiveGameInfo = Record<string, number>;

/** The play whose video is watched. */
export interface VideoSource {
  playId: Id;
  sport: SportTypes;
  gameId?: Id;
}
