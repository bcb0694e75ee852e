import type { GolfPlayTypes } from '@/constants/SharedConstants';
import type { Id, Timestamp } from './common';

export interface HoleRecord {
  holeNumber: number;
  /** The score against par. */
  type?: GolfPlayTypes;
  score?: number;
  /** Each of these two shows in place of the score. */
  display?: string;
  emojiId?: string;
  isGreen?: boolean;
  isRed?: boolean;
  playId?: Id;
  /** Wins over `playId`. */
  playGroupId?: Id;
}

export interface NineRow {
  holes: HoleRecord[];
  score?: string | number;
  totalLabel?: string;
}

/** Its own fields are the strokes. Each other mode that it has is a row under that mode's name. */
export interface NineRecord extends NineRow {
  [mode: string]: NineRow | NineRow[keyof NineRow];
}

/** One round of a golfer. */
export interface ScoreCardRecord {
  firstNine?: NineRecord;
  secondNine?: NineRecord;
  modes?: { value: string; label: string }[];
  defaultMode?: string;
  teeTime?: Timestamp | null;
  /** Places won, or below zero lost. */
  momentum?: number | null;
  breakoutScoreDisplay?: string;
  additionalInfo?: { tournamentLabel?: string; courseLabel?: string };
}
