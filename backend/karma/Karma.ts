import { isPastGame } from '../games/gameIds';
import type { Match } from '../games/simulator/Match';
import { sportsDayOf } from '../games/sportsDay';
import type { World } from '../World';
import { type Booking, type KarmaEntry, occasionOf } from './KarmaEntry';
import { Ledger } from './Ledger';
import { begunGames, crowdKarmaIn, type PastGame, seedKarma } from './seedKarma';
import { type Standing, standingsOf } from './standingsOf';

/** The one ledger of karma: whatever gives or takes some books here, and every board is added up from it. */
export class Karma {
  private readonly world: World;
  /** Before the past was made up. */
  private readonly booked: KarmaEntry[] = [];
  private readonly begunAtStart: PastGame[];
  private readonly crowdedGameIds: Set<number | undefined>;
  private filed?: Ledger;

  constructor(world: World) {
    this.world = world;
    this.begunAtStart = begunGames(world);
    this.crowdedGameIds = new Set(this.begunAtStart.map(({ gameId }) => gameId));
  }

  /** A person's entries add up to their karma. The past is made up when it is first asked for. */
  get ledger(): Ledger {
    const { world, booked } = this;
    this.filed ??= new Ledger(seedKarma(world, this.begunAtStart, booked).concat(booked));
    const present = new Set(world.accounts.all);
    if ([...this.filed.byAccount.keys()].some((account) => !present.has(account)))
      this.filed = new Ledger(this.filed.all.filter(({ account }) => present.has(account)));
    return this.filed;
  }

  get entries(): readonly KarmaEntry[] {
    return this.ledger.all;
  }

  /** Every device of the person hears of the new total. */
  book(booking: Booking): void {
    const { account, amount, gameId } = booking;
    const now = Date.now();
    const match = gameId ? this.world.schedule.match(gameId) : undefined;
    const occasion = match ? occasionOf(match) : booking.occasion;
    const entry = { ...booking, occasion, time: now, day: sportsDayOf(now) };
    if (this.filed) this.filed.add(entry);
    else this.booked.push(entry);
    if (amount) this.world.accounts.change({ account }, { karma: account.user.karma + amount });
  }

  /** Who has gained by the entries that count, best first. */
  board(counts: (entry: KarmaEntry) => boolean): Standing[] {
    return standingsOf(this.entries.filter(counts));
  }

  boardOf(match: Match): Standing[] {
    const { id } = match.game;
    if (match.plays.length > 0 && !isPastGame(id) && !this.crowdedGameIds.has(id)) {
      this.crowdedGameIds.add(id);
      for (const booking of crowdKarmaIn(this.world, id)) this.book(booking);
    }
    return standingsOf(this.ledger.byGame.get(id) ?? []);
  }
}
