/*
 * Simulates 150 golfers over 72 holes and shows them in TrackerView. fullField builds a graph with
 * one node for each hole and score reached, linked to the nodes of the next hole. The Tracker is
 * filled before the viewport is created over it, and the viewport goes to the leader once mounted.
 */
import { range } from 'es-toolkit';
import { useEffect, useState } from 'react';
import type { PositionNode, Positions } from '@/api/records/golf';
import { SportTypes } from '@/constants/SharedConstants';
import { Tracker } from '@/features/game/tracker/Tracker';
import { TrackerView } from '@/features/game/tracker/TrackerView';
import { TrackerViewport } from '@/features/game/tracker/TrackerViewport';

const sport = SportTypes.Golf;
const playerIds = range(1, 151);

/** A birdie, a par or a bogey, always the same one. */
function toParOn(order: number, playerId: number) {
  // The fraction left from a scaled sine serves as a repeatable draw from 0 up to 1: 0.9 gives 1,
  // 0.5 gives 0 and 0.1 gives -1.
  const luck = Math.abs(Math.sin(order * 12.9898 + playerId * 78.233) * 43_758) % 1;
  return Number(luck > 0.84) - Number(luck < 0.21);
}

/** A full field, spread over the last round. */
function fullField(): Positions {
  const nodes: Record<string, Required<PositionNode>> = {};
  // The node where each player stands so far; missing before the first hole, which therefore
  // starts from 0 and adds no connection.
  const stands = new Map<number, Required<PositionNode>>();
  for (const order of range(1, 73)) {
    // Everyone plays 55 holes and stops at 55 + id % 18: player 18 at 55, player 17 at 72.
    for (const id of playerIds.filter((each) => order <= 55 + (each % 18))) {
      const from = stands.get(id);
      const netScore = (from?.netScore ?? 0) + toParOn(order, id);
      const key = `${order}_${netScore}`;
      nodes[key] ??= { order, netScore, holeNumber: ((order - 1) % 18) + 1, playerIds: [], connections: [] };
      // Players making the same move share one connection, so its playerIds grow instead of a
      // second link to the same key.
      const others = from?.connections.find((way) => way.key === key)?.playerIds;
      if (others) others.push(id);
      else from?.connections.push({ key, playerIds: [id] });
      stands.set(id, nodes[key]);
    }
  }
  // Runs after the holes, so a player is listed only on the node where he ended.
  for (const [id, node] of stands) node.playerIds.push(id);
  const players = playerIds.map((id) => [id, { id, sport, firstName: 'Golfer', lastName: `No. ${id}` }]);
  return { positionGraphData: nodes, playerDataMap: Object.fromEntries(players) };
}

export function TrackerSamples() {
  // The initializer runs once, which keeps the same tracker and viewport across renders.
  const [{ tracker, viewport }] = useState(() => {
    const full = new Tracker();
    full.replace(fullField());
    return { tracker: full, viewport: new TrackerViewport(full) };
  });
  useEffect(() => {
    viewport.showLeader();
    return viewport.stopScrolling;
  }, [viewport]);
  return <TrackerView tracker={tracker} viewport={viewport} sport={sport} game={null} />;
}
