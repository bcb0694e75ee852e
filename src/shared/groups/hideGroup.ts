/*
 * Asks for confirmation, sends the request and reports success.
 */
import { Api } from '@/api/Api';
import type { GroupRecord } from '@/api/records/groups';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';

/** Takes a group off the suggestions, from their next load on. */
export async function hideGroup({ id }: GroupRecord) {
  const { confirmed } = await ModalStore.Modals.Confirmation({
    header: 'Hide group',
    text: 'Are you *for sure* that you want to hide this group?',
  });
  // Declining stops before any request is sent. The toast needs a truthy result from `send`, so a
  // falsy one shows no success.
  if (confirmed && (await send(Api.Group.HideGroupExplore({ groupId: id })))) {
    ToastStore.Success({ message: 'Group hidden' });
  }
}
