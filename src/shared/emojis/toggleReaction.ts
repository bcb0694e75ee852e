import { mayFail } from '@/api/tools/mayFail';
import { AuthStore } from '@/core/accounts/AuthStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';

/** True when the emoji was added, false when it was taken back; nothing for who does not sign in. */
export async function toggleReaction<Reaction>(
  reaction: Reaction,
  apply: (reaction: Reaction) => boolean,
  send: (reaction: Reaction) => Promise<unknown>,
): Promise<boolean | undefined> {
  if (!(await AuthStore.VerifyLoggedIn())) return;
  const isAdded = apply(reaction);
  // The server has no operation for taking one back.
  if (isAdded) {
    HapticFeedbackTools.MediumImpact();
    // It already shows, and one that does not arrive is not worth an error.
    mayFail(send(reaction));
  }
  return isAdded;
}
