import { runInAction } from 'mobx';
import { isForMembers } from '@/api/RequestError';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import type { Shown } from '@/core/tools/Unsaved';

type Accepted<Answer> = Exclude<Answer, { success: false } | false>;
type Refusal<Answer> = Exclude<Answer, { success: true } | true>;

interface SendOptions<Answer> {
  /** Shown for a failure for which the server has no words of its own. */
  failure?: string;
  /** For a refusal whose message is news rather than a fault. */
  refusalToast?: 'Error' | 'Info';
  /** For a refusal that says more than its message, such as a code being needed. An action, run after the toast. */
  onRefused?(answer: Refusal<Answer>): void;
  /** What the user sees of the change already. It holds until the answer, and stays if the change went through. */
  shown?: Shown;
}

const underWay = new Set<Promise<unknown>>();

/** Ends when each change that is under way has its answer. What is loaded then is no older than they. */
export const whenSent = () => Promise.allSettled(underWay);

/**
 * Waits for a request that changes something. Resolves with the answer if it went through; otherwise, as for the
 * answer false, with null, and the user has been told, whether or not the view that sent it is still there. Who would
 * have to be signed in is asked to.
 *
 * A change is made for the account that asked. If that has left meanwhile, the answer is null too: whatever follows
 * would be done to the next one.
 *
 *     const answer = await send(Api.Group.JoinGroup({ groupId }));
 *     if (answer) ToastStore.Success({ message: answer.message });
 */
export async function send<Answer extends object | boolean>(
  request: Promise<Answer>,
  { failure, refusalToast = 'Error', onRefused, shown }: SendOptions<Answer> = {},
): Promise<Accepted<Answer> | null> {
  const { UserId } = AuthStore;
  const hasLeft = () => UserId !== null && UserId !== AuthStore.UserId;
  let answer: Answer;
  underWay.add(request);
  try {
    answer = await request;
  } catch (error) {
    if (UserId === null && isForMembers(error)) void AuthStore.VerifyLoggedIn();
    else ToastStore.Error({ error, message: failure });
    shown?.end(false);
    return null;
  } finally {
    underWay.delete(request);
  }
  const { success, message }: { success?: boolean; message?: string } =
    typeof answer === 'object' ? answer : { success: answer };
  shown?.end(success !== false);
  if (success !== false) return hasLeft() ? null : (answer as Accepted<Answer>);
  ToastStore[message ? refusalToast : 'Error']({ message: message || failure });
  if (!hasLeft()) runInAction(() => onRefused?.(answer as Refusal<Answer>));
  return null;
}
