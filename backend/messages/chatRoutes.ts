/*
 * Answers the requests that list chats, create them and change their members or settings. Handlers
 * for a given chat first find it through chats.asked, or through askedGroup for what only groups
 * have, so outsiders get a 404. The checks on recipients, room and privacy follow, and changes
 * come last, so a refusal leaves everything as it was.
 */
import { uniq } from 'es-toolkit';
import type { SuccessAnswer } from '../../src/api/records/common';
import type { MessageChannelRecord } from '../../src/api/records/messages';
import type { Account } from '../accounts/Account';
import { listOf } from '../listOf';
import { pageBefore } from '../paging';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import { Unseen } from '../users/Unseen';
import { visibleText } from '../visibleText';
import type { World } from '../World';
import type { Chat } from './Chat';
import { Chats } from './Chats';
import { checkMayWrite } from './privacy';

type Recipients = { users: { id: string }[] };

/** The creator and twenty others. */
const mostMembers = 21;
const longestName = 60;
/**
 * For this long, a day, nobody can add a removed person again.
 */
const removedForMs = 24 * 3_600_000;

/** What a member decides for themselves alone. */
const settings = {
  mute: { isMuted: true },
  unmute: { isMuted: false },
  hide: { isHidden: true },
  acceptrequest: { isActive: true, isHidden: false },
  deleterequest: { isActive: false, isHidden: true },
};

/**
 * pageBefore goes by createdAt, so each chat is given the time of its last message under that
 * name.
 */
const pageOfChats = (chats: readonly Chat[], viewer: Account, before?: string) =>
  pageBefore(
    chats.map((chat) => ({ chat, createdAt: chat.bumpedAt })),
    before,
  ).map(({ chat }) => chat.recordFor(viewer));

function checkRoom(members: number) {
  if (members > mostMembers) throw new Refusal(400, 'That is too many people for one chat.');
}

