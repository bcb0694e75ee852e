/*
 * Draws a button that starts 80 points above its place and slides down once, in 240 ms, after
 * mounting. It shows `display` if that has text, otherwise the count and its label. The parent
 * decides when it exists: unmounting removes it without an animation, and mounting again repeats
 * the slide.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { StringTools } from '@/core/tools/StringTools';
import { useNativeDriver } from '@/ui/AnimationTools';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface FeedBufferButtonProps {
  /** The whole text, in place of count and label. */
  display?: string | null;
  count?: number;
  label?: string;
  pluralLabel?: string;
  onPress: () => unknown;
  /**
   * Laid over the defaults, as when Feed puts `top: 48` over 32. A `transform` given here would
   * replace the slide.
   */
  style?: StyleProp<ViewStyle>;
}

/** Slides in over a list while new items wait beyond what is being read. */
export function FeedBufferButton(props: FeedBufferButtonProps) {
  const { display, count = 0, label = 'new play', pluralLabel, onPress, style } = props;
  // Created once per mount, so later renders keep the position reached.
  const [translateY] = useState(() => new Animated.Value(-80));
  useEffect(() => {
    const easing = StyleConstants.Easing1;
    Animated.timing(translateY, { toValue: 0, duration: 240, easing, useNativeDriver }).start();
  }, [translateY]);

  return (
    <Animated.View style={[styles.place, { transform: [{ translateY }] }, style]}>
      <PrimaryButton
        size="lg"
        text={display || `${count} ${StringTools.Pluralize({ count, label, pluralLabel })}`}
        onPress={onPress}
        style={styles.button}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 32, alignSelf: 'center', zIndex: 10 },
  button: { minWidth: 100, borderRadius: 100, ...StyleConstants.BottomShadow3 },
});
