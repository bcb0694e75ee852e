/*
 * Draws one made shot or assist as a touchable marker that opens its play. `placeShot` centres the
 * marker's square on the shot, and a scale then enlarges it about that centre, so the position
 * needs no correction.
 */
import { clamp } from 'es-toolkit';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { ShotRecord } from '@/api/records/boxScores';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { PrimaryColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { type Court, placeShot } from './court';

interface ShotChartShotProps extends Court {
  shot: ShotRecord;
  isDisabled?: boolean;
}

/** A made shot, the larger the more it was worth. */
export const ShotChartShot = memo(function ShotChartShot({ shot, isDisabled, ...court }: ShotChartShotProps) {
  const side = court.isLarge ? 11 : 9;
  // Values up to 4.5, or none, keep the scale at 1; a value of 6 gives 1.33, and from 7.65 on it
  // stays at 1.7.
  const scale = clamp((shot.value ?? 0) / 4.5, 1, 1.7);
  return (
    <KivoTouchable
      aria-label={shot.isAssist ? 'Assist' : 'Made shot'}
      isDisabled={isDisabled}
      hitSlop={StyleConstants.DefaultSmallHitSlop}
      onPress={() => Navigation.Play.Push({ playId: shot.id })}
      style={[
        styles.marker,
        shot.emojiId ? styles.emoji : styles.dot,
        !shot.isAssist && styles.round,
        { ...placeShot(shot, court, side), width: side, height: side, transform: [{ scale }] },
      ]}
    >
      {shot.emojiId ? <KivoImage emojiId={shot.emojiId} size={side + 4} /> : null}
    </KivoTouchable>
  );
});

/**
 * The radius of 5.5 is half the large side and more than half the small one, so both come out
 * round. Assists go without it and stay square.
 */
const styles = StyleSheet.create({
  marker: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  dot: { backgroundColor: PrimaryColors.Blue, opacity: 0.8 },
  emoji: { zIndex: 1, opacity: 0.9 },
  round: { borderRadius: 5.5 },
});
