/*
 * Sends and fetches direct messages and manages their channels and channel requests. The three
 * channel reads need the reader's `userId`, and pass what they receive through `share` into
 * `MessageChannelStore` before returning the same records. Messages themselves are returned
 * without being stored here. Most other methods are single changes, many of which hand back the
 * server's answer as it is.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id, SuccessAnswer, Timestamp } from '@/api/records/common';
import type { MessageChannelRecord, MessageRecord } from '@/api/records/messages';
import type { UserRecord } from '@/api/records/users';
import { pick } from '@/api/tools/pick';
import type { ActivityEntities } from '@/constants/SharedConstants';
import { invariant } from '@/core/tools/invariant';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';

interface Channel {
  channelId: Id;
}

interface Message extends Channel {
  messageId: Id;
}

/** The person for whom the models of the channels are made. */
interface Reader {
  userId: string;
}

type Recipient = Pick<UserRecord, 'id'>;

/** Direct messages. Every fetched channel becomes or updates the one model that all views of it share. */
export class MessageDal extends DalBase {
  /** Not when the user has switched accounts meanwhile: the other one may be in the same channels. */
  private share({ userId, channels }: Reader & { channels: MessageChannelRecord[] }) {
    // `UserId` is read when the answer is in, while `userId` was fixed when the request began. If
    // user 1 asked and user 2 is signed in by now, nothing is added to the store, yet the caller
    // still receives the channels.
    if (userId === this.UserId) MessageChannelStore.AddMessageChannels({ channels, userId });
  }

  /**
   * Only the id comes back, so a caller that needs the channel itself has to fetch it with
   * `GetMessageChannel`.
   */
  CreateMessageChannel = async ({ users }: { users: Recipient[] }) =>
    pick(await this.Post<{ channelId: Id }>(path`/messages/channels`, { data: { users } }), 'channelId');

  /**
   * Addressed to users, not to a channel id, and the answer does not name a channel either.
   */
  ShareToMessageChannel = async (args: {
    users: Recipient[];
    text: string;
    entityType?: ActivityEntities;
    message?: string;
  }) => {
    const { users, text, entityType, message } = args;
    const body = await this.Post<SuccessAnswer>(path`/messages/share`, {
      data: { users, entityType, text, message },
    });
    return pick(body, 'success');
  };

  GetMessageChannels = async (args: Reader & { unreadOnly?: boolean; before?: Timestamp | null }) => {
    const { userId, unreadOnly, before } = args;
    // Checked before the request, so a missing user fails at once and not after the answer, when
    // `share` would need the id. As the method is async, the failure arrives as a rejected
    // promise.
    invariant(userId, 'userId is required');
    // `type` is always sent: 'unread' when `unreadOnly` is true, 'default' when it is false or
    // left out.
    const body = await this.Get<{ channels: MessageChannelRecord[]; messageChannelRequestCount: number }>(
      path`/messages/channels`,
      { params: { before, type: unreadOnly ? 'unread' : 'default' } },
    );
    this.share({ userId, channels: body.channels });
    return pick(body, 'channels', 'messageChannelRequestCount');
  };

  /**
   * Requests are channels as well and go into the same store as those of `GetMessageChannels`.
   */
  GetMessageChannelRequests = async ({ before, userId }: Reader & { before?: Timestamp | null }) => {
    invariant(userId, 'userId is required');
    const body = await this.Get<{ channels: MessageChannelRecord[] }>(path`/messages/requests`, {
      params: { before },
    });
    this.share({ userId, channels: body.channels });
    return pick(body, 'channels');
  };

  GetMessageChannel = async ({ channelId, userId }: Reader & Channel) => {
    invariant(userId, 'userId is required');
    invariant(channelId, 'channelId is required');
    const body = await this.Get<{ channel: MessageChannelRecord }>(path`/messages/channels/${channelId}`);
    // `share` takes a list, so the single channel is wrapped in one.
    this.share({ userId, channels: [body.channel] });
    return pick(body, 'channel');
  };

