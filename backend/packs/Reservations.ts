/*
 * Keeps the game packs that people have paid for in a single list that grows at its end. The stock
 * left for a game and a person's unopened packs are both counted from it on demand.
 */
import type { Account } from '../accounts/Account';
import type { Match } from '../games/simulator/Match';
import { seeded } from '../seeded';

export interface Reservation {
  id: number;
  owner: Account;
  match: Match;
  isOpened: boolean;
}

const packsPerGame = 50;

export const hasPacks = ({ game }: Match) =>
  Object.values(seeded.packGames).some(({ gameId }) => gameId === game.id);

/** The packs of games that people have paid for. */
export class Reservations {
  readonly all: Reservation[] = [];

  soldOf(match: Match): number {
    return this.all.filter((each) => each.match === match).length;
  }

  /**
   * Opened reservations still count as sold: 3 reserved and 2 of them opened leave 47.
   */
  leftOf(match: Match): number {
    return hasPacks(match) ? packsPerGame - this.soldOf(match) : 0;
  }

  /** Those still to be opened. */
  of(owner: Account): Reservation[] {
    return this.all.filter((each) => each.owner === owner && !each.isOpened);
  }

  add(owner: Account, match: Match): void {
    this.all.push({ id: this.all.length + 1, owner, match, isOpened: false });
  }

  /**
   * Ids are positions in the list plus one, so entries must never be removed or reordered.
   */
  markOpened(id: number): void {
    this.all[id - 1].isOpened = true;
  }
}
