import { type Animated, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { MovingView } from '@/platform/motion/MovingView';
import { guardPress } from '@/ui/buttons/doubleTap';

interface ScreenOverlayProps {
  opacity: Animated.AnimatedInterpolation<number> | Animated.Value;
  /** Beside a modal: takes every press. Other screens let none through by themselves. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Dims what lies under a screen. */
export function ScreenOverlay({ opacity, onPress, style }: ScreenOverlayProps) {
  return (
    <MovingView
      motion={{ opacity }}
      style={[StyleSheet.absoluteFill, styles.shade, style]}
      pointerEvents={onPress ? 'auto' : 'none'}
    >
      {onPress && (
        // Escape and the modal's own controls serve the keyboard and assistive technology.
        <Pressable style={StyleSheet.absoluteFill} onPress={guardPress(onPress)} tabIndex={-1} aria-hidden />
      )}
    </MovingView>
  );
}

const styles = StyleSheet.create({ shade: { backgroundColor: 'black' } });
