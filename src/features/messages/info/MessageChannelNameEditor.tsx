/*
 * Edits a name in place and submits it when the field loses focus, whether by the button, the
 * keyboard or a tap elsewhere. A ref remembers what was sent last, so only a difference from it is
 * submitted, and a refusal makes the same text eligible again.
 */
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { keepsFocus } from '@/platform/input/textFields';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoInput } from '@/ui/inputs/KivoInput';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface MessageChannelNameEditorProps {
  defaultValue?: string | null;
  placeholder?: string;
  /** Answers whether the name was taken. */
  onSubmit: (text: string) => Promise<boolean>;
  style?: StyleProp<ViewStyle>;
}

/** A name that is saved as its field is left. */
export function MessageChannelNameEditor(props: MessageChannelNameEditorProps) {
  const { defaultValue, placeholder = 'Group name...', onSubmit, style } = props;
  const input = useRef<KivoInput>(null);
  // Read on mount only, so a name that changes elsewhere doesn't overwrite what is being typed.
  const [value, setValue] = useState(defaultValue ?? '');
  const [isFocused, setIsFocused] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  // null means that the last text was refused. No text equals it, so the next blur sends again.
  const sent = useRef<string | null>(value);

  const handleBlur = async () => {
    setIsFocused(false);
    // Sent unchanged, it would undo what another member has named the chat meanwhile.
    if (value === sent.current) return;
    // Set before the wait, so a second blur with the same text sends nothing more.
    sent.current = value;
    setIsLoading(true);
    // If "chat 1" was sent while "Row F" was under way, a refusal of "Row F" must not reset what
    // now stands for "chat 1".
    if (!(await onSubmit(value)) && sent.current === value) sent.current = null;
    setIsLoading(false);
  };

  // The button acts on isFocused. If pressing "Done" took the focus first, the press would find it
  // false and focus the field again.
  return (
    <View style={[styles.row, style]}>
      <KivoInput
        ref={input}
        value={value}
        placeholder={placeholder}
        clearButtonMode={isFocused ? 'while-editing' : 'never'}
        returnKeyType="done"
        style={styles.field}
        inputStyle={styles.borderless}
        onChangeText={setValue}
        onFocus={() => setIsFocused(true)}
        onBlur={handleBlur}
      />
      <View {...keepsFocus}>
        <TextButton
          text={isFocused ? 'Done' : 'Edit'}
          isDisabled={isLoading}
          onPress={() => (isFocused ? input.current?.blur() : input.current?.focus())}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, gap: 12 },
  field: { flex: 1 },
  borderless: { borderWidth: 0 },
});
