/*
 * Edits a set of group rights that is kept as bits in one number. A switch reports its own bit,
 * the editor flips it in its state and hands the whole new number to `onChange`, not just the
 * difference.
 */
import { sortBy } from 'es-toolkit';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GroupPermissionDisplay } from '@/constants/ProfileDisplay';
import { GroupPermissions } from '@/constants/SharedConstants';
import { GroupPermissionEditorItem } from './GroupPermissionEditorItem';

interface GroupPermissionEditorProps {
  /** Read once. */
  defaultPermissions?: number | null;
  onChange: (permissions: number) => void;
  /** Only who has that right can give it. */
  canManageGroup?: boolean;
  showAdvanced?: boolean;
  style?: StyleProp<ViewStyle>;
}

const entries = sortBy(Object.values(GroupPermissionDisplay), ['Priority']);

/** A switch for each right. The bits of those that it does not show stay as they are. */
export function GroupPermissionEditor(props: GroupPermissionEditorProps) {
  const { defaultPermissions, onChange, canManageGroup, showAdvanced, style } = props;
  // Null or undefined starts with no right at all. To load other permissions into a mounted
  // editor, give it a new `key`.
  const [permissions, setPermissions] = useState(defaultPermissions ?? 0);

  // XOR flips just the bit that is given: 5 ^ 4 is 1, which switches it off, and 1 ^ 4 is 5 again.
  const handleToggle = ({ permission }: { permission: number }) => {
    setPermissions(permissions ^ permission);
    onChange(permissions ^ permission);
  };

  return (
    <View style={[styles.rows, style]}>
      {entries
        .filter(({ Advanced }) => showAdvanced || !Advanced)
        .filter(({ Permission }) => canManageGroup || Permission !== GroupPermissions.Manage)
        .map((entry) => (
          <GroupPermissionEditorItem
            key={entry.Permission}
            permission={entry}
            isEnabled={Boolean(permissions & entry.Permission)}
            onToggle={handleToggle}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 12 } });
