import { StyleSheet, type ViewStyle } from 'react-native';

/** Left to the browser: an animated value would draw the view anew on every frame. */
export const useRipple = () => styles.ripple;

const styles = StyleSheet.create({
  ripple: {
    // A curve holds from one frame to the next: these are the two parts of one ease-out over the whole run.
    animationKeyframes: [
      {
        '0%': {
          opacity: 1,
          transform: 'scale(0)',
          animationTimingFunction: 'cubic-bezier(0.2, 0.4, 0.5, 0.8)',
        },
        '40%': {
          opacity: 0.5,
          transform: 'scale(4)',
          animationTimingFunction: 'cubic-bezier(0.3, 0.8, 0.6, 1)',
        },
        '100%': { opacity: 0, transform: 'scale(5)' },
      },
    ],
    animationDuration: '2000ms',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
