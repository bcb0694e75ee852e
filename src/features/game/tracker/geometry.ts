/*
 * Turns holes and scores into pixels for a given zoom level. `layoutOf` finds the bounds of all
 * nodes, and `centreX` and `centreY` measure from its minimums, so a layout and the spacing it was
 * made with belong together.
 */
import type { PositionNode } from '@/api/records/golf';
import type { ZoomLevel } from './zoomLevels';

export type Place = Pick<PositionNode, 'order' | 'netScore'>;

interface PlayerPosition extends Place {
  color: string;
}

export type PlayerPositionMap = ReadonlyMap<number, PlayerPosition>;

/** Null without a filter. */
export type FilteredPlayers = ReadonlySet<number> | null;

export interface GraphLayout {
  minOrder: number;
  maxOrder: number;
  minScore: number;
  maxScore: number;
  contentWidth: number;
  contentHeight: number;
}

/**
 * Runs from centre to centre, in pixels of the scrolled content.
 */
export interface Line {
  x1: number;
  y1: number;
  x2: number;
  y2: number;
  playerIds: readonly number[];
}

export const XAxisHeight = 32;
/** Right of the last node: room for the axis that lies over the graph. */
export const EndSpace = 64;

export function layoutOf(places: readonly Place[], spacing: ZoomLevel): GraphLayout {
  // The minimum of no numbers is Infinity, so an empty graph gets a layout of zeros instead.
  if (places.length === 0)
    return { minOrder: 0, maxOrder: 0, minScore: 0, maxScore: 0, contentWidth: 0, contentHeight: 0 };
  const { spacingX, spacingY, nodeSize, padding } = spacing;
  const [orders, scores] = [places.map(({ order }) => order), places.map(({ netScore }) => netScore)];
  const [minOrder, maxOrder] = [Math.min(...orders), Math.max(...orders)];
  const [minScore, maxScore] = [Math.min(...scores), Math.max(...scores)];
  // The right side has `EndSpace` in place of a second padding. Holes 10 to 54 at 56 each, with
  // nodes of 56 and a padding of 16, are 44 * 56 + 56 + 16 + 64 = 2600 wide.
  return {
    ...{ minOrder, maxOrder, minScore, maxScore },
    contentWidth: (maxOrder - minOrder) * spacingX + nodeSize + padding + EndSpace,
    contentHeight: (maxScore - minScore) * spacingY + nodeSize + 2 * padding,
  };
}

/**
 * Takes halves too, which puts a round's divider between two holes.
 */
export const centreX = (order: number, { minOrder }: GraphLayout, spacing: ZoomLevel) =>
  (order - minOrder) * spacing.spacingX + spacing.padding + spacing.nodeSize / 2;

/** Better scores lie higher. */
export const centreY = (score: number, { minScore }: GraphLayout, spacing: ZoomLevel) =>
  (score - minScore) * spacing.spacingY + spacing.padding + spacing.nodeSize / 2;

/**
 * 3 becomes "+3", -2 stays "-2", and 0 is falsy and so becomes "E".
 */
export const FormatScore = (score: number) => (score > 0 ? `+${score}` : String(score || 'E'));
