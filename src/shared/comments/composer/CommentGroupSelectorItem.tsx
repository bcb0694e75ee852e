/*
 * Draws one group's avatar as a pressable chip, with a highlight behind it when selected and a dot
 * over it when something there is unseen. It keeps no state: the owner passes in the selection,
 * and a press only hands back the group's id. The owner then decides what the press means and
 * renders the chip again with new props.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { GroupAvatar } from '@/shared/groups/GroupAvatar';
import { DotBadge } from '@/ui/badges/DotBadge';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { StyleCache } from '@/ui/theme/StyleCache';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface CommentGroupSelectorItemProps {
  group: GroupRecord;
  isSelected?: boolean;
  isUnseen?: boolean;
  /** Shows the dot on the selected chip too. */
  showUnseenSelected?: boolean;
  /** For a list of groups: more room, and a highlight that fills the chip. */
  isFull?: boolean;
  size?: number;
  style?: StyleProp<ViewStyle>;
  onGroupChange: (groupId: Id) => void;
}

/** A group to choose, as its avatar. */
export const CommentGroupSelectorItem = memo(function CommentGroupSelectorItem(
  props: CommentGroupSelectorItemProps,
) {
  const { group, isSelected = false, isUnseen, showUnseenSelected, isFull, size = 32 } = props;
  const { primaryBackground, backgroundBorder } = useContext(ThemeContext);
  // An unseen group loses its dot once it is selected, unless showUnseenSelected is set. With
  // isUnseen and isSelected both true, the dot depends on that flag alone.
  const hasDot = isUnseen && (showUnseenSelected || !isSelected);
  const handlePress = () => {
    // Only a press on an unselected chip gives haptic feedback, but onGroupChange runs either way.
    // CommentInput relies on this: its chip is permanently selected, and a press on it calls
    // onToggleGroup.
    if (!isSelected) HapticFeedbackTools.LightImpact();
    props.onGroupChange(group.id);
  };
  return (
    <KivoTouchable
      aria-label={hasDot ? `${group.name}, new` : group.name}
      aria-selected={isSelected}
      hitSlop={null}
      style={[isFull ? styles.full : styles.chip, props.style]}
      onPress={handlePress}
    >
      {isSelected && <View style={[styles.highlight, !isFull && styles.tile, primaryBackground]} />}
      <View style={[StyleCache.Get({ size }), !isSelected && styles.unselected]}>
        <GroupAvatar name={group.name} avatar={group.avatar} size={size} />
      </View>
      {hasDot && <DotBadge border={backgroundBorder} style={styles.dot} />}
    </KivoTouchable>
  );
});

/**
 * The highlight lies absolutely under the avatar, because it is rendered first, and it lets
 * touches through to the chip. The tile style insets it by 1 at the sides and rounds it; isFull
 * leaves that out, so it reaches the edges.
 */
const styles = StyleSheet.create({
  chip: { paddingHorizontal: 3, paddingVertical: 2 },
  full: { paddingHorizontal: 4, paddingVertical: 3 },
  highlight: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  tile: { left: 1, right: 1, borderRadius: 9 },
  unselected: { opacity: 0.65 },
  dot: { top: -2, right: -1, zIndex: 1 },
});
