import type { Id } from './common';
import type { PlayerRecord } from './stats';

/** One stroke on a hole. Its texts come ready to show. */
export interface StrokeRecord {
  strokeNumberDisplay: string;
  distanceDisplay?: string;
  /** Where it was played from. */
  kivoFromLocation?: string;
  locationBackgroundColor?: string | null;
  /** The share of the row's free width that its arc takes, from 0 to 1. */
  arcWidthPercent?: number;
  isPutt?: boolean;
  finalStroke?: boolean;
  distanceRemainingDisplay?: string;
  isPenaltyStroke?: boolean;
  penaltyStrokeReason?: string;
  penaltyStrokeDistanceRemaining?: string;
}

/** What all the strokes of a hole have in common. */
export interface StrokeTexts {
  remainingSuffix?: string;
  finalShotDisplay?: string;
  penaltyDisplay?: string;
}

/** A score after a hole, which at least one player has had. */
export interface PositionNode {
  /** The hole's place among those of all rounds, from 1. */
  order: number;
  /** Against par. */
  netScore: number;
  holeNumber: number;
  /** Who stands here now. */
  playerIds?: Id[];
  /** Who went on from here, by the key of the node that they reached. */
  connections?: { key: string; playerIds?: Id[] }[];
}

export type TrackedGolfer = PlayerRecord & { playerBoxScoreId?: Id };

/** The tracker's data: all of it at first, and then what is new or changed. */
export interface Positions {
  positionGraphData?: Record<string, PositionNode> | null;
  playerDataMap?: Record<Id, TrackedGolfer | undefined> | null;
}
