/*
 * Wraps a channel record together with the id of the user who looks at it, and derives name,
 * membership and flags from the users list. That list is the single source: muting, accepting or
 * leaving rewrites it, and the derived values follow. Changes to it go through showChange, whose
 * result is ended with true to keep the change or false to take it back.
 */
import { partition } from 'es-toolkit';
import { action } from 'mobx';
import type { Id } from '@/api/records/common';
import type { ChannelMemberRecord, MessageChannelRecord, MessageRecord } from '@/api/records/messages';
import { ChannelTypes } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { MessageTools } from '@/core/tools/MessageTools';
import { derived } from '@/models/base/derived';
import { RecordModel } from '@/models/base/RecordModel';

const Defaults = Object.freeze({ alert: null, lastMessage: null, lastMessageDisplay: null });

export interface MessageChannelModel
  extends Omit<MessageChannelRecord, keyof typeof Defaults>,
    Required<Pick<MessageChannelRecord, keyof typeof Defaults>> {}

/** A conversation as the signed-in user sees it. The actions change the client's copy only. */
export class MessageChannelModel extends RecordModel<MessageChannelRecord> {
  readonly isGroup: boolean;
  /** The signed-in user. */
  readonly userId: string;

  /**
   * isGroup is settled here once; a later update with another type does not alter it.
   */
  constructor(record: MessageChannelRecord, userId: string) {
    super(record, Defaults);
    this.isGroup = record.type === ChannelTypes.GroupDirectMessage;
    this.userId = userId;
  }

  @derived get displayName(): string {
    return MessageTools.GetChannelName({ name: this.name, users: this.users ?? [], userId: this.userId });
  }

  @derived get usersById(): Record<Id, ChannelMemberRecord> {
    return Object.fromEntries((this.users ?? []).map((user) => [user.id, user]));
  }

  /** False once they have left it. */
  @derived get isMember(): boolean {
    // Tests for the entry itself, so a member whose request is still open counts too.
    return this.userId in this.usersById;
  }

  /** False for a request that the user has not accepted. */
  @derived get isActive(): boolean {
    return Boolean(this.usersById[this.userId]?.isActive);
  }

  @derived get isMuted(): boolean {
    return Boolean(this.usersById[this.userId]?.isMuted);
  }

  @derived get otherUser(): ChannelMemberRecord | undefined {
    // In a group this is just the first member in the list who is not the user.
    return this.users?.find(({ id }) => id !== this.userId);
  }

  @action update(record: Partial<MessageChannelRecord>) {
    this.assign(record);
  }

  removeUser(userId: string) {
    // Ended with true at once, as there is no answer to wait for here.
    this.showChange(({ users }) => ({ users: users.filter(({ id }) => id !== userId) })).end(true);
  }

  /** Moves the channel to the top of the inbox. */
  @action UpdateLastMessage({ message, display }: { message: MessageRecord; display: string }) {
    this.lastMessage = message;
    this.lastMessageDisplay = display;
    // The time is the present, not the message's createdAt.
    this.assign({ bumpedAt: new Date(TimeStore.Present).toISOString() });
  }

  Mute() {
    this.changeOwnEntry({ isMuted: true });
  }

  Unmute() {
    this.changeOwnEntry({ isMuted: false });
  }

  /** Shows the channel as muted, or not, before the server has answered. */
  showMuted(isMuted: boolean) {
    // The caller must end what this returns: end(false) takes back the mute alone and leaves
    // changes made since.
    const { userId } = this;
    // In its place, where the server has it too.
    return this.showChange(({ users }) => ({
      users: users.map((user) => (user.id === userId ? { ...user, isMuted } : user)),
    }));
  }

  AcceptRequest() {
    this.changeOwnEntry({ isActive: true });
  }

  DeleteRequest() {
    this.changeOwnEntry({ isActive: false });
  }

  private changeOwnEntry(change: Partial<ChannelMemberRecord>) {
    this.showChange(this.withOwnEntry(change)).end(true);
  }

  private withOwnEntry(change: Partial<ChannelMemberRecord>) {
    const { userId } = this;
    return ({ users }: Pick<MessageChannelRecord, 'users'>) => {
      // The user's own entry moves to the end: me, ana, bo becomes ana, bo, me. If the user has no
      // entry, the list keeps its content and nobody is added.
      const [own, others] = partition(users, ({ id }) => id === userId);
      return { users: [...others, ...own.map((user) => ({ ...user, ...change }))] };
    };
  }
}
