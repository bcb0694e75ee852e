/*
 * Shows a group's abbreviated member count with an icon and, on request, the name of its admin. It
 * observes the theme store, so the icon follows a change of colors.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { GroupRecord } from '@/api/records/groups';
import { StringTools } from '@/core/tools/StringTools';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface GroupMemberCountProps {
  group: GroupRecord;
  /** Followed by who runs it. */
  showAdmin?: boolean;
  isLarge?: boolean;
}

/** How many are in a group. */
export const GroupMemberCount = observer(function GroupMemberCount(props: GroupMemberCountProps) {
  const { group, showAdmin, isLarge } = props;
  // `as const` keeps the literal types that the text props need when this is spread into both
  // texts.
  const text = { type: isLarge ? 'default' : 'label', color: 'secondary', bold: true } as const;
  const size = isLarge ? 14 : StyleConstants.GroupIconSize;
  // A missing count shows as 0. The row and the name must both shrink, since React Native shrinks
  // nothing by default and a long name would run out of its parent.
  return (
    <View style={[styles.row, showAdmin && styles.shrinking]}>
      <KivoText {...text}>{StringTools.GetNumberAbbreviation(group.numMembers ?? 0)}</KivoText>
      <Icon name="group" size={size} fill={ThemeStore.Colors.TextSecondary} />
      {showAdmin && group.adminUserName ? (
        <KivoText {...text} style={styles.shrinking}>{`@${group.adminUserName}`}</KivoText>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, gap: 4 },
  shrinking: { flexShrink: 1 },
});
