/*
 * Shows the label of the chosen option with a caret after it, as one pressable row. It holds no
 * state: a new choice appears when the owner passes another option.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { KivoTouchable, type KivoTouchableProps } from './KivoTouchable';

/**
 * Unless a reach is given, presses count only within the frame, as null turns off KivoTouchable's
 * default.
 */
interface SelectorButtonProps extends Pick<KivoTouchableProps, 'onPress' | 'hitSlop' | 'style'> {
  /**
   * No option, a null label and an empty label all show "Select...".
   */
  selectedOption?: { label?: string | null } | null;
}

/** Shows what is chosen. Its owner opens the picker. */
export function SelectorButton({ selectedOption, onPress, hitSlop = null, style }: SelectorButtonProps) {
  const { primaryColor } = useContext(ThemeContext);
  return (
    <KivoTouchable onPress={onPress} hitSlop={hitSlop} style={[styles.button, style]}>
      <KivoText color="primary" bold>
        {selectedOption?.label || 'Select...'}
      </KivoText>
      <Icon name="caretDown" size={14} fill={primaryColor} style={styles.caret} />
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  button: { ...StyleConstants.Row, height: 40, paddingHorizontal: StyleConstants.ScreenPadding },
  caret: { marginLeft: 4, marginBottom: 2 },
});
