import { Animated, StyleSheet, View } from 'react-native';
import type { PitchRecord } from '@/api/records/playDetails';
import { KivoImage } from '@/ui/images/KivoImage';
import { ResolveNumber, SpinDirectionToAxisIndex, Sprites, spinFrames } from './pitchFlight';

interface RotatingBaseballProps extends Pick<PitchRecord, 'spinDirection' | 'spinRate' | 'spinPhase'> {
  /** Of the flight, from 0 to 1. */
  progress: Animated.Value;
}

const { size, columns, rows } = Sprites;

/** A window on one frame of the sprite sheet. */
export function RotatingBaseball({ progress, spinDirection, spinRate, spinPhase }: RotatingBaseballProps) {
  const translateX = progress.interpolate({ ...spinFrames(spinRate, spinPhase), extrapolate: 'clamp' });
  const translateY = -size * SpinDirectionToAxisIndex(ResolveNumber(spinDirection, 180));
  return (
    <View style={styles.window}>
      <Animated.View style={[styles.sheet, { transform: [{ translateX }, { translateY }] }]}>
        <KivoImage source="assets/sports/mlb/baseball_atlas.png" resizeMode="stretch" style={styles.sheet} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { width: size, height: size, overflow: 'hidden' },
  sheet: { width: size * columns, height: size * rows },
});
