import { orderBy } from 'es-toolkit';
import type { Id } from '@/api/records/common';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';

/** The shared models of listed channels, the latest first: one moves up as soon as it gets a message. */
export function channelsOf(listed: readonly { id: Id }[]): MessageChannelModel[] {
  const channels = listed.flatMap(({ id }) => MessageChannelStore.GetMessageChannel({ channelId: id }) ?? []);
  return orderBy(channels, [({ bumpedAt }) => Date.parse(bumpedAt)], ['desc']);
}
