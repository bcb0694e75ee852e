import { StyleSheet, type ViewStyle } from 'react-native';

const HalfMs = 900;

/**
 * A style that fades to half and back, in step with all others. Left to the browser: an animated value would draw
 * every dot anew on every frame.
 */
export const createPulse = () => [
  styles.pulse,
  { animationDelay: `${-(performance.now() % (2 * HalfMs))}ms` } as ViewStyle,
];

const styles = StyleSheet.create({
  pulse: {
    animationKeyframes: [{ '0%': { opacity: 0.5 }, '100%': { opacity: 1 } }],
    animationDuration: `${HalfMs}ms`,
    animationTimingFunction: 'ease-in-out',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
