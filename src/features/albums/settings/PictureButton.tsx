/*
 * Draws a picture under its label, to be pressed for a change, with an optional button to remove
 * it. While `isLoading` is set, a spinner covers the picture and neither action can be started.
 */
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlusIcon } from '@/ui/buttons/PlusIcon';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { SpinnerOverlay } from '@/ui/feedback/SpinnerOverlay';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface PictureButtonProps {
  /**
   * Heading and accessible name in one; "Cover" also gives the trash button the name "Remove
   * cover".
   */
  label: string;
  isLoading: boolean;
  /**
   * Called without arguments, so a handler with optional parameters does not receive the press
   * event.
   */
  onPress: () => unknown;
  /**
   * Without it there is no trash button.
   */
  onRemove?: () => void;
  /** The picture as it is now. */
  children: ReactNode;
}

export function PictureButton({ label, isLoading, onPress, onRemove, children }: PictureButtonProps) {
  const { redBackground } = useContext(ThemeContext);
  return (
    <View style={styles.field}>
      <KivoText type="heading5" bold>
        {label}
      </KivoText>
      <View>
        <KivoTouchable aria-label={label} disabled={isLoading} onPress={() => onPress()}>
          {children}
          {isLoading && <SpinnerOverlay />}
          <PlusIcon style={styles.plus} />
        </KivoTouchable>
        {onRemove && !isLoading && (
          <TouchableIcon
            name="trash"
            size={16}
            fill="white"
            aria-label={`Remove ${label.toLowerCase()}`}
            onPress={onRemove}
            style={[styles.remove, redBackground]}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Both badges hang 8 points over the picture's right corners, the plus below and the trash above,
 * so they do not meet.
 */
const styles = StyleSheet.create({
  field: { alignItems: 'flex-start', gap: 12 },
  plus: { position: 'absolute', right: -8, bottom: -8 },
  remove: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
