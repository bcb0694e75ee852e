import type { ContestRankDisplay, ContestRecord, LineupPlayer } from '@/api/records/contests';

/** Which leaderboard a line of score and rank belongs to. */
export type Standing = Pick<ContestRankDisplay, 'zibContestType' | 'isGuillotine'>;

/** An id alone is not enough: a lineup may mix sports. The player search gives its rows the same key. */
export const playerKeyOf = ({ id, sport }: LineupPlayer) => `${id}_${sport}`;

export const isMultiDay = ({ day, endDay }: ContestRecord) => (endDay ?? day) !== day;
