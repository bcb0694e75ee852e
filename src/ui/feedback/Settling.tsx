import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimationTools } from '@/ui/AnimationTools';

/** So long does a finger take to what it was already going to. */
const SettlingMs = 250;

interface SettlingProps {
  after: unknown;
  /** What stands above it has kept its place. */
  top?: number;
}

/**
 * Stands last in a view whose content moves with a change of `after`, and keeps fingers and mouse off it for a moment:
 * they were aiming at what stood there before. It can be scrolled meanwhile. Where the size of what comes is known,
 * keep its place instead.
 */
export function Settling({ after, top = 0 }: SettlingProps) {
  const [settled, setSettled] = useState(() => after);
  const isMoving = after !== settled;
  useEffect(() => {
    if (!isMoving) return;
    const moving = Math.max(0, AnimationTools.LayoutEndsAt - performance.now());
    const timer = setTimeout(() => setSettled(() => after), moving + SettlingMs);
    return () => clearTimeout(timer);
  }, [after, isMoving]);
  return isMoving && <View testID="settling" style={[styles.cover, { top }]} />;
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 100 } });
