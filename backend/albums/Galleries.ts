import type { CardAlbumSlot } from '../../src/api/records/albums';
import { Shelf } from './Shelf';

/** Grids of cards and passes. */
export class Galleries extends Shelf<CardAlbumSlot> {}
