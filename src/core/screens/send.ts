import { runInAction } from 'mobx';
import { Api } from '@/api/Api';
import { isForMembers, isRefusal } from '@/api/RequestError';
import type { RefusableAnswer } from '@/api/records/common';
import { mayFail } from '@/api/tools/mayFail';
import { AuthStore } from '@/core/accounts/AuthStore';
import { askUntilAnswered } from '@/core/returns';
import { ToastStore } from '@/core/stores/ToastStore';
import { askUpToDate, type Shown } from '@/core/tools/Unsaved';

/** Longer than the server takes to say whether a change was made. */
const TellAfterMs = 2000;

type Accepted<Answer> = Exclude<Answer, { success: false } | false>;
type Refusal<Answer> = Exclude<Answer, { success: true } | true>;

interface SendOptions<Answer> {
  /** Shown for a failure for which the server has no words of its own. */
  failure?: string;
  /** For a refusal whose message is news rather than a fault. */
  refusalToast?: 'Error' | 'Info';
  /** For a refusal that says more than its message, such as a code being needed. An action, run after the toast. */
  onRefused?(answer: Refusal<Answer>): void;
}

const plainAnswer = (answer: object | boolean): Partial<RefusableAnswer> =>
  typeof answer === 'object' ? answer : { success: answer };

const accountFollower = () => {
  const { UserId } = AuthStore;
  return () => UserId !== null && UserId !== AuthStore.UserId;
};

/**
 * Waits for a request that changes something. Resolves with the answer if it went through; otherwise, as for the
 * answer false, with null, and the user has been told, whether or not the view that sent it is still there. Who would
 * have to be signed in is asked to.
 *
 * A change is made for the account that asked. If that has left meanwhile, the answer is null too: whatever follows
 * would be done to the next one. And so it is, without a word, if `request` ends with null.
 *
 *     const answer = await send(Api.Group.JoinGroup({ groupId }));
 *     if (answer) ToastStore.Success({ message: answer.message });
 */
export async function send<Answer extends object | boolean>(
  request: Promise<Answer | null>,
  { failure, refusalToast = 'Error', onRefused }: SendOptions<Answer> = {},
): Promise<Accepted<Answer> | null> {
  const isGuest = AuthStore.UserId === null;
  const hasLeft = accountFollower();
  let answer: Answer | null;
  try {
    answer = await request;
  } catch (error) {
    if (isGuest && isForMembers(error)) void AuthStore.VerifyLoggedIn();
    // Who has signed out meanwhile knows that the session has ended.
    else if (!isForMembers(error) || !hasLeft()) ToastStore.Error({ error, message: failure });
    return null;
  }
  if (answer === null) return null;
  const { success, message } = plainAnswer(answer);
  if (success !== false) return hasLeft() ? null : (answer as Accepted<Answer>);
  ToastStore[message ? refusalToast : 'Error']({ message: message || failure });
  if (!hasLeft()) runInAction(() => onRefused?.(answer as Refusal<Answer>));
  return null;
}

/**
 * `send` for a change that is `shown` already. It goes out when the former change of the same thing has its answer,
 * unless a newer one has taken its place or the server has come to it anyway, and always as the account that made it.
 * If no answer comes, `renew` asks the server for what was changed.
 *
 *     const shown = AuthStore.ShowInfo(() => ({ sportPriority }));
 *     await save(shown, () => Api.User.UpdateSportPriority({ sportPriority }));
 */
export function save(
  shown: Shown,
  request: () => Promise<object | boolean>,
  renew = shown.renew,
): Promise<Partial<RefusableAnswer> | null> {
  const hasLeft = accountFollower();

  /** Null if nobody can tell: the server refuses to, or the account has left, and what is shown is the next one's. */
  async function askWhetherMade(): Promise<boolean | null> {
    if (!renew) return null;
    try {
      await askUntilAnswered(() => askUpToDate(async () => hasLeft() || renew()));
      return hasLeft() ? null : shown.isSaved;
    } catch {
      return null;
    }
  }

  async function settle(): Promise<Partial<RefusableAnswer> | null> {
    let isMade: boolean | null = false;
    try {
      if (!shown.isUnsure) {
        isMade = shown.isSaved;
        if (isMade) return { success: true };
        if (shown.isReplaced) return null;
      }
      const answer = plainAnswer(await request());
      isMade = answer.success !== false;
      if (isMade && shown.isCrossed) isMade = (await askWhetherMade()) ?? true;
      return answer;
    } catch (error) {
      if (isRefusal(error)) throw error;
      // Without a connection, nobody knows for long what has become of it.
      const telling = setTimeout(() => ToastStore.Error({ error }), TellAfterMs);
      isMade = await askWhetherMade();
      clearTimeout(telling);
      if (isMade) return { success: true };
      if (shown.isReplaced) return null;
      throw error;
    } finally {
      shown.end(isMade);
    }
  }

  return send(shown.inTurn(Api.Bind(settle)));
}

/** `save` for a vote and the like, of whose failure nobody has to hear: it stays as it is `shown`. */
export async function trySave(shown: Shown, request: () => Promise<unknown>) {
  await mayFail(shown.inTurn(Api.Bind(async () => shown.isReplaced || request())));
  shown.end(true);
}
