import type { SportTypes } from '@/constants/SharedConstants';
import type { LeaderboardUserRecord } from './achievements';
import type { Day, Id, MediaSource, OpaqueRecord, OptionRecord, Timestamp } from './common';
import type {
  EmojiUsageRecord,
  GameRecord,
  PlayerBoxScoreRecord,
  PlayRecord,
  PostRecord,
  TeamBoxScoreRecord,
} from './content';
import type { PrizeRow } from './contests';
import type { MarketRecord } from './predictions';
import type { PlayerRecord, TeamRecord } from './stats';

/** Games are numbered within their sport. */
export interface GameKey {
  gameId: Id;
  sport: SportTypes;
}

/** A day with games. */
export interface GameDay {
  day: Day;
  dateTime?: Timestamp;
  week?: string;
  detail?: string;
  count: number;
  alignment?: string;
  /** Set on the two ends of the whole range. */
  pos?: 'first' | 'last';
}

export interface GameEventInfo {
  name: string;
  badgeAvatar?: MediaSource;
  benefitsDisplay: string;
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

export interface TournamentLeader {
  player?: PlayerRecord;
  playerId?: Id;
  playerBoxScoreId?: Id;
  priority?: number;
  position?: string;
  score?: string;
  currentPeriodScore?: string;
  thru?: string;
  teeTime?: Timestamp;
  nextRoundTeeTime?: Timestamp;
  value?: number;
  momentum?: number;
  isEmphasized?: boolean;
  commentCount?: number;
  hideViewInTracker?: boolean;
}

export interface GameStats {
  gameTeamComparison?: OpaqueRecord | null;
  gameBoxScore?: (OpaqueRecord & { teamBoxScores: TeamBoxScoreRecord[] }) | null;
  playerBoxScores: PlayerBoxScoreRecord[];
  stats?: OpaqueRecord;
  metadata?: OpaqueRecord | null;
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
