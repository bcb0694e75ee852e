import { clamp, meanBy, partition } from 'es-toolkit';
import type { Id } from '@/api/records/common';
import type { FieldPoint, Participant, Telemetry, TelemetryFrame } from '@/api/records/footballPlays';

export const FieldLength = 120;
const FieldWidth = 53.3;

/** The yards that a picture shows. The field's length runs down the picture, or up it when turned. */
export interface FieldWindow {
  minX: number;
  maxX: number;
  minY: number;
  maxY: number;
  /** By 180°, so that the offence drives towards the top. */
  shouldFlip: boolean;
}

export const isPlaced = <Point extends Partial<FieldPoint>>(
  point?: Point | null,
): point is Point & FieldPoint => Number.isFinite(point?.x) && Number.isFinite(point?.y);

function shareOf(value: number, min: number, max: number, shouldFlip: boolean) {
  const share = (value - min) / (max - min);
  return shouldFlip ? 1 - share : share;
}

/** How far down the picture a yard lies: from 0 to 1 if it is in view. */
export const depthOf = (x: number, { minX, maxX, shouldFlip }: FieldWindow) =>
  shareOf(x, minX, maxX, shouldFlip);

export const keptInView = (share: number) => clamp(share || 0, 0, 1);

/** As shares of the picture. What lies outside stands at the edge. */
export const placeIn = ({ x, y }: FieldPoint, view: FieldWindow) => ({
  left: keptInView(shareOf(y, view.minY, view.maxY, view.shouldFlip)),
  top: keptInView(depthOf(x, view)),
});

const meanX = (points: readonly Partial<FieldPoint>[]) => meanBy(points, ({ x }) => x ?? 0);

function cropped(values: number[], extent: number, leastShare: number) {
  const [least, most] = [Math.min(...values), Math.max(...values)];
  const margin = Math.max(0.1 * (most - least), leastShare * extent);
  return [Math.max(0, least - margin), Math.min(extent, most + margin)];
}

/** A side without players is taken to stand at midfield. */
function shouldFlipField(players: readonly Participant[]) {
  const [offense, defense] = partition(players, ({ isOffense }) => Boolean(isOffense)).map((side) =>
    side.length > 0 ? meanX(side) : FieldLength / 2,
  );
  return offense < defense;
}

/** Closely around those who line up. */
export function calculateCroppedBounds(players: readonly (Participant & FieldPoint)[]): FieldWindow {
  const [minX, maxX] = cropped(
    players.map(({ x }) => x),
    FieldLength,
    0.02,
  );
  const [minY, maxY] = cropped(
    players.map(({ y }) => y),
    FieldWidth,
    0.06,
  );
  return { minX, maxX, minY, maxY, shouldFlip: shouldFlipField(players) };
}

/** Team by team and player by player, in the order of their ids. */
export const getPlayersFromFrame = (frame?: TelemetryFrame) =>
  Object.entries(frame?.teamTelemetries ?? {}).flatMap(([teamId, players]) =>
    Object.entries(players ?? {}).map(([playerId, sample]) => ({ ...sample, teamId, playerId })),
  );

/** Only if both sides are known: by what is told of the players, or else by the first frame. */
function calculateShouldFlip({ playerParticipationMap, frames }: Telemetry, possessionTeamId?: Id) {
  const metadataList = Object.values(playerParticipationMap ?? {});
  const [offense, defense] =
    metadataList.length > 0
      ? partition(metadataList, ({ isOffense }) => Boolean(isOffense))
      : partition(getPlayersFromFrame(frames?.[0]), ({ teamId }) => teamId === String(possessionTeamId));
  return offense.length > 0 && defense.length > 0 && meanX(offense) < meanX(defense);
}

/** As the server has cut it. */
export function replayWindow(telemetry: Telemetry, possessionTeamId?: Id): FieldWindow {
  return {
    minX: telemetry.minX || 0,
    maxX: telemetry.maxX || FieldLength,
    minY: telemetry.minY || 0,
    maxY: telemetry.maxY || FieldWidth,
    shouldFlip: calculateShouldFlip(telemetry, possessionTeamId),
  };
}
