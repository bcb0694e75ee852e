/*
 * Holds, for each account, the counts and notes about news that the person has yet to see. An
 * account starts from the empty badges, and set then overwrites those it is given.
 */
import type {
  ActivityInfo,
  ActivityMessageInfo,
  ActivityMessageRequestInfo,
} from '../../src/api/records/activity';
import type { SuccessAnswer } from '../../src/api/records/common';
import type { GroupUnseenInfo } from '../../src/api/records/groups';
import type { ActivityConnectionInfo } from '../../src/api/records/users';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';

interface Badges {
  activityInfo: ActivityInfo | null;
  activityMessageInfo: ActivityMessageInfo;
  activityMessageRequestInfo: ActivityMessageRequestInfo | null;
  activityConnectionInfo: ActivityConnectionInfo | null;
  groupUnseenInfo: GroupUnseenInfo;
  cardOffersUnseenCount: number;
  cardPullCount: number;
}

/**
 * Builds a new object on each call, so that accounts do not write into one another's badges.
 */
export function noBadges(): Badges {
  return {
    activityInfo: null,
    activityMessageInfo: {},
    activityMessageRequestInfo: null,
    activityConnectionInfo: null,
    groupUnseenInfo: {},
    cardOffersUnseenCount: 0,
    cardPullCount: 0,
  };
}

/** What a person has not looked at yet, as their own channel tells it. Each domain sets its own badge. */
export class Unseen extends PerAccount<Badges> {
  constructor() {
    super(noBadges);
  }

  set(account: Account, badges: Partial<Badges>): SuccessAnswer {
    // The merge is shallow: a badge that is passed replaces the old one whole, and those left out
    // stay. Setting cardPullCount to 2 does not touch activityInfo.
    Object.assign(this.of(account), badges);
    return { success: true };
  }
}