/** The lists of chats, and who is in each. */
export function chatRoutes(route: Route, world: World): void {
  const chats = world.of(Chats);
  const unseen = world.of(Unseen);

  // The caller is left out and doubles count once: 7, 7 and 5 from user 5 leave only 7.
  const recipients = (account: Account, users?: Recipients['users']) => {
    const ids = uniq(listOf(users).map(({ id }) => String(id))).filter((id) => id !== account.user.id);
    if (ids.length === 0) throw new Refusal(400, 'Choose somebody other than yourself.');
    return ids.map((id) => world.accounts.asked(id));
  };
  const askedGroup = (account: Account, channelId: string, { asCreator = false } = {}) => {
    const { chat, member } = chats.asked(account, channelId);
    if (!chat.isGroup) throw new Refusal(400, 'That is not a group chat.');
    if (asCreator && chat.creatorUserId !== account.user.id) {
      throw new Refusal(403, 'Only the creator of the chat can do that.');
    }
    return { chat, member };
  };

  route(
    'GET /messages/channels',
    ({ account, query }): { channels: MessageChannelRecord[]; messageChannelRequestCount: number } => {
      // Only the type "unread" narrows the inbox, to chats with an unseen count.
      const inbox = chats
        .listed(account, { isActive: true })
        .filter(({ id }) => query.type !== 'unread' || unseen.of(account).activityMessageInfo[id]);
      return {
        channels: pageOfChats(inbox, account, query.before),
        messageChannelRequestCount: chats.listed(account, { isActive: false }).length,
      };
    },
  );

  route('GET /messages/requests', ({ account, query }): { channels: MessageChannelRecord[] } => ({
    channels: pageOfChats(chats.listed(account, { isActive: false }), account, query.before),
  }));

  route('POST /messages/channels', ({ account, body }): { channelId: number } => {
    const others = recipients(account, body<Recipients>().users);
    // Plus one for the creator: 20 others make 21 and pass, 21 others make 22 and are refused.
    checkRoom(others.length + 1);
    return { channelId: chats.start(account, others).id };
  });

  route('POST /messages/share', ({ account, body }): SuccessAnswer => {
    const { users, text, message = '' } = body<Recipients & { text: string; message: string }>();
    if (!visibleText(text)) throw new Refusal(400, 'There is nothing to share.');
    const others = recipients(account, users);
    // All or none: sent again after a refusal, it must not reach some twice.
    for (const other of others) checkMayWrite(world, account, other);
    // Each recipient gets the message in a chat of two, the existing one if there is one. With an
    // empty message, trim takes off the line break that is left in front.
    for (const other of others)
      chats.post(chats.start(account, [other]), account, `${visibleText(message)}\n${text}`.trim());
    return { success: true };
  });

  route('GET /messages/channels/:channelId', ({ account, params }): { channel: MessageChannelRecord } => ({
    channel: chats.asked(account, params.channelId).chat.recordFor(account),
  }));

  // One route for each entry; it changes only the caller's own member.
  for (const [verb, change] of Object.entries(settings)) {
    route(`PUT /messages/channels/:channelId/${verb}`, ({ account, params }): SuccessAnswer => {
      const { chat, member } = chats.asked(account, params.channelId);
      // Object.assign returns the member as changed, so hide and deleterequest also clear the
      // unseen count; a hidden chat would otherwise keep its badge.
      if (Object.assign(member, change).isHidden) chats.markSeen(chat, account);
      return { success: true };
    });
  }

  route('PUT /messages/channels/:channelId/name', ({ account, params, body }): SuccessAnswer => {
    const { chat } = askedGroup(account, params.channelId);
    const name = visibleText(body<{ name: string }>().name, longestName);
    // An emptied name is null again, as in a chat that was never named.
    chat.details.name = name || null;
    return { success: true };
  });

  route(
    'PUT /messages/channels/:channelId/users',
    ({ account, params, body }): { channel: MessageChannelRecord } => {
      const { chat } = askedGroup(account, params.channelId);
      // Present members are dropped, because joining again would reset their mute, hidden and
      // request flags.
      const added = recipients(account, body<Recipients>().users).filter(
        ({ user }) => !chat.members.has(user.id),
      );
      checkRoom(chat.members.size + added.length);
      // Nobody is added unless all may be, so the checks finish before the invitations start.
      for (const other of added) {
        checkMayWrite(world, account, other);
        if ((chat.barred.get(other.user.id) ?? 0) > Date.now()) {
          throw new Refusal(403, `@${other.user.userName} cannot be added to this chat.`);
        }
      }
      chats.invite(chat, account, added);
      return { channel: chat.recordFor(account) };
    },
  );

  route(
    'DELETE /messages/channels/:channelId/user/:userId/removeuser',
    ({ account, params }): SuccessAnswer => {
      const { chat } = askedGroup(account, params.channelId, { asCreator: true });
      // Throws a 404 if the person is not in the chat, and then nobody is barred either.
      chats.remove(chat, chats.asked(world.accounts.asked(params.userId), params.channelId).member);
      chat.barred.set(params.userId, Date.now() + removedForMs);
      return { success: true };
    },
  );

  route('DELETE /messages/channels/:channelId/leave', ({ account, params, body }): SuccessAnswer => {
    const { chat, member } = askedGroup(account, params.channelId);
    chats.remove(chat, member);
    // Infinity is later than any time, so this bar never runs out; leaving without it sets no bar
    // at all.
    if (body<{ isBlock: boolean }>().isBlock) chat.barred.set(account.user.id, Infinity);
    return { success: true };
  });

  route('DELETE /messages/channels/:channelId', ({ account, params }): SuccessAnswer => {
    const { chat } = askedGroup(account, params.channelId, { asCreator: true });
    // A Map allows removal while it is iterated. Going through remove clears each member's unseen
    // count, which would otherwise outlive the chat.
    for (const member of chat.members.values()) chats.remove(chat, member);
    chats.byId.delete(chat.id);
    return { success: true };
  });
}
