import { Api } from '@/api/Api';
import { send } from '@/core/screens/send';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';

/** Shows at once, and is undone if it fails. */
export async function toggleMute(channel: MessageChannelModel) {
  const { id: channelId, isMuted: wasMuted } = channel;
  const show = (isMuted: boolean) => (isMuted ? channel.Mute() : channel.Unmute());
  show(!wasMuted);
  const change = wasMuted ? Api.Message.UnmuteMessageChannel : Api.Message.MuteMessageChannel;
  await send(change({ channelId }), { undo: () => show(wasMuted) });
}
