import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { KeyboardStore } from '@/ui/KeyboardStore';

/** The second tap of a double tap that opened a modal must not close it. */
const TapDelayMs = 300;

interface ScreenOverlayProps {
  opacity: Animated.AnimatedInterpolation<number> | Animated.Value;
  isModal: boolean;
  isClosing: boolean;
  onClose: () => void;
}

/** Dims what lies under a screen; under a modal, a tap on it closes the modal. */
export function ScreenOverlay({ opacity, isModal, isClosing, onClose }: ScreenOverlayProps) {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), TapDelayMs);
    return () => clearTimeout(timer);
  }, []);

  const handlePress = () => (KeyboardStore.keyboardIsActive ? KeyboardStore.Dismiss() : onClose());
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, styles.shade, { opacity }]}
      pointerEvents={isModal && isReady && !isClosing ? 'auto' : 'none'}
    >
      {isModal && (
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={handlePress}
          // Escape and the modal's own controls serve the keyboard and assistive technology.
          tabIndex={-1}
          aria-hidden
          testID="modal-shade"
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ shade: { backgroundColor: 'black' } });
