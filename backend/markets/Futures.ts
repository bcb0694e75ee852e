import { clamp, range, sumBy } from 'es-toolkit';
import { SportTypes } from '../../src/constants/SharedConstants';
import type { Team } from '../directory/Directory';
import { Random } from '../Random';
import { Seasons } from '../seasons/Seasons';
import type { World } from '../World';
import type { Market, PricePoint } from './Market';

/** A group's id is its sport's place here, from 1. */
export const futuresSports: readonly SportTypes[] = [
  SportTypes.NBA,
  SportTypes.NHL,
  SportTypes.NFL,
  SportTypes.MLB,
];

/** A title market has its team's id and this much more. */
export const titleIdOffset = 20_000_000;

const contenders = 7;
const dayMs = 86_400_000;

const nameOf = ({ shortName, key }: Team) => shortName ?? key;

interface TitleMarket extends Market {
  price: number;
  history: PricePoint[];
}

/** Who wins a sport's title: the best of its table, priced by their records, and the last, who is out. */
export class Futures {
  readonly id: number;
  readonly name: string;
  readonly markets: readonly TitleMarket[];
  private readonly sport: SportTypes;
  private readonly world: World;

  constructor(world: World, sport: SportTypes) {
    this.world = world;
    this.sport = sport;
    this.id = futuresSports.indexOf(sport) + 1;
    this.name = `${sport.toUpperCase()} Champion`;
    const prices = this.prices();
    this.markets = [
      ...prices.slice(0, contenders).map(({ team, price }) => this.marketOf(team, price)),
      { ...this.marketOf(prices[prices.length - 1].team, 0), isLocked: true, result: 'Eliminated' },
    ];
  }

  /** After a game has ended. Gives the markets that have moved. */
  reprice(): Market[] {
    return this.prices().flatMap(({ team, price }) => {
      const market = this.markets.find(({ id }) => id === team.id + titleIdOffset);
      if (!market || market.result || market.price === price) return [];
      market.price = price;
      market.history.push({ t: Date.now(), price });
      return [market];
    });
  }

  /** Also of a team that has no market. */
  priceOf({ id }: Team): number {
    const market = this.markets.find((each) => each.id === id + titleIdOffset);
    return (market ?? this.prices().find(({ team }) => team.id === id))?.price ?? 0;
  }

  /** Best first. */
  private prices() {
    const table = this.world.of(Seasons).table({ sport: this.sport });
    const weightOf = ({ share }: { share: number }) => (share + 0.1) ** 4;
    const total = sumBy(table, weightOf);
    return table
      .map((line) => ({ team: line.team, price: clamp(Math.round((100 * weightOf(line)) / total), 1, 99) }))
      .sort((a, b) => b.price - a.price);
  }

  private marketOf(team: Team, price: number): TitleMarket {
    const id = team.id + titleIdOffset;
    const random = new Random(id);
    // A month ago all had the same chance.
    const history = range(30, -1, -1).map((back) => ({
      t: Date.now() - back * dayMs,
      price: back
        ? clamp(Math.round(price + ((10 - price) * back) / 30) + random.between(-2, 2), 1, 99)
        : price,
    }));
    return {
      id,
      sport: this.sport,
      label: nameOf(team),
      name: this.name,
      rule: `Pays for "Yes" if the ${nameOf(team)} win this season's title, and otherwise for "No".`,
      outcomes: [
        { id: 1, marketId: id, key: 'Yes', label: 'Yes', backgroundColor: '#15803D' },
        { id: 2, marketId: id, key: 'No', label: 'No', backgroundColor: '#64748B' },
      ],
      futuresGroupId: this.id,
      price,
      history,
      isLocked: false,
      result: null,
      crowdVolume: random.between(2000, 9000) + 700 * price,
    };
  }
}
