import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';

interface Standing {
  /** User ids. */
  muted: Set<string>;
  blocked: Set<string>;
  /** What others have reported of this person. */
  reports: { byUserId: string; reason?: string; commentId?: number }[];
  suspendedUntil: number;
  /** Nobody else sees this person's comments, and the person is not told. */
  isShadowBanned?: boolean;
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

  isHiddenFrom(reader: Account | undefined, author: Account | undefined): boolean {
    return Boolean(author && author !== reader && this.of(author).isShadowBanned);
  }

  isSuspended(account: Account): boolean {
    return this.of(account).suspendedUntil > Date.now();
  }
}
