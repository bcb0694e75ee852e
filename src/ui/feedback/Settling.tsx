import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { AnimationTools } from '@/ui/AnimationTools';

/** So long does a finger take to what it was already going to. */
const SettlingMs = 250;

interface SettlingProps {
  after: unknown;
  /** Where it lies, if some of the view has kept its place. */
  style?: Pick<ViewStyle, 'top' | 'height'>;
}

/**
 * Stands last in a view whose content moves with a change of `after`, and keeps fingers and mouse off it for a moment:
 * they were aiming at what stood there before. It can be scrolled meanwhile. Where the size of what comes is known,
 * keep its place instead; what loads by itself stands in a `LateBlock`.
 */
export function Settling({ after, style }: SettlingProps) {
  const [settled, setSettled] = useState(() => after);
  const isMoving = after !== settled;
  useEffect(() => {
    if (!isMoving) return;
    let timer: ReturnType<typeof setTimeout>;
    const settle = () => {
      const moving = Math.max(0, AnimationTools.LayoutEndsAt - performance.now());
      timer = setTimeout(() => setSettled(() => after), moving + SettlingMs);
    };
    // Nobody aims anew before the change is painted, which a busy device may do much later: the next frame follows that.
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(settle);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [after, isMoving]);
  return isMoving && <View testID="settling" style={[styles.cover, style]} />;
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 100 } });
