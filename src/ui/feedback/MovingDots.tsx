/*
 * Draws one `Dot` for each entry of `Delays`. Each owns its opacity and its pulse, and nothing
 * keeps them in step but the moment at which their timers start them.
 */
import { useContext, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MovingView } from '@/platform/motion/MovingView';
import { AnimationTools } from '@/ui/AnimationTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface MovingDotsProps {
  /** Of the dots; the text's colour unless said. */
  background?: ViewStyle;
  style?: StyleProp<ViewStyle>;
}

/**
 * In milliseconds. They are also the keys of the dots, so no two may be equal.
 */
const Delays = [0, 300, 600];

/** Three small dots that pulse in turn: something is still on its way. */
export function MovingDots({ background, style }: MovingDotsProps) {
  const { textBackground } = useContext(ThemeContext);
  return (
    <View style={[StyleConstants.Row, style]} aria-hidden>
      {Delays.map((delay) => (
        <Dot key={delay} delay={delay} background={background ?? textBackground} />
      ))}
    </View>
  );
}

function Dot({ delay, background }: { delay: number; background: ViewStyle }) {
  // Made once for the dot's life. It begins at 0, so a dot does not show before its delay is over.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const pulse = AnimationTools.LoopedPulse(opacity, { to: 1, end: 0, duration: 1800 });
    const timer = setTimeout(() => pulse.start(), delay);
    // Both are needed: a dot removed before its delay has a timer that would still start the
    // pulse, and one removed later has a pulse that is running.
    return () => {
      clearTimeout(timer);
      pulse.stop();
    };
  }, [delay, opacity]);
  return <MovingView motion={{ opacity }} style={[styles.dot, background]} />;
}

const styles = StyleSheet.create({ dot: { width: 2, height: 2, borderRadius: 1, marginLeft: 2 } });
