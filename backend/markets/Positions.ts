/*
 * Keeps all positions in one list and carries each trade or payout to two places: the account's
 * balance and the position's own entries. A trade books its Zib, then finds or opens the position,
 * then adds to the market's volume. mara's past joins the same list the first time it is needed,
 * and nothing is booked for it.
 */
import type { Id } from '../../src/api/records/common';
import type { Account } from '../accounts/Account';
import { Balances } from '../currency/Balances';
import { pathTo } from '../links';
import { seeded } from '../seeded';
import type { World } from '../World';
import type { Market, Outcome } from './Market';
import { Markets } from './Markets';
import { Position, type Trade } from './Position';
import { pastPositions } from './pastPositions';

type About = Pick<Position, 'account' | 'market' | 'outcome'>;
type Verb = 'Predicted' | 'Cashed out' | 'Payout for';

/** The line that a prediction leaves in its owner's Zib history. */
export const transactionOf = ({ market, outcome }: About, value: number, verb: Verb) => ({
  value,
  type: 'prediction' as const,
  display: `${verb} ${outcome.label} (${market.label})`,
  additionalInfo: { path: pathTo('PredictionMarket', market.id) },
});

/** Everybody's predictions, and the one place that books their Zib. */
export class Positions {
  private readonly all: Position[] = [];
  private readonly world: World;
  private hasPast = false;
  /** The ids below are those of the made-up past. */
  private lastId = 100;

  constructor(world: World) {
    this.world = world;
  }

  /** The latest change first. */
  of(account: Account | undefined): Position[] {
    // Only mara's list needs the made-up past, so other accounts don't set off its making.
    if (account?.user.id === seeded.users.mara) this.makePast();
    return this.all.filter((each) => each.account === account).sort((a, b) => b.changedAt - a.changedAt);
  }

  get(id: Id): Position | undefined {
    // An id may belong to a past position that nobody has listed yet, so the past has to exist
    // before the search.
    this.makePast();
    return this.all.find((each) => each.id === Number(id));
  }

  held(account: Account | undefined, market: Market, outcome: Outcome): Position | undefined {
    return this.of(account).find(
      (each) => each.isOpen && each.market.id === market.id && each.outcome.id === outcome.id,
    );
  }

  trade(account: Account, market: Market, outcome: Outcome, trade: Trade): Position {
    this.book({ account, market, outcome }, trade.value, trade.shares > 0 ? 'Predicted' : 'Cashed out');
    // Only an open position is found here, so buying again after a full cash-out starts a new one.
    let position = this.held(account, market, outcome);
    if (!position) {
      position = new Position(++this.lastId, account, market, outcome);
      // The new position has no entries until the trade below, and `changedAt` would throw on it,
      // so nothing may sort the list in between.
      this.all.push(position);
    }
    position.trade(trade);
    this.world.of(Markets).addVolume(market, Math.abs(trade.value));
    return position;
  }

  /** Pays whoever holds shares of a market that has its result. */
  settle(): void {
    // Settling takes away all shares, which closes the position, so a later call doesn't pay it
    // again.
    for (const position of this.all.filter(({ isOpen, market }) => isOpen && market.result)) {
      this.book(position, position.settle(), 'Payout for');
    }
  }

  private book(about: About, value: number, verb: Verb): void {
    const { display, additionalInfo, type } = transactionOf(about, value, verb);
    this.world.of(Balances).book(about.account, value, display, { ...additionalInfo, type });
  }

  /**
   * Past ids run from 1 to at most 34 (2 titles, 7 open games, 25 past ones), clear of the 101
   * that the first new position gets.
   */
  private makePast(): void {
    if (!this.hasPast) this.all.push(...pastPositions(this.world));
    this.hasPast = true;
  }
}
