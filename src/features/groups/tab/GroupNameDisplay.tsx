/*
 * Puts a group's name in one line with its info icon and, where asked for, its avatar, member
 * count and passes. Without a group the name gives way to a prompt to pick one, and avatar and
 * member count are left out.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GroupRecord } from '@/api/records/groups';
import { isSameId } from '@/core/tools/isSameId';
import { StringTools } from '@/core/tools/StringTools';
import { GroupAvatar } from '@/shared/groups/GroupAvatar';
import { GroupInfoIcon } from '@/shared/groups/GroupInfoIcon';
import { GroupMemberCount } from '@/shared/groups/GroupMemberCount';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import type { PassCountInfo } from './GroupsScreenFeed';

interface GroupNameDisplayProps extends Pick<KivoTextProps, 'type' | 'color'> {
  /**
   * Null and undefined are treated alike.
   */
  group?: GroupRecord | null;
  showAvatar?: boolean;
  showMemberCount?: boolean;
  /** Shown only if it is this group's. */
  passCountInfo?: PassCountInfo | null;
  style?: StyleProp<ViewStyle>;
}

/** A group in one line. The name rolls when the group changes. */
export const GroupNameDisplay = observer(function GroupNameDisplay(props: GroupNameDisplayProps) {
  // The pass count can belong to a group shown earlier. With a count for group 1 and group 2 on
  // display, the ids differ and nothing is drawn, so a count does not appear beside the wrong
  // name.
  const { group, showAvatar, showMemberCount, passCountInfo, type = 'heading4', color = 'primary' } = props;
  return (
    <View style={[styles.line, props.style]}>
      {showAvatar && group && <GroupAvatar name={group.name} avatar={group.avatar} size={24} />}
      <RotatingText
        role="heading"
        type={type}
        color={color}
        bold
        text={group?.name ?? 'Select, create or join a group below'}
        style={styles.name}
      />
      <GroupInfoIcon group={group} />
      {showMemberCount && group && <GroupMemberCount group={group} isLarge />}
      {passCountInfo && isSameId(passCountInfo.groupId, group?.id) && (
        <View style={styles.passes}>
          <KivoText color="secondary" bold>
            {StringTools.GetNumberAbbreviation(passCountInfo.passCount)}
          </KivoText>
          <Icon name="pass" size={14} fill={ThemeStore.Colors.TextSecondary} />
        </View>
      )}
    </View>
  );
});

/**
 * Both the line and the name may shrink, so a long name gives way before the icons and counts
 * beside it are pushed out.
 */
const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, flexShrink: 1, gap: 8 },
  name: { flexShrink: 1 },
  passes: { ...StyleConstants.Row, gap: 4 },
});
