import { setImmediate } from 'node:timers/promises';
import { PlayFeedViewFrames, SeasonTypes, SportTypes } from '../../src/constants/SharedConstants';
import type { Match } from '../games/simulator/Match';
import { daysOfFrame, lastDays } from '../games/sportsDay';
import { ownEntry } from '../ownEntry';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';

interface Frame {
  viewFrame?: string;
  /** The first and the last day as JSON. They count only in the frame `Custom`. */
  viewFrameInfo?: string;
}

const { Season, AllTime, AllTimePostseason, Custom } = PlayFeedViewFrames;
const allDays = 3 * 365;
/** Each further week of every sport would take seconds and 150 MB. */
const daysOfAllSports = 7;

/** How far back each frame goes. Any other is a week. */
const dayCounts: Partial<Record<string, number>> = {
  ...daysOfFrame,
  [Season]: 200,
  [AllTime]: allDays,
  [AllTimePostseason]: allDays,
  [Custom]: allDays,
};

/**
 * The games of a span of time, the latest day first. A past day is played when first asked for, so the live games get
 * their turn in between. It begins with the oldest: playoffs need their season's table, and would play it in one go.
 */
export async function matchesIn({ schedule }: World, sport: string, frame: Frame): Promise<Match[]> {
  const matches: Match[] = [];
  const days = daysOf(frame).slice(0, sport === SportTypes.All ? daysOfAllSports : undefined);
  for (const day of days.toReversed()) {
    for (const each of schedule.sports(sport).toReversed()) {
      matches.unshift(...schedule.matchesOn(each, day, Date.now()));
      await setImmediate();
    }
  }
  return matches.filter(
    ({ game }) => frame.viewFrame !== AllTimePostseason || game.seasonType === SeasonTypes.Postseason,
  );
}

function daysOf({ viewFrame = '', viewFrameInfo = '' }: Frame): string[] {
  const days = lastDays(ownEntry(dayCounts, viewFrame) ?? 7);
  if (viewFrame !== Custom) return days;
  try {
    const { afterDate, beforeDate } = JSON.parse(viewFrameInfo);
    return days.filter((day) => day >= afterDate && day <= beforeDate);
  } catch {
    throw new Refusal(400, 'A custom frame needs its dates.');
  }
}
