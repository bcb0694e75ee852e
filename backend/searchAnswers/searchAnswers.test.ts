/** @jest-environment node */
import { AllEmojis } from '../../src/constants/Emojis';
import { SportTypes } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

/**
 * All tests share this backend, so saved answers add up, and the tests use the id they get back
 * instead of a fixed one.
 */
const backend = testBackend();
const mara = TestClient.as(backend, seeded.users.mara);

const get = async (path: string) => (await mara.send(`GET ${path}`)).body;
/**
 * URLSearchParams encodes the blanks, question marks and percent signs of a question.
 */
const ask = (query: string, sport: string = seeded.sport) =>
  get(`/intellisearch?${new URLSearchParams({ query, sport })}`);

// Golf gets no questions about teams, so this covers both forms of the list.
test.each(['NBA', 'Soccer', 'Golf'] as const)(
  'every question that is suggested for %s has an answer with rows',
  async (name) => {
    const sport = SportTypes[name];
    const { examples } = await get(`/intellisearch/examples?sport=${sport}`);
    for (const query of examples) {
      const { contents, searchId } = await ask(query, sport);
      // More than one node is needed because the first is the sentence; "no such games" is a
      // single paragraph and would fail. The query is compared too, so that a failure shows which
      // one it was.
      expect({ query, searchId, hasRows: contents[0].nodes.length > 1 }).toEqual({
        query,
        searchId: expect.any(Number),
        hasRows: true,
      });
      // A missing name or figure in a template string would show up as one of these words.
      expect(JSON.stringify(contents[0].nodes[0])).not.toMatch(/undefined|NaN/);
    }
  },
  120_000,
);

test('the leaders of an answer are those of the list of leaders', async () => {
  const { seasons } = await get(`/playerstatleaders/${seeded.sport}/seasons`);
  const { season, seasonType } = seasons[0];
  const { players } = await get(
    `/playerstatleaders/${seeded.sport}/seasons/${season}/seasontypes/${seasonType}/stats/ast`,
  );
  const { contents } = await ask('who averages the most assists?');
  // Node 0 is the sentence, so node 1 is the first leader.
  expect(contents[0].nodes[1].player).toMatchObject({ id: players[0].id, value: players[0].value });
});

test('a question that is not understood is told so, and not saved', async () => {
  const { contents, searchId } = await ask('What is the meaning of life?');
  expect(contents[0].nodes[0].children[0].text).toMatch(/^There is no answer/);
  // Without an id there is nothing to open later.
  expect(searchId).toBeUndefined();
});

test('an answer is saved with who asked, and keeps a reaction', async () => {
  const { contents, searchId } = await ask('Best performances today');
  await mara.send(`POST /intellisearch/${searchId}/emojis/${AllEmojis.Fire}`);
  // The contents have to equal those given when asking, so this also checks that a saved answer
  // does not change.
  expect(await get(`/intellisearch/${searchId}`)).toMatchObject({
    search: { contents, host: { userName: 'mara' }, emojis: [{ emojiId: AllEmojis.Fire, count: 1 }] },
    emojiUsages: [{ intelliSearchId: searchId, emojiId: AllEmojis.Fire }],
  });
});
