/*
 * Gives browsers null, as a phone build without the module does.
 */
import type { LiveActivityModule } from './liveActivityModule';

export const getLiveActivityModule = (): LiveActivityModule | null => null;
