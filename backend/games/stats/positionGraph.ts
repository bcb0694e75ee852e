/*
 * Turns a golf tournament into a graph in which each node is a number of holes played together
 * with a score to par, and each connection names the players who went from one node to the next. A
 * new listener gets the whole graph and the players' data. After that, each "played" event sends
 * only the nodes it touched, except at the start of the tournament, when everything is sent again.
 */
import { countBy, pickBy } from 'es-toolkit';
import type { Id } from '../../../src/api/records/common';
import type { PositionNode, Positions } from '../../../src/api/records/golf';
import { GameStatuses, PositionGraphSocketEvents, SocketTypes } from '../../../src/constants/SharedConstants';
import type { LiveType } from '../../server/LiveType';
import type { World } from '../../World';
import type { Match } from '../simulator/Match';
import type { Play } from '../simulator/played';
import { boxScoreIdOf } from '../simulator/Scorebook';
import { GolfMatch, pars } from '../simulator/sports/GolfMatch';

export const positionGraphLive: LiveType<'PositionGraph'> = {
  topic: ({ schedule }, { query }) => schedule.asked(query).game.id,
  initialData: ({ schedule }, { query }) => positionsOf(schedule.asked(query)),
};

export function pushPositions({ schedule, live }: World): void {
  schedule.events.on('played', (game, plays) => {
    const audience = { topic: game.id };
    if (!live.isHeard(SocketTypes.PositionGraph, audience)) return;
    const match = schedule.numbered(game.id);
    if (!(match instanceof GolfMatch)) return;
    // Whoever has waited for the start has nothing yet.
    const positions = plays.includes(match.plays[0])
      ? positionsOf(match)
      : { positionGraphData: lastSteps(match, plays) };
    live.send(SocketTypes.PositionGraph, audience, PositionGraphSocketEvents.Updated, positions);
  });
}

function positionsOf(match: Match): Positions {
  // Before the start, and for other sports, the graph is empty but has its usual shape.
  if (!(match instanceof GolfMatch) || match.game.status === GameStatuses.Scheduled)
    return { positionGraphData: {}, playerDataMap: {} };
  const players = match.field.map((player) => ({
    ...player,
    playerBoxScoreId: boxScoreIdOf(match.game, player),
  }));
  return {
    positionGraphData: nodesOf(match),
    playerDataMap: Object.fromEntries(players.map((player) => [player.id, player])),
  };
}

type Node = Required<PositionNode>;

/** Hole by hole, which is the order in which the tracker labels them. */
function nodesOf(match: GolfMatch): Record<string, Node> {
  // Shared by the whole field: players who have the same score after the same number of holes meet
  // in one node.
  const nodes = new Map<string, Node>();
  for (const player of match.field) {
    let last: Node | undefined;
    for (const { toPar } of match.roundsOf(player).flat()) {
      // Order counts holes over all rounds, and netScore adds up from 0. A player at -1 after two
      // holes who makes a birdie gets order 3 and score -2, hence the key "3_-2".
      const [played, netScore] = [last?.order ?? 0, (last?.netScore ?? 0) + toPar];
      const key = `${played + 1}_${netScore}`;
      // Starts again at 1 with each round: after 18 holes played, the next is hole 1, although its
      // order is 19.
      const holeNumber = (played % pars.length) + 1;
      const node = nodes.get(key) ?? {
        order: played + 1,
        netScore,
        holeNumber,
        playerIds: [],
        connections: [],
      };
      nodes.set(key, node);
      // A first hole has no node before it and so adds no connection. Later ones join the existing
      // connection to the same node, if another player has already gone that way.
      const way = last?.connections.find((each) => each.key === key);
      if (way) way.playerIds?.push(player.id);
      else last?.connections.push({ key, playerIds: [player.id] });
      last = node;
    }
    // A player is listed only at the node reached last; earlier nodes know them just through their
    // connections.
    last?.playerIds.push(player.id);
  }
  return Object.fromEntries([...nodes].sort(([, a], [, b]) => a.order - b.order));
}

/** The nodes at which the players of these plays stand, and those that they have left since: one for each play. */
function lastSteps(match: GolfMatch, plays: readonly Play[]) {
  // How many holes each player finished in these plays, by player id.
  const steps = countBy(plays, ({ primaryPlayerId }) => Number(primaryPlayerId));
  const since = new Map<Id, number>();
  for (const player of match.field) {
    // The order of the node where the player stood before these plays. With 7 holes done, one of
    // them new, it is 6: node 6 has gained a connection and node 7 the player, so both have to be
    // sent.
    if (steps[player.id]) since.set(player.id, match.roundsOf(player).flat().length - steps[player.id]);
  }
  // Players without a new play count as Infinity, so a node is never picked on their account.
  const hasChanged = ({ order, playerIds, connections }: Node) =>
    [...playerIds, ...connections.flatMap((way) => way.playerIds ?? [])].some(
      (id) => order >= (since.get(id) ?? Infinity),
    );
  return pickBy(nodesOf(match), hasChanged) as Record<string, Node>;
}
