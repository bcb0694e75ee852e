import dayjs from 'dayjs';
import { groupBy, sortBy, sumBy } from 'es-toolkit';
import type { Day } from '@/api/records/common';
import type { GameDay } from '@/api/records/games';
import { StringTools } from '@/core/tools/StringTools';

/** It goes by the key of its first day. */
export interface Month extends GameDay {
  days: Day[];
}

export const monthKeyOf = (day: Day) => dayjs(day).format('YYYY-MM');

/** The months in which those days lie, the earliest first. */
export function monthsOf(days: readonly GameDay[]): Month[] {
  const months = Object.values(groupBy(days, ({ day }) => monthKeyOf(day))).map((ofMonth) => {
    const count = sumBy(ofMonth, (each) => Number(each.count) || 0);
    const detail = `${count} ${StringTools.Pluralize({ count, label: 'game' })}`;
    return { ...ofMonth[0], count, detail, days: ofMonth.map(({ day }) => day) };
  });
  return sortBy(months, [({ day }) => monthKeyOf(day)]);
}
