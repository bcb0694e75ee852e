import { range } from 'es-toolkit';
import { SportTypes } from '@/constants/SharedConstants';

const Halves = { letter: 'H', overtimePeriod: 3 };
const Quarters = { letter: 'Q', overtimePeriod: 5 };

/** What a shot chart can be narrowed to, in a game that has come as far as `lastPeriod`. */
export function shotPeriods(sport: SportTypes | undefined, lastPeriod: number) {
  const { letter, overtimePeriod } = sport === SportTypes.NCAAM ? Halves : Quarters;
  const periods = [
    { period: null, text: 'All' },
    ...range(1, overtimePeriod).map((period) => ({ period, text: `${letter}${period}` })),
    ...(lastPeriod >= overtimePeriod ? [{ period: overtimePeriod, text: 'OT' }] : []),
  ];
  return { periods, overtimePeriod };
}
