import type {
  ActivityEntities,
  BattleRoyaleUserEntryTypes,
  PlayerRatingContestTypes,
  SportTypes,
} from '@/constants/SharedConstants';
import type { Day, Id, Timestamp } from './common';
import type { PollRecord, PollResponseRecord } from './polls';
import type { PlayerRecord, TeamRecord } from './stats';
import type { UserRecord } from './users';

export interface LineupPlayer extends PlayerRecord {
  /** The rating so far. */
  value?: number | null;
  isExact?: boolean;
  multiplierDisplay?: string;
  multiplierBonus?: number;
  primaryDisplay?: string;
  playerBoxScoreId?: Id;
}

/** A drafted player as the server takes it; `order` counts from 0. */
export interface LineupItem {
  playerId: Id;
  order: number;
  sport: SportTypes;
  gameId?: Id;
}

export interface ContestRecord {
  id: Id;
  sport: SportTypes;
  day: Day;
  endDay?: Day;
  displayDay?: string;
  isFinalized?: boolean;
  postId?: Id | null;
  commentCount?: number;
  additionalInfo?: { lineupSize: number };
}

export interface ContestRankDisplay {
  scoreDisplay?: string;
  rankDisplay?: string;
  contestTypeDisplay?: string;
  iconName?: string;
  zibContestType?: string;
  isGuillotine?: boolean;
}

export interface ContestInfo {
  contest: ContestRecord;
  contestType?: PlayerRatingContestTypes;
  isLocked?: boolean;
  canEnter?: boolean;
  permissionMessage?: string;
  headerText?: string;
  headerDisplay?: string;
  streakDisplay?: string;
  showStatsButton?: boolean;
  commentCount?: number;
  /** Present while the contest changes live. */
  nonce?: string | null;
  userId?: Id;
  user?: UserRecord;
  /** Above the contest, in a list of several days. */
  displayDay?: string;
  rankDisplayInfos?: ContestRankDisplay[];
}

export interface ContestEntryInfo {
  info: ContestInfo;
  lineup: LineupPlayer[];
}

/** What the live channel tells of a contest. */
export interface ContestUpdate extends Pick<ContestInfo, 'nonce' | 'commentCount' | 'rankDisplayInfos'> {
  /** It has to be loaded again. */
  isRefresh?: boolean;
  /** It no longer applies. */
  isInvalid?: boolean;
  /** By sport and player id, as in "NBA_7". */
  valueMap?: Record<string, number>;
}

/** A pool that the user may put currency on beside the contest. */
export interface ZibContestPool {
  key: string;
  label: string;
  isEntered?: boolean;
  wager?: number | null;
  title?: string;
  subTitle?: string;
  description?: string;
  secondaryText?: string;
  wagerOptions: number[];
  wagerToWinningDisplay: Record<string, string>;
}

export interface ContestDraftInfo {
  titleText: string;
  descriptionText?: string;
  detailText?: string;
  lineupSize: number;
  defaultMultipliers: number[];
  sport: SportTypes;
  gameId?: Id;
  isEntered?: boolean;
  canClear?: boolean;
  zibContestPoolDetails?: { options: ZibContestPool[]; isLocked?: boolean };
}

export interface ContestEntry {
  id: Id;
  rank: number;
  pagedRank: number;
  score: number;
  user: UserRecord;
  additionalInfo: { lineup: LineupPlayer[] };
}

export interface DraftStatSection {
  label: string;
  players: {
    playerId: Id;
    sport: SportTypes;
    playerBoxScoreId?: Id;
    player: PlayerRecord;
    team?: TeamRecord;
    value: number;
    multiplierBonusDisplay?: string;
    displayStats: { label: string; value: string | number; isRating?: boolean }[];
  }[];
  maxInitPlayers: number;
}

export interface DraftStatsDisplay {
  title?: string;
  emptyStateText?: string;
  details?: string;
}

export interface PrizeRow {
  rankDisplay: string;
  prizeAmount: string | number;
}

export interface PayoutInfo {
  payoutInfoItems: PrizeRow[];
  descriptionText?: string;
  entryPayoutText?: string;
}

export interface PoolRecord {
  id: Id;
  polls: { poll: PollRecord; response: PollResponseRecord | null }[];
  isOpen?: boolean;
  maxEntryKarma: number;
  confirmationMessage?: string;
}

export interface PoolEntry {
  isSettled?: boolean;
}

export interface BracketRecord {
  id: Id;
  name: string;
  isLocked?: boolean;
  startsAt?: Timestamp;
  numEntries?: number;
  /** Teams, or else players. */
  entityType: ActivityEntities;
}

export type BracketEntity = TeamRecord & Partial<PlayerRecord>;

export interface BracketEntryInfo {
  winnerEntity?: BracketEntity;
  scoreInfos?: { label: string; value: string | number }[];
}

export interface BracketMatchupRecord {
  id: Id;
  roundSequence: number;
  preLabel?: string;
  /** The matchup that the winner goes on to, and those that the two sides come from. */
  parentMatchupId?: Id | null;
  awayChildMatchupId?: Id | null;
  homeChildMatchupId?: Id | null;
  awayEntityId: Id | null;
  awayEntity: BracketEntity | null;
  awayEntitySeed: number | null;
  awayEntityScore?: number | null;
  homeEntityId: Id | null;
  homeEntity: BracketEntity | null;
  homeEntitySeed: number | null;
  homeEntityScore?: number | null;
  winnerEntityId?: Id | null;
  userAwayEntity?: BracketEntity | null;
  userHomeEntity?: BracketEntity | null;
  userResultInfo?: { isWin: boolean };
  selectedEntity?: BracketEntity | null;
}

export interface BracketRoundRecord {
  round: number;
  label: string;
  description?: string;
  isReseeded?: boolean;
  matchups: BracketMatchupRecord[];
}

/** From a matchup to the entity picked to win it; null where the pick was taken back. */
export type BracketSelections = Record<string, Id | null>;

/** What an entry costs and may win. */
export interface BattleRoyaleTerms {
  zibPrizes?: PrizeRow[];
  zibEntry?: string;
  zibEntryHeader?: string | null;
  zibEntryDetails?: string | null;
}

export interface QuadEntrySection {
  /** "joinQuad" or "createQuad". */
  type: string;
  title?: string;
  subtitle?: string;
  buttonText?: string;
}

export interface BattleRoyaleEntryInfo {
  active: boolean;
  battleRoyaleId: Id;
  title?: string;
  zibEntryDisplay?: string;
  options?: { type: BattleRoyaleUserEntryTypes; label: string; icon: string; isEntered?: boolean }[];
  entryTypeInfoMap: {
    Default?: { modalProps: BattleRoyaleTerms & { header?: string; text?: string; confirmText?: string } };
    Custom?: { modalProps: BattleRoyaleTerms & { sections: QuadEntrySection[] } };
  };
  enteredCode?: string;
  enteredUserNamesInQuad?: { userName: string }[];
  disclaimer?: string;
}

/** The user's run of right daily polls, which may be cashed out. */
export interface PollStreakInfo {
  streakDisplay?: string;
  streakDetails?: string;
  cashoutButtonText?: string;
  isCashedOut?: boolean;
  cashoutAmount?: string | number;
}
