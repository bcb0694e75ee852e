/*
 * Holds the featured rows of all profiles in one list, whose order is also the order on each
 * profile. Lookups narrow it by owner and skin, and the cards are resolved only when a row is read
 * for a viewer.
 */
import type { FeaturedCardRecord, FeaturedCardRow } from '../../src/api/records/albums';
import type { Id } from '../../src/api/records/common';
import type { Account } from '../accounts/Account';
import { found } from '../server/found';
import type { World } from '../World';
import { skinIdOf } from './Shelf';
import { type CardName, shownCard } from './shownCard';

interface Row {
  id: number;
  owner: Account;
  skinId: number | null;
  header: string;
  cards: CardName[];
}

type SkinId = Id | null | undefined;

/** The rows of cards and passes on profiles. A row's number is never used again. */
export class FeaturedCards {
  /**
   * Routes splice and replace this list, so read it afresh instead of keeping a reference.
   */
  all: Row[] = [];
  private readonly world: World;
  private lastId = 0;

  constructor(world: World) {
    this.world = world;
  }

  of(owner: Account, skinId: SkinId): Row[] {
    return this.all.filter((row) => row.owner === owner && row.skinId === skinIdOf(skinId));
  }

  asked(owner: Account, skinId: SkinId, row: Id | undefined): Row {
    // Searches only this owner's rows for that skin, so a row of somebody else counts as not
    // found.
    return found(this.of(owner, skinId), String(row), 'row');
  }

  listed(owner: Account, skinId: SkinId): FeaturedCardRow[] {
    const userId = owner.user.id;
    // Priority is the position, not a stored value: rows 4 and 9 get 1 and 2.
    return this.of(owner, skinId).map(({ id, header }, index) => ({
      row: id,
      header,
      userId,
      priority: index + 1,
    }));
  }

  add(owner: Account, skinId: SkinId, header = 'Featured cards', cards: CardName[] = []): void {
    this.lastId += 1;
    this.all.push({ id: this.lastId, owner, skinId: skinIdOf(skinId), header, cards });
  }

  recordsOf({ owner, cards }: Row, viewer: Account | undefined): FeaturedCardRecord[] {
    // Cards that cannot be shown drop out, so the result may be shorter than `cards`.
    return cards.flatMap((card) => shownCard(this.world, owner, card, viewer) ?? []);
  }
}
