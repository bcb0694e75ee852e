import type { Game } from './simulator/played';

/** What the spread adds to the home team's lead: less than nothing if that team is the favourite. */
export function homeSpreadOf({ pointSpread, spreadTeamId, homeTeamId }: Game): number {
  const points = Number(pointSpread ?? 0);
  return spreadTeamId === homeTeamId ? -points : points;
}
