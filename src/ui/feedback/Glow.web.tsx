import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { GlowProps } from './GlowProps';

/** Left to the browser's own animations: in a busy chat twenty rows glow at all times, while somebody types. */
export function Glow({ stepMs, ...view }: GlowProps) {
  const length = { animationDuration: `${3 * stepMs}ms` } as ViewStyle;
  return <View {...view} style={[view.style, styles.glow, length]} />;
}

const [dark, lit] = [{ opacity: 0 }, { opacity: 1 }];

const styles = StyleSheet.create({
  glow: {
    ...dark,
    animationKeyframes: [{ '0%': dark, '33%': lit, '67%': lit, '100%': dark }],
    animationTimingFunction: 'cubic-bezier(0.23, 1, 0.32, 1)',
  } as ViewStyle,
});
