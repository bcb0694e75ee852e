/*
 * Holds the inbox's filter and its paged list, and hands the request count of each first page to
 * MessageChannelStore. The list reads the account and the filter when it asks, so a toggle needs
 * no new list.
 */
import { actionBound, observable } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import { channelsOf } from './channelsOf';

type Answer = Awaited<ReturnType<typeof Api.Message.GetMessageChannels>>;

/** Which conversations the inbox lists. */
export class InboxChannels {
  @observable accessor unreadOnly = false;
  /** Under any filter. */
  @observable accessor hasFetched = false;

  readonly list: PagedList<{ id: Id }, Answer> = new PagedList({
    // The cursor is the oldest bumpedAt among the current models, as channelsOf sorts the latest
    // first. A listed item holds its place in the list even when its model has moved up.
    request: ({ last }: Cursor<{ id: Id }>) =>
      Api.Message.GetMessageChannels({
        userId: this.userId,
        unreadOnly: this.unreadOnly,
        before: last && channelsOf(this.list.Items).at(-1)?.bumpedAt,
      }),
    itemsOf: ({ channels, messageChannelRequestCount }, { isFirst }) => {
      if (!isFirst) return channels;
      this.hasFetched = true;
      MessageChannelStore.SetMessageChannelRequestCount(messageChannelRequestCount);
      // What has been read since stays among the unseen until those are asked for anew.
      return this.unreadOnly ? [...channels, ...this.list.Items] : channels;
    },
    filter: () => this.unreadOnly,
  });

  constructor(private readonly userId: string) {}

  @actionBound toggleUnreadOnly() {
    this.unreadOnly = !this.unreadOnly;
  }

  /**
   * An arrow function keeps its inbox when it is passed to the rows as a bare callback.
   */
  readonly hide = ({ id }: { id: Id }) => this.list.Remove(id);
}
