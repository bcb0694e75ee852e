/** @jest-environment node */
import {
  PlayFeedViewFrames,
  PlayFeedViews,
  SeasonTypes,
  SportTypes,
} from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

const backend = testBackend();

// Each row gives the list in the answer, a tag whose items land in that list, and the view to page
// by. Together they cover the four kinds of tag.
test.each([
  ['plays', seeded.tagId, PlayFeedViews.Top],
  ['playerBoxScores', seeded.tags.performances, PlayFeedViews.Recent],
  ['teamBoxScores', seeded.tags.teamPerformances, PlayFeedViews.Lowest],
  ['games', seeded.tags.games, PlayFeedViews.Recent],
])(
  'the pages of a tag of %s add up to its count',
  async (list, tagId, view) => {
    const get = async (path: string) =>
      (await new TestClient(backend).send(`GET /tags/${tagId}/sport/${seeded.sport}/${path}`)).body;
    // Neither request names a view frame, so the count and the pages look over the same span.
    const { count } = await get('info');
    const first = (await get(`items/${view}?limit=2`))[list];
    // This is the last item of a page of two, so the tag needs at least two items or the test
    // breaks here.
    const { id, value, createdAt, dateTime } = first[1];
    const cursor = `beforeId=${id}&beforeValue=${value ?? 0}&before=${createdAt ?? dateTime}`;
    // The limit of 9999 is there to fetch all the rest in one page.
    const ids = [...first, ...(await get(`items/${view}?limit=9999&${cursor}`))[list]].map((each) => each.id);
    // The length shows that nothing is missing, and the set that nothing comes twice.
    expect([ids.length, new Set(ids).size]).toEqual([count, count]);
  },
  60_000,
);

test('the postseason of a tag has games of the playoffs alone', async () => {
  const { body } = await new TestClient(backend).send(
    `GET /tags/${seeded.tags.games}/sport/${SportTypes.NFL}/items/${PlayFeedViews.Top}?viewFrame=${PlayFeedViewFrames.AllTimePostseason}`,
  );
  const types = body.games.map(({ seasonType }: { seasonType: string }) => seasonType);
  // Comparing with a set of one also fails on an empty list, so the test cannot pass without any
  // games.
  expect(new Set(types)).toEqual(new Set([SeasonTypes.Postseason]));
}, 60_000);
