/*
 * Runs the raffles of plays and holds the latest one of each play in a map. `shownTo` starts a
 * raffle when a play is opened, `enter` charges an account and admits it, and `advance` has to be
 * called again and again, since it lets the crowd in, draws and restarts. Both `shownTo` and
 * `advance` may end a due raffle, and `endIfDue` sees to it that this happens once.
 */
import type { CardRaffle } from '../../src/api/records/cards';
import type { RefusableAnswer } from '../../src/api/records/common';
import { PlaySocketEvents, SocketTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { MintOrder } from '../cards/Card';
import { Cards } from '../cards/Cards';
import { momentOfPlay } from '../cards/Moment';
import { Balances } from '../currency/Balances';
import type { Play } from '../games/simulator/played';
import { Random } from '../Random';
import { seeded } from '../seeded';
import type { World } from '../World';
import { entryCap, entryPrice, Raffle, userEntryCap } from './Raffle';

/** For how long the winners stand before the next raffle. */
const pauseMs = 45_000;
const prizeRarity = 3;

/** Those whom a developer signs in as decide for themselves. */
const ownMinds: readonly string[] = Object.values(seeded.users);

/** A play on fire has a raffle from when it is first opened, and one after the other while anybody looks on. */
export class Raffles {
  private readonly latest = new Map<Play, Raffle>();
  private readonly random: Random;
  private readonly world: World;

  constructor(world: World) {
    this.world = world;
    this.random = new Random(world.seed);
  }

  shownTo(viewer: Account | undefined, play: Play): CardRaffle | null {
    if (!play.display.isOnFire && play.id !== seeded.rafflePlayId) return null;
    const moment = momentOfPlay(play, this.world.schedule.numbered(play.gameId));
    if (!moment) return null;
    // Opening the play again finds the raffle that is there, so its end does not move.
    const raffle = this.latest.get(play) ?? this.start(play, { moment, rarity: prizeRarity }, Date.now());
    // It may have run out since the last `advance`, and the viewer should not see it open past its
    // end.
    this.endIfDue(play, raffle, Date.now());
    return raffle.winnersInfo === null ? null : raffle.recordFor(viewer);
  }

  enter(account: Account, play: Play, count: number): RefusableAnswer & { userEntryCount?: number } {
    const raffle = this.latest.get(play);
    const refuse = (message: string) => ({ success: false, message }) as const;
    // The clock is checked too, since a raffle past its end stays undrawn until something calls
    // `endIfDue`.
    if (!raffle || raffle.winnersInfo !== undefined || Date.now() >= raffle.endsAt)
      return refuse('The raffle is over.');
    if (raffle.entries.has(account)) return refuse('You have already entered this raffle.');
    if (!Number.isInteger(count) || count < 1 || count > userEntryCap)
      return refuse(`You can have 1 to ${userEntryCap} entries.`);
    if (raffle.total + count > entryCap) return refuse('There are not that many entries left.');
    // All checks come before this, so a refused entry costs nothing. Four entries book -20.
    this.world.of(Balances).book(account, -count * entryPrice, 'Card raffle');
    this.admit(play, raffle, account, count);
    return { success: true, message: 'You are in. Good luck!', userEntryCount: count };
  }

  /** Lets others enter, draws what is due and starts the next. A test names a later time. */
  advance(now: number): void {
    // A restart sets a key that the map already has, which keeps its place, so this loop does not
    // meet the new raffle again.
    for (const [play, raffle] of this.latest) {
      this.endIfDue(play, raffle, now);
      // A raffle started at 0 s takes entries until 120 s and shows its outcome until 165 s. Then
      // it is replaced if the topic is heard, or else dropped, so that the next to open the play
      // starts a fresh one.
      if (now < raffle.endsAt) this.letSomebodyEnter(play, raffle);
      else if (now < raffle.endsAt + pauseMs) continue;
      else if (this.world.live.isHeard(SocketTypes.Play, { topic: play.id }))
        this.announce(play, raffle.prize, now);
      else this.latest.delete(play);
    }
  }

  private start(play: Play, prize: MintOrder, now: number): Raffle {
    const raffle = new Raffle(prize, now);
    this.latest.set(play, raffle);
    return raffle;
  }

  private announce(play: Play, prize: MintOrder, now: number): void {
    // One record goes to all listeners, so it is made without a viewer and gives 0 as the user's
    // entries.
    const cardRaffle = this.start(play, prize, now).recordFor();
    this.world.live.send(SocketTypes.Play, { topic: play.id }, PlaySocketEvents.RaffleStarted, {
      cardRaffle,
    });
  }

  private endIfDue(play: Play, raffle: Raffle, now: number): void {
    // Null counts as drawn as well. Without this check, each later call would draw and mint again.
    if (now < raffle.endsAt || raffle.winnersInfo !== undefined) return;
    for (const winner of raffle.draw(this.random)) this.world.of(Cards).mint(winner, [raffle.prize]);
    const { winnersInfo } = raffle;
    this.world.live.send(SocketTypes.Play, { topic: play.id }, PlaySocketEvents.RaffleEnded, { winnersInfo });
  }

  private admit(play: Play, raffle: Raffle, account: Account, count: number): void {
    raffle.entries.set(account, count);
    this.world.live.send(SocketTypes.Play, { topic: play.id }, PlaySocketEvents.RaffleEntryUpdated, {
      totalEntryCount: raffle.total,
    });
  }

  /** The crowd has no money of its own, and enters for free. */
  private letSomebodyEnter(play: Play, raffle: Raffle): void {
    const account = this.random.pick(this.world.accounts.all);
    // At 58 of 60 entries at most 2 go in, and at 60 the count is 0, which the check below turns
    // away.
    const count = Math.min(this.random.between(1, 6), entryCap - raffle.total);
    const isOutside = !ownMinds.includes(String(account.user.id)) && !raffle.entries.has(account);
    if (isOutside && count > 0 && this.random.chance(0.03)) this.admit(play, raffle, account, count);
  }
}
