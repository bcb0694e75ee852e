import { clamp, range } from 'es-toolkit';
import type { FilteredPlayers, Line, PlayerPositionMap } from '@/features/game/tracker/geometry';

interface Players {
  filteredPlayers: FilteredPlayers;
  playerPositionMap: PlayerPositionMap;
}

interface LinePath {
  /** None for a line whose players stand nowhere. */
  color?: string;
  isDimmed: boolean;
  d: string;
}

interface LineTile {
  left: number;
  width: number;
  thin: Map<string, LinePath>;
  /** The halos of the filtered players. */
  thick: Map<string, LinePath>;
}

/** A phone draws each canvas into one bitmap, which must not outgrow its textures. */
const MaxTileWidth = 1024;

/** Whose colour a line takes that several players share. */
function PickBestId(playerIds: readonly number[], { filteredPlayers, playerPositionMap }: Players) {
  const beats = (id: number, best: number) => {
    const isFiltered = filteredPlayers?.has(id);
    if (isFiltered !== filteredPlayers?.has(best)) return isFiltered;
    const [own, other] = [playerPositionMap.get(id), playerPositionMap.get(best)];
    if (!own || !other) return !other;
    return (own.netScore - other.netScore || own.order - other.order || id - best) < 0;
  };
  return playerIds.length > 0 ? playerIds.reduce((best, id) => (beats(id, best) ? id : best)) : undefined;
}

function join(paths: Map<string, LinePath>, segment: LinePath) {
  const key = `${segment.color} ${segment.isDimmed}`;
  const path = paths.get(key);
  if (path) path.d += segment.d;
  else paths.set(key, { ...segment });
}

/** Cuts thousands of lines into a few upright tiles, each with one path for every look. */
export function lineTiles(lines: readonly Line[], contentWidth: number, players: Players): LineTile[] {
  const { filteredPlayers, playerPositionMap } = players;
  const count = Math.max(1, Math.ceil(contentWidth / MaxTileWidth));
  const width = contentWidth / count;
  const tiles = range(count).map((index) => ({
    left: index * width,
    width,
    thin: new Map(),
    thick: new Map(),
  }));
  const tileAt = (x: number) => clamp(Math.floor(x / width), 0, count - 1);

  for (const { x1, y1, x2, y2, playerIds } of lines) {
    const bestId = PickBestId(playerIds, players);
    const color = bestId === undefined ? undefined : playerPositionMap.get(bestId)?.color;
    const isHighlighted = playerIds.some((id) => filteredPlayers?.has(id));
    const isDimmed = Boolean(filteredPlayers?.size) && !isHighlighted;
    for (const { left, thin, thick } of tiles.slice(tileAt(Math.min(x1, x2)), tileAt(Math.max(x1, x2)) + 1)) {
      const segment = { color, isDimmed, d: `M${x1 - left} ${y1}L${x2 - left} ${y2}` };
      join(thin, segment);
      if (isHighlighted) join(thick, segment);
    }
  }
  return tiles;
}
