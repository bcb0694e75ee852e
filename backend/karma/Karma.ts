import { orderBy } from 'es-toolkit';
import type { LeaderboardUserRecord } from '../../src/api/records/achievements';
import type { KarmaTypes } from '../../src/constants/SharedConstants';
import { type Account, briefRecord } from '../accounts/Account';
import type { Match } from '../games/simulator/Match';
import type { World } from '../World';
import { earlierKarmaIn } from './seedKarma';

export interface KarmaEntry {
  account: Account;
  amount: number;
  type: KarmaTypes;
  /** The game in which it was earned. */
  gameId?: number;
  /** The poll in which it was won or lost. */
  pollId?: number;
  /** What it was for, where no game or poll tells. */
  display?: string;
  createdAt: string;
}

export interface Standing extends LeaderboardUserRecord {
  amount: number;
}

/** The one ledger of karma: whatever gives or takes some books here, and every board is added up from it. */
export class Karma {
  private readonly world: World;
  private readonly entries: KarmaEntry[] = [];
  private readonly seededGameIds = new Set<number>();

  constructor(world: World) {
    this.world = world;
  }

  /** Every device of the person hears of the new total. */
  book(entry: Omit<KarmaEntry, 'createdAt'>): void {
    const { account, amount } = entry;
    this.entries.push({ ...entry, createdAt: new Date().toISOString() });
    this.world.accounts.change({ account }, { karma: account.user.karma + amount });
  }

  /** Who has gained by the entries that count, best first. Of two with as much, the first to earn leads. */
  board(counts: (entry: KarmaEntry) => boolean): Standing[] {
    const sums = new Map<Account, number>();
    for (const { account, amount } of this.entries.filter(counts))
      sums.set(account, (sums.get(account) ?? 0) + amount);
    const gainers = [...sums].filter(([{ user }, sum]) => sum > 0 && this.world.accounts.get(user.id));
    return orderBy(gainers, [([, sum]) => sum], ['desc']).map(([account, amount], index) => ({
      ...briefRecord(account),
      amount,
      rank: index + 1,
      pagedRank: index + 1,
    }));
  }

  boardOf(match: Match): Standing[] {
    const { id } = match.game;
    if (match.plays.length > 0 && !this.seededGameIds.has(id)) {
      this.seededGameIds.add(id);
      // The totals that people start with hold these already.
      this.entries.unshift(...earlierKarmaIn(this.world, match));
    }
    return this.board(({ gameId }) => gameId === id);
  }
}
