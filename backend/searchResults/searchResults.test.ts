/** @jest-environment node */
import type { SearchEntity } from '../../src/api/records/home';
import { ExploreEntities } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

const backend = testBackend();

/**
 * The seeded sport is spread in last, so a test cannot ask for another one by its params.
 */
const get = async (path: string, params: Record<string, string>) =>
  (
    await new TestClient(backend).send(
      `GET ${path}?${new URLSearchParams({ ...params, sport: seeded.sport })}`,
    )
  ).body;

const { Player, Team, Tag } = ExploreEntities;

// Each row gives a query, the types of its entities in answer order (teams, players, tags) and the
// lists that must not be empty. "Herons #nosuchtag" finds nothing although a team fits, because
// one word that fits nothing voids the whole query.
test.each([
  ['herons', [Team], ['games']],
  ['Ivo Tanaka-Hill', [Player], ['playerBoxScores']],
  ['Herons dunk', [Team, Tag], ['plays']],
  ['#doubled', [Tag], ['playerBoxScores']],
  ['Warriors #thriller', [Team, Tag], ['games']],
  ['Herons #nosuchtag', [], []],
  [' ', [], []],
])('"%s" finds %j with %j', async (query, types, kinds) => {
  const { entities, results } = await get('/search', { query });
  expect(entities.map(({ type }: SearchEntity) => type)).toEqual(types);
  // The results also carry plain values such as `minDate`, so only arrays with something in them
  // count.
  expect(Object.keys(results).filter((kind) => Array.isArray(results[kind]) && results[kind].length)).toEqual(
    kinds,
  );
});

test('the next page goes on where the first has ended, with the same filter', async () => {
  const { entities, results } = await get('/search', { query: 'Herons #three' });
  const [team, tag] = entities;
  const { minDate, maxDate, plays } = results;
  // The last play shown is the cursor, and sending back both dates keeps the second page in the
  // same window.
  const before = plays.at(-1).createdAt;
  const next = await get('/search/results', {
    teamIds: `[${team.id}]`,
    tagIds: `[${tag.id}]`,
    before,
    minDate,
    maxDate,
  });
  // Strictly earlier, or the play at the border would show up on both pages.
  expect(next.results.plays[0].createdAt < before).toBe(true);
  for (const play of [...plays, ...next.results.plays])
    expect(play).toMatchObject({ teamId: team.id, points: 3 });
});
