/*
 * Picks the single mark shown for a group. A managed group shows only the icon, even if it also
 * has emblems.
 */
import { memo, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { GroupRecord } from '@/api/records/groups';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { Icon } from '@/ui/icons/Icon';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface GroupInfoIconProps {
  group?: GroupRecord | null;
  /**
   * Applies to the icon only; the emblems are not given it.
   */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** The mark after a group's name: that Kivo runs it, or else its emblems. */
export const GroupInfoIcon = memo(function GroupInfoIcon({ group, size = 14, style }: GroupInfoIconProps) {
  // Read before the early return, because hooks must run in the same order on every render.
  const { primaryColor } = useContext(ThemeContext);
  if (group?.isManaged) return <Icon name="joystick" size={size} fill={primaryColor} style={style} />;
  return <EmblemDisplay emblemIds={group?.emblemIds} style={style} />;
});
