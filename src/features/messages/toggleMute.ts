/*
 * Flips a channel between muted and unmuted, handing `save` the change already shown, the request
 * to send and a way to fetch the channel anew.
 */
import { Api } from '@/api/Api';
import { save } from '@/core/screens/send';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';

/** Shows at once. */
export async function toggleMute(channel: MessageChannelModel) {
  // Read before `showMuted` runs, so a channel that was muted gets the unmute call.
  const { id: channelId, userId, isMuted } = channel;
  const change = isMuted ? Api.Message.UnmuteMessageChannel : Api.Message.MuteMessageChannel;
  const renew = () => Api.Message.GetMessageChannel({ channelId, userId });
  await save(channel.showMuted(!isMuted), () => change({ channelId }), renew);
}
