/*
 * Turns raw birth and season fields into the short texts of the player drawer, leaving out missing
 * parts together with their separators.
 */
import dayjs from 'dayjs';
import { compact } from 'es-toolkit';
import type { PlayerRecord, TeamStint } from '@/api/records/stats';
import { TimeStore } from '@/core/stores/TimeStore';
import { MomentTools } from '@/core/tools/MomentTools';

type Birth = Pick<PlayerRecord, 'birthDate' | 'birthCity' | 'birthState' | 'birthCountry'>;

/**
 * Counts full years, so someone born on 1999-03-05 is 24 until March 5, 2024. No birth date gives
 * 0.
 */
export const ageOf = ({ birthDate }: Birth) =>
  (birthDate && dayjs(TimeStore.Present).diff(birthDate, 'year')) || 0;

/** "Mar 5, 1999 · Port Alder, OR" */
export function birthOf({ birthDate, birthCity, birthState, birthCountry }: Birth) {
  // The country stands in just when there is no city.
  const place = birthCity ? compact([birthCity, birthState]).join(', ') : birthCountry;
  return compact([MomentTools.GetDisplayDate(birthDate), place]).join(' · ');
}

/** "2016-19", or "2020-Now" */
export function yearsOf(
  { seasonStart, seasonEnd }: Pick<TeamStint, 'seasonStart' | 'seasonEnd'>,
  isCurrent: boolean,
) {
  // Cuts a leading "20" alone: 2019 becomes "19", but 1998 stays whole. A missing end becomes
  // empty, and compact drops it with its dash.
  const end = isCurrent ? 'Now' : String(seasonEnd ?? '').replace(/^20/, '');
  return compact([seasonStart, end]).join('-');
}
