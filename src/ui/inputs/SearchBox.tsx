/*
 * Puts a `SearchInput` in a row and tracks its focus, so that a Done button can stand beside it
 * while the field is in use. The text stays with the caller, whose `value` and `onChangeText` pass
 * straight through. Done only blurs the input through the ref; the button goes when `onBlur` then
 * clears `isFocused`.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { keepsFocus } from '@/platform/input/textFields';
import { AnimationTools } from '@/ui/AnimationTools';
import { TextButton } from '@/ui/buttons/TextButton';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { KivoInput } from './KivoInput';
import { SearchInput } from './SearchInput';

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
  const input = useRef<KivoInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const noteFocus = (hasFocus: boolean) => {
    // Without the button, a change of focus moves nothing in this row, so there is nothing to
    // animate.
    if (showDone) AnimationTools.LayoutDefault();
    setIsFocused(hasFocus);
  };
  return (
    <View style={StyleConstants.Row}>
      <SearchInput
        {...field}
        onGetRef={input}
        placeholder={placeholder}
        size="md"
        returnKeyType="done"
        onFocus={() => noteFocus(true)}
        onBlur={() => noteFocus(false)}
        style={styles.box}
        inputStyle={styles.text}
      />
      {showDone && isFocused && (
        <View style={styles.done} {...keepsFocus}>
          <TextButton text="Done" size="lg" onPress={() => input.current?.blur()} />
        </View>
      )}
    </View>
  );
}

/**
 * The box takes the width that the button leaves, or the whole row without one.
 */
const styles = StyleSheet.create({
  box: { flex: 1 },
  text: { paddingLeft: 42 },
  done: { marginLeft: 12 },
});
