import { runInAction } from 'mobx';
import { ToastStore } from '@/core/stores/ToastStore';

type Refusal<Answer> = Exclude<Answer, { success: true }>;

interface SendOptions<Answer> {
  /** Shown for a failure for which the server has no words of its own. */
  failure?: string;
  /** For a refusal whose message is news rather than a fault. */
  refusalToast?: 'Error' | 'Info';
  /** For a refusal that says more than its message, such as a code being needed. An action, run after the toast. */
  onRefused?(answer: Refusal<Answer>): void;
}

/**
 * Waits for a request that changes something. Resolves with the answer if it went through; otherwise with null,
 * and the user has been told, whether or not the view that sent it is still there.
 *
 *     const answer = await send(Api.Group.JoinGroup({ groupId }));
 *     if (answer) ToastStore.Success({ message: answer.message });
 */
export async function send<Answer extends object>(
  request: Promise<Answer>,
  { failure, refusalToast = 'Error', onRefused }: SendOptions<Answer> = {},
): Promise<Exclude<Answer, { success: false }> | null> {
  let answer: Answer;
  try {
    answer = await request;
  } catch (error) {
    ToastStore.Error({ error, message: failure });
    return null;
  }
  const { success, message } = answer as { success?: boolean; message?: string };
  if (success !== false) return answer as Exclude<Answer, { success: false }>;
  ToastStore[message ? refusalToast : 'Error']({ message: message || failure });
  runInAction(() => onRefused?.(answer as Refusal<Answer>));
  return null;
}
