/*
 * Draws one of the user's groups with its name, member count and a leave icon. Pressing the icon
 * asks first, then sends the request, and reports success to the owner of the list. The row never
 * removes itself.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import { AuthStore } from '@/core/accounts/AuthStore';
import { GroupName } from '@/features/groups/GroupName';
import { confirmLeaving, leaveGroup } from '@/features/groups/leaveGroup';
import { GroupAvatar } from '@/shared/groups/GroupAvatar';
import { GroupMemberCount } from '@/shared/groups/GroupMemberCount';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Icon } from '@/ui/icons/Icon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface GroupItemProps {
  group: GroupRecord;
  /** The owner removes the row, which spins until then. */
  onLeaveGroup?: (groupId: Id) => void;
}

/** One of the user's groups, with the way out of it. */
export const GroupItem = observer(function GroupItem({ group, onLeaveGroup }: GroupItemProps) {
  const [isLoading, setIsLoading] = useState(false);

  // The question comes before the spinner, so a "no" leaves the row as it was.
  const leave = async () => {
    if (!(await confirmLeaving())) return;
    setIsLoading(true);
    // Only a failure stops the spinner, which makes the icon usable for another try. Without
    // `onLeaveGroup` nobody is told, and the icon goes on spinning after a success.
    if (await leaveGroup(group.id)) onLeaveGroup?.(group.id);
    else setIsLoading(false);
  };

  // The group's admin gets no leave icon, as `adminUserId` is then their own id. The cog has no
  // press handler of its own.
  return (
    <View style={styles.row}>
      <GroupAvatar name={group.name} avatar={group.avatar} size={32} />
      <View style={styles.texts}>
        <GroupName group={group} color="primary" />
        <GroupMemberCount group={group} />
      </View>
      {group.adminUserId !== AuthStore.UserId && (
        <TouchableIcon
          name="logout"
          size={18}
          fill={ThemeStore.Colors.Red}
          aria-label={`Leave ${group.name}`}
          hitSlop={null}
          isLoading={isLoading}
          onPress={() => void leave()}
          style={styles.leave}
        />
      )}
      <Icon name="cog" size={18} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, flex: 1, gap: 10 },
  texts: { flex: 1 },
  leave: { width: 40, height: 40 },
});
