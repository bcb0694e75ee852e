import type { Id } from './common';
import type { EmojiUsageRecord, PlayRecord } from './content';
import type { Sides } from './playDetails';
import type { PlayerRecord } from './stats';

/** Bases are 1 to 3, and 4 is home; 0 or none is the plate. */
export interface PlateAppearanceCell {
  playId?: Id;
  /** As the legend explains it: "2B", "6-3". */
  notation?: string;
  /** On the play itself. */
  reachedBase?: number;
  /** By the end of the inning. */
  maxBase?: number;
  /** For a runner who was put on a base. */
  startBase?: number;
  didScore?: boolean;
  runsOnPlay?: number;
  isSubDebut?: boolean;
  isInningLeadoff?: boolean;
  pinchRunnerFromBase?: number;
  strikeoutLooking?: boolean;
}

export interface ScorebookBatterLine {
  lineupSlot: number;
  /** All who filled the slot, the starter first. */
  players?: (PlayerRecord | null)[];
  /** By inning, then by sub-column. */
  cells: Partial<Record<number, (PlateAppearanceCell | null)[]>>;
  totals: { h: number; ab: number; rbi: number; r: number; bb: number };
}

export interface ScorebookInningColumn {
  number: number;
  /** More than one when the order came around again. */
  subColumns: number;
}

export interface TeamScorebook {
  batters: ScorebookBatterLine[];
  innings: ScorebookInningColumn[];
  inningTotals: Partial<Record<number, { runs: number }>>;
  totals: { hits: number; ab: number; rbi: number; runs: number; bb: number };
}

export interface NotationLegendItem {
  sym: string;
  desc: string;
}

export interface ScorebookReply {
  venueName?: string | null;
  scorebooks?: Sides<TeamScorebook | null> | null;
  legend?: NotationLegendItem[] | null;
  plays?: PlayRecord[];
  emojiUsages?: EmojiUsageRecord[];
}
