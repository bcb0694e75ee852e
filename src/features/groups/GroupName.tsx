/*
 * Draws a group's name in one row with its info icon. The caller's text props pass through to the
 * name, except `style`, which is fixed here so that a long name shrinks and leaves room for the
 * icon.
 */
import { StyleSheet, View } from 'react-native';
import type { GroupRecord } from '@/api/records/groups';
import { GroupInfoIcon } from '@/shared/groups/GroupInfoIcon';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** A group's name, and its mark. */
export function GroupName({ group, ...text }: KivoTextProps & { group: GroupRecord }) {
  return (
    <View style={styles.row}>
      <KivoText bold {...text} style={styles.name}>
        {group.name}
      </KivoText>
      <GroupInfoIcon group={group} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, gap: 4, maxWidth: '100%' },
  name: { flexShrink: 1 },
});
