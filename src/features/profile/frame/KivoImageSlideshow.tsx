import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { MovingView } from '@/platform/motion/MovingView';
import { useNativeDriver } from '@/ui/AnimationTools';
import { KivoImage } from '@/ui/images/KivoImage';
import { ScreenContext } from '@/ui/ScreenContext';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

const WaitMs = 4000;
const FadeMs = 2000;

/**
 * Fills its parent with pictures that fade into each other while their screen is in front; a single one stands still.
 * Each turn has a view of its own, which stays as it comes to the top: no view changes its picture, so nothing flashes.
 */
export function KivoImageSlideshow({ sources }: { sources: readonly string[] }) {
  const [turn, setTurn] = useState(0);
  const hasNext = sources.length > 1;
  return (hasNext ? [turn + 1, turn] : [turn]).map((each) => (
    <Slide
      key={each}
      source={sources[each % sources.length]}
      isLeaving={hasNext && each === turn}
      onGone={() => setTurn(each + 1)}
    />
  ));
}

interface SlideProps {
  source: string;
  isLeaving: boolean;
  onGone: () => void;
}

function Slide({ source, isLeaving, onGone }: SlideProps) {
  const { itemBackground } = useContext(ThemeContext);
  const screen = useContext(ScreenContext);
  const [opacity] = useState(() => new Animated.Value(1));
  const isInFront = useEffectEvent(() => screen.isFocused.get());
  const leave = useEffectEvent(onGone);

  useEffect(() => {
    if (!isLeaving) return;
    const fade = Animated.timing(opacity, {
      toValue: 0,
      duration: FadeMs,
      easing: StyleConstants.Easing1,
      useNativeDriver,
    });
    const wait = setInterval(() => {
      if (!isInFront()) return;
      clearInterval(wait);
      fade.start(({ finished }) => finished && leave());
    }, WaitMs);
    return () => {
      clearInterval(wait);
      fade.reset();
    };
  }, [isLeaving, opacity]);

  return (
    <MovingView motion={{ opacity }} style={[StyleSheet.absoluteFill, itemBackground]}>
      <KivoImage source={source} resizeMode="cover" style={StyleSheet.absoluteFill} />
    </MovingView>
  );
}
