/*
 * Finds a passer's throws among the plays of a match, turns each target into a place on a chart
 * measured in percent, and derives the dots, emojis and depth counts from that one list.
 */
import { round } from 'es-toolkit';
import type { FootballPlayHeatMapInfo } from '../../src/api/records/performanceCharts';
import type { Player } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import { snapOf } from '../plays/football/snapOf';

const bands = 7;
const fieldWidth = 53.3;

/** By the yards in the air: from, and up to. */
const depths = [
  ['0-9 yds', 0, 10],
  ['10-19 yds', 10, 20],
  ['20+ yds', 20, 100],
] as const;

/** Where a football player's passes came down, as their replays show it. */
export function passChartOf(match: Match, player: Player): FootballPlayHeatMapInfo | undefined {
  // Without a pass attempt in the book there is no chart, and the plays need not be gone through.
  if (!match.book.totalOf(player).att) return undefined;
  const passes = match.plays.flatMap((play) => {
    const snap = snapOf(match, play);
    if (snap?.passer !== player) return [];
    const [yards, right] = snap.target;
    // A target in the middle has `right` 0 and x 50; half a field width to the right gives x 100.
    // Upwards, 0 yards gives y 14.3 and 60 yards gives 100, as the chart spans seven bands of ten
    // yards and begins ten yards behind.
    const place = { x: round(50 + (right / fieldWidth) * 100, 1), y: round((yards + 10) * (10 / bands), 1) };
    return { play, place, yards, isComplete: snap.kind === 'catch' };
  });
  const placesOf = (isComplete: boolean) =>
    passes.filter((pass) => pass.isComplete === isComplete).map(({ place }) => place);
  return {
    numberOfPartitions: bands,
    completePasses: placesOf(true),
    incompletePasses: placesOf(false),
    completeBandwidth: 11,
    incompleteBandwidth: 9,
    events: passes.flatMap(({ play: { id, display }, place }) =>
      display.emojiId ? { ...place, id, emojiId: display.emojiId } : [],
    ),
    passBuckets: depths.map(([label, from, to]) => {
      // The upper bound is left out, so a pass of exactly 10 yards counts in the second bucket
      // only.
      const thrown = passes.filter(({ yards }) => yards >= from && yards < to);
      const caught = thrown.filter(({ isComplete }) => isComplete);
      return { type: label, label, value: `${caught.length}/${thrown.length}`, size: 'xl' };
    }),
  };
}
