/*
 * Offers the actions on a group that the user's role allows, and runs the chosen one. A table of
 * rows decides what is offered, and each row's value names the function in actions to call. Some
 * actions open a modal first, and outcomes that concern the opener go to onDone.
 */
import { observer } from 'mobx-react';
import type { GroupRecord } from '@/api/records/groups';
import { GroupTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Menu } from '@/ui/menus/Menu';

/** Muting and leaving are left to the opener; the other two have been done. */
export type MenuOutcome = Partial<Record<'muteToggled' | 'hasLeft' | 'isTransferred' | 'isDeleted', true>>;

interface GroupManageMenuProps {
  group: GroupRecord;
  /** Resolves with null if it failed. */
  onDelete: () => Promise<object | null>;
  onDone: (outcome: MenuOutcome) => void;
}

/** What can be done with a group beside changing its settings. */
export const GroupManageMenu = observer(function GroupManageMenu({
  group,
  onDelete,
  onDone,
}: GroupManageMenuProps) {
  // An admin of a Kivo group gets neither "Leave" nor "Transfer": the first needs a user who is no
  // admin, the second an ordinary group.
  const isOrdinary = group.type !== GroupTypes.Kivo;
  const isAdmin = group.adminUserId === AuthStore.UserId;
  const isGroupAdmin = isOrdinary && isAdmin;

  const actions = {
    togglemute: () => onDone({ muteToggled: true }),
    managebannedusers: () => ModalStore.Modals.GroupBannedUsersManage({ groupId: group.id }),
    leave: () => onDone({ hasLeft: true }),
    async transferOwnership() {
      const { transferred } = await ModalStore.Modals.GroupTransferOwnership({ group });
      // A modal closed without a transfer reports nothing.
      if (transferred) onDone({ isTransferred: true });
    },
    async delete() {
      const { confirmed } = await ModalStore.Modals.Confirmation({
        header: 'Delete group',
        text: 'Are you *for sure* that you want to delete this group? This is a very destructive action and cannot be undone.',
        confirmationPhrase: group.name,
        confirmationPlaceholder: 'Type the group name',
      });
      // The request goes out after the confirmation, and its null keeps a failed deletion from
      // being reported as done.
      if (confirmed && (await onDelete())) onDone({ isDeleted: true });
    },
  };

  // The order here is the order in the menu. A new row needs a function of the same name in
  // actions.
  const rows = [
    [true, 'togglemute', group.isMuted ? 'Unmute notifications' : 'Mute notifications', 'primary'],
    [true, 'managebannedusers', 'Manage banned members', 'primary'],
    [isOrdinary && !isAdmin, 'leave', 'Leave group', 'red'],
    [isGroupAdmin, 'transferOwnership', 'Transfer group admin', 'red'],
    [isGroupAdmin || AuthStore.Flags?.canBan, 'delete', 'Delete group', 'red'],
  ] as const;
  const options = rows.flatMap(([isOffered, value, label, labelColor]) =>
    isOffered ? [{ value, label, labelColor }] : [],
  );

  return <Menu<keyof typeof actions> options={options} onConfirm={(value) => actions[value]()} />;
});
