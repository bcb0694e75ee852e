/*
 * Wraps `KivoInput` as a search field with an icon inside its left edge. Props that are not picked
 * out here go on to the input, and their place in the JSX decides who wins: those set before the
 * spread are defaults, while `disableAutoCorrect`, set after it, holds whatever the caller passes.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { KivoInput, type KivoInputProps } from './KivoInput';

interface SearchInputProps extends Omit<KivoInputProps, 'ref' | 'children'> {
  onGetRef?: KivoInputProps['ref'];
  iconFill?: string;
}

/** The text field of a search. An `inputStyle` replaces its own, which leaves room for the icon. */
export function SearchInput(props: SearchInputProps) {
  const { gray2 } = useContext(ThemeContext);
  const { onGetRef, placeholder = 'Search', size = 'sm', iconFill = gray2, ...passed } = props;
  return (
    <KivoInput
      ref={onGetRef}
      placeholder={placeholder}
      returnKeyType="search"
      size={size}
      inputStyle={styles.input}
      {...passed}
      disableAutoCorrect
    >
      <Icon name="search" size={16} fill={iconFill} style={styles.icon} />
    </KivoInput>
  );
}

const styles = StyleSheet.create({
  input: { paddingLeft: 40, fontSize: 16, lineHeight: 20, maxHeight: 120 },
  icon: { position: 'absolute', left: StyleConstants.ScreenPadding, pointerEvents: 'none' },
});
