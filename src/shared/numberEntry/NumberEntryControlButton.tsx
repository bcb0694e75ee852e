/*
 * Draws one key of the keypad, either a digit as text or a command as an icon, and hands its
 * payload to `onPress` through the double-tap guard.
 */
import { Pressable, StyleSheet } from 'react-native';
import { guardPress } from '@/ui/buttons/doubleTap';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';

/**
 * An icon says nothing to a screen reader, so each command brings a spoken label too.
 */
const Commands = {
  clear: { icon: 'close', label: 'Clear' },
  backspace: { icon: 'arrowLeft', label: 'Backspace' },
} as const;

interface NumberEntryControlButtonProps {
  /** A digit, or what else it does. */
  payload: number | keyof typeof Commands;
  /**
   * Gets the payload back, so one handler can serve the whole keypad.
   */
  onPress: (payload: number | keyof typeof Commands) => void;
}

/** One key. Without a background it needs a stronger pressed look than that of `KivoTouchable`. */
export function NumberEntryControlButton({ payload, onPress }: NumberEntryControlButtonProps) {
  // The test is on the type and not on truth, because 0 is a digit as well. A digit gets no
  // aria-label, since its own text names the key.
  const command = typeof payload === 'number' ? null : Commands[payload];
  return (
    <Pressable
      role="button"
      aria-label={command?.label}
      onPress={guardPress(() => onPress(payload))}
      style={({ pressed }) => [styles.key, pressed && styles.pressed]}
    >
      {command ? (
        <Icon name={command.icon} size={24} />
      ) : (
        <KivoText type="heading2" bold style={styles.digit}>
          {payload}
        </KivoText>
      )}
    </Pressable>
  );
}

/**
 * `userSelect` keeps quick repeated presses from selecting the digit in a browser.
 */
const styles = StyleSheet.create({
  key: { flex: 1, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.65 },
  digit: { fontSize: 28, lineHeight: 34, userSelect: 'none' },
});
