/** @jest-environment node */
import { sortBy } from 'es-toolkit';
import type { PlayerBoxScoreRecord, PlayRecord } from '../../src/api/records/content';
import type { ContentSection, MetricPlayRecord } from '../../src/api/records/home';
import type { NewsRecord } from '../../src/api/records/news';
import { NewsTypes, PlayFeedViewFrames, PlayFeedViews } from '../../src/constants/SharedConstants';
import { pageOf } from '../paging';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

const { sport } = seeded;
const { Top, Lowest, Recent } = PlayFeedViews;

const backend = testBackend();
const mara = TestClient.as(backend, seeded.users.mara);

/**
 * Sends every request as the same seeded user, so the favorites below are the ones that user
 * follows.
 */
const get = async (path: string, query = {}) =>
  (await mara.send(`GET /explore/sport/${sport}/${path}?${new URLSearchParams(query)}`)).body;

it.each([Top, Lowest, Recent])('the pages of %s hold everything once, ties and zeros too', (view) => {
  // The places repeat every 21 ids, so 95 items put four or five on each: ids 0 and 21 both stand
  // at [-1, 0]. In the recent view only the second number counts, which leaves seven places with
  // 13 or 14 items each.
  const all = Array.from({ length: 95 }, (_, id) => ({ id, place: [(id % 3) - 1, id % 7] as const }));
  const seen: typeof all = [];
  for (;;) {
    // The place of the last item seen is the whole cursor, and NaN asks for the first page. If a
    // page ended in the middle of a tie, the rest of that tie would be lost.
    const page = pageOf(all, view, ({ place }) => place, seen.at(-1)?.place ?? [NaN, NaN]);
    if (page.length === 0) break;
    seen.push(...page);
  }
  expect(sortBy(seen, ['id'])).toEqual(all);
});

// Each cursorOf gives the tie-breaker first and the ranked value second, matching the parameters
// before and beforeValue. Plays break ties by time, box scores by id.
it.each([
  ['plays', 'plays', ({ createdAt, value }: PlayRecord) => [createdAt, value]],
  ['metricplays', 'plays', ({ createdAt, metricValue }: MetricPlayRecord) => [createdAt, metricValue]],
  ['playerboxscores', 'playerBoxScores', ({ id, value }: PlayRecord) => [id, value]],
])('the second page of %s goes on below the first, within the day', async (path, field, cursorOf) => {
  const { day } = backend.world.schedule.asked(seeded.liveGame).game;
  // The same day at both ends narrows the custom frame to one day, that of the live game.
  const frame = {
    viewFrame: PlayFeedViewFrames.Custom,
    viewFrameInfo: JSON.stringify({ afterDate: day, beforeDate: day }),
  };
  const first: MetricPlayRecord[] = (await get(`${path}/${Top}`, frame))[field];
  const [before, beforeValue] = cursorOf(first[first.length - 1]);
  const both = [...first, ...(await get(`${path}/${Top}`, { ...frame, before, beforeValue }))[field]];
  const values = both.map((item) => Number(cursorOf(item)[1]));
  // No id may come twice, the second page must add something, and the values must keep falling
  // across the seam between the pages.
  expect(new Set(both.map(({ id }) => id)).size).toBe(both.length);
  expect(both.length).toBeGreaterThan(first.length);
  expect(values).toEqual(values.toSorted((a, b) => b - a));
  expect(new Set(both.map((item) => item.day))).toEqual(new Set([day]));
});

it('narrows the news to a kind and to the favorites', async () => {
  const query = { type: NewsTypes.Streak, viewFrame: PlayFeedViewFrames.Favorites };
  const ids = async (asked: object) =>
    (await get(`news/${Recent}`, asked)).news.map(({ id }: NewsRecord) => id);
  expect(await ids(query)).toEqual([seeded.news.streak]);
  // The signing must not turn up among the trades, which shows that the kind narrows the list too.
  expect(await ids({ ...query, type: NewsTypes.Trade })).not.toContain(seeded.news.signing);
});

it('continues the section of the rookies in their list', async () => {
  const { items } = (await get('content')).content;
  const { experience, viewFrame, playerBoxScores } = items.find((each: ContentSection) => each.experience);
  // The list is asked with the section's own experience and frame. Comparing ratings instead of
  // rows lets players with equal ratings stand in either order.
  const listed = (await get(`playerboxscores/${Top}`, { experience, viewFrame })).playerBoxScores;
  const ratings = (rows: PlayerBoxScoreRecord[]) => rows.map(({ value }) => value);
  expect(ratings(listed.slice(0, playerBoxScores.length))).toEqual(ratings(playerBoxScores));
});

it('has content only in the sports in which somebody follows anything', async () => {
  const headers = async (asked: string) =>
    (await mara.send(`GET /explore/foryou?sport=${asked}`)).body.content.items.map(
      ({ header }: ContentSection) => header,
    );
  // The comparison is exact, so it also fixes the order of the sections.
  expect(await headers(sport)).toEqual(['Performances', 'Plays', 'News']);
  expect(await headers(seeded.tournament.sport)).toEqual([]);
});
