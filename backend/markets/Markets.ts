import type { Id } from '../../src/api/records/common';
import { SportTypes } from '../../src/constants/SharedConstants';
import type { Match } from '../games/simulator/Match';
import { addDays, sportsDayOf } from '../games/sportsDay';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { Futures, futuresSports, titleIdOffset } from './Futures';
import { GameMarket, spreadIdOffset } from './GameMarket';
import type { Market } from './Market';

/** What can be predicted. Prices follow the games alone: an order adds to the volume, and moves none. */
export class Markets {
  /** Those that somebody has asked for: making one plays its sport's season. */
  readonly futures = new Map<string, Futures>();
  private readonly traded = new Map<number, number>();
  private readonly world: World;

  constructor(world: World) {
    this.world = world;
  }

  /** Who wins comes first. A tournament has none, a fight no spread. */
  ofGame(match: Match): Market[] {
    if (match.game.isTournament) return [];
    const winner = new GameMarket(match, 'winner');
    return match.game.sport === SportTypes.UFC ? [winner] : [winner, new GameMarket(match, 'spread')];
  }

  /** Who wins, of each game of today and tomorrow that is not over. The live ones come first. */
  openIn(sport: string): Market[] {
    const now = Date.now();
    return [0, 1]
      .flatMap((days) => this.world.schedule.matchesOn(sport, addDays(sportsDayOf(now), days), now))
      .filter(({ isOver }) => !isOver)
      .sort((a, b) => a.game.dateTime.localeCompare(b.game.dateTime))
      .flatMap((match) => this.ofGame(match).slice(0, 1));
  }

  futuresIn(sport: SportTypes | undefined): Futures | undefined {
    if (!sport || !futuresSports.includes(sport)) return undefined;
    if (!this.futures.has(sport)) this.futures.set(sport, new Futures(this.world, sport));
    return this.futures.get(sport);
  }

  askedFutures(futuresId: Id): Futures {
    const futures = this.futuresIn(futuresSports[Number(futuresId) - 1]);
    if (!futures) throw new Refusal(404, 'There are no such futures.');
    return futures;
  }

  asked(marketId: Id | undefined): Market {
    const market = this.around(Number(marketId))?.find(({ id }) => id === Number(marketId));
    if (!market) throw new Refusal(404, 'There is no such market.');
    return market;
  }

  volumeOf({ id, crowdVolume }: Market): number {
    return crowdVolume + (this.traded.get(id) ?? 0);
  }

  addVolume({ id }: Market, amount: number): void {
    this.traded.set(id, (this.traded.get(id) ?? 0) + amount);
  }

  private around(id: number): readonly Market[] | undefined {
    const { directory, schedule } = this.world;
    if (id > titleIdOffset) return this.futuresIn(directory.teams.get(id - titleIdOffset)?.sport)?.markets;
    const match = schedule.match(id % spreadIdOffset);
    return match && this.ofGame(match);
  }
}
