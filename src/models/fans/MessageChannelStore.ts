/*
 * Holds message channel models in a map, next to a request count that callers set separately.
 * Records come in with the id of the user they were loaded for, and a lookup turns its id into the
 * same string key as the map uses, so 5 and '5' find the same channel.
 */
import { action, computed, observable } from 'mobx';
import type { Id } from '@/api/records/common';
import type { MessageChannelRecord } from '@/api/records/messages';
import { AssertionTools } from '@/core/tools/AssertionTools';
import { invariant } from '@/core/tools/invariant';
import { ModelMap } from '@/models/base/ModelMap';
import { MessageChannelModel } from './MessageChannelModel';

/** The signed-in user's conversations, as far as they have been loaded. */
class MessageChannelStoreClass {
  @observable accessor messageChannelRequestCount = 0;
  private readonly map = new ModelMap<MessageChannelRecord, MessageChannelModel>(({ id }) => String(id));

  @computed get RequestCount(): number {
    return this.messageChannelRequestCount;
  }

  @action SetMessageChannelRequestCount(count: number | null | undefined) {
    // Null, undefined and NaN all become 0, so readers can rely on a number.
    this.messageChannelRequestCount = count || 0;
  }

  AddMessageChannels({ channels, userId }: { channels: readonly MessageChannelRecord[]; userId: string }) {
    AssertionTools.Array(channels);
    invariant(userId, 'userId is required');
    this.map.add(channels, (record) => new MessageChannelModel(record, userId));
  }

  GetMessageChannel({ channelId }: { channelId: Id }): MessageChannelModel | null {
    invariant(channelId, 'channelId is required');
    return this.map.get(String(channelId));
  }

  Clear() {
    // Empties the map only: the request count keeps its value until it is set again.
    this.map.clear();
  }
}

export const MessageChannelStore = new MessageChannelStoreClass();
