/*
 * Picks one of three looks for the round button at the end of the composer: waiting, closing or
 * sending. Waiting comes first and cannot be pressed. Otherwise the text decides, and without a
 * close handler an empty text leaves a disabled send button. The wrappers spread keepsFocus in
 * each of these states.
 */
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { readAsOne } from '@/platform/input/readingOrder';
import { keepsFocus } from '@/platform/input/textFields';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Spinner } from '@/ui/feedback/Spinner';
import { RotatingText } from '@/ui/text/RotatingText';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface SendButtonProps {
  isEmpty: boolean;
  isLoading?: boolean;
  slowmodeSeconds: number;
  onSubmit: () => void;
  onCloseWhenEmpty?: () => void;
}

/** Sends, or closes while there is nothing to send; a spinner or the countdown takes its place meanwhile. */
export const SendButton = memo(function SendButton(props: SendButtonProps) {
  const { isEmpty, isLoading, slowmodeSeconds, onSubmit, onCloseWhenEmpty } = props;
  const { primaryBackground, textOnPrimaryColor } = useContext(ThemeContext);
  // Loading wins over the countdown: with isLoading and 5 seconds left, the spinner is shown. Zero
  // seconds means no wait.
  if (isLoading || slowmodeSeconds > 0) {
    return (
      <View style={styles.circle} {...keepsFocus}>
        <View style={[styles.circle, styles.waiting, primaryBackground]} />
        {isLoading ? (
          <Spinner />
        ) : (
          <View {...readAsOne} role="timer" aria-label={`Slow mode: ${slowmodeSeconds}`}>
            <RotatingText text={slowmodeSeconds} type="label" bold />
          </View>
        )}
      </View>
    );
  }

  // Closing needs both an empty text and a handler. As soon as there is something to send, this is
  // undefined, and the icon, the label and the press all switch to sending.
  const close = isEmpty ? onCloseWhenEmpty : undefined;
  return (
    <View {...keepsFocus}>
      <TouchableIcon
        name={close ? 'close' : 'arrowRight'}
        aria-label={close ? 'Close' : 'Send'}
        fill={textOnPrimaryColor}
        isDisabled={isEmpty && !close}
        style={[styles.circle, primaryBackground]}
        onPress={() => (close ?? onSubmit)()}
      />
    </View>
  );
});

/**
 * The dimmed circle is a layer of its own, so its opacity does not fade the spinner or the digits
 * above it.
 */
const styles = StyleSheet.create({
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  waiting: { position: 'absolute', opacity: 0.5 },
});
