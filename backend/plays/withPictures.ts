import type { Match } from '../games/simulator/Match';
import type { Play } from '../games/simulator/played';
import { withShots } from '../games/stats/shotsOf';
import { withDrive } from './football/withDrive';

/** A play with what only its own page draws: too much to keep, or to send with every feed. */
export const withPictures = (match: Match, play: Play): Play => withDrive(match, withShots(match, play));
