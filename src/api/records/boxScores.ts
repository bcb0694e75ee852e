/*
 * Declares the shapes of box score answers for one player's or one team's game, along with the
 * figures shown beside them. Both page types extend one unexported base that holds the plays,
 * emoji usages and advanced stats, and each adds its own box score record. The smaller types nest
 * inside the pages or stand beside them, and `StatTotal` serves both the box score and the single
 * play. Everything here is erased at compile time, so a mismatched answer is not caught at
 * runtime.
 */
import type { PlayFeedViews, SportTypes } from '@/constants/SharedConstants';
import type { Id, OpaqueRecord, OptionRecord } from './common';
import type {
  EmojiUsageRecord,
  PlayerBoxScoreRecord,
  PlayRecord,
  StatValueRecord,
  TeamBoxScoreRecord,
} from './content';
import type { PerformanceContext, PlayerChartInfo } from './performanceCharts';
import type { ScoreCardRecord } from './scoreCards';
import type { BarPage, PlayerRecord } from './stats';

export interface ShotRecord {
  id: Id;
  teamId: Id;
  period: number;
  isMadeShot: boolean;
  isAssist?: boolean;
  x: number;
  y: number;
  value?: number;
  emojiId?: string;
}

/** How often a player's games went over and under a value, for one kind of game. */
export interface BoxScoreSplit {
  type: string;
  label: string;
  numGames: number;
  avg: number;
  /**
   * Nothing in the type ties the counts together: 10 games with 6 over and 3 under is a valid
   * value, so don't derive one count from the others.
   */
  timesOver: number;
  pctTimesOver: number;
  overLabel: string;
  timesUnder: number;
  pctTimesUnder: number;
  underLabel: string;
}

export interface PeriodStats {
  /**
   * An `Id` here but a plain number in `ShotRecord` and `PeriodRating`, so check the types before
   * matching periods across them.
   */
  period: Id;
  statValues?: readonly StatValueRecord[];
  /** Golf only. */
  scoreCard?: ScoreCardRecord;
}

export interface PerformanceRating {
  rating: number;
  averageRating?: number;
  averageRatingLabel?: string;
  sport: SportTypes;
}

export interface PeriodRating {
  period: number;
  primaryLabel: string;
  displayValue: string;
}

/** How a rating came about. The `value` of each play is its share. */
export interface ValueBreakdown {
  items?: PlayRecord[];
  info?: PerformanceRating | null;
  periodInfos?: PeriodRating[] | null;
}

/**
 * A field added here lands on both page types. `plays` and `emojiUsages` are required, so a page
 * without any must carry empty arrays.
 */
interface BoxScorePage {
  plays: PlayRecord[];
  emojiUsages: EmojiUsageRecord[];
  advancedStats?: BoxScoreAdvancedStats | null;
  performanceData?: BarPage[];
}

export interface StatTotal {
  /** The type of stat. */
  id: string;
  display: string;
  label?: string;
  rankDisplay?: string;
  /** Positive is up. */
  rankDelta?: number;
}

export interface BoxScoreAdvancedStats {
  isActive?: boolean;
  header?: string;
  /** Stands beside each of the two headings. */
  subHeader?: string;
  totals?: StatTotal[];
  detailsHeader?: string;
  details?: { display: string; emojiId?: string }[];
  zibEarnings?: number;
  earningsConfirmed?: boolean;
}

/** One of a player's figures, by the other player who had a part in it. */
export interface StatBreakdown {
  title?: string;
  secondaryTitle?: string;
  content: {
    /**
     * The intersection allows a `teamId` here without changing `PlayerRecord` for its other users.
     */
    player: PlayerRecord & { teamId?: Id };
    primaryValue: string | number;
    secondaryValue?: string | number;
  }[];
  maxInitRows?: number;
  playType?: string;
}

export interface PlayerBoxScorePage extends BoxScorePage {
  playerBoxScore: PlayerBoxScoreRecord;
  additionalInfo?: PlayerChartInfo | null;
  shots?: ShotRecord[];
  upsellPacks?: boolean;
  pulse?: string | null;
  breakouts?: PeriodStats[];
  defaultBreakout?: PeriodStats | null;
  scoreCardDefaultBreakout?: PeriodStats | null;
  maxDisplayTags?: number;
  statEducationText?: string;
  advancedStatsTitle?: string;
  entityCommentFiltersEnabled?: boolean;
  explorePlaysView?: PlayFeedViews;
  topPlaysLabel?: string;
  recentInfo?: { label: string; plays: PlayRecord[] } | null;
}

export interface TeamBoxScorePage extends BoxScorePage {
  teamBoxScore: TeamBoxScoreRecord;
  hasLeaderboard?: boolean;
  userStatline?: OpaqueRecord | null;
  additionalInfo?: OpaqueRecord | null;
  performanceContext?: PerformanceContext | null;
  userPassInfo?: OpaqueRecord | null;
  categoryTabs?: OptionRecord[];
}

export interface PlayAdvancedStats {
  isActive?: boolean;
  header?: string;
  /**
   * `totals` may be null as well as absent, unlike in `BoxScoreAdvancedStats`, so a check for
   * undefined alone is not enough.
   */
  players?: { player: PlayerRecord; totals?: StatTotal[] | null }[];
}
