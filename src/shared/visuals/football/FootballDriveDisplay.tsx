/*
 * Builds its component by name through a shared factory, for one play.
 */
import { standInComponent } from '@/core/standIns';
import type { PlayModel } from '@/models/PlayModel';

export const FootballDriveDisplay = standInComponent<{ play: PlayModel }>('FootballDriveDisplay');
