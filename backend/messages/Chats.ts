/*
 * Keeps the conversations in memory, looks them up for their members and sends out what happens in
 * them. A message passes from post to store, which dates and keeps it, then to push for those who
 * follow the chat and to tell for the other members' badges and toasts. Whether a chat counts as
 * inbox, request or neither lies in each member's isActive and isHidden, which start, invite and
 * post set.
 */
import type { SocketPushes } from '../../src/api/sockets/SocketProtocol';
import { RoutingTypes } from '../../src/constants/LinkIds';
import {
  MessageChannelSocketEvents,
  SocketTypes,
  UserSocketEvents,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { pathTo } from '../links';
import { toRichText } from '../richText';
import { Refusal } from '../server/Refusal';
import { Conduct } from '../users/Conduct';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';
import { Chat, displayOf, type Member, type Message } from './Chat';
import { checkMayWrite, knows } from './privacy';

type Pushes = SocketPushes<'MessageChannel'>;

/** Everybody's conversations. */
export class Chats {
  readonly byId = new Map<number, Chat>();
  private lastChatId = 0;
  private lastMessageId = 0;

  constructor(private readonly world: World) {}

  /** To those who are not in it, a chat does not exist. */
  asked(account: Account | null, channelId?: string): { chat: Chat; member: Member } {
    // A missing or malformed id becomes NaN, finds no chat and ends in the same 404 as an
    // outsider's.
    const chat = this.byId.get(Number(channelId));
    const member = account && chat?.members.get(account.user.id);
    if (!chat || !member) throw new Refusal(404, 'There is no such conversation.');
    return { chat, member };
  }

  /** The person's inbox, or their requests. */
  listed({ user }: Account, { isActive }: { isActive: boolean }): Chat[] {
    return [...this.byId.values()].filter(({ members }) => {
      const member = members.get(user.id);
      return member?.isActive === isActive && !member.isHidden;
    });
  }

  create(creator: Account, isGroup: boolean, time = Date.now()): Chat {
    const chat = new Chat(++this.lastChatId, isGroup, creator.user.id, new Date(time).toISOString());
    chat.join(creator, { isActive: true });
    this.byId.set(chat.id, chat);
    return chat;
  }

  /** Two people have one chat. The others learn of a new one with its first message. */
  start(creator: Account, others: readonly Account[]): Chat {
    // Checked for everybody first, so that a refusal leaves no half-made chat.
    for (const other of others) checkMayWrite(this.world, creator, other);
    const isGroup = others.length > 1;
    const ids = [creator, ...others].map(({ user }) => user.id);
    // Only chats of two are reused; the same people can have several groups.
    const known = [...this.byId.values()].find(
      (chat) => !isGroup && !chat.isGroup && ids.every((id) => chat.members.has(id)),
    );
    const chat = known ?? this.create(creator, isGroup);
    // Starting a known chat again accepts the creator's own request or brings back a chat that
    // they had hidden.
    Object.assign(this.asked(creator, String(chat.id)).member, { isActive: true, isHidden: false });
    if (!known) this.invite(chat, creator, others);
    return chat;
  }

  /** From a stranger it is a request. */
  invite(chat: Chat, by: Account, others: readonly Account[]): void {
    // Hidden until post clears the flag with the first message; someone added to a chat that
    // already has messages sees it at once.
    const isHidden = chat.messages.length === 0;
    for (const other of others) chat.join(other, { isActive: knows(this.world, other, by), isHidden });
  }

  remove(chat: Chat, { account }: Member): void {
    chat.members.delete(account.user.id);
    // Otherwise a count would stay for a chat that the person can no longer list.
    this.markSeen(chat, account);
  }

  markSeen(chat: Chat, account: Account): void {
    delete this.world.of(Unseen).of(account).activityMessageInfo[chat.id];
  }

  /** Adds a message and tells nobody. */
  store(chat: Chat, { user }: Account, text: string, { time = Date.now(), parent }: Placing = {}): Message {
    // At least 1 ms after the last message, even if the clock gives the same time: after .500
    // comes .501. Otherwise paging by time could skip a message.
    const createdAt = new Date(Math.max(time, Date.parse(chat.bumpedAt) + 1)).toISOString();
    const id = ++this.lastMessageId;
    const content = toRichText(text, this.world.accounts);
    const message = { id, userId: user.id, text, content, createdAt, parent, upvoterIds: new Set<string>() };
    chat.messages.push(message);
    return message;
  }

  post(chat: Chat, author: Account, text: string, parent?: Message): Message {
    const message = this.store(chat, author, text, { parent });
    this.push(chat, MessageChannelSocketEvents.MessageSent, {
      message: chat.messageRecord(message),
      display: displayOf(message),
    });
    // This also brings back a chat that a member hid or a request that was deleted.
    for (const member of chat.members.values()) member.isHidden = false;
    for (const member of chat.othersThan(author))
      this.tell(chat, member, `${author.user.userName}: ${displayOf(message)}`);
    return message;
  }

  /** Whoever has left hears no more, also on a connection that is still open. */
  push<Event extends keyof Pushes>(chat: Chat, event: Event, data: Pushes[Event]): void {
    this.world.live.send(
      SocketTypes.MessageChannel,
      { topic: chat.id, only: ({ account }) => chat.members.has(account?.user.id ?? '') },
      event,
      data,
    );
  }

  /** Marks the chat's last message as unseen; with `toast`, the person's devices say so. */
  tell(chat: Chat, { account, isActive, isMuted }: Member, toast?: string): void {
    const { live } = this.world;
    const userId = account.user.id;
    const badges = this.world.of(Unseen).of(account);
    // A request adds no count and no toast. The time noted first stays until it is cleared, as ??=
    // sets it only when there is none.
    if (!isActive) {
      badges.activityMessageRequestInfo ??= { bumpedAt: chat.bumpedAt };
      const { activityMessageRequestInfo } = badges;
      live.send(SocketTypes.User, { topic: userId }, UserSocketEvents.ActivityMessageRequestsUpdated, {
        userId,
        activityMessageRequestInfo,
      });
      return;
    }
    badges.activityMessageInfo[chat.id] = { count: (badges.activityMessageInfo[chat.id]?.count ?? 0) + 1 };
    // An unwanted or muted message still raises the count; only the toast and its path are left
    // out.
    const isWanted = this.world.of(Conduct).wantsNewsFrom(account, chat.messages.at(-1)?.userId ?? '');
    live.send(SocketTypes.User, { topic: userId }, UserSocketEvents.ActivityMessagesUpdated, {
      userId,
      channelId: chat.id,
      ...(isWanted && !isMuted && { message: toast, path: pathTo(RoutingTypes.MessageChannel, chat.id) }),
    });
  }
}

interface Placing {
  time?: number;
  parent?: Message;
}
