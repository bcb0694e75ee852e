import { chunk, groupBy, orderBy } from 'es-toolkit';
import type { ShopFeedItem } from '../../src/api/records/cards';
import { type Account, briefRecord } from '../accounts/Account';
import type { Card, MintOrder } from '../cards/Card';
import type { CardSet, SetKey } from '../cards/CardSet';
import { Cards } from '../cards/Cards';
import { lookOf } from '../cards/rarities';
import { found } from '../server/found';
import type { World } from '../World';

export interface OpenedPack {
  /** That of its first card, which also tells its set. */
  id: number;
  opener: Account;
  /** Not known of the made-up past. */
  kind?: string;
  /** As they came out of it, wherever they are now. */
  cards: Card[];
  createdAt: string;
}

const cardsPerPack = 5;

/** The packs that people have opened. */
export class Packs {
  private readonly world: World;
  private readonly bySet = new Map<CardSet, OpenedPack[]>();

  constructor(world: World) {
    this.world = world;
  }

  /** Everybody's, of a sport's season. */
  opened(key: SetKey): OpenedPack[] {
    const set = this.world.of(Cards).set(key);
    const packs = this.bySet.get(set) ?? pastPacksOf(set);
    this.bySet.set(set, packs);
    return packs;
  }

  asked(id: string): OpenedPack {
    const first = this.world.of(Cards).find(id);
    return found(first ? this.opened(first.moment) : [], id, 'pack');
  }

  /** Who calls this has booked the cost. */
  open(opener: Account, kind: string, orders: readonly MintOrder[]): OpenedPack {
    const opened = this.opened(orders[0].moment);
    const cards = this.world.of(Cards).mint(opener, orders);
    const pack = { id: cards[0].id, opener, kind, cards, createdAt: cards[0].createdAt };
    opened.push(pack);
    return pack;
  }
}

/** The cards that people began with came out of packs, but for the prestiged ones. */
function pastPacksOf({ minted, madeAt }: CardSet): OpenedPack[] {
  const past = minted.filter(
    ({ createdAt, acquiredAt, prestige }) =>
      Date.parse(createdAt) < madeAt && acquiredAt === createdAt && prestige === 0,
  );
  return Object.values(groupBy(past, ({ owner }) => owner.user.id))
    .flatMap((owned) => chunk(orderBy(owned, ['createdAt'], ['desc']), cardsPerPack))
    .map((cards) => ({ id: cards[0].id, opener: cards[0].owner, cards, createdAt: cards[0].createdAt }));
}

export const packFeedItemOf = ({ id, opener, cards, createdAt }: OpenedPack): ShopFeedItem => ({
  id,
  type: 'mintpack',
  packId: id,
  createdAt,
  userId: opener.user.id,
  user: briefRecord(opener),
  display: 'opened a pack',
  cards: cards.map(({ rarity, moment: { player, team } }) => ({
    bgSource: lookOf(rarity).design.background,
    player,
    team,
  })),
});
