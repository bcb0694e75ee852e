import type { PitchRecord } from '@/api/records/playDetails';
import { standInComponent } from '@/core/standIns';

interface BaseballPitchArcAnimationProps {
  pitch: PitchRecord;
  arc: readonly number[];
  delay?: number;
  /** The window of the strike zone, in feet and on the screen. */
  mappedWidth: number;
  mappedHeight: number;
  containerWidth: number;
  containerHeight: number;
}

/** The flight of one pitch over the strike zone. */
export const BaseballPitchArcAnimation =
  standInComponent<BaseballPitchArcAnimationProps>('BaseballPitchArcAnimation');
