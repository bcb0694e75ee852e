import type { SportTypes } from '@/constants/SharedConstants';
import type { Day, Id, MediaSource, OpaqueRecord, Timestamp } from './common';
import type { PlayerRecord, TeamRecord } from './stats';

export interface PollOptionRecord {
  id: Id;
  label: string;
  /** How many picked it. */
  count: number;
  priority?: number;
  imageCategory?: string;
  imageKey?: string;
  additionalInfo?: OpaqueRecord;
  odds?: number | string;
  multiplier?: number;
  isLocked?: boolean;
}

/** What a user picked. */
export interface PollResponseRecord {
  pollOptionId: Id;
  wager?: number;
  label?: string;
  avatarSource?: MediaSource | null;
}

/** A card that the signed-in user has put on a pick. */
export interface AppliedPassRecord {
  pollId: Id;
  userPassId: Id;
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
  additionalInfo?: OpaqueRecord | null;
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
