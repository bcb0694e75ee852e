import type { Account } from '../accounts/Account';
import type { KarmaEntry } from './KarmaEntry';

function file<Key>(drawers: Map<Key, KarmaEntry[]>, key: Key, entry: KarmaEntry): void {
  const drawer = drawers.get(key);
  if (drawer) drawer.push(entry);
  else drawers.set(key, [entry]);
}

/** Tens of thousands of entries, filed so that a question about one person reads few of them. Its lists only grow. */
export class Ledger {
  readonly all: KarmaEntry[] = [];
  readonly byAccount = new Map<Account, KarmaEntry[]>();
  readonly byDay = new Map<string, KarmaEntry[]>();
  readonly byGame = new Map<number, KarmaEntry[]>();

  constructor(entries: readonly KarmaEntry[]) {
    for (const entry of entries) this.add(entry);
  }

  add(entry: KarmaEntry): void {
    this.all.push(entry);
    file(this.byAccount, entry.account, entry);
    file(this.byDay, entry.day, entry);
    if (entry.gameId) file(this.byGame, entry.gameId, entry);
  }
}
