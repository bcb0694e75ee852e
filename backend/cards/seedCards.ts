/*
 * Gives the seeded accounts and the fans the cards they start with. Both exported functions read
 * the same collectors and holdings: seedCardCounts writes cardCount from the numbers alone, and
 * seedCards mints the cards of one set through the caller's add, then marks some as bought and
 * puts some in slots. The two agree only while seedCards mints exactly as many cards as the
 * holding says. Choices come from Random seeded with fixed text, so adding, dropping or moving a
 * draw changes everything drawn after it.
 */
import { orderBy, range, sumBy } from 'es-toolkit';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Fans } from '../comments/Fans';
import { Passes } from '../passes/Passes';
import { hashOf, Random } from '../Random';
import { seeded } from '../seeded';
import type { World } from '../World';
import { type Card, type MintOrder, worthOf } from './Card';
import type { CardSet } from './CardSet';
import type { Moment } from './Moment';
import { drawRarity } from './rarities';

/**
 * yearsBack is an index into archive.years, so 0 means its first entry. The last two numbers are
 * cards to mint, not distinct moments.
 */
type Holding = readonly [sport: SportTypes, yearsBack: number, plays: number, performances: number];

const { NBA, WNBA, NFL, MLB, NHL, Soccer, UFC } = SportTypes;
const { mara, theo, admin } = seeded.users;

/**
 * Keyed by user id. Being absent here is also how seedCards recognises a fan when it picks the
 * share of bought cards.
 */
const holdings: Record<string, readonly Holding[]> = {
  [mara]: [
    [NBA, 0, 1000, 48],
    [NBA, 1, 36, 6],
    [NFL, 0, 64, 12],
    [MLB, 0, 52, 8],
    [NHL, 0, 9, 0],
  ],
  [theo]: [
    [NHL, 0, 180, 24],
    [NBA, 0, 72, 6],
  ],
  [admin]: [[NBA, 0, 5, 0]],
};

/** mara's first cards, in the order of their ids: the rarity and the number of copies of each. */
const marasFirst = [
  { rarity: 5, copies: 1, isBought: true },
  { rarity: 4, copies: 1, isLocked: true },
  { rarity: 3, copies: 1, prestige: 1 },
  { rarity: 1, copies: 7 },
  { rarity: 2, copies: 3 },
  { rarity: 3, copies: 2 },
];

const hourMs = 3_600_000;

function holdingsOf({ user }: Account, isFan: boolean): readonly Holding[] {
  if (!isFan) return holdings[user.id] ?? [];
  // Seeded by the user name alone, because this runs once for the count and again for each set,
  // and must give the same holdings each time.
  const random = new Random(hashOf(`cards ${user.userName}`));
  const sports = [NBA, ...random.shuffled([WNBA, NFL, MLB, NHL, Soccer, UFC]).slice(0, 3)];
  return sports.map((sport) => [
    sport,
    0,
    random.between(12, sport === NBA ? 140 : 50),
    random.between(0, 9),
  ]);
}

/** Everybody who begins with cards, with what they have. ines has none. */
function collectorsOf(world: World) {
  const members = Object.keys(holdings).flatMap((id) => world.accounts.get(id) ?? []);
  const fans = world.of(Fans).all;
  return [...members, ...fans].map((owner) => ({ owner, held: holdingsOf(owner, fans.includes(owner)) }));
}

/** The counts are known without making a card. */
export function seedCardCounts(world: World): void {
  for (const { owner, held } of collectorsOf(world)) {
    // For mara this is 1048 + 42 + 76 + 60 + 9 = 1235.
    owner.user.cardCount = sumBy(held, ([, , plays, performances]) => plays + performances);
  }
}

