import { orderBy } from 'es-toolkit';
import type { Id } from '@/api/records/common';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';

/** The shared models of those listed channels that the user is in, the latest first: a message moves one up. */
export function channelsOf(listed: readonly { id: Id }[]): MessageChannelModel[] {
  const channels = listed.flatMap(({ id }) => MessageChannelStore.GetMessageChannel({ channelId: id }) ?? []);
  const own = channels.filter(({ isMember }) => isMember);
  return orderBy(own, [({ bumpedAt }) => Date.parse(bumpedAt)], ['desc']);
}
