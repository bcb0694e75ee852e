import { useState } from 'react';
import type { PitchRecord } from '@/api/records/playDetails';

/**
 * The strike zone's props that let a pressed pitch fly again. The choice is kept by number: it follows a correction,
 * and rests while its pitch is not among those shown.
 */
export function useArcReplay(pitches: readonly PitchRecord[]) {
  const [{ pressed, count }, setReplay] = useState<{ pressed?: PitchRecord; count: number }>({ count: 0 });
  return {
    selectedArcPitch: pressed && pitches.find(({ number }) => number === pressed.number),
    arcReplayCount: count,
    onPitchPress: (pitch: PitchRecord) => setReplay((last) => ({ pressed: pitch, count: last.count + 1 })),
  };
}
