/*
 * Draws one group as a pressable tile, with its picture on the left and its name above a line of
 * facts. The tile changes nothing itself: it hands its group to the handlers, so one function can
 * serve a whole list.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GroupRecord } from '@/api/records/groups';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { GroupAvatar } from './GroupAvatar';
import { GroupInfoIcon } from './GroupInfoIcon';
import { GroupMemberCount } from './GroupMemberCount';

interface GroupExploreTileProps {
  group: GroupRecord;
  /**
   * The result is ignored, so an async handler has to deal with its own failures.
   */
  onPress: (group: GroupRecord) => unknown;
  onLongPress?: (group: GroupRecord) => unknown;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A group that is suggested. */
export function GroupExploreTile({ group, onPress, onLongPress, isDisabled, style }: GroupExploreTileProps) {
  // Without a long press handler the touchable gets `undefined`, not a function that would do
  // nothing.
  return (
    <KivoTouchable
      hitSlop={null}
      isDisabled={isDisabled}
      onPress={() => onPress(group)}
      onLongPress={onLongPress && (() => onLongPress(group))}
      style={[styles.tile, style]}
    >
      <GroupAvatar name={group.name} avatar={group.avatar} size={48} />
      <View style={styles.texts}>
        <KivoText color="primary" bold numberOfLines={2}>
          {group.name}
        </KivoText>
        <View style={styles.facts}>
          <GroupInfoIcon group={group} />
          <GroupMemberCount group={group} showAdmin />
        </View>
      </View>
    </KivoTouchable>
  );
}

/**
 * The fixed height leaves 8 above and below the avatar of 48, and keeps tiles level whether a name
 * takes one line or two.
 */
const styles = StyleSheet.create({
  tile: { ...StyleConstants.Row, height: 64, gap: 8 },
  texts: { flex: 1 },
  facts: { ...StyleConstants.Row, gap: 4 },
});
