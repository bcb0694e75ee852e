/*
 * Shows one large emoji over its parent and fades it out again. A single progress value drives
 * both opacity and scale, so size and visibility rise and fall together; `usePlayedOnce` plays the
 * sequence and is given `onComplete`.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { MovingView } from '@/platform/motion/MovingView';
import { AnimationTools, useNativeDriver } from '@/ui/AnimationTools';
import { KivoImage } from '@/ui/images/KivoImage';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { usePlayedOnce } from '@/ui/usePlayedOnce';

interface FlashEmojiProps {
  emojiId: string;
  topBuffer?: number;
  onComplete?: () => void;
}

/**
 * Swells to full size in 800 ms and shrinks in 200 ms, one second in all. Ending at 0 leaves
 * nothing visible even while the component is still mounted.
 */
const pop = (progress: Animated.Value) =>
  Animated.sequence([
    Animated.timing(progress, { toValue: 1, duration: 800, easing: AnimationTools.Bounce, useNativeDriver }),
    Animated.timing(progress, { toValue: 0, duration: 200, easing: StyleConstants.Easing1, useNativeDriver }),
  ]);

/** One large emoji that bounces into the middle of its parent and vanishes, once. See `useFlashEmoji`. */
export function FlashEmoji({ emojiId, topBuffer = 0, onComplete }: FlashEmojiProps) {
  const progress = usePlayedOnce(pop, onComplete);
  return (
    <View style={[styles.cover, { marginTop: topBuffer }]} testID="flash-emoji" aria-hidden>
      <MovingView motion={{ opacity: progress, transform: [{ scale: progress }] }}>
        <KivoImage emojiId={emojiId} size={80} />
      </MovingView>
    </View>
  );
}

/**
 * Takes no touches, so the content underneath can still be pressed during the pop.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 50,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
