/*
 * Draws one found group as a row that can be pressed. Whether the user is in the group is read
 * from `AuthStore` during the draw, so the observer draws the row again when that changes. Members
 * get a checkmark and a toast, and anyone else's press goes to `onChoose`.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { GroupName } from '@/features/groups/GroupName';
import { GroupAvatar } from '@/shared/groups/GroupAvatar';
import { GroupMemberCount } from '@/shared/groups/GroupMemberCount';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import type { SuggestionProps } from '@/ui/inputs/searches';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface GroupSuggestionProps extends SuggestionProps<'groups'> {
  style?: StyleProp<ViewStyle>;
}

/** A group that a search has found. */
export const GroupSuggestion = observer(function GroupSuggestion(props: GroupSuggestionProps) {
  const { suggestion: group, isDisabled, onChoose } = props;
  // Looked up by id, not taken from the search result, so a group joined a moment ago counts
  // without a new search.
  const isMember = Boolean(AuthStore.GroupsById[group.id]);
  // A member's press ends in the toast and never reaches `onChoose`, so a group that the user is
  // already in cannot be chosen from here.
  const handlePress = () =>
    isMember ? ToastStore.Info({ message: 'Already a group member' }) : onChoose(group.name, group);
  return (
    <KivoTouchable
      hitSlop={null}
      isDisabled={isDisabled}
      onPress={handlePress}
      style={[styles.row, props.style]}
    >
      <GroupAvatar name={group.name} avatar={group.avatar} size={34} />
      <View style={styles.texts}>
        <GroupName group={group} color="primary" />
        <GroupMemberCount group={group} showAdmin />
      </View>
      {isMember && <Icon name="checkmark" size={18} fill={ThemeStore.Colors.Primary} />}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: 48, gap: 10, paddingHorizontal: StyleConstants.ScreenPadding },
  texts: { flex: 1 },
});
