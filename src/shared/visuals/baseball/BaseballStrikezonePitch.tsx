import { clamp } from 'es-toolkit';
import type { PitchRecord } from '@/api/records/playDetails';
import { BaseballPitchDisplay, type BaseballPitchDisplayProps } from './BaseballPitchDisplay';

/** The window of the strike zone, in feet and on the screen. */
export interface ZoneWindow {
  mappedWidth: number;
  mappedHeight: number;
  containerWidth: number;
  containerHeight: number;
}

export type LocatedPitch = PitchRecord & { x: number; y: number };

/** An automatic ball was never thrown, and has no place. */
export const isLocated = (pitch: PitchRecord): pitch is LocatedPitch =>
  Number.isFinite(pitch.x) && Number.isFinite(pitch.y);

interface BaseballStrikezonePitchProps
  extends ZoneWindow,
    Pick<BaseballPitchDisplayProps, 'size' | 'hidePitchNumbers' | 'cascadeAnimation' | 'onPress'> {
  pitch: LocatedPitch;
}

/** A pitch's marker where it crossed the plate. A wild one stays in sight at the edge. */
export function BaseballStrikezonePitch(props: BaseballStrikezonePitchProps) {
  const { mappedWidth, mappedHeight, containerWidth: width, containerHeight: height, ...marker } = props;
  const { x, y, number } = props.pitch;
  const size = props.size || 16;
  const place = {
    position: 'absolute',
    left: clamp((0.5 + x / mappedWidth) * width - size / 2, -size / 4, width - size / 1.2),
    bottom: clamp((y / mappedHeight) * height - size / 1.2, -size / 4, height - 12),
    zIndex: number ?? 1,
  } as const;
  return <BaseballPitchDisplay {...marker} size={size} isAnimated showFire style={place} />;
}
