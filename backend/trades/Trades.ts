/*
 * Makes a short list of past card trades and turns them into the records that are sent. The list
 * is built on the first read of `all`, from seeded accounts, fans and the cards they hold now, and
 * is then reused. A full record follows cards that have been destroyed since, while a feed item
 * shows just backgrounds and teams.
 */
import type { CardTrade, ShopFeedItem } from '../../src/api/records/cards';
import { type Account, briefRecord } from '../accounts/Account';
import type { Card } from '../cards/Card';
import type { SetKey } from '../cards/CardSet';
import { Cards } from '../cards/Cards';
import { lookOf } from '../cards/rarities';
import { Fans } from '../comments/Fans';
import { seeded } from '../seeded';
import type { World } from '../World';
import { shortDay } from '../wording';

interface Side {
  giver: Account;
  /**
   * Not empty in a listed trade: pairs with an empty side are dropped, and `of` reads the first
   * card unchecked.
   */
  cards: Card[];
}

interface Trade {
  id: number;
  createdAt: string;
  /** Who proposed it. */
  from: Side;
  to: Side;
}

const hourMs = 3_600_000;

/** Exchanges of cards. No operation makes one, so all are of the past, which is made when it is first asked for. */
export class Trades {
  private readonly world: World;
  private trades?: Trade[];

  constructor(world: World) {
    this.world = world;
  }

  /** Newest first. */
  get all(): Trade[] {
    // An empty list is kept as well, so missing seeded accounts are not looked for again.
    this.trades ??= pastTradesOf(this.world);
    return this.trades;
  }

  /** Of a sport's season. */
  of(key: SetKey): Trade[] {
    const cards = this.world.of(Cards);
    // The first card of the `from` side decides for the whole trade. Sets are compared by
    // identity, so this relies on `set` giving the same object for a moment and for a key.
    return this.all.filter(({ from }) => cards.set(from.cards[0].moment) === cards.set(key));
  }

  record({ from, to, createdAt }: Trade, viewer: Account | undefined): CardTrade {
    const cards = this.world.of(Cards);
    // The successor of a destroyed card has the same moment, rarity and owner, and a prestige one
    // higher: from 0 it looks for 1, and the latest minted wins. Undefined if the card still
    // exists or has no successor.
    const heirOf = ({ isDestroyed, moment, rarity, prestige, owner }: Card) =>
      isDestroyed
        ? cards
            .set(moment)
            .minted.findLast(
              (card) =>
                card.moment === moment &&
                card.rarity === rarity &&
                card.prestige === prestige + 1 &&
                card.owner === owner,
            )
        : undefined;
    // Each given card lands in one of two lists: with a successor in `burned`, otherwise in
    // `cards`, even if it was destroyed.
    const sideOf = ({ giver, cards: given }: Side) => ({
      user: briefRecord(giver),
      userLabel: 'gave',
      cards: given
        .filter((card) => !heirOf(card))
        .map((card) => ({ ...cards.record(card, viewer), user: briefRecord(giver) })),
      boosters: [],
      burned: given.filter(heirOf).map((card) => ({ cardId: card.id, newCardId: heirOf(card)?.id })),
    });
    return {
      infoLabel: 'Completed',
      timestampLabel: shortDay.format(Date.parse(createdAt)),
      from: sideOf(from),
      to: sideOf(to),
    };
  }
}

export function tradeFeedItemOf({ id, createdAt, from, to }: Trade): ShopFeedItem {
  const sideOf = ({ giver, cards }: Side) => ({
    user: briefRecord(giver),
    cards: cards.map(({ rarity, moment }) => ({
      bgSource: lookOf(rarity).design.background,
      team: moment.team,
    })),
  });
  return {
    id: `trade-${id}`,
    type: 'trade',
    tradeId: id,
    createdAt,
    display: 'traded',
    from: sideOf(from),
    to: sideOf(to),
  };
}

/** What one side gave, the other has. The first is `seeded.tradeId`: one card for six. */
function pastTradesOf(world: World): Trade[] {
  const mara = world.accounts.get(seeded.users.mara);
  const theo = world.accounts.get(seeded.users.theo);
  if (!mara || !theo) return [];
  const [fan, otherFan] = world.of(Fans).all;
  const cards = world.of(Cards);
  const key = { sport: seeded.sport, season: world.schedule.archive.years[0] };
  // Counts from the end of what the owner holds. The last trade skips two of the fan's cards
  // because the trade before it has used them, so no card appears in both.
  const lastOf = (owner: Account, count: number, skipped = 0) =>
    cards
      .of(owner, key)
      .reverse()
      .slice(skipped, skipped + count);
  const sides: [Side, Side][] = [
    [
      { giver: theo, cards: cards.handedIn([seeded.cards.twoCopies]) },
      { giver: mara, cards: lastOf(theo, 6) },
    ],
    [
      { giver: mara, cards: lastOf(fan, 2) },
      { giver: fan, cards: cards.handedIn([seeded.cards.sevenCopies]) },
    ],
    [
      { giver: fan, cards: lastOf(otherFan, 1) },
      { giver: otherFan, cards: lastOf(fan, 1, 2) },
    ],
  ];
  // Ids are given after the filter, so they stay without gaps. Each place is two minutes further
  // back (3,600,000 / 30 = 120,000 ms): the first trade lies two minutes before the process
  // started, the third six, which keeps the newest first.
  return sides
    .filter((pair) => pair.every((side) => side.cards.length > 0))
    .map(([from, to], place) => ({
      ...{ id: place + 1, from, to },
      createdAt: new Date(performance.timeOrigin - ((place + 1) * hourMs) / 30).toISOString(),
    }));
}
