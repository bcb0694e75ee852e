/*
 * Picks one of four keyframe styles from the two flags, so that the browser slides and fades the
 * content: leaving while falling gives `fallingOut`.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { RollMs, type RollProps } from './rolling';

/** Left to the browser's own animations: they need no work on any frame. */
export function Roll({ isLeaving, isFalling, style, children }: RollProps) {
  const direction = isFalling ? 'falling' : 'rising';
  return (
    <View style={[styles.roll, styles[`${direction}${isLeaving ? 'Out' : 'In'}`], style]}>{children}</View>
  );
}

const shown = { transform: 'translateY(0)', opacity: 1 };
/**
 * Percentages refer to the element's own height, so `distance` is not needed here.
 */
const above = { transform: 'translateY(-100%)', opacity: 0 };
const below = { transform: 'translateY(100%)', opacity: 0 };
const move = (from: object, to: object) =>
  ({ animationKeyframes: [{ '0%': from, '100%': to }] }) as ViewStyle;

/**
 * The fill mode `both` holds the last keyframe: what has rolled out stays invisible until it is
 * unmounted.
 */
const styles = StyleSheet.create({
  roll: {
    animationDuration: `${RollMs}ms`,
    animationTimingFunction: 'cubic-bezier(0.23, 1, 0.32, 1)',
    animationFillMode: 'both',
  } as ViewStyle,
  risingIn: move(below, shown),
  risingOut: move(shown, above),
  fallingIn: move(above, shown),
  fallingOut: move(shown, below),
});
