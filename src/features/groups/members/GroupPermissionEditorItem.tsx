/*
 * Shows one right as a labelled switch without state of its own: it reports the bit, and the
 * parent answers with a new `isEnabled`.
 */
import type { GroupPermissionDisplay } from '@/constants/ProfileDisplay';
import { SwitchInput } from '@/ui/inputs/SwitchInput';

interface GroupPermissionEditorItemProps {
  /**
   * `Comment` only lends its type here, for the entries' common shape.
   */
  permission: (typeof GroupPermissionDisplay)['Comment'];
  isEnabled: boolean;
  onToggle: (change: { permission: number }) => void;
}

export function GroupPermissionEditorItem({
  permission,
  isEnabled,
  onToggle,
}: GroupPermissionEditorItemProps) {
  return (
    <SwitchInput
      label={permission.Label}
      labelType="bigBody"
      description={permission.Description}
      isEnabled={isEnabled}
      onToggle={() => onToggle({ permission: permission.Permission })}
    />
  );
}
