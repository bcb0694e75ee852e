/*
 * Checks how channel models behave once they are in MessageChannelStore: what they derive for the
 * signed-in user, how a shown change is taken back, and when a model is kept or dropped. The tests
 * work on channel 1, fetched from the store after it is added.
 */
import type { MessageChannelRecord } from '@/api/records/messages';
import { ChannelTypes } from '@/constants/SharedConstants';
import { MessageChannelStore } from './MessageChannelStore';

const userId = 'me';
const member = (id: string, isActive = true) => ({ id, userName: id, isActive });
/**
 * By default the user's own entry is inactive, so the channel starts as a request not yet
 * accepted.
 */
const record = (fields: Partial<MessageChannelRecord> = {}): MessageChannelRecord => ({
  id: 1,
  type: ChannelTypes.GroupDirectMessage,
  users: [member(userId, false), member('ana'), member('bo')],
  createdAt: '2025-11-27T20:00:00.000Z',
  bumpedAt: '2025-11-27T20:00:00.000Z',
  ...fields,
});

function addChannel(fields: Partial<MessageChannelRecord> = {}) {
  MessageChannelStore.AddMessageChannels({ channels: [record(fields)], userId });
  const channel = MessageChannelStore.GetMessageChannel({ channelId: 1 });
  if (!channel) throw new Error('The channel is missing.');
  return channel;
}

// Without this the next test would get the model left by the one before, as adding a known channel
// keeps its model.
afterEach(() => MessageChannelStore.Clear());

it('shows a channel as the signed-in user sees it', () => {
  const channel = addChannel();
  expect(channel).toMatchObject({
    isGroup: true,
    isActive: false,
    isMuted: false,
    displayName: 'ana, bo',
    alert: null,
  });
  expect(channel.otherUser?.id).toBe('ana');

  channel.AcceptRequest();
  channel.Mute();
  // Changing the own entry has moved it from first to last.
  expect(channel.users.map(({ id }) => id)).toEqual(['ana', 'bo', userId]);
  expect(channel).toMatchObject({ isActive: true, isMuted: true });

  channel.removeUser('ana');
  expect(channel).toMatchObject({ displayName: 'bo', otherUser: { id: 'bo' } });
});

it('takes back a refused mute, whatever else has changed in the channel since', () => {
  const channel = addChannel();
  const shown = channel.showMuted(true);
  channel.AcceptRequest();
  channel.removeUser('ana');
  expect(channel).toMatchObject({ isActive: true, isMuted: true, displayName: 'bo' });
  // Only the mute is undone: the accepted request and the removal of ana, both made after it, must
  // survive.
  shown.end(false);
  expect(channel).toMatchObject({ isActive: true, isMuted: false, displayName: 'bo' });
});

it('keeps one model of a channel until the user changes', () => {
  const channel = addChannel();
  channel.UpdateLastMessage({
    message: { id: 5, userId: 'ana', channelId: 1, createdAt: '2025-03-01T20:00:00Z' },
    display: 'Hi',
  });
  // The message is older than the channel's bumpedAt, so this holds only if the present time is
  // used.
  expect(Date.parse(channel.bumpedAt)).toBeGreaterThan(Date.parse(record().bumpedAt));
  // The second record updates the same model. It brings no lastMessage, so message 5 stays, and
  // its new type does not change isGroup.
  expect(addChannel({ type: ChannelTypes.DirectMessage, lastMessageDisplay: 'Hello' })).toBe(channel);
  expect(channel).toMatchObject({ isGroup: true, lastMessageDisplay: 'Hello', lastMessage: { id: 5 } });

  MessageChannelStore.SetMessageChannelRequestCount(2);
  MessageChannelStore.Clear();
  expect(MessageChannelStore.GetMessageChannel({ channelId: 1 })).toBeNull();
  // Clear drops the channels but leaves the request count.
  expect(MessageChannelStore.RequestCount).toBe(2);
});
