import { isPastGame } from '../games/gameIds';
import type { Match } from '../games/simulator/Match';
import { sportsDayOf } from '../games/sportsDay';
import type { World } from '../World';
import { type Booking, type KarmaEntry, occasionOf } from './KarmaEntry';
import { begunGames, crowdKarmaIn, type PastGame, seedKarma } from './seedKarma';
import { type Standing, standingsOf } from './standingsOf';

/** The one ledger of karma: whatever gives or takes some books here, and every board is added up from it. */
export class Karma {
  private readonly world: World;
  private readonly booked: KarmaEntry[] = [];
  private readonly begunAtStart: PastGame[];
  private readonly crowdedGameIds: Set<number | undefined>;
  private past?: KarmaEntry[];

  constructor(world: World) {
    this.world = world;
    this.begunAtStart = begunGames(world);
    this.crowdedGameIds = new Set(this.begunAtStart.map(({ gameId }) => gameId));
  }

  /** A person's entries add up to their karma. The past is made up when it is first asked for. */
  get entries(): KarmaEntry[] {
    const { world, booked } = this;
    this.past ??= seedKarma(world, this.begunAtStart, booked);
    const present = new Set(world.accounts.all);
    return this.past.concat(booked).filter(({ account }) => present.has(account));
  }

  /** Every device of the person hears of the new total. */
  book(booking: Booking): void {
    const { account, amount, gameId } = booking;
    const now = Date.now();
    const match = gameId ? this.world.schedule.match(gameId) : undefined;
    const occasion = match && occasionOf(match);
    this.booked.push({ ...booking, occasion, time: now, day: sportsDayOf(now) });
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
    return this.board(({ gameId }) => gameId === id);
  }
}
