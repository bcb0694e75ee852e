/*
 * Checks that newly pushed plays are marked to flash in the web edition only.
 */
import { testAs } from '@/core/testAs';
import { aPlay } from '@/features/game/testing';
import { FeedContent } from './FeedContent';
import { MainFeed } from './feedViews';

// Play 1 came with the reply, so only 3 and 2 count as new; ending 2 leaves 3. On ios nothing is
// marked at all.
describe.each([
  ['web', { 3: true }],
  ['ios', null],
] as const)('as %s', (edition, flashing) => {
  testAs(edition);

  test(`of two new plays and a corrected one, ${JSON.stringify(flashing)} is left to flash when one has ended`, () => {
    const content = new FeedContent({ ContentRegistrationId: 1 }, MainFeed);
    content.TakeReply({ plays: [aPlay(1)], posts: [], emojiUsages: [] });
    content.AddPlays([aPlay(3), aPlay(2), aPlay(1)]);
    content.EndFlash(2);
    expect(content.playsToFlash).toEqual(flashing);
  });
});
