/** @jest-environment node */
import type { PlayerBoxScoreRecord, PlayRecord } from '../../src/api/records/content';
import type { PlayerRecord, SeasonOption, StatEntry } from '../../src/api/records/stats';
import { CareerSeasonKey, SportTypes } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

const sport = SportTypes.NCAAM;
const backend = testBackend();
/**
 * Set in beforeAll, so only the bodies of tests can read it, not code that runs while the tests
 * are being declared.
 */
let playerId: number;

beforeAll(() => {
  const { directory } = backend.world;
  playerId = directory.rosterOf(directory.teamsOf(sport)[0])[0].id;
});

/**
 * The query goes out as text: numbers become strings, and an undefined value would arrive as the
 * word "undefined".
 */
const get = async (path: string, query: object = {}) =>
  (await new TestClient(backend).send(`GET ${path}?${new URLSearchParams({ ...query })}`)).body;

test('each rank on a card is that of the list it opens, in the country and in the conference', async () => {
  const { statsInfoByConference } = await get(`/players/${playerId}/sport/${sport}/seasonfeed`);
  // The sport is a college one, so there is a card for the country and one for the conference.
  expect(statsInfoByConference).toHaveLength(2);
  for (const { statsInfo } of statsInfoByConference) {
    const { season, seasonType, conference } = statsInfo;
    const [{ statType, rank = 0, value }]: StatEntry[] = statsInfo.stats;
    const path = `/playerstatleaders/${sport}/seasons/${season}/seasontypes/${seasonType}/stats/${statType}`;
    // The rank just before the player's own is the cursor, which brings her onto the page however
    // far down she is: rank 57 asks with 56.
    const { players } = await get(path, { conference, before: rank - 1 });
    expect(players).toContainEqual(expect.objectContaining({ id: playerId, rank, value }));
  }
});

test('a retired player opens on her last season, with its ranks and games, and is on no roster since', async () => {
  // These hide the outer sport and playerId within this test.
  const { sport, playerId } = seeded.retiredPlayer;
  const path = `/players/${playerId}/sport/${sport}`;
  const { player, defaultSeason, currentSeason } = await get(path);
  expect([defaultSeason, player.rankings.primaryRanking]).toEqual([currentSeason - 1, expect.any(Number)]);
  const { playerBoxScores } = await get(`${path}/seasonfeed`, { season: defaultSeason });
  expect(playerBoxScores).not.toHaveLength(0);
  const { players } = await get(`/teams/${player.teamId}/sport/${sport}/players`);
  expect(players).not.toContainEqual(expect.objectContaining({ id: playerId }));
});

test('who was drafted this year has no season before it, and the team had somebody else', async () => {
  const { directory, schedule } = backend.world;
  const rookie = [...directory.players.values()].find((each) => each.isRookie && each.sport === seeded.sport);
  // The years run from the newest to the oldest, so the first two are this season and the one
  // before.
  const [season, last] = schedule.archive.years;
  const path = `/players/${rookie?.id}/sport/${seeded.sport}`;
  expect((await get(path)).seasonInfo.map(({ id }: SeasonOption) => id)).toEqual([season, CareerSeasonKey]);
  expect((await get(`${path}/seasonfeed`, { season: last })).playerBoxScores).toEqual([]);
  const { players } = await get(`/teams/${rookie?.teamId}/sport/${seeded.sport}/players`, { season: last });
  expect(players.map(({ id }: PlayerRecord) => id)).not.toContain(rookie?.id);
});

/**
 * Each row holds a path, the field of the answer to read, and how the last item of a page becomes
 * the cursor of the next. A cursor carries more than the value, since items of equal value could
 * not be told apart by it alone.
 */
const lists = [
  [
    'seasonfeed',
    'playerBoxScores',
    ({ id, value, dateTime }: PlayerBoxScoreRecord) => ({
      beforeId: id,
      beforeValue: value,
      before: dateTime,
    }),
  ],
  [
    'plays/Top',
    'plays',
    (play: PlayRecord) => ({
      beforeValue: play.value,
      beforeCreatedAt: play.createdAt,
      beforeSequence: play.sequence,
    }),
  ],
] as const;

test.each(lists)(
  'the pages of %s lose and repeat nothing, also among equal values',
  async (path, field, cursorOf) => {
    const page = async (query: object): Promise<never[]> =>
      (
        await get(`/players/${playerId}/sport/${sport}/${path}`, { view: 'Top', viewFrame: 'Week', ...query })
      )[field];
    const whole = await page({ limit: 1000 });
    const paged = await page({ limit: 4 });
    // The length of the whole list bounds the loop, so a cursor that stands still cannot run
    // forever. Ten items take two more requests, for 4 + 4 + 2.
    for (let pages = 1; pages * 4 < whole.length; pages++)
      paged.push(...(await page({ limit: 4, ...cursorOf(paged[paged.length - 1]) })));
    // With four items or fewer, no cursor would have been tried before the comparison below.
    expect(whole.length).toBeGreaterThan(4);
    expect(paged).toEqual(whole);
    // Nothing may follow the last item. No limit is sent here, so the default page size applies.
    expect(await page(cursorOf(whole[whole.length - 1]))).toEqual([]);
  },
);
