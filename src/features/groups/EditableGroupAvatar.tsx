/*
 * Shows a group's avatar and, when given a press handler, wraps it in a button with a plus badge
 * for choosing another picture.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroupAvatar } from '@/shared/groups/GroupAvatar';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlusIcon } from '@/ui/buttons/PlusIcon';
import { SpinnerOverlay } from '@/ui/feedback/SpinnerOverlay';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface EditableGroupAvatarProps extends Omit<ComponentProps<typeof GroupAvatar>, 'style'> {
  /** Without it the picture cannot be changed. */
  onPress?: () => unknown;
  isLoading: boolean;
}

export function EditableGroupAvatar({ onPress, isLoading, ...avatar }: EditableGroupAvatarProps) {
  // Built once and used by both results, so the loading shade shows on a read-only avatar too.
  const picture = (
    <View>
      <GroupAvatar {...avatar} />
      {isLoading && <SpinnerOverlay borderRadius={StyleConstants.BorderRadius} style={styles.shade} />}
    </View>
  );
  if (!onPress) return picture;
  // Disabled while loading, so a second press cannot start another choice before the first is
  // done.
  return (
    <KivoTouchable aria-label="Choose a picture" isDisabled={isLoading} onPress={onPress}>
      {picture}
      <PlusIcon size={16} buttonSize={28} style={styles.plus} />
    </KivoTouchable>
  );
}

/**
 * Negative offsets let the badge hang over the picture's corner.
 */
const styles = StyleSheet.create({
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  plus: { position: 'absolute', right: -8, bottom: -8, zIndex: 20 },
});
