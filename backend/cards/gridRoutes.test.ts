/** @jest-environment node */
import type { EntityCard, ShopFeedItem } from '../../src/api/records/cards';
import type { TagRecord } from '../../src/api/records/stats';
import { ActivityEntities, CollectingCardSources } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { Cards } from './Cards';

const backend = testBackend();
const mara = TestClient.as(backend, seeded.users.mara);
/**
 * Filled in beforeAll, since the season's id comes from the server; owned reads it only when
 * called.
 */
let set: string;

beforeAll(async () => {
  const { body } = await mara.send(`GET /collecting/${seeded.users.mara}/info`);
  set = `${seeded.sport}/season/${body.info.sportSeasonMap[seeded.sport][0].id}`;
});

/**
 * Gives one page of cards, while cardCount is the number of all that match the query.
 */
const owned = async (query: string, entityType: string = ActivityEntities.Play) =>
  (
    await mara.send(
      `GET /collectingcards/${set}/entity/${entityType}/user/${seeded.users.mara}/cards?${query}`,
    )
  ).body as { cards: EntityCard[]; cardCount: number };

it('pages through as many cards as it counts, each once, in every order and rarity that it offers', async () => {
  const { body } = await mara.send(
    `GET /collection/${set}/entity/${ActivityEntities.Play}/user/${seeded.users.mara}/cards`,
  );
  // "All" opens the options, so with two or more rarities the last but one is a real rarity, whose
  // label can be compared.
  const rarity = body.info.rarityOptions.at(-2);
  for (const view of body.info.viewOptions) {
    const cards: EntityCard[] = [];
    const next = () => owned(`view=${view.id}&rarity=${rarity.id}&offset=${cards.length}`);
    let page = await next();
    // next reads cards.length when it is called, so a page has to be pushed before the following
    // one is asked for. The empty page that ends the loop still carries cardCount.
    for (; page.cards.length > 0; page = await next()) cards.push(...page.cards);
    // More than a page of 20, so that paging is really put to the test.
    expect(page.cardCount).toBeGreaterThan(20);
    // A card skipped between pages, or repeated in another's place, leaves the set smaller than
    // the count.
    expect(new Set(cards.map(({ id }) => id)).size).toBe(page.cardCount);
    expect(new Set(cards.map(({ rarityLabel }) => rarityLabel))).toEqual(new Set([rarity.label]));
  }
});

it('keeps locked cards out of crafting, and shows the cards of others only globally', async () => {
  const idsOf = ({ cards }: { cards: EntityCard[] }) => cards.map(({ id }) => id);
  // Shows that the locked card is on the first page without a source, so its absence from the
  // crafting list comes from the filter.
  expect(idsOf(await owned(''))).toContain(seeded.cards.locked);
  expect(idsOf(await owned(`source=${CollectingCardSources.Crafting}`))).not.toContain(seeded.cards.locked);

  const { body } = await mara.send(`GET /collection/${set}/entity/${ActivityEntities.Play}/globalcards`);
  expect(body.cardCount).toBeGreaterThan((await owned('')).cardCount);
});

it('offers the traits that cards have', async () => {
  const { tags } = (await mara.send(`GET /tagsearch/${seeded.sport}?type=all`)).body;
  const found = await Promise.all(
    tags.map(({ id }: TagRecord) => owned(`filterTagIds=${JSON.stringify([id])}`)),
  );
  // Mara need not have a card for each trait, so more than half of the tags is enough.
  expect(found.filter(({ cardCount }) => cardCount > 0).length).toBeGreaterThan(tags.length / 2);
});

it("lists a person's packs, newest first, with all of their cards but those bought and the prestiged one", async () => {
  const packs: ShopFeedItem[] = [];
  const next = async () => {
    // These pages go by time and not by offset: the createdAt of the last pack so far is where the
    // next page starts.
    const before = packs.length > 0 ? `?before=${packs.at(-1)?.createdAt}` : '';
    return (await mara.send(`GET /collectingpacks/${set}/packhistory${before}`)).body.packs;
  };
  for (let page = await next(); page.length > 0; page = await next()) packs.push(...page);

  const times = packs.map(({ createdAt }) => createdAt);
  expect(times).toEqual(times.toSorted().toReversed());
  const owner = backend.world.accounts.asked(seeded.users.mara);
  // A card that was pulled has been its owner's since it was created, so the two times are equal;
  // a bought one was acquired later.
  const pulled = backend.world
    .of(Cards)
    .of(owner, seeded)
    .filter(({ createdAt, acquiredAt, prestige }) => createdAt === acquiredAt && prestige === 0);
  // Keeps the comparison below from passing on two empty lists.
  expect(pulled.length).toBeGreaterThan(900);
  expect(packs.flatMap(({ cards }) => cards)).toHaveLength(pulled.length);
});
