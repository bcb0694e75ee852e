import type { ActivityEntities, MediaCategories, SportTypes } from '@/constants/SharedConstants';
import type { Day, Id, MediaSource, Timestamp } from './common';
import type { PlayerRecord, TeamRecord } from './stats';

export interface PollOptionRecord {
  id: Id;
  label: string;
  /** How many picked it. */
  count: number;
  priority?: number;
  imageCategory?: MediaCategories;
  imageKey?: string;
  additionalInfo?: { imagePath?: MediaSource | null } | null;
  odds?: number | string;
  multiplier?: number;
  isLocked?: boolean;
  /** Of an option that a search has found, as are `details`. */
  avatarSource?: MediaSource | null;
  details?: PlayerRecord['details'];
}

/** What a user picked. */
export interface PollResponseRecord {
  pollOptionId: Id;
  wager?: number | null;
  label?: string | null;
  avatarSource?: MediaSource | null;
}

/** A card that the signed-in user has put on a pick. */
export interface AppliedPassRecord {
  pollId: Id;
  userPassId: Id;
}

/** Of a poll whose answers are searched for: what they are, and what narrows them down. */
export interface PollSearchInfo {
  entityType?: ActivityEntities;
  gameId?: Id;
  teamId?: Id;
  position?: string | null;
  /** Less popular picks earn more karma. */
  karmaIncrement?: boolean;
  detail?: string;
}

export interface PollRecord {
  id: Id;
  sport?: SportTypes;
  day?: Day;
  options: PollOptionRecord[];
  /** No picks are taken after this. */
  locksAt?: Timestamp | null;
  response?: PollResponseRecord | null;
  appliedPassInfos?: readonly AppliedPassRecord[];
  winningPollOptionIds?: Id[];
  isPush?: boolean;
  canViewResults?: boolean;
  canWager?: boolean;
  minWager?: number;
  maxWager?: number;
  spreadDisplay?: string;
  secondarySpreadDisplay?: string;
  isOnThisDayEligible?: boolean;
  isDailyStreak?: boolean;
  additionalInfo?: PollSearchInfo | null;
}

/** How one option did: a row of the poll's results. */
export interface PollResultRecord {
  id: Id;
  label: string;
  subLabel?: string | null;
  tertiaryLabel?: string | null;
  /** 0 for none. */
  rank?: number;
  avatarSource?: MediaSource | null;
  player?: PlayerRecord | null;
  team?: TeamRecord | null;
}
