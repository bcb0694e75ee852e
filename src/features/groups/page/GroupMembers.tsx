/*
 * Joins the member search to the group page and acts on the member that is picked. Those who can
 * manage the group also get a filter by permission, whose value goes along with the search. After
 * a member was managed, the page is told first and the list is then refreshed in place.
 */
import { observer } from 'mobx-react';
import { useRef, useState } from 'react';
import type { GroupMemberRecord, GroupRecord } from '@/api/records/groups';
import { GroupMemberSearch } from '@/features/groups/members/GroupMemberSearch';
import { canManageMember } from '@/features/groups/members/GroupMemberSuggestion';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { GroupTools } from '@/shared/groups/GroupTools';
import { Selector } from '@/ui/inputs/Selector';

interface GroupMembersProps {
  group: GroupRecord;
  /** One of them may be gone now. */
  onManaged: () => void;
}

/** The members of a group. A moderator's press manages one, anybody else's opens the profile. */
export const GroupMembers = observer(function GroupMembers({ group, onManaged }: GroupMembersProps) {
  const { id: groupId, adminUserId, permissionFilter } = group;
  // Starts with the first option, or undefined if the group brings no filter, and then no selector
  // shows. A later `permissionFilter` counts only after a remount.
  const [permissionsFilter, setPermissionsFilter] = useState(permissionFilter?.options[0]?.value);
  const search = useRef<GroupMemberSearch>(null);
  const rights = { adminUserId, canModerateGroup: GroupTools.CanModerateGroup({ group }) };

  const handleSelect = async (member: GroupMemberRecord) => {
    if (!canManageMember(member, rights)) return Navigation.User.Push({ userName: member.userName });
    await ModalStore.Modals.GroupMemberManage({ groupId, userId: member.id });
    onManaged();
    // The search may have been unmounted while the modal was open, hence the `?.`.
    await search.current?.refresh();
  };

  // The filter is also the search's `key`, so another choice mounts a new search instead of
  // changing the parameters of the old one.
  return (
    <>
      {GroupTools.CanManageGroup({ group }) && permissionsFilter ? (
        <Selector
          options={permissionFilter?.options}
          menuHeader={permissionFilter?.menuHeader}
          selectedValue={permissionsFilter}
          onChange={({ value }) => setPermissionsFilter(value)}
        />
      ) : null}
      <GroupMemberSearch
        key={permissionsFilter}
        ref={search}
        extraParams={{ groupId, permissionsFilter }}
        suggestionParams={rights}
        onSelect={handleSelect}
      />
    </>
  );
});
