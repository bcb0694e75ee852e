import { requireOptionalNativeModule } from 'expo';
import type { LiveActivityModule } from './liveActivityModule';

/** Null in a build that was made without the module. */
export const getLiveActivityModule = () =>
  requireOptionalNativeModule<LiveActivityModule>('KivoLiveActivity');
