/*
 * Runs InboxChannels against a stubbed request to check how pages merge, which cursor is sent and
 * whose request count is kept.
 */
import { Api } from '@/api/Api';
import { channelOf, signIn } from '@/features/messages/testing';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import { InboxChannels } from './InboxChannels';

jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));

const getChannels = jest.spyOn(Api.Message, 'GetMessageChannels');

function answer(ids: number[], messageChannelRequestCount = 0) {
  const channels = ids.map((id) => channelOf(id));
  // The models must be in the store too, since channelsOf drops ids that it can't find there and
  // the cursor is taken from its result.
  MessageChannelStore.AddMessageChannels({ channels, userId: 'mara' });
  getChannels.mockResolvedValue({ channels, messageChannelRequestCount });
}

test('a refresh brings the count of requests, keeps the pages, and the next one follows the oldest', async () => {
  signIn('mara');
  const { list } = new InboxChannels('mara');
  answer([2, 3]);
  await list.Reset();
  answer([4, 5]);
  await list.LoadMore();
  // Channel 2 comes a second time here and must still be listed once, with 3, 4 and 5 kept behind
  // it.
  answer([1, 2], 3);
  await list.Refresh({ isSilent: true });
  expect(list.Items.map(({ id }) => id)).toEqual([1, 2, 3, 4, 5]);

  answer([]);
  await list.LoadMore();
  expect(getChannels.mock.lastCall?.[0].before).toBe(channelOf(5).bumpedAt);
  expect(MessageChannelStore.RequestCount).toBe(3);
  // The count belongs to an account, so another one starts from 0.
  signIn('ines');
  expect(MessageChannelStore.RequestCount).toBe(0);
});
