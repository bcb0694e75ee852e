/*
 * Packs a sport and a day into one number and unpacks it again, so a daily contest needs no stored
 * id.
 */
import type { SportTypes } from '../../src/constants/SharedConstants';
import { sportsByNumber } from '../games/gameIds';
import { addDays } from '../games/sportsDay';

/** Below it, a contest has the id of its game. */
const firstDailyId = 10_000_000;
const idsPerSport = 100_000;
const firstDay = '1970-01-01';

export const dailyContestIdOf = (sport: SportTypes, day: string) =>
  firstDailyId + sportsByNumber.indexOf(sport) * idsPerSport + Date.parse(day) / 86_400_000;

/**
 * An id below `firstDailyId` gives a negative index and so undefined. With the sport at index 2,
 * 10_200_010 unpacks to that sport and day 10, 1970-01-11.
 */
export function dailyContestOf(id: number): { sport: SportTypes; day: string } | undefined {
  const sport = sportsByNumber[Math.floor((id - firstDailyId) / idsPerSport)];
  return sport && { sport, day: addDays(firstDay, id % idsPerSport) };
}
