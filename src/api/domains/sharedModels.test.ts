/** @jest-environment node */

import { DalStore } from '@/api/DalStore';
import { CommentModel } from '@/models/fans/CommentModel';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import { GroupDal } from './GroupDal';
import { MessageDal } from './MessageDal';

/**
 * The spy has no default answer and would fall through to the real `fetch`, so each test queues an
 * answer before its request.
 */
const fetchMock = jest.spyOn(globalThis, 'fetch');
/**
 * Queues one response for one request. A new `Response` is built each time because its body can be
 * read only once.
 */
const answer = (body: unknown) => fetchMock.mockResolvedValueOnce(new Response(JSON.stringify(body)));

/**
 * Shared by all the tests, so the signed-in user set in one remains until another sets it.
 */
const store = new DalStore({ url: 'http://server' });

test("a group's feed: its comments as models with the user's votes, other items as they came", async () => {
  const play = { id: 2, feedItemType: 'entity', entityType: 'Play' };
  answer({
    groupFeedItems: [{ id: 1, feedItemType: 'comment' }, play],
    upvotes: [{ commentId: 1, type: 'Upvote' }],
  });
  const { groupId, items } = await new GroupDal(store).GetGroupFeed({ groupId: 7 });
  expect(groupId).toBe(7);
  expect(items).toEqual([expect.any(CommentModel), play]);
  // The vote arrives in a separate list and is matched by `commentId` 1 to the comment with `id`
  // 1.
  expect(items[0]).toMatchObject({ id: 1, karmaUsageType: 'Upvote' });
});

test('a channel that is fetched again changes the model that open views hold', async () => {
  const api = new MessageDal(store);
  store.SetAuthInfo({ userId: 'u1', deviceId: 'd', token: 't' });
  answer({ channels: [{ id: 3, name: 'Courtside', users: [] }] });
  await api.GetMessageChannels({ userId: 'u1' });
  // Taken before the second answer, as an open view would do; `toBe` below then proves it is still
  // the same object and not an equal copy.
  const held = MessageChannelStore.GetMessageChannel({ channelId: 3 });

  answer({ channel: { id: 3, name: 'Courtside crew', users: [] } });
  await api.GetMessageChannel({ channelId: 3, userId: 'u1' });
  expect(held?.name).toBe('Courtside crew');
  expect(MessageChannelStore.GetMessageChannel({ channelId: 3 })).toBe(held);
});

test('channels that arrive after a switch of accounts are not those of the new one', async () => {
  store.SetAuthInfo({ userId: 'u1', deviceId: 'd', token: 't' });
  answer({ channels: [{ id: 4, users: [] }] });
  // Not awaited, so that the account changes while the request for `u1` is still under way.
  const loading = new MessageDal(store).GetMessageChannels({ userId: 'u1' });
  store.SetAuthInfo({ userId: 'u2', deviceId: 'd', token: 't' });
  // Without this wait the check below would pass merely because nothing had arrived yet.
  await loading;
  expect(MessageChannelStore.GetMessageChannel({ channelId: 4 })).toBeNull();
});
