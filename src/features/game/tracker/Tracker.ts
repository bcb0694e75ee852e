/*
 * Holds the nodes of the graph, the players' colours, the filter and the zoom level, and derives
 * from them what the views draw. `replace` must come first, as it sets the nodes and deals out the
 * colours; `update` then merges later nodes into both. Ticks, lines, places and layout are
 * computed from that state, so a change of nodes or zoom reaches them without further calls. The
 * filter and the zoom outlast new data.
 */
import { isPlainObject, range, uniqBy } from 'es-toolkit';
import { action, actionBound, computed, computedStruct, observable, observableRef } from 'mobx';
import type { Id } from '@/api/records/common';
import type { PositionNode, Positions } from '@/api/records/golf';
import {
  centreX,
  centreY,
  type FilteredPlayers,
  type Line,
  layoutOf,
  type Place,
  type PlayerPositionMap,
} from './geometry';
import { BuildColorMap, paletteColor } from './playerColors';
import { zoomLevels } from './zoomLevels';

export type PlayerDataMap = NonNullable<Positions['playerDataMap']>;

/**
 * A node as the rest of the class needs it: it knows its own key, its ids are numbers, and its
 * lists are there even when they are empty.
 */
interface GraphNode extends Omit<PositionNode, 'playerIds' | 'connections'> {
  key: string;
  playerIds: number[];
  connections: { key: string; playerIds: number[] }[];
}

const RoundEnds = [18, 36, 54];

/**
 * Maps and sets tell '10' from 10, so ids become numbers here, before they serve as keys for
 * colours, places and the filter.
 */
const asNumbers = (ids?: readonly Id[]) => ids?.map(Number) ?? [];

function nodesIn({ positionGraphData }: Positions): GraphNode[] {
  // Anything but a plain object counts as no nodes, so malformed data gives an empty graph instead
  // of an exception.
  if (!isPlainObject(positionGraphData)) return [];
  return Object.entries<PositionNode>(positionGraphData).map(([key, node]) => ({
    ...node,
    key,
    playerIds: asNumbers(node.playerIds),
    connections:
      node.connections?.map((way) => ({ key: way.key, playerIds: asNumbers(way.playerIds) })) ?? [],
  }));
}

/**
 * A key that occurs twice keeps its first place but takes its last value. `update` relies on this
 * to renew a node without moving it.
 */
const byKey = (nodes: GraphNode[]) => new Map(nodes.map((node) => [node.key, node]));

/** Every player's way through a tournament, whom of them the user looks at, and where all that is drawn. */
export class Tracker {
  /** Null until the first data. A `Map`, since an object would reorder keys that look like numbers. */
  @observableRef private accessor positionGraphData: ReadonlyMap<string, GraphNode> | null = null;
  /**
   * Only a new reference is noticed here, so the map has to be replaced and not changed in place.
   */
  @observableRef private accessor _playerColorMap: ReadonlyMap<number, string> = new Map();
  @observableRef accessor playerDataMap: PlayerDataMap = {};
  /** The latest choice first. */
  @observableRef accessor filteredPlayerIds: readonly number[] = [];
  @observable accessor zoomLevel = zoomLevels()[0].id;

  get hasInitiallyLoaded() {
    return this.positionGraphData !== null;
  }

  /**
   * An unknown id falls back to the first level. The level itself is returned, not a copy, because
   * the viewport looks up its index by identity.
   */
  @computed get zoomSpacing() {
    return zoomLevels().find(({ id }) => id === this.zoomLevel) ?? zoomLevels()[0];
  }

  @computed get nodes() {
    return [...(this.positionGraphData?.values() ?? [])];
  }

  /** Most nodes only carry paths. */
  @computed get occupiedNodes() {
    return this.nodes.filter(({ playerIds }) => playerIds.length > 0);
  }

  /**
   * An empty filter becomes null, so that nobody being chosen does not read as everybody being
   * left out.
   */
  @computed get filteredPlayers(): FilteredPlayers {
    return this.filteredPlayerIds.length > 0 ? new Set(this.filteredPlayerIds) : null;
  }

  /**
   * Compared by content: an update that leaves the bounds alone does not redraw what depends only
   * on them.
   */
  @computedStruct get layout() {
    return layoutOf(this.nodes, this.zoomSpacing);
  }

  /** A player who is listed twice stands at the later hole. */
  @computed private get latestPlaces() {
    const places = new Map<number, Place>();
    for (const { order, netScore, playerIds } of this.occupiedNodes) {
      for (const id of playerIds) {
        // The comparison is strict, so of two nodes at the same hole the first one counts.
        if (order > (places.get(id)?.order ?? -Infinity)) places.set(id, { order, netScore });
      }
    }
    return places;
  }

  /**
   * Kept apart from `latestPlaces`, because `replace` needs the places before there are colours to
   * go with them.
   */
  @computed get playerPositionMap(): PlayerPositionMap {
    const colorOf = (id: number) => this._playerColorMap.get(id) ?? paletteColor(0);
    return new Map([...this.latestPlaces].map(([id, place]) => [id, { ...place, color: colorOf(id) }]));
  }

