/*
 * Draws an icon button that opens the picker and waits for its answer. The caller may narrow what
 * the picker offers through `emojis` and `rows`, and hears from it only through `onAddEmoji`.
 */
import { useContext } from 'react';
import { type Insets, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { chooseEmoji, type EmojiPickerOptions } from './chooseEmoji';
import type { ChosenEmoji } from './EmojiSelectorButton';

interface AddEmojiButtonProps extends Pick<EmojiPickerOptions, 'emojis' | 'rows'> {
  fill?: string;
  size?: number;
  hitSlop?: Insets | null;
  style?: StyleProp<ViewStyle>;
  onAddEmoji: (chosen: ChosenEmoji) => void;
}

/** Opens the emoji picker, and hands on what is chosen. */
export function AddEmojiButton(props: AddEmojiButtonProps) {
  const { emojis, rows, fill, size = 24, hitSlop, style, onAddEmoji } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  // Without a chosen emoji the callback is not run, so callers need not handle an empty choice.
  const openPicker = async () => {
    const chosen = await chooseEmoji({ emojis, rows });
    if (chosen) onAddEmoji(chosen);
  };
  // A long press does the same as a tap, so holding the button a little too long still opens the
  // picker.
  return (
    <TouchableIcon
      name="addemoji"
      aria-label="Add emoji"
      size={size}
      fill={fill ?? secondaryTextColor}
      hitSlop={hitSlop}
      delayLongPress={StyleConstants.FastLongPressMs}
      style={[styles.button, style]}
      onPress={openPicker}
      onLongPress={openPicker}
    />
  );
}

/**
 * The touchable box is 36 square around an icon of 24 by default, and does not shrink in a crowded
 * row.
 */
const styles = StyleSheet.create({ button: { width: 36, height: 36, flexShrink: 0 } });
