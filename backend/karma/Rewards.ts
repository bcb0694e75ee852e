/*
 * Books fixed amounts of karma for taking part, once for each account and reason. The public
 * methods put together a booking and a reason, and `payOnce` looks the pair up before it books.
 * The wording of the reason sets how often something pays: with a game's id once a game, with the
 * sports day once a day, and a bare kind once in all.
 */
import { KarmaInteractionTypes, KarmaTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Match } from '../games/simulator/Match';
import { sportsDayOf } from '../games/sportsDay';
import type { World } from '../World';
import { Karma } from './Karma';
import type { Booking } from './KarmaEntry';

const { Interact, General } = KarmaTypes;
const { Comment, React, Watch } = KarmaInteractionTypes;

/**
 * `daily` spreads these into the booking, and the key is part of the reason, so a comment and a
 * reaction on one day pay 10 each.
 */
const habits = {
  comment: { type: Interact, interactionType: Comment },
  reaction: { type: Interact, interactionType: React },
  liveFeed: { type: General, display: 'Viewed the Live Feed' },
};

/** The karma that the app's explainer promises for taking part. Nothing pays twice. */
export class Rewards {
  private readonly world: World;
  private readonly paid = new Set<string>();

  constructor(world: World) {
    this.world = world;
  }

  /** A game counts as watched when its feed is opened while it is live. */
  watch(account: Account, { game, plays, isOver }: Match): void {
    if (isOver || plays.length === 0) return;
    const gameId = game.id;
    this.payOnce(`game ${gameId}`, { account, amount: 10, type: Interact, interactionType: Watch, gameId });
  }

  daily(account: Account, habit: keyof typeof habits): void {
    this.payOnce(`${habit} ${sportsDayOf(Date.now())}`, { account, amount: 10, ...habits[habit] });
  }

  picture(account: Account, kind: 'picture' | 'banner'): void {
    this.payOnce(kind, { account, amount: 50, type: General, display: `Added a profile ${kind}` });
  }

  /**
   * The first account is paid, the second is the one who was referred. Since the reason holds the
   * second's id, two referred people bring 200.
   */
  referral(account: Account, { user }: Account): void {
    const display = `Referred @${user.userName}`;
    this.payOnce(`referral ${user.id}`, { account, amount: 100, type: General, display });
  }

  private payOnce(reason: string, booking: Booking): void {
    const key = `${booking.account.user.id} ${reason}`;
    if (this.paid.has(key)) return;
    this.paid.add(key);
    this.world.of(Karma).book(booking);
  }
}
