import { Api } from '@/api/Api';
import { send } from '@/core/screens/send';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';

/** Shows at once. */
export async function toggleMute(channel: MessageChannelModel) {
  const { id: channelId, isMuted } = channel;
  const change = isMuted ? Api.Message.UnmuteMessageChannel : Api.Message.MuteMessageChannel;
  await send(change({ channelId }), { shown: channel.showMuted(!isMuted) });
}
