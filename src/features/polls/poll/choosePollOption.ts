/*
 * Turns a tap on a poll option into a pick, a change or a clear. A guest signs in first, and the
 * poll is then loaded for the new account; a change that would move applied cards needs a
 * confirmation. Only after that is the wager settled and the choice handed to `PollRequests`,
 * which shows it and sends it.
 */
import type { PollResponseRecord } from '@/api/records/polls';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { isSameId } from '@/core/tools/isSameId';
import { StringTools } from '@/core/tools/StringTools';
import { PollModel } from '@/models/fans/PollModel';
import { PollStore } from '@/models/fans/PollStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PollRequests } from './PollRequests';
import { wagerToSend } from './wagers';

export interface PollChoice extends PollResponseRecord {
  /** Takes the pick back. */
  isClear?: boolean;
}

/** What a guest saw says nothing of the pick and the cards of the account that they have signed in to. */
async function signInTo({ id }: PollModel) {
  if (!(await AuthStore.VerifyLoggedIn())) return null;
  try {
    // Has to follow the login, because `Of` picks its instance by the current account.
    const record = await PollRequests.Of(id).Load();
    return record && (PollStore.Get(id) ?? new PollModel(record));
  } catch (error) {
    ToastStore.Error({ error });
    return null;
  }
}

async function mayMoveCards({ appliedPassInfos, response }: PollModel, { pollOptionId }: PollChoice) {
  // Cards stay where they are if there are none or the option is the one already picked, as when
  // only the wager changes, so there is nothing to ask.
  if (appliedPassInfos.length === 0 || isSameId(response?.pollOptionId, pollOptionId)) return true;
  const cards = StringTools.Pluralize({ count: appliedPassInfos.length, label: 'card' });
  const { confirmed } = await ModalStore.Modals.Confirmation({
    header: `Reassign ${cards}`,
    text: `Are you sure you want to reassign the applied ${cards} to this pick?`,
  });
  return confirmed;
}

/** Makes, changes or clears the user's pick. */
export async function choosePollOption(shown: PollModel, choice: PollChoice) {
  const { isClear, ...pick } = choice;
  const poll = AuthStore.LoggedIn ? shown : await signInTo(shown);
  // Ends quietly if the login or load gave no poll, or if the user declines to move the cards. A
  // clear skips that question.
  if (!poll || !(isClear || (await mayMoveCards(poll, choice)))) return;
  HapticFeedbackTools.LightImpact();
  const wager = wagerToSend(poll, choice.wager, ProductStore);
  await PollRequests.Of(poll.id).Pick(poll, { ...pick, wager }, isClear);
}
