import { Api } from '@/api/Api';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';

/** Shows at once. If the server refuses, it is undone and rejects. */
export async function toggleMute(channel: MessageChannelModel) {
  const { id: channelId, isMuted: wasMuted } = channel;
  const show = (isMuted: boolean) => (isMuted ? channel.Mute() : channel.Unmute());
  show(!wasMuted);
  try {
    await (wasMuted ? Api.Message.UnmuteMessageChannel : Api.Message.MuteMessageChannel)({ channelId });
  } catch (error) {
    show(wasMuted);
    throw error;
  }
}
