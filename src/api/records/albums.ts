import type { ActivityEntities } from '@/constants/SharedConstants';
import type { EntityCard } from './cards';
import type { Id } from './common';
import type { GameRecord, PlayerBoxScoreRecord, PlayRecord, TeamBoxScoreRecord } from './content';
import type { ContentDocument } from './documents';
import type { NewsRecord } from './news';
import type { UserPassRecord } from './passes';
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
  playerBoxScore?: PlayerBoxScoreRecord;
  teamBoxScore?: TeamBoxScoreRecord;
}

/** A filled place on a gallery's grid, counted from 0. */
export interface CardAlbumSlot {
  cardId: Id;
  row: number;
  col: number;
  isUserPass?: boolean;
}

/** A pass is known by its `entity`. */
export type GalleryCard = EntityCard | UserPassRecord;

/** By row and column, joined by "_". */
export type GalleryCards = Record<string, { card?: GalleryCard | null; row: number; col: number }>;

export interface CardAlbumRecord extends AlbumRecord {
  user?: UserRecord;
  cards?: GalleryCards;
}

export interface CardAlbumGrid {
  numRows: number;
  numColumns: number;
  maxRows: number;
  maxColumns: number;
}

export interface FeaturedCardRow {
  /** Names the row for good, wherever it stands. */
  row: number;
  header?: string | null;
  userId: string;
  priority?: number;
  skinId?: Id | null;
}

/** A card or a pass on a profile. */
export type FeaturedCardRecord =
  | (EntityCard & { displayType: typeof ActivityEntities.Card })
  | (UserPassRecord & { displayType: typeof ActivityEntities.UserPass });

/** The same as the client holds it: a pass's shared model has no room for the kind. */
export type FeaturedCard =
  | { displayType: typeof ActivityEntities.Card; card: EntityCard }
  | { displayType: typeof ActivityEntities.UserPass; card: UserPassRecord };

export interface FeaturedCardPriority {
  displayType: ActivityEntities;
  cardId: Id;
  /** From 1. */
  priority: number;
}
