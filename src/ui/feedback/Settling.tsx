import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

/** A quarter of a second at rest. On phones, a change of layout is animated before it. */
const SettlingMs = Platform.OS === 'web' ? 250 : 450;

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
    const timer = setTimeout(() => setSettled(() => after), SettlingMs);
    return () => clearTimeout(timer);
  }, [after, isMoving]);
  return isMoving && <View testID="settling" style={[styles.cover, { top }]} />;
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 100 } });
