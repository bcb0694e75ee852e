/*
 * Draws one batted ball as a pressable mark at a given point of the field, its shape set by the
 * result and its size by the value.
 */
import { clamp } from 'es-toolkit';
import { StyleSheet } from 'react-native';
import type { BattedBall } from '@/api/records/performanceCharts';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface BattedBallMarkerProps {
  ball: BattedBall;
  /** Of its centre. */
  left: number;
  top: number;
  onPress: () => unknown;
}

/** A circle for a hit, a triangle for an error, a square for an out; the larger the more it was worth. */
export function BattedBallMarker({ ball, left, top, onPress }: BattedBallMarkerProps) {
  // The order matters: a ball flagged as both hit and error is a hit.
  const kind = ball.isHit ? 'hit' : ball.isError ? 'error' : 'out';
  const color = ball.fillColor ?? DefaultColors.White;
  // Half the height of the shape in `styles`, 12 or 8; the two must change together.
  const radius = ball.isHit ? 6 : 4;
  // A missing value or one up to 4.5 gives 1, 6.3 gives 1.4, and 7.65 or more stays at 1.7.
  const scale = clamp((ball.value ?? 0) / 4.5, 1, 1.7);
  return (
    <KivoTouchable
      role="link"
      aria-label={`Inning ${ball.period}: ${kind}`}
      hitSlop={StyleConstants.DefaultSmallHitSlop}
      onPress={onPress}
      style={[
        styles.marker,
        styles[kind],
        kind === 'error' ? { borderBottomColor: color } : { backgroundColor: color },
        { left: left - radius, top: top - radius, transform: [{ scale }] },
      ]}
    />
  );
}

/**
 * The error's triangle is made of borders, so its colour goes to the bottom border. The zIndex
 * keeps hits above errors, and errors above outs.
 */
const styles = StyleSheet.create({
  marker: { ...StyleConstants.BottomShadow1, position: 'absolute' },
  hit: { width: 12, height: 12, borderRadius: 6, opacity: 0.8, zIndex: 12 },
  error: {
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderBottomWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    opacity: 0.7,
    zIndex: 11,
  },
  out: { width: 8, height: 8, opacity: 0.3, zIndex: 10 },
});
