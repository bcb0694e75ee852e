/*
 * Serves the messages of a chat and records reading, upvotes and the answers to messages that can
 * be pressed. Handlers for a chat's content first pass chats.asked, which refuses outsiders, and
 * then change the messages and let Chats send the news to the members. The routes for what has
 * been seen touch only the person's own unseen marks and need no membership.
 */
import type { SuccessAnswer } from '../../src/api/records/common';
import type { MessageRecord } from '../../src/api/records/messages';
import { MessageChannelSocketEvents } from '../../src/constants/SharedConstants';
import { found } from '../server/found';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import { Unseen } from '../users/Unseen';
import { visibleText } from '../visibleText';
import type { World } from '../World';
import { Chats } from './Chats';
import { checkNotBlocked } from './privacy';

const { AddMessageUpvote, RemoveMessageUpvote } = MessageChannelSocketEvents;

/** What is said in a chat, and what of it has been seen. */
export function messageRoutes(route: Route, world: World): void {
  const chats = world.of(Chats);
  const unseen = world.of(Unseen);

  route(
    'GET /messages/channels/:channelId/messages',
    ({ account, params, query }): { messages: MessageRecord[] } => ({
      messages: chats.asked(account, params.channelId).chat.page(query.before),
    }),
  );

  route(
    'POST /messages/channels/:channelId/messages',
    ({ account, params, body }): { message: MessageRecord } => {
      const { chat, member } = chats.asked(account, params.channelId);
      const { text = '', parentMessageId } = body<{ text: string; parentMessageId: number }>();
      if (!member.isActive) throw new Refusal(403, 'Accept the request first.');
      if (!visibleText(text)) throw new Refusal(400, 'Write something first.');
      // Blocks are checked only in a chat of two; in a group they do not stop anybody from
      // writing.
      if (!chat.isGroup)
        for (const other of chat.othersThan(account)) checkNotBlocked(world, account, other.account);
      // Looked up in this chat's messages alone, so a reply cannot quote another conversation.
      const parent = parentMessageId ? found(chat.messages, String(parentMessageId), 'message') : undefined;
      return { message: chat.messageRecord(chats.post(chat, account, text, parent)) };
    },
  );

  route(
    'PUT /messages/channels/:channelId/messages/:messageId/upvote',
    ({ account, params }): SuccessAnswer => {
      const { chat } = chats.asked(account, params.channelId);
      const { id: messageId, upvoterIds } = found(chat.messages, params.messageId, 'message');
      const userId = account.user.id;
      // delete returns true only if the upvote was there, so the same request sets it and, sent
      // again, takes it back.
      const isTakenBack = upvoterIds.delete(userId);
      if (!isTakenBack) upvoterIds.add(userId);
      chats.push(chat, isTakenBack ? RemoveMessageUpvote : AddMessageUpvote, { userId, messageId });
      return { success: true };
    },
  );

  route(
    'PUT /messages/channels/:channelId/messages/:messageId/interact',
    ({ account, params }): SuccessAnswer => {
      const { chat } = chats.asked(account, params.channelId);
      const { interaction, userId } = found(chat.messages, params.messageId, 'message');
      if (!interaction || interaction.isDone)
        throw new Refusal(400, 'There is nothing more to this message.');
      // Set before posting, so that a second press by any member is refused and the answer is said
      // once.
      interaction.isDone = true;
      // Posted in the name of the message's author, not of the person who pressed.
      chats.post(chat, world.accounts.asked(userId), interaction.answer);
      return { success: true };
    },
  );

  // Also for a chat that the person has just left: its screen says so as it closes.
  route('PUT /messages/channels/:channelId/seen', ({ account, params }): SuccessAnswer => {
    delete unseen.of(account).activityMessageInfo[params.channelId];
    return { success: true };
  });

  // Null lets the next request note a new time, which Chats.tell does only when there is none.
  route(
    'PUT /messages/channelrequestsseen',
    ({ account }): SuccessAnswer => unseen.set(account, { activityMessageRequestInfo: null }),
  );

  route(
    'PUT /messages/markallasread',
    ({ account }): SuccessAnswer =>
      unseen.set(account, { activityMessageInfo: {}, activityMessageRequestInfo: null }),
  );
}
