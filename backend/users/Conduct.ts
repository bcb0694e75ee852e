import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';

interface Standing {
  /** User ids. */
  muted: Set<string>;
  blocked: Set<string>;
  /** What others have reported of this person. */
  reports: { byUserId: string; reason?: string; commentId?: number }[];
  suspendedUntil: number;
}

/** Whom each person keeps away, and what stands against them. */
export class Conduct extends PerAccount<Standing> {
  constructor() {
    super(() => ({ muted: new Set(), blocked: new Set(), reports: [], suspendedUntil: 0 }));
  }

  hasBlocked(account: Account, userId: string): boolean {
    return this.of(account).blocked.has(userId);
  }

  wantsNewsFrom(account: Account, userId: string): boolean {
    return !this.hasBlocked(account, userId) && !this.of(account).muted.has(userId);
  }

  isSuspended(account: Account): boolean {
    return this.of(account).suspendedUntil > Date.now();
  }
}
