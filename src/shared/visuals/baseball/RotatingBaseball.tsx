/*
 * Shows a spinning ball by sliding a sheet of frames behind a window one frame in size. The spin's
 * direction picks the row, which stays put, while the flight's `progress` drives the column
 * through the steps from `spinFrames`. The component runs no animation itself: whoever owns
 * `progress` moves it.
 */
import { type Animated, StyleSheet, View } from 'react-native';
import type { PitchRecord } from '@/api/records/playDetails';
import { MovingView } from '@/platform/motion/MovingView';
import { KivoImage } from '@/ui/images/KivoImage';
import { ResolveNumber, SpinDirectionToAxisIndex, Sprites, spinFrames } from './pitchFlight';

interface RotatingBaseballProps extends Pick<PitchRecord, 'spinDirection' | 'spinRate' | 'spinPhase'> {
  /** Of the flight, from 0 to 1. */
  progress: Animated.Value;
}

const { size, columns, rows } = Sprites;

/** A window on one frame of the sprite sheet. */
export function RotatingBaseball({ progress, spinDirection, spinRate, spinPhase }: RotatingBaseballProps) {
  // The last stop lies just short of 1, so the clamp is what holds the final frame at the end of
  // the flight.
  const translateX = progress.interpolate({ ...spinFrames(spinRate, spinPhase), extrapolate: 'clamp' });
  // A direction that is undefined counts as 180 degrees: row 6, an offset of -384.
  const translateY = -size * SpinDirectionToAxisIndex(ResolveNumber(spinDirection, 180));
  return (
    <View style={styles.window}>
      <MovingView motion={{ transform: [{ translateX }, { translateY }] }} style={styles.sheet}>
        <KivoImage source="assets/sports/mlb/baseball_atlas.png" resizeMode="stretch" style={styles.sheet} />
      </MovingView>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { width: size, height: size, overflow: 'hidden' },
  sheet: { width: size * columns, height: size * rows },
});