  @computedStruct get xTicks() {
    return uniqBy(this.nodes, ({ order }) => order).map(({ order, holeNumber }) => ({ order, holeNumber }));
  }

  @computedStruct get yTicks() {
    // The end of `range` is exclusive, hence the 1: scores from -2 to 1 give -2, -1, 0, 1. Without
    // nodes the layout runs from 0 to 0, which would leave a single tick.
    return this.nodes.length > 0 ? range(this.layout.minScore, this.layout.maxScore + 1) : [];
  }

  @computedStruct get scoreToNumTied() {
    const counts: Record<number, number | undefined> = {};
    for (const { netScore, playerIds } of this.occupiedNodes)
      counts[netScore] = (counts[netScore] ?? 0) + playerIds.length;
    return counts;
  }

  @computed get lines(): readonly Line[] {
    const { layout, zoomSpacing, positionGraphData } = this;
    const x = ({ order }: Place) => centreX(order, layout, zoomSpacing);
    const y = ({ netScore }: Place) => centreY(netScore, layout, zoomSpacing);
    const lines = new Map<string, Line>();
    for (const from of this.nodes) {
      for (const { key, playerIds } of from.connections) {
        // A connection may name a node that is not in the graph, and then gets no line.
        const to = positionGraphData?.get(key);
        if (to)
          lines.set(`${from.key}-${key}`, { x1: x(from), y1: y(from), x2: x(to), y2: y(to), playerIds });
      }
    }
    return [...lines.values()];
  }

  @computedStruct get roundDividers() {
    const { layout, zoomSpacing } = this;
    // A divider lies half a hole after the end of a round, and only where the graph goes on behind
    // it. Holes 1 to 40 give 18.5 and 36.5, while a graph that stops at 36 has no divider there.
    return RoundEnds.filter((end) => end > layout.minOrder && end < layout.maxOrder).map((end) =>
      centreX(end + 0.5, layout, zoomSpacing),
    );
  }

  /** Those who are furthest along come first. */
  playersOn(score: number) {
    // The first id matters beyond the order of the filter, since the viewport scrolls to it after
    // a press on a score.
    return this.occupiedNodes
      .filter(({ netScore }) => netScore === score)
      .sort((a, b) => b.order - a.order)
      .flatMap(({ playerIds }) => playerIds);
  }

  @action replace(positions: Positions) {
    this.positionGraphData = byKey(nodesIn(positions));
    this.playerDataMap = positions.playerDataMap ?? {};
    // Has to follow the new nodes: `latestPlaces` is computed from them and is up to date even
    // within the action.
    this._playerColorMap = BuildColorMap(this.latestPlaces);
  }

  /** Whoever has a colour keeps it. */
  @action update(positions: Positions) {
    const changed = nodesIn(positions);
    // The changed nodes come last so that they win over the old ones; nodes that are not named
    // stay as they are.
    this.positionGraphData = byKey([...this.nodes, ...changed]);
    if (positions.playerDataMap) this.playerDataMap = { ...this.playerDataMap, ...positions.playerDataMap };

    const colors = this._playerColorMap;
    // The palette goes on from the number of colours given out: with four in the map, two new
    // players take places 4 and 5.
    const added = changed
      .flatMap(({ playerIds }) => playerIds)
      .filter((id) => !colors.has(id))
      .map((id, index) => [id, paletteColor(colors.size + index)] as const);
    if (added.length > 0) this._playerColorMap = new Map([...colors, ...added]);
  }

  @action addToFilter(playerId: number) {
    // Whoever is in the filter already keeps his place in it.
    if (!this.filteredPlayers?.has(playerId)) this.filteredPlayerIds = [playerId, ...this.filteredPlayerIds];
  }

  /** Takes them out of the filter if they are all in it, and else puts them first. Says whether they are in it now. */
  @action toggleFilter(playerIds: readonly number[]) {
    const others = this.filteredPlayerIds.filter((id) => !playerIds.includes(id));
    // One missing player is enough to add them all. With 3, 4 and 1 chosen, toggling 5, 3, 4 gives
    // 5, 3, 4, 1, and toggling 3, 4 after that leaves 5, 1. An empty list changes nothing and
    // returns false.
    const isAdding = playerIds.some((id) => !this.filteredPlayers?.has(id));
    this.filteredPlayerIds = isAdding ? [...new Set(playerIds), ...others] : others;
    return isAdding;
  }

  /**
   * Bound, as is `clearFilter`, because the view hands both on as bare callbacks.
   */
  @actionBound removeFromFilter(playerId: number) {
    this.filteredPlayerIds = this.filteredPlayerIds.filter((id) => id !== playerId);
  }

  @actionBound clearFilter() {
    this.filteredPlayerIds = [];
  }
}
