import { once } from 'es-toolkit';
import { useContext, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { Glow } from './Glow';

interface FlashProps {
  /** It rises, stays and falls for half of this each. A second or less makes it faint. */
  duration?: number;
  /** Once, also when the flash is removed before its end. */
  onComplete: () => void;
}

/** Lights its parent up, once. In a row that is recycled it needs the item's id as its `key`. */
export function Flash({ duration = 2000, onComplete }: FlashProps) {
  const { isLight, primaryBackground } = useContext(ThemeContext);
  const complete = useEffectEvent(onComplete);
  const stepMs = duration / 2;

  useEffect(() => {
    const end = once(() => complete());
    const timer = setTimeout(end, 3 * stepMs);
    return () => {
      clearTimeout(timer);
      end();
    };
  }, [stepMs]);

  const opacity = (isLight ? 0.15 : 0.3) * (duration <= 1000 ? 0.35 : 1);
  return (
    <Glow testID="flash" stepMs={stepMs} style={styles.cover}>
      <View style={[styles.cover, primaryBackground, { opacity }]} />
    </Glow>
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