  /**
   * No `userId` is needed, unlike in the channel reads, because nothing is added to the store.
   */
  GetMessagesForChannel = async ({ before, channelId }: Channel & { before?: Timestamp | null }) => {
    const body = await this.Get<{ messages: MessageRecord[] }>(
      path`/messages/channels/${channelId}/messages`,
      { params: { before } },
    );
    return pick(body, 'messages');
  };

  InteractWithMessage = async ({ channelId, messageId }: Message) => {
    const body = await this.Put<SuccessAnswer>(
      path`/messages/channels/${channelId}/messages/${messageId}/interact`,
    );
    return pick(body, 'success');
  };

  SendMessage = async (args: Channel & { text: string; parentMessageId?: Id | null }) => {
    const { channelId, text, parentMessageId } = args;
    const body = await this.Post<{ message: MessageRecord }>(path`/messages/channels/${channelId}/messages`, {
      data: { text, parentMessageId },
    });
    // Resolves to the message itself, not to an object around it as `GetMessagesForChannel` does
    // with its list.
    return body.message;
  };

  /**
   * The new state is not read from the answer, which is typed as unknown. It is a toggle, so
   * sending it twice is not the same as sending it once.
   */
  ToggleUpvote = async ({ channelId, messageId }: Message) =>
    this.Put<unknown>(path`/messages/channels/${channelId}/messages/${messageId}/upvote`);

  AcceptMessageChannelRequest = async ({ channelId }: Channel) =>
    this.Put<object>(path`/messages/channels/${channelId}/acceptrequest`);

  /**
   * Sent as a PUT to an action path, like accepting; a DELETE on the channel path is what
   * `DeleteGroupMessageChannel` sends.
   */
  DeleteMessageChannelRequest = async ({ channelId }: Channel) =>
    this.Put<object>(path`/messages/channels/${channelId}/deleterequest`);

  MarkAllAsRead = async () => this.Put<object>(path`/messages/markallasread`);

  MarkMessageChannelSeen = async ({ channelId }: Channel) =>
    this.Put<unknown>(path`/messages/channels/${channelId}/seen`);

  MarkMessageChannelRequestsSeen = async () => this.Put<unknown>(path`/messages/channelrequestsseen`);

  MuteMessageChannel = async ({ channelId }: Channel) =>
    this.Put<object>(path`/messages/channels/${channelId}/mute`);

  UnmuteMessageChannel = async ({ channelId }: Channel) =>
    this.Put<object>(path`/messages/channels/${channelId}/unmute`);

  HideMessageChannel = async ({ channelId }: Channel) =>
    this.Put<object>(path`/messages/channels/${channelId}/hide`);

  /**
   * `isBlock` travels in the body of the DELETE and is false unless the caller asks for it, so
   * plain leaving never requests a block.
   */
  LeaveGroupMessageChannel = async ({ channelId, isBlock = false }: Channel & { isBlock?: boolean }) =>
    this.Delete<object>(path`/messages/channels/${channelId}/leave`, { data: { isBlock } });

  DeleteGroupMessageChannel = async ({ channelId }: Channel) =>
    this.Delete<object>(path`/messages/channels/${channelId}`);

  AddPeopleToGroupMessageChannel = async ({ channelId, users }: Channel & { users: Recipient[] }) => {
    const body = await this.Put<{ channel: MessageChannelRecord }>(
      path`/messages/channels/${channelId}/users`,
      { data: { users } },
    );
    return pick(body, 'channel');
  };

  /**
   * `userId` is the person to remove here, not the reader for whom channel models are made.
   */
  RemoveUserFromGroupMessageChannel = async ({ channelId, userId }: Channel & { userId: Id }) => {
    const body = await this.Delete<SuccessAnswer>(
      path`/messages/channels/${channelId}/user/${userId}/removeuser`,
    );
    return pick(body, 'success');
  };

  RenameGroupMessageChannel = async ({ channelId, name }: Channel & { name: string }) =>
    this.Put<object>(path`/messages/channels/${channelId}/name`, { data: { name } });
}