/** What people have collected of a set before the backend started: the same every time. */
export function seedCards(
  world: World,
  set: CardSet,
  add: (owner: Account, order: MintOrder, createdAt: string) => Card,
): void {
  const { archive } = world.schedule;
  // Before anything was booked for real: their Zib history has what they have bought.
  const lately = performance.timeOrigin - 10 * 60_000;
  for (const { owner, held } of collectorsOf(world)) {
    const holding = held.find(([sport, back]) => sport === set.sport && archive.years[back] === set.season);
    if (!holding) continue;
    // Each owner has a separate sequence for each set, so the order in which sets are made doesn't
    // change what is drawn.
    const random = new Random(hashOf(`${world.seed} ${set.firstId} ${owner.user.id}`));
    const passes = world.of(Passes);
    const cards: Card[] = [];
    // Three hours after the game's start, but capped an hour before lately, so that the range
    // drawn from in take is never upside down.
    const sinceOf = ({ game }: Moment) => Math.min(Date.parse(game.dateTime) + 3 * hourMs, lately - hourMs);
    // The default time costs a draw only when no time is passed.
    const take = (order: MintOrder, at = random.between(sinceOf(order.moment), lately - hourMs)) => {
      const card = add(owner, order, new Date(at).toISOString());
      cards.push(card);
      return card;
    };
    const collect = (entityType: ActivityEntities, count: number) => {
      const moments = set.moments.filter((moment) => moment.entityType === entityType);
      // People keep more of those whom they hold a pass of.
      const dear = moments.filter((moment) => passes.holding(owner, moment).length > 0);
      // A set without moments of this type yields no cards, since there would be nothing to pick
      // from.
      for (const _ of range(moments.length > 0 ? count : 0)) {
        const moment = random.pick(dear.length > 0 && random.chance(0.25) ? dear : moments);
        take({ moment, rarity: drawRarity(random) });
      }
    };

    // Must come before the collect calls: these cards are to get the lowest ids.
    if (owner.user.id === mara && set.firstId === seeded.cards.legendary) {
      const plays = set.moments.filter(
        (moment) => moment.entityType === ActivityEntities.Play && !passes.keeps(owner, moment),
      );
      const best = orderBy(plays, [({ traits }) => traits.length, 'value'], ['desc', 'desc']);
      marasFirst.forEach(({ copies, isLocked = false, isBought, ...order }, place) => {
        // Places 0 to 5 take plays 0, 9, 18 and so on to 45, so at least 46 plays have to be left
        // after the filter.
        const moment = best[place * 9];
        for (const _ of range(copies)) {
          // cards grows with each take, so the 15 cards lie one minute apart, from one to fifteen
          // minutes before lately.
          const acquired = lately - (cards.length + 1) * 60_000;
          const card = take({ ...order, moment }, isBought ? sinceOf(moment) : acquired);
          Object.assign(card, { untouchable: isLocked, acquiredAt: new Date(acquired).toISOString() });
        }
      });
    }
    // The cards made by hand count towards the holding: 1000 - 15 leaves 985 to draw.
    collect(ActivityEntities.Play, holding[2] - cards.length);
    collect(ActivityEntities.PlayerBoxScore, holding[3]);
    fillSomeSlots(cards, random);
    const boughtShare = !holdings[owner.user.id] ? 0.4 : set.firstId === seeded.cards.legendary ? 0.03 : 0;
    for (const card of cards) {
      const mintedAt = Date.parse(card.createdAt);
      // Cards minted in the last hour before lately, such as most of mara's first ones, are passed
      // over without a draw. The others can only be acquired after they were minted.
      if (mintedAt < lately - hourMs && random.chance(boughtShare))
        card.acquiredAt = new Date(random.between(mintedAt, lately - hourMs)).toISOString();
    }
  }
}

/** Not all, and not always with the best: there is something left to do on the map. */
function fillSomeSlots(cards: readonly Card[], random: Random): void {
  // Slots that are settled, whether or not a card went in.
  const decided = new Set<string>();
  for (const card of orderBy(cards, [worthOf], ['desc'])) {
    const slotOf = (tagId: number) => `${card.moment.category.id} ${tagId}`;
    const trait = card.moment.traits.find(({ id }) => !decided.has(slotOf(id)));
    // A card passed over here leaves its slot open to one of lower worth.
    if (!trait || random.chance(0.3)) continue;
    decided.add(slotOf(trait.id));
    // In the other three cases of ten the slot stays empty for good, as it already counts as
    // decided.
    if (random.chance(0.7)) card.indexTagId = trait.id;
  }
}
