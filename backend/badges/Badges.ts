import type { UserRecord } from '../../src/api/records/users';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { type Badge, badgesOf } from './seedBadges';

/** Each person's badges, and those of them that the profile shows. */
export class Badges extends PerAccount<{ all: Badge[]; favorites: Badge[] }> {
  constructor() {
    super((account) => {
      const all = badgesOf(account);
      return { all, favorites: all.slice(0, 12) };
    });
  }

  /** The fields of a profile. */
  showcaseOf(account: Account): Partial<UserRecord> {
    const { all, favorites } = this.of(account);
    return { badges: favorites, numBadges: all.length };
  }
}
