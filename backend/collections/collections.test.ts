/** @jest-environment node */
import type { CollectionAchievement, CollectionMapCategory } from '../../src/api/records/cards';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { Passes } from '../passes/Passes';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

const { Play, Player, General } = ActivityEntities;
const { mara, ines } = seeded.users;
/**
 * One backend serves all tests in turn, so what an earlier test changes, such as filled slots, is
 * still there for the later ones.
 */
const backend = testBackend();
const client = TestClient.as(backend, seeded.users.mara);
let season: string;

const get = async (path: string) => (await client.send(`GET ${path}`)).body;

beforeAll(() => {
  season = `${seeded.sport}/season/${backend.world.schedule.archive.years[0]}`;
});

it('auto-fill leaves no dot on the map, and the board has the new score', async () => {
  // Reads the first category while fill names category 1, so the two have to be the same one.
  const threes = async (): Promise<CollectionMapCategory> =>
    (await get(`/collection/${season}/entity/${Play}/user/${mara}`)).info.categories[0];
  const fill = async () =>
    (await client.send(`PUT /collection/${season}/entity/${Play}/category/1?fillEntityType=${General}`)).body
      .success;
  const before = await threes();
  // The awaits run one after the other. The second fill must be refused, because the first goes on
  // until no spare card improves a slot.
  expect([await fill(), await fill()]).toEqual([true, false]);

  const { score, traits, filledTraits } = await threes();
  expect(score).toBeGreaterThan(before.score);
  // Neither an empty slot with a fitting spare card nor a filled one with a better spare may
  // remain.
  expect(traits.filter((slot) => slot.hasAvailableCard && (!slot.card || slot.hasHigherValue))).toEqual([]);
  // filledTraits counts cards and the set counts different ids in slots; they are equal only if no
  // card sits in two slots.
  expect(new Set(traits.flatMap(({ card }) => card?.id ?? [])).size).toBe(filledTraits);
  expect((await get(`/collecting/${season}/category/1/leaderboard?entityType=${Play}`)).userScore).toBe(
    score,
  );
});

it("auto-fill's search begins with the players whose pass is held", async () => {
  const { world } = backend;
  const [year] = world.schedule.archive.years;
  const held = world
    .of(Passes)
    .of(world.accounts.asked(mara))
    .filter((pass) => pass.sport === seeded.sport && pass.season === year && pass.entityType === Player);
  const { players } = await get(
    `/players/sport/${seeded.sport}/search?searchType=defaultOwned&season=${year}`,
  );
  // Compared as sets below, so the held players must fill the first places but may stand in any
  // order there.
  const first = players.slice(0, held.length).map(({ id }: { id: number }) => id);
  // With one pass or none, the comparison would say little about the order.
  expect(held.length).toBeGreaterThan(1);
  expect(new Set(first)).toEqual(new Set(held.map(({ who }) => who.id)));
});

it('pages through every achievement once, and its board has the same level', async () => {
  const all: CollectionAchievement[] = [];
  let page: { achievements: CollectionAchievement[]; hasMore: boolean; count: number };
  do {
    // The offset counts examples too, which does no harm: they come only on the last page, and the
    // loop ends there.
    page = await get(`/collection/${season}/entity/${Play}/user/${mara}/achievements?offset=${all.length}`);
    all.push(...page.achievements);
  } while (page.hasMore);
  // Repeated ids would make the set smaller than count, and so would skipped ones.
  expect(new Set(all.flatMap(({ id, isExample }) => (isExample ? [] : id))).size).toBe(page.count);
  expect(all.at(-1)?.isExample).toBe(true);

  // Unlocked achievements come first, so this one is not an example and mara must be on its board.
  const [{ collectingCategoryId, entityId, level }] = all;
  const { users } = await get(
    `/collectingcards/${season}/entity/${Play}/category/${collectingCategoryId}?entityId=${entityId}`,
  );
  expect(users).toContainEqual(expect.objectContaining({ id: mara, rank: level }));
});

it("keeps auto-fill and the packs to one's own collection", async () => {
  // The client is signed in as mara, so theo's map is someone else's.
  expect(
    (await get(`/collection/${season}/entity/${Play}/user/${seeded.users.theo}`)).autoFillInfo,
  ).toBeUndefined();
  // Searches the whole answer as text for the header action that only the packs category has.
  const hasPacks = async (userId: string) =>
    JSON.stringify(await get(`/collection/${season}/user/${userId}/stats`)).includes('packHistory');
  expect([await hasPacks(mara), await hasPacks(ines)]).toEqual([true, false]);
});

it('puts only a booster that is held on a pass, and takes it off again', async () => {
  const toggle = async (statBoostKey: string) =>
    (await client.send(`PUT /userpassboostercards/${seeded.passes.withBooster}/rarity/3`, { statBoostKey }))
      .body;
  // The pass starts with "pts" on it. An unheld key is refused and changes nothing, the next call
  // takes "pts" off, and the last one restores the starting state.
  const answers = [await toggle('none'), await toggle('pts'), await toggle('pts')];
  expect(answers.map(({ success, userPass }) => [success, userPass.boosterCardInfo?.statBoostKey])).toEqual([
    [false, 'pts'],
    [true, undefined],
    [true, 'pts'],
  ]);
});
