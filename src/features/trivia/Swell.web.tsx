import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Swelling, type SwellProps } from './swelling';

/** Left to the browser's own animations: they need no work on any frame. */
export function Swell({ style, children }: SwellProps) {
  return <View style={[styles.swell, style]}>{children}</View>;
}

const { to, end, duration } = Swelling;

const styles = StyleSheet.create({
  swell: {
    animationKeyframes: [{ '0%': { transform: `scale(${end})` }, '100%': { transform: `scale(${to})` } }],
    animationDuration: `${duration / 2}ms`,
    animationTimingFunction: 'ease-in-out',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
