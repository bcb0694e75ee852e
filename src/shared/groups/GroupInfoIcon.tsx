import { memo, useContext } from 'react';
import type { GroupRecord } from '@/api/records/groups';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { Icon } from '@/ui/icons/Icon';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface GroupInfoIconProps {
  group?: GroupRecord | null;
}

/** The mark after a group's name: that Kivo runs it, or else its emblems. */
export const GroupInfoIcon = memo(function GroupInfoIcon({ group }: GroupInfoIconProps) {
  const { primaryColor } = useContext(ThemeContext);
  if (group?.isManaged) return <Icon name="joystick" size={14} fill={primaryColor} />;
  return <EmblemDisplay emblemIds={group?.emblemIds} />;
});
