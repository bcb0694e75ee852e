/*
 * Runs the live side of a chat: a connection is tied to the chat's id, receives the messages it
 * lacks, and can then pass on that its member is typing.
 */
import { MessageChannelSocketEvents } from '../../src/constants/SharedConstants';
import type { LiveType } from '../server/LiveType';
import { Chats } from './Chats';

/** One conversation, for its members. */
export const messagesLive: LiveType<'MessageChannel'> = {
  topic: (world, { account, query }) => world.of(Chats).asked(account, query.channelId).chat.id,

  /** All that the client has missed; the newest page if it holds nothing yet. */
  initialData(world, { account, query }) {
    const chat = world.of(Chats).byId.get(Number(query.channelId));
    if (!account || !chat?.members.has(account.user.id)) return {};
    // An unknown or absent id gives -1 and so a page. With ids 1 to 2000, 1900 is found at index
    // 1899, and the slice from 1900 holds 100.
    const known = chat.messages.findIndex(({ id }) => String(id) === query.latestMessageId);
    return { messages: known < 0 ? chat.page() : chat.recordsOf(chat.messages.slice(known + 1)) };
  },

  receive: {
    [MessageChannelSocketEvents.UserTyping]: (world, { account, query }) => {
      const chats = world.of(Chats);
      const { chat, member } = chats.asked(account, query.channelId);
      chats.push(chat, MessageChannelSocketEvents.UserTyping, { userId: member.account.user.id });
    },
  },
};
