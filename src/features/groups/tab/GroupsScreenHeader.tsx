/*
 * Draws the bar above a group's feed: the name display takes the free width and an ellipsis button
 * at the end pushes the group page. The group and its pass count come in as props, while colours
 * and the top inset are read from the stores during render, which lets the observer redraw the bar
 * when observable values there change.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import { WindowStore } from '@/core/stores/WindowStore';
import { Navigation } from '@/navigation/Navigation';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { GroupNameDisplay } from './GroupNameDisplay';
import type { PassCountInfo } from './GroupsScreenFeed';

interface GroupsScreenHeaderProps {
  selectedGroup: GroupRecord;
  /**
   * The button navigates with this id, not with the record's own, so the caller has to pass both
   * for the same group.
   */
  groupId: Id;
  passCountInfo: PassCountInfo | null;
}

/** Names the group that is shown, and leads to its page. */
export const GroupsScreenHeader = observer(function GroupsScreenHeader(props: GroupsScreenHeaderProps) {
  const { selectedGroup: group, groupId, passCountInfo } = props;
  return (
    <View style={[styles.header, ThemeStore.ScreenHeaderStyle, WindowStore.TopInsetPadding]}>
      <GroupNameDisplay
        group={group}
        passCountInfo={passCountInfo}
        color="default"
        showAvatar
        showMemberCount={!group.hideMemberCount}
        style={styles.name}
      />
      <TouchableIcon
        name="ellipsis"
        fill={ThemeStore.Colors.TextSecondary}
        aria-label="Group page"
        onPress={() => Navigation.Group.Push({ groupId })}
        style={styles.more}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  header: { ...StyleConstants.Row, paddingLeft: 12, zIndex: 10 },
  name: { flex: 1, height: StyleConstants.HeaderHeight },
  more: { height: 40, paddingHorizontal: StyleConstants.ScreenPadding },
});
