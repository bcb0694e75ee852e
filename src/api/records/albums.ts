import type { ActivityEntities } from '@/constants/SharedConstants';
import type { Id } from './common';
import type { GameRecord, PlayRecord } from './content';
import type { ContentDocument } from './documents';
import type { NewsRecord } from './news';
import type { UserRecord } from './users';

/** A collection of saved content, or a gallery of cards. */
export interface AlbumRecord {
  id: Id;
  userId?: string;
  name: string;
  avatar?: string | null;
  isPrivate?: boolean;
  background?: string | null;
  impressionCount?: number;
  priority?: number;
}

/** An album or a gallery as a link to it shows it. */
export interface AlbumInfo extends AlbumRecord {
  /** How many items it holds. */
  count?: number;
  isCardAlbum?: boolean;
  user?: UserRecord;
}

/** One saved item: the field named after its kind holds what was saved. */
export interface AlbumContentRecord {
  id: Id;
  albumId: Id;
  type: ActivityEntities;
  caption?: ContentDocument | null;
  play?: PlayRecord;
  game?: GameRecord;
  news?: NewsRecord;
  playerBoxScore?: unknown;
  teamBoxScore?: unknown;
}

/** A filled place on a gallery's grid, counted from 0. */
export interface CardAlbumSlot {
  cardId: Id;
  row: number;
  col: number;
  isUserPass?: boolean;
}

export interface CardAlbumRecord extends AlbumRecord {
  user?: UserRecord;
  cards?: Record<string, unknown>;
}

export interface CardAlbumGrid {
  numRows: number;
  numColumns: number;
  maxRows: number;
  maxColumns: number;
}
