/*
 * Draws a text as a button of fixed height and locks it while it is disabled, loading or busy with
 * its own press. The props are split in three: the look goes to the text, the state is worked out
 * here, and the rest goes to KivoTouchable.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { KivoTouchable, type KivoTouchableProps } from './KivoTouchable';
import { useBusyPress } from './useBusyPress';

type Passed = 'onPress' | 'onLongPress' | 'hitSlop' | 'testID' | 'aria-label';

interface TextButtonProps
  extends Pick<KivoTouchableProps, Passed>,
    Pick<KivoTextProps, 'type' | 'color' | 'bold' | 'uppercase'> {
  text: string;
  size?: keyof typeof heights;
  isDisabled?: boolean;
  isLoading?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * Each height serves as line height too, which centres a single line without any padding: `md`
 * gives 28 for both.
 */
const heights = { xs: 18, sm: 24, md: 28, lg: 40 };

/** A button that is only a text. */
export const TextButton = memo(function TextButton(props: TextButtonProps) {
  const { text, size = 'md', isDisabled, isLoading, textStyle, style, ...rest } = props;
  // The rest still holds the raw `onPress`. The wrapped one must therefore stand after the spread,
  // or the busy state would never be set.
  const { type = 'default', color = 'primary', bold = true, uppercase, ...touchable } = rest;
  const [press, isBusy] = useBusyPress(props.onPress);
  // There is no spinner here, so all three states look the same: dimmed and closed to presses.
  const isInactive = isDisabled || isLoading || isBusy;
  const height = heights[size];
  return (
    <KivoTouchable
      {...touchable}
      isDisabled={isInactive}
      onPress={press}
      aria-busy={isLoading || isBusy}
      style={[styles.button, { height }, style]}
    >
      <KivoText
        type={type}
        color={color}
        bold={bold}
        uppercase={uppercase}
        disableFontSizeScaling
        style={[{ lineHeight: height }, isInactive && styles.inactive, textStyle]}
      >
        {text}
      </KivoText>
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  button: { alignItems: 'center', zIndex: 1 },
  inactive: { opacity: StyleConstants.DisabledOpacity },
});
