/*
 * Types the props, a play and an optional stadium cache key, of the component that the call
 * returns.
 */
import { standInComponent } from '@/core/standIns';
import type { PlayModel } from '@/models/PlayModel';

interface BaseballHitDataDisplayProps {
  play: PlayModel;
  stadiumCacheKey?: string | null;
}

export const BaseballHitDataDisplay = standInComponent<BaseballHitDataDisplayProps>('BaseballHitDataDisplay');
