import { observer } from 'mobx-react';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { IconName } from '@/constants/IconName';
import { bareField, fitToText, fittedField, keepsFocus, placeCaret } from '@/platform/input/textFields';
import { Indicator } from '@/ui/badges/Indicator';
import { useHasClosed } from '@/ui/ModalContext';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { type TextColor, ThemeStore } from '@/ui/theme/ThemeStore';

/** What a reference to it offers. */
export interface KivoInput {
  /** In the next frame. */
  focus(): void;
  blur(): void;
  clear(): void;
  placeCaret(position: number): void;
}

type Replaced = 'style' | 'placeholder' | 'onPress' | 'onContentSizeChange' | 'editable';

export interface KivoInputProps extends Omit<TextInputProps, Replaced> {
  ref?: Ref<KivoInput>;
  onChangeText: (text: string) => void;
  size?: 'md' | 'sm';
  /** Null for none. */
  placeholder?: string | null;
  isDisabled?: boolean;
  /** Off, there is nothing yet for `onSubmitEditing` to send, and Enter leaves the focus in the field. */
  canSubmit?: boolean;
  /** Turns off correction, capitals, completion and the spelling check. */
  disableAutoCorrect?: boolean;
  /** What the icon at the end does, in place of clearing the text. */
  onPress?: () => void;
  onPressIconName?: IconName;
  /** What a screen reader calls that icon. */
  onPressLabel?: string;
  isLoading?: boolean;
  loadingColor?: string;
  /** A mark at the end. */
  type?: 'success' | 'error' | null;
  color?: TextColor;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** Drawn in the box, before the text. */
  children?: ReactNode;
}

const inBrowser = Platform.OS === 'web';

const Uncorrected = {
  autoCorrect: false,
  autoCapitalize: 'none',
  autoComplete: 'off',
  spellCheck: false,
} as const;

/** The app's text field: a rounded box with one slot at its end, for a spinner, a mark or a button. */
export const KivoInput = observer(function KivoInput({ ref, ...props }: KivoInputProps) {
  const { size = 'md', color = 'default', style, inputStyle, children, ...behaviour } = props;
  const { isLoading, loadingColor, type, onPress, onPressIconName, onPressLabel, ...text } = behaviour;
  const { placeholder = 'Add a comment...', clearButtonMode = 'while-editing', ...rest } = text;
  const { isDisabled, disableAutoCorrect, onChangeText, autoFocus, canSubmit = true, ...passed } = rest;
  const { value, multiline, onSubmitEditing, submitBehavior } = passed;
  // In a browser, whoever is refused types on. A phone's "done" puts the keyboard away.
  const staysOnEnter = !canSubmit || (inBrowser && !multiline);
  const { Colors, InputStyle, TextColorToStyle } = ThemeStore;
  const hasClosed = useHasClosed();
  const submit: TextInputProps['onSubmitEditing'] =
    canSubmit && onSubmitEditing ? (event) => hasClosed() || onSubmitEditing(event) : undefined;

  const field = useRef<TextInputInstance>(null);
  const refit = () => {
    if (multiline) fitToText(field.current);
  };
  useLayoutEffect(refit);
  // Shortly after it is mounted, a browser's field puts its caret back to the start: after a quick typist's first
  // letter. This focus comes later.
  useEffect(() => {
    if (inBrowser && autoFocus) field.current?.focus();
  }, [autoFocus]);
  useImperativeHandle(ref, () => ({
    focus: () => void requestAnimationFrame(() => field.current?.focus()),
    blur: () => field.current?.blur(),
    placeCaret: (position) => placeCaret(field.current, position),
    clear() {
      field.current?.clear();
      refit();
    },
  }));

  const offersClear = clearButtonMode === 'always' || (clearButtonMode === 'while-editing' && value);
  const press = onPress ?? (offersClear && !isDisabled ? () => onChangeText('') : undefined);
  return (
    <View style={[styles.box, boxes[size], InputStyle, style]} onLayout={multiline ? refit : undefined}>
      {children}
      <TextInput
        returnKeyType="done"
        aria-label={placeholder ?? undefined}
        {...passed}
        onSubmitEditing={submit}
        submitBehavior={staysOnEnter ? 'submit' : submitBehavior}
        autoFocus={!inBrowser && autoFocus}
        {...(disableAutoCorrect && Uncorrected)}
        ref={field}
        editable={!isDisabled}
        clearButtonMode="never"
        placeholder={placeholder ?? undefined}
        placeholderTextColor={Colors.TextSecondary}
        selectionColor={Colors.Primary}
        maxFontSizeMultiplier={StyleConstants.MaxFontSizeMultiplier}
        onChangeText={(typed) => {
          // A field with a value is fitted when that comes back.
          if (value === undefined) refit();
          onChangeText(typed);
        }}
        style={[
          styles.text,
          bareField,
          multiline ? [severalLines[size], fittedField] : oneLine[size],
          multiline && inBrowser && styles.browserLines,
          TextColorToStyle[color],
          press && styles.beforeButton,
          inputStyle,
        ]}
      />
      {(isLoading || type || press) && (
        <View style={styles.slot} {...keepsFocus}>
          <Indicator
            isLoading={isLoading}
            loadingColor={loadingColor}
            type={type}
            onPress={press}
            onPressIconName={onPressIconName}
            onPressIconSize={16}
            onPressLabel={onPressLabel}
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
    </View>
  );
});

const SlotWidth = 32;

const boxes = StyleSheet.create({ md: { minHeight: 40 }, sm: { minHeight: 34 } });
const oneLine = StyleSheet.create({ md: { height: 40 }, sm: { height: 32 } });
const severalLines = StyleSheet.create({
  md: { paddingTop: 10, paddingBottom: 10 },
  sm: { paddingTop: 7, paddingBottom: 7 },
});

const styles = StyleSheet.create({
  box: { ...StyleConstants.Row, borderRadius: 20 },
  text: { flex: 1, maxHeight: 108, paddingVertical: 0, paddingHorizontal: 16, fontSize: 16 },
  browserLines: { minHeight: 42, paddingTop: 11, paddingBottom: 11, lineHeight: 20 },
  beforeButton: { paddingRight: SlotWidth },
  slot: { position: 'absolute', top: 0, right: 0, bottom: 0, width: SlotWidth, zIndex: 1 },
});
