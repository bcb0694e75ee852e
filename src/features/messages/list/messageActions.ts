/*
 * Does what a user can ask of a single message: upvote it, reply to it, copy it or report it. An
 * upvote is displayed before the server is asked, whereas a report waits for a confirmation and is
 * acknowledged after the answer. A reply sends nothing and just hands the message to the callback.
 */
import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ClipboardService } from '@/core/ClipboardService';
import { send, trySave } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import type { MessageModel, SetReplyToMessage } from '@/features/messages/MessageModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { AnimationTools } from '@/ui/AnimationTools';

export async function addUpvote(message: MessageModel) {
  const userId = AuthStore.UserId;
  // Comes before the check, so the tap is felt even if the message is already upvoted.
  HapticFeedbackTools.LightImpact();
  // The server toggles: asked again, it would take back the upvote that stays on display.
  if (!userId || message.upvoteUserIds.includes(userId)) return;
  // Only the first upvote brings in the pill and the room beneath it. The animation is set up
  // ahead of the change that moves the rows.
  if (message.upvoteUserIds.length === 0) AnimationTools.LayoutDefault();
  const shown = message.showUpvote({ userId });
  await trySave(shown, () =>
    Api.Message.ToggleUpvote({ channelId: message.channelId, messageId: message.id }),
  );
}

export async function openMessageMenu(message: MessageModel, onSetReplyToMessage: SetReplyToMessage) {
  // Nobody is offered to report their own message.
  const isOwn = message.userId === AuthStore.UserId;
  const { value } = await ModalStore.Modals.Menu({
    options: [
      { value: 'reply', label: 'Reply', icon: 'reply' },
      { value: 'copy', label: 'Copy Text', icon: 'copy' },
      ...(isOwn ? [] : [{ value: 'report', label: 'Report', icon: 'flag' } as const]),
    ],
  });
  if (value === 'reply') onSetReplyToMessage({ message });
  if (value === 'copy') {
    await ClipboardService.CopyContent({ content: message.content, message: 'Message copied' });
  }
  if (value === 'report') await report(message);
}

async function report({ id: messageId, userId }: MessageModel) {
  const { confirmed } = await ModalStore.Modals.Confirmation({
    header: 'Report message',
    text: 'Are you sure you want to report this message?',
  });
  if (!confirmed) return;
  // The report names the author as well as the message.
  const answer = await send(Api.User.ReportUser({ userId, messageId }), {
    failure: 'Could not report message',
  });
  if (answer) ToastStore.Info({ message: 'Reported' });
}
