import { registerStandIn } from './standIns';

registerStandIn('services', 'EmblemDisplay');

/** A user's emblems, once there are any to draw. */
export function EmblemDisplay(_props: { emblemIds: string[]; style?: object }) {
  return null;
}
