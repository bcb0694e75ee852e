import type { MessageChannelRecord, MessageRecord } from '@/api/records/messages';
import { ChannelTypes, InlineTypes, NodeTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';

/** By theo, so many seconds after eight. It reads "text 7". */
export const messageOf = (id: number, fields?: Partial<MessageRecord>): MessageRecord => ({
  id,
  channelId: 1,
  userId: 'theo',
  createdAt: new Date(2024, 2, 4, 20, 0, id).toISOString(),
  content: {
    nodes: [{ type: NodeTypes.Paragraph, children: [{ type: InlineTypes.Text, text: `text ${id}` }] }],
  },
  ...fields,
});

/** A group that mara has made. The higher its id, the longer ago it was last written in. */
export const channelOf = (id: number, fields?: Partial<MessageChannelRecord>): MessageChannelRecord => ({
  id,
  type: ChannelTypes.GroupDirectMessage,
  name: `chat ${id}`,
  users: ['mara', 'theo', 'ines'].map((name) => ({ id: name, userName: name, isActive: true })),
  creatorUserId: 'mara',
  createdAt: '2024-01-01T00:00:00Z',
  bumpedAt: new Date(2024, 2, 4, 20, -id).toISOString(),
  ...fields,
});

export function signIn(userId: string) {
  AuthStore.Login({
    info: { id: userId, userName: userId },
    authInfo: { userId, token: 't', deviceId: userId },
  });
}
