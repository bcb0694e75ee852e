import type {
  ActivityEntities,
  KarmaInteractionTypes,
  KarmaLeaderboardTypes,
  KarmaTypes,
  SportTypes,
} from '@/constants/SharedConstants';
import type { Id, Timestamp } from './common';
import type { PlayerRecord, TeamRecord } from './stats';
import type { UserRecord } from './users';

export interface BadgeRecord {
  id: Id;
  label: string;
  description?: string;
  avatar?: string;
  detail?: string | null;
  addedAt?: Timestamp;
  /** How many users hold it. */
  totalCount?: number;
  /** Its place among the user's favourites, from 1. */
  priority?: number;
}

export interface BadgeInfo {
  badge: BadgeRecord;
  /** Whose it is. */
  user: UserRecord;
}

export interface BadgeCategory {
  category: string;
  badges: BadgeRecord[];
}

export interface BrawlTrophyRecord {
  id: Id;
  /** From 1. */
  rank: number;
  sport: SportTypes;
  gameId: Id;
  awayTeam: TeamRecord;
  homeTeam: TeamRecord;
  label?: string;
}

export interface LeaderboardTrophyRecord {
  id: Id;
  type: KarmaLeaderboardTypes;
  /** Which period of the type, such as a week's number. */
  typeValue?: Id | null;
  /** From 1. */
  rank: number;
  sport: SportTypes;
  season: Id;
  seasonDisplay?: string;
}

export interface PlayerTrophyRecord {
  playerBoxScoreId: Id;
  /** From 0: gold, silver, bronze. */
  rank: number;
  value: number;
  sport: SportTypes;
  player: PlayerRecord;
  team: TeamRecord;
  addedAt?: Timestamp;
}

export interface PlayerTrophyCounts {
  /** Gold. */
  numPerfect: number;
  numSilver: number;
  numBronze: number;
}

export interface LeaderboardUserRecord extends UserRecord {
  rank: number;
  /** Asks for the page after this row. */
  pagedRank?: number;
  amount?: number;
  score?: number;
  secondaryStat?: number;
}

/** Where the signed-in user stands on a leaderboard. */
export interface LeaderboardInfo {
  description?: string;
  rank?: number | null;
  karma?: number;
  score?: number;
}

export interface LeaderboardPage {
  users: LeaderboardUserRecord[];
  info: LeaderboardInfo;
}

/** A page of a board that is asked for by `pagedRank`, with where the signed-in user stands. */
export interface RankedUsersPage {
  users: LeaderboardUserRecord[];
  userRank?: number | null;
  userAmount?: number;
  description?: string | null;
}

/** Something that changed a user's karma. */
export interface KarmaEventRecord {
  id: Id;
  type: KarmaTypes;
  interactionType?: KarmaInteractionTypes;
  amount: number;
  createdAt: Timestamp;
  additionalInfo?: {
    display?: string;
    emojiId?: string;
    entities?: KarmaEntityRecord[];
  };
}

export interface KarmaEntityRecord {
  entityType: ActivityEntities;
  entityId: Id;
  sport?: SportTypes;
  gameId?: Id;
  postId?: Id;
  commentId?: Id;
  groupId?: Id;
  amount: number;
  display?: string;
}

export interface KarmaStats {
  karma: number;
  karmaRank?: number;
  karmaDelta?: number;
  karmaDayRank?: number;
  karmaYesterdayDelta?: number;
  karmaYesterdayRank?: number;
  karmaWeekDelta?: number;
  karmaWeekRank?: number;
  karmaMonthDelta?: number;
  karmaMonthRank?: number;
}

/** How often a user watched the games of a team. */
export interface TeamViewsRecord {
  teamId: Id;
  team: TeamRecord;
  sport: SportTypes;
  numViews: number;
}

export interface GameViewsActiveInfo {
  viewsHeader: string;
  viewsDisplay: string;
  nextMilestoneDisplay?: string;
  streakHeader: string;
  streakInfoDisplays: { team: TeamRecord; display: string }[];
  emptyStreakDisplay?: string;
  additionalSections?: {
    header: string;
    items: { avatar?: string; value: string; label?: string }[];
    itemsInRow: number;
    emptyDisplay?: string;
  }[];
}

export interface WinLossRecord {
  wins: number;
  losses: number;
}

export interface TeamPollRecord extends WinLossRecord {
  teamId: Id;
  team: TeamRecord;
  sport: SportTypes;
}

export interface SeasonPollWins {
  season: Id;
  sport: SportTypes;
  seasonType: string;
  label: string;
  detail?: string;
  winsDisplay: string;
}

/** A day on which a user ranked among the first. */
export interface RankedDayRecord {
  id: Id;
  day: string;
  rank: number;
  label: string;
  amount: number;
}

export interface DraftStatsRecord {
  sport: SportTypes;
  season: Id;
  label: string;
  displayStats: { label: string; display: string; emojiId?: string; draftStatType?: string }[];
}
