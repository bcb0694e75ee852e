import type { SportTypes } from '@/constants/SharedConstants';
import type { LeaderboardUserRecord } from './achievements';
import type { Day, Id, MediaSource, OptionRecord, Timestamp } from './common';
import type {
  EmojiUsageRecord,
  GameRecord,
  PlayerBoxScoreRecord,
  PlayRecord,
  PostRecord,
  StatValueRecord,
  TeamBoxScoreRecord,
} from './content';
import type { PrizeRow } from './contests';
import type { GameEventInfo, TournamentLeader } from './gameDetails';
import type { MarketRecord } from './predictions';
import type { PlayerRecord, TeamRecord } from './stats';

/** Games are numbered within their sport. */
export interface GameKey {
  gameId: Id;
  sport: SportTypes;
}

export interface GameDay {
  day: Day;
  dateTime?: Timestamp;
  week?: string;
  /** The week as requests name it. */
  weekNum?: string;
  detail?: string;
  count: number;
  alignment?: string;
  /** Set on the two ends of the whole range. */
  pos?: 'first' | 'last';
}

export interface TeamSelectInfo {
  selectedTeamId: Id | null;
  awayCount: number;
  homeCount: number;
}

export interface GameFeed {
  game: GameRecord;
  eventInfo?: GameEventInfo | null;
  plays: PlayRecord[];
  emojiUsages: EmojiUsageRecord[];
  posts: PostRecord[];
  market?: MarketRecord | null;
  hasMarket?: boolean;
  liveActivityEnabled?: boolean;
  commentEmptyDisplay?: string;
  players?: PlayerRecord[];
  alertMessage?: string;
  numLatestPlays?: number;
  alwysShowValue?: number;
  upsellPacks?: boolean;
  messageChannelId?: Id;
  teamSelectorInfo?: TeamSelectInfo;
  ignoreGameData?: boolean;
  boxScoreCategoryTabs?: OptionRecord[];
  availableGameFeedViews?: OptionRecord[];
  defaultGameTab?: string;
}

/** One column of the line score. A period that is still to come has no scores. */
export interface PeriodScore {
  label: string;
  awayTeamScore?: number;
  homeTeamScore?: number;
}

export interface GameBoxScore {
  periods?: PeriodScore[];
  teamBoxScores?: TeamBoxScoreRecord[];
}

export interface ScoringRun {
  playGroupId: Id;
  displayTime: string;
  awayTeamScore?: { diff?: number } | null;
  homeTeamScore?: { diff?: number } | null;
}

export interface PlayerRun {
  playerId: Id;
  player?: PlayerRecord | null;
  run: string;
  /** When it was. */
  display?: string;
}

type HoleColumn = 'number' | 'par' | 'yards' | 'average' | 'rank' | 'scoreToPar';

/** How a course's holes have played. A row whose `number` is a text sums up others. */
export interface GolfHoles {
  headerLabel: string;
  sections: {
    title?: string;
    columnHeaders: string[];
    stats: (Partial<Record<HoleColumn, number | string>> & { playGroupId?: Id })[];
  }[];
}

/** Each chart or table shows only where its key is there. */
export interface GameFigures {
  /** How many players of a team are in play: they come first in its box score. */
  onFieldAmount?: number;
  teamBoxScoreDisabled?: boolean;
  inProgressBoxDisabled?: boolean;
  largestLead?: {
    awayLead: number | string;
    awayDisplay: string;
    homeLead: number | string;
    homeDisplay: string;
  };
  leadChanges?: number;
  runs?: ScoringRun[];
  awayPlayerRun?: PlayerRun | null;
  homePlayerRun?: PlayerRun | null;
  holes?: GolfHoles;
  momentum?: MomentumInfo;
  differential?: MomentumInfo;
}

export interface TeamStandings {
  additionalStats: { label: string; display: string }[];
  statValues: StatValueRecord[];
}

export interface GameTeamComparison {
  awayTeamStandings: TeamStandings;
  homeTeamStandings: TeamStandings;
  previousMeetings: GameRecord[];
}

export interface GameStatsMetadata {
  broadcasts?: { details: string; label: string }[];
  attributions?: MediaSource[];
  details?: { emojiId: string; label: string }[];
}

export interface GameStats {
  gameTeamComparison?: GameTeamComparison | null;
  gameBoxScore?: GameBoxScore | null;
  playerBoxScores: PlayerBoxScoreRecord[];
  stats?: GameFigures;
  metadata?: GameStatsMetadata | null;
  hasMorePlayerBoxScores?: boolean;
  leaderboard?: TournamentLeader[];
  cutLine?: { index: number; displayText: string } | null;
}

/** `x` runs from 0 to 1 across the chart; `y` from -1, the away team on top, to 1, the home team. */
export interface MomentumPoint {
  x: number;
  y: number;
}

/** The score at a place of a chart, from 0 to 1. */
export interface ScrubFrame {
  x: number | string;
  awayScore?: number | string | null;
  homeScore?: number | string | null;
}

export interface MomentumInfo {
  title?: string;
  height?: number;
  momentum?: MomentumPoint[];
  /** Those with `fullView` are left out of the condensed chart. */
  momentumEvents?: { x: number; teamId?: Id | null; emojiId: string; zIndex?: number; fullView?: boolean }[];
  /** Here `x` is a percentage. */
  momentumAxis?: { x: number; label?: string; renderVerticalAxis?: boolean }[];
  scrubFrames?: ScrubFrame[];
  hideXAxis?: boolean;
}

export interface GameMomentumInfo {
  game: GameRecord;
  momentumInfo: MomentumInfo;
}

export interface GameCompeteInfo {
  instructions?: string;
  learnMoreType?: string;
  zibPrizes?: PrizeRow[];
  zibDetail?: string;
  leaderboardMessage?: string;
  amount?: number;
  users: LeaderboardUserRecord[];
}

export interface GameLineupInfo {
  game: GameRecord;
  homeBoxScore: TeamBoxScoreRecord;
  awayBoxScore: TeamBoxScoreRecord;
  playerBoxScores: PlayerBoxScoreRecord[];
}

export interface GameSettings {
  checkInDisplay?: string;
  isCheckedIn?: boolean;
  isAlertsEnabled?: boolean;
  showNotificationsButton?: boolean;
  showCheckInButton?: boolean;
}

/** A game on which a member ranked among the first. */
export interface RankedGame {
  id?: Id;
  gameId: Id;
  sport: SportTypes;
  rank: number;
  label: string;
  awayTeam: TeamRecord;
  homeTeam: TeamRecord;
  addedAt: Timestamp;
  amount: number;
}

export interface GameDaysAnswer {
  games: GameRecord[];
  days: GameDay[];
  latestDay: Day;
}
