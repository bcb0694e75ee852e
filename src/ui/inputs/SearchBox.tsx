import { useContext, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { keepsFocus } from '@/platform/textFields';
import { AnimationTools } from '@/ui/AnimationTools';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icon } from '@/ui/icons/Icon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { KivoInput } from './KivoInput';

export interface SearchBoxProps {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  autoFocus?: boolean;
  /** A button beside the box puts the keyboard away. */
  showDone?: boolean;
}

/** The field of a search selector. */
export function SearchBox({ placeholder = 'Search...', showDone, ...field }: SearchBoxProps) {
  const { gray2 } = useContext(ThemeContext);
  const input = useRef<KivoInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const noteFocus = (hasFocus: boolean) => {
    if (showDone) AnimationTools.LayoutDefault();
    setIsFocused(hasFocus);
  };
  return (
    <View style={StyleConstants.Row}>
      <KivoInput
        {...field}
        ref={input}
        placeholder={placeholder}
        disableAutoCorrect
        onFocus={() => noteFocus(true)}
        onBlur={() => noteFocus(false)}
        style={styles.box}
        inputStyle={styles.text}
      >
        <Icon name="search" size={16} fill={gray2} style={styles.icon} />
      </KivoInput>
      {showDone && isFocused && (
        <View style={styles.done} {...keepsFocus}>
          <TextButton text="Done" size="lg" onPress={() => input.current?.blur()} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  text: { paddingLeft: 42 },
  icon: { position: 'absolute', left: 16, pointerEvents: 'none' },
  done: { marginLeft: 12 },
});
