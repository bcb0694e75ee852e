/*
 * Asks whether the user wants to leave a group, and leaves it. The two steps are separate:
 * `leaveGroup` sends its request without a question, so a caller that wants one must wait for
 * `confirmLeaving` first.
 */
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { changeGroups } from './changeGroups';

export async function confirmLeaving() {
  const { confirmed } = await ModalStore.Modals.Confirmation({
    header: 'Leave group',
    text: 'Are you *for sure* that you want to leave this group? You can re-join later.',
  });
  return confirmed;
}

/** Answers whether the user is out of it. */
export async function leaveGroup(groupId: Id) {
  const answer = await changeGroups(Api.Group.LeaveGroup({ groupId }));
  if (answer) ToastStore.Success({ message: 'Group left!' });
  // Only `null` stands for a failed request here.
  return answer !== null;
}
