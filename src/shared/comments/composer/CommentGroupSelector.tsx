import { observer } from 'mobx-react';
import { useContext, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { isSameId } from '@/core/tools/isSameId';
import { Navigation } from '@/navigation/Navigation';
import { GroupTools } from '@/shared/groups/GroupTools';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { CommentGroupSelectorItem } from './CommentGroupSelectorItem';

export interface CommentGroupSelectorProps {
  groupId?: Id | null;
  /** The keys of what is commented on: a group that has keys is offered only if it shares one. */
  ephemeralKeys?: readonly string[] | null;
  /** By group id. */
  groupUnseenInfo?: Readonly<Record<string, boolean | undefined>> | null;
  /** Shows the selected group alone. */
  isCollapsed?: boolean;
  style?: StyleProp<ViewStyle>;
  onGroupChange: (groupId: Id) => void;
}

/** Most strips are never scrolled: the rest is built on demand. */
const FirstGroups = 12;
const ChipWidth = 34;

/** The strip of the user's groups above a composer, to choose the one to read and write in. */
export const CommentGroupSelector = observer(function CommentGroupSelector(props: CommentGroupSelectorProps) {
  const { groupId, ephemeralKeys, groupUnseenInfo, isCollapsed, style, onGroupChange } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  const [isCapped, setIsCapped] = useState(true);
  if (!AuthStore.Info) return null;

  const groups = AuthStore.Groups.filter((group) => GroupTools.FitsEntity(group, ephemeralKeys));
  const shown = isCollapsed
    ? groups.filter(({ id }) => isSameId(id, groupId))
    : groups.slice(0, isCapped ? FirstGroups : undefined);

  const handleGroupChange = (chosenId: Id) => {
    if (!isSameId(chosenId, groupId)) HapticFeedbackTools.LightImpact();
    ProductStore.SetLastGroupId(chosenId);
    onGroupChange(chosenId);
  };

  return (
    <HorizontalScrollView
      style={style}
      contentContainerStyle={styles.groups}
      alwaysBounceHorizontal={false}
      scrollEventThrottle={200}
      onScroll={() => setIsCapped(false)}
      // A strip with room for all of the first few could never be scrolled.
      onLayout={({ nativeEvent }) => nativeEvent.layout.width > FirstGroups * ChipWidth && setIsCapped(false)}
    >
      {shown.map((group) => (
        <CommentGroupSelectorItem
          key={group.id}
          group={group}
          size={28}
          isSelected={isSameId(group.id, groupId)}
          isUnseen={groupUnseenInfo?.[group.id]}
          onGroupChange={handleGroupChange}
        />
      ))}
      {!isCollapsed && (
        <TouchableIcon
          name="ellipsis"
          aria-label="Manage groups"
          fill={secondaryTextColor}
          hitSlop={StyleConstants.DefaultVerticalHitSlop}
          style={styles.manage}
          onPress={() => Navigation.GroupsManage.Push()}
        />
      )}
    </HorizontalScrollView>
  );
});

const styles = StyleSheet.create({
  groups: { alignItems: 'center', paddingHorizontal: 12, paddingTop: 4 },
  manage: { width: ChipWidth, height: 32 },
});
