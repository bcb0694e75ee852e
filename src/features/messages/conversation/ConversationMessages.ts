import { action, computed, observable, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { MessageRecord } from '@/api/records/messages';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ArrayTools } from '@/core/tools/ArrayTools';
import { isSameId } from '@/core/tools/isSameId';
import { MessageModel } from '@/features/messages/MessageModel';
import { AnimationTools } from '@/ui/AnimationTools';

const newestFirst = (a: MessageModel, b: MessageModel) =>
  b.createdAtTime.valueOf() - a.createdAtTime.valueOf();

/** What a conversation holds: pages, live messages and the user's own, each once and in the server's order. */
export class ConversationMessages {
  /** The user is reading further up: what others write is held back. */
  @observable accessor isBuffering = false;
  @observableRef private accessor arrived: readonly MessageModel[] = [];
  @observableRef private accessor messagesBuffer: readonly MessageModel[] = [];
  private readonly sentIds = new Set<Id>();

  readonly pages = new PagedList({
    request: ({ last }: Cursor<MessageModel>) =>
      Api.Message.GetMessagesForChannel({ channelId: this.channelId, before: last?.createdAt }),
    itemsOf: ({ messages }) => messages.map((record) => new MessageModel(record)),
  });

  constructor(private readonly channelId: Id) {}

  /** Those on display, newest first. */
  @computed get messages(): readonly MessageModel[] {
    return ArrayTools.Merge(this.arrived, this.pages.Items).sort(newestFirst);
  }

  get messagesBufferCount() {
    return this.messagesBuffer.length;
  }

  /**
   * Where a new connection is to go on. Not at a message sent from here: that may have gone through while the
   * connection was down, after others' that never came.
   */
  get latestMessageId() {
    return this.messages.find(({ id }) => !this.sentIds.has(id))?.id;
  }

  /** Held-back ones too: they are to show as they stand by then. */
  find(messageId: Id) {
    return [...this.messages, ...this.messagesBuffer].find(({ id }) => isSameId(id, messageId));
  }

  /** What the live connection brings. */
  @action receive(records: readonly MessageRecord[]) {
    const news = this.newAmong(records);
    if (this.isBuffering) this.messagesBuffer = [...news, ...this.messagesBuffer];
    else this.show(news);
  }

  @action addOwn(record: MessageRecord) {
    this.sentIds.add(record.id);
    this.show(this.newAmong([record]));
  }

  @action setBuffering(isBuffering: boolean) {
    this.isBuffering = isBuffering;
    if (isBuffering) return;
    this.show(this.messagesBuffer);
    this.messagesBuffer = [];
  }

  private newAmong(records: readonly MessageRecord[]) {
    return records.filter(({ id }) => !this.find(id)).map((record) => new MessageModel(record));
  }

  private show(messages: readonly MessageModel[]) {
    if (messages.length === 0) return;
    AnimationTools.LayoutDefault();
    this.arrived = [...messages, ...this.arrived];
  }
}
