/** @jest-environment node */
import { AllEmojis } from '../../src/constants/Emojis';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

/**
 * One backend serves all the tests here, so blocks and skins made in one test are still there in
 * the next.
 */
const backend = testBackend();
const [mara, admin] = [seeded.users.mara, seeded.users.admin].map((id) => TestClient.as(backend, id));

/**
 * The name goes into the path as it is, so it can carry a query as well.
 */
const seenBy = async (client: TestClient, name: string) => (await client.send(`GET /user/${name}`)).body.user;

test('a profile tells each viewer what they may see, and whether they have blocked it', async () => {
  // Plants a field that the list of public fields does not know: it must not reach a visitor.
  Object.assign(backend.world.accounts.asked(seeded.users.mara).user, { newField: 'of a later version' });
  const { user: own } = (await mara.send('GET /user')).body;
  expect(own.connectionInfo).toMatchObject({ friendCount: 4, friendRequestCount: 2 });
  // A client made without a user id visits as a guest.
  const visited = await seenBy(new TestClient(backend), 'mara');
  expect(visited.gameViews).toBe(own.gameViews);
  for (const field of ['newField', 'virtualCurrencyBalance', 'groups', 'connectionInfo.friendCount']) {
    expect(visited).not.toHaveProperty(field);
  }

  const hidden = await seenBy(mara, seeded.profiles.private);
  expect(hidden.connectionInfo).toMatchObject({ canMessage: false, canViewFeed: false, canViewStats: false });
  await mara.send(`PUT /user/${hidden.id}/block`);
  // `hidden` was read before the block and so still says false; only the second read says true.
  expect([hidden.isUserBlocked, (await seenBy(mara, hidden.userName)).isUserBlocked]).toEqual([false, true]);
});

test('a mention finds its person under a former name', async () => {
  // The path names ines, but the id in the query is looked up first.
  expect((await seenBy(mara, `ines?mentionUserId=${seeded.users.theo}`)).userName).toBe('theo');
});

test("an athlete's profile and player page lead to each other", async () => {
  const { id, player } = await seenBy(mara, seeded.profiles.athlete);
  const { body } = await mara.send(`GET /players/${player.id}/sport/${player.sport}`);
  expect(body.player.user.id).toBe(id);
});

test('a flair takes karma, skins are limited, and a deleted one changes nothing', async () => {
  const flair = { emojiId: AllEmojis.Goat };
  expect((await mara.send('PUT /user/topprofileemoji', flair)).status).toBe(403);
  expect((await admin.send('PUT /user/topprofileemoji', flair)).body.user).toMatchObject({
    flairId: flair.emojiId,
    additionalInfo: { flairEmojiId: flair.emojiId },
  });

  const statuses = [];
  // Mara has two seeded skins, so three more reach the limit of five and the fourth is refused.
  for (const _skin of [3, 4, 5, 6]) statuses.push((await mara.send('POST /user/skin')).status);
  expect(statuses).toEqual([200, 200, 200, 400]);
  await mara.send('DELETE /user/skin/2');
  // Skin 2 is the second one seeded for mara. The 400 here and the unchanged name below show that
  // the edit does not fall through to her profile.
  expect((await mara.send('PUT /user/profile', { name: 'Lost', skinId: 2 })).status).toBe(400);
  expect((await seenBy(admin, 'mara')).name).toBe('Mara Lindqvist');
});
