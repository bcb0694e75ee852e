import { maxBy } from 'es-toolkit';
import type { FmvData } from '../../src/api/records/marketplace';
import { kindOf } from '../cards/Card';
import { factsOf, isSerial, type Lot } from '../marketplace/Lot';
import type { Sale } from '../marketplace/Sale';
import { Sales } from '../marketplace/Sales';
import type { Asked } from '../server/Route';
import type { World } from '../World';

interface Tier {
  key: string;
  label: string;
  description: string;
  /** The same for lots that are compared with each other. */
  groupOf(lot: Lot): unknown;
}

export const dayMs = 86_400_000;
const windows = [1, 7, 30, 90];
const enoughSales = 3;

/** The narrowest first. */
const cardTiers: Tier[] = [
  {
    key: 'same',
    label: 'Card',
    description: 'Copies of this very card, with any serial number.',
    groupOf: ({ card }) => card && kindOf(card),
  },
  {
    key: 'player',
    label: 'Player',
    description: "This player's cards of the same rarity.",
    groupOf: ({ card }) => card && [card.moment.player.id, card.rarity].join(),
  },
  {
    key: 'similar',
    label: 'Rarity',
    description: "All of the season's cards of the same rarity.",
    groupOf: ({ card }) => card?.rarity,
  },
];

const passTiers: Tier[] = [
  {
    key: 'same',
    label: 'Card',
    description: 'Cards of the same player or team.',
    groupOf: ({ pass }) => pass?.who,
  },
  {
    key: 'similar',
    label: 'All cards',
    description: "All of the season's cards of players and teams.",
    groupOf: () => true,
  },
];

/** What a lot is priced by: a card's rating, a pass's points. A serial number has no rating. */
export const ratingOf = (lot: Lot) =>
  isSerial(lot) ? 0 : Math.abs(factsOf(lot).value) * 3 ** factsOf(lot).prestige;

/** The shortest that holds most sales of such lots: a running season's cards are days old, its passes weeks. */
function usualWindowOf({ listingType }: Lot, log: readonly Sale[]): number {
  const sales = log.filter(({ lot }) => lot.listingType === listingType);
  const middle = sales[Math.floor(sales.length / 2)];
  return windows.find((days) => middle && Date.parse(middle.soldAt) > Date.now() - days * dayMs) ?? 90;
}

/** The sales that a lot is compared with. Unless a tier is asked for, it is the narrowest that has enough. */
export class Comparison {
  readonly lot: Lot;
  readonly windowDays: number;
  /** Oldest first. */
  readonly sales: Sale[];
  private readonly tiers: (Tier & { sales: Sale[] })[];
  private readonly tier: Tier;

  constructor(world: World, lot: Lot, query: Asked['query']) {
    this.lot = lot;
    const log = world.of(Sales).of(factsOf(lot));
    this.windowDays = windows.find((days) => days === Number(query.windowDays)) ?? usualWindowOf(lot, log);
    this.tiers = (lot.card ? cardTiers : passTiers).map((tier) => ({
      ...tier,
      sales: log.filter((sale) => this.takesIn(sale.lot, sale.soldAt, tier)),
    }));
    const tier =
      this.tiers.find(({ key }) => key === query.tier) ??
      this.tiers.find(({ sales }) => sales.length >= enoughSales) ??
      maxBy(this.tiers, ({ sales }) => sales.length) ??
      this.tiers[0];
    this.tier = tier;
    this.sales = tier.sales;
  }

  get pickers(): Pick<FmvData, 'tierPicker' | 'windowPicker'> {
    return {
      tierPicker: {
        options: this.tiers.map(({ key, label, sales }) => ({ key, label, saleCount: sales.length })),
        activeTier: this.tier.key,
        activeTierDescription: this.tier.description,
      },
      windowPicker: {
        options: windows.map((days) => ({ key: days, label: days === 1 ? '24 hours' : `${days} days` })),
        activeWindowDays: this.windowDays,
      },
    };
  }

  /** Whether what happened to another lot at that time counts. */
  takesIn(other: Lot, at: string, { groupOf } = this.tier): boolean {
    const [own, its] = [factsOf(this.lot), factsOf(other)];
    return (
      other.listingType === this.lot.listingType &&
      own.sport === its.sport &&
      own.season === its.season &&
      groupOf(other) === groupOf(this.lot) &&
      Date.parse(at) > Date.now() - this.windowDays * dayMs
    );
  }
}
