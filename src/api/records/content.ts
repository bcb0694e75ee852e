import type { SportTypes } from '@/constants/SharedConstants';
import type { Id, Timestamp } from './common';

export interface EmojiCountRecord {
  emojiId: string;
  count: number;
  createdAt?: Timestamp;
}

/** One reaction of the signed-in user. */
export interface EmojiUsageRecord {
  emojiId: string;
  playId?: Id;
  postId?: Id;
  playerBoxScoreId?: Id;
  teamBoxScoreId?: Id;
  intelliSearchId?: Id;
}

export interface GameRecord {
  id: Id;
  sport: SportTypes;
}

export interface PlayRecord {
  id: Id;
  sport: SportTypes;
}

export interface PostRecord {
  id: Id;
}

export interface NewsRecord {
  id: Id;
}

/** A rich-content document: its nodes are read by the content renderer alone. */
export type ContentDocument = Record<string, unknown>;

/** How many games are live, by sport. */
export type LiveGameInfo = Record<string, unknown>;
