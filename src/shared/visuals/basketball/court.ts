import type { ShotRecord } from '@/api/records/boxScores';
import type { Id } from '@/api/records/common';
import { isSameId } from '@/core/tools/isSameId';

/** What every layer of a shot chart is drawn by. */
export interface Court {
  courtWidth: number;
  courtHeight: number;
  /** Few shots leave room for large markers. */
  isLarge: boolean;
}

export interface ShotFilter {
  /** Without it, all periods. */
  period?: number | null;
  /** The first overtime, which stands for all of them. */
  overtimePeriod: number;
  /** Without it, both teams. */
  teamId?: Id | null;
}

export function selectShots(shots: readonly ShotRecord[], { period, overtimePeriod, teamId }: ShotFilter) {
  return shots.filter(
    (shot) =>
      (!teamId || isSameId(shot.teamId, teamId)) &&
      (!period || Math.min(shot.period, overtimePeriod) === period),
  );
}

/** Where a square of that side stands when it is centred on the shot, from the court's bottom left corner. */
export function placeShot({ x, y }: ShotRecord, { courtWidth, courtHeight }: Court, side: number) {
  return {
    left: Math.floor((y / 100) * courtWidth) - side / 2,
    bottom: Math.floor((x / 50) * courtHeight) - side / 2,
  };
}
