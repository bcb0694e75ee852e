/*
 * Lets the admin pick a member from the search and makes that member the new admin. A pick runs
 * `transfer`, which asks for the username to be typed, sends the request and then reports through
 * `onConfirm`. If the user declines or the request fails, nothing is reported and another member
 * can be picked.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { GroupMemberRecord, GroupRecord } from '@/api/records/groups';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { send } from '@/core/screens/send';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { GroupMemberSearch } from './GroupMemberSearch';

interface GroupTransferOwnershipModalProps extends ModalProps<{ transferred: true }> {
  group: GroupRecord;
}

/** The admin hands the group to another member. */
export function GroupTransferOwnershipModal({
  group,
  onConfirm,
  onCancel,
}: GroupTransferOwnershipModalProps) {
  const { id: groupId, adminUserId } = group;

  // Kept in state so that one wrapper serves all renders: a new one for each render would not know
  // of a transfer begun through the last. It therefore holds the `groupId` and `onConfirm` of the
  // first render.
  const [transfer] = useState(() =>
    oneAtATime(async ({ id: userId, userName }: GroupMemberRecord) => {
      const { confirmed } = await ModalStore.Modals.Confirmation({
        header: 'Transfer group admin',
        text: `Are you *for sure* that you want to transfer the group admin to *${userName}*? This is a permanent transfer, and you will no longer be the group admin unless they transfer it back.`,
        confirmationPhrase: userName,
        confirmationPlaceholder: 'Type the username of the member',
      });
      if (confirmed && (await send(Api.Group.TransferGroupAdmin({ groupId, userId })))) {
        onConfirm({ transferred: true });
      }
    }),
  );

  // The bar's confirm button is put to use as Cancel, since a pick in the list is what confirms.
  return (
    <View style={styles.sheet}>
      <TextButtonBar header="Transfer group admin" confirmText="Cancel" onConfirm={onCancel} />
      <GroupMemberSearch
        extraParams={{ groupId }}
        suggestionParams={{ canTransferGroupAdmin: true, adminUserId }}
        onSelect={transfer}
      />
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { flex: 1 } });
