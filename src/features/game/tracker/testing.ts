/*
 * Builds tracker input for tests: nodes whose hole number equals their order, and a new Tracker
 * filled through replace with nothing but graph data.
 */
import type { Id } from '@/api/records/common';
import type { PositionNode } from '@/api/records/golf';
import { Tracker } from './Tracker';

/** For tests: a node, and who stands at it. */
export const at = (order: number, netScore: number, playerIds?: Id[]): PositionNode => ({
  order,
  netScore,
  holeNumber: order,
  playerIds,
});

export function trackerOf(positionGraphData: Record<string, PositionNode>) {
  const tracker = new Tracker();
  tracker.replace({ positionGraphData });
  return tracker;
}
