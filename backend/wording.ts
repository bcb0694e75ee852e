import { capitalize } from 'es-toolkit';
import type { SportTypes } from '../src/constants/SharedConstants';
import { SportTypeDisplay } from '../src/constants/sports/SportDisplay';

const suffixes = ['th', 'st', 'nd', 'rd'];

/** 1st, 11th, 21st */
export function ordinal(number: number): string {
  const isTeen = Math.floor(number / 10) % 10 === 1;
  return `${number}${isTeen ? 'th' : (suffixes[number % 10] ?? 'th')}`;
}

/** For a day without a time: Nov 27. */
export const shortDay = new Intl.DateTimeFormat('en-US', { month: 'short', day: 'numeric', timeZone: 'UTC' });

/** Nov 27, 2025 */
export const dayWithYear = new Intl.DateTimeFormat('en-US', { dateStyle: 'medium', timeZone: 'UTC' });

/** 12,500 */
export const withCommas = (amount: number) => amount.toLocaleString('en-US');

export const counted = (count: number, word: string) => `${count} ${word}${count === 1 ? '' : 's'}`;

export const clockText = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

export const metres = (feet: number) => (feet * 0.3048).toFixed(feet < 100 ? 1 : 0);

/** NBA 2026, and FC 2026 for soccer, as the client's headings have it. */
export const seasonOf = (sport: string, season: string | number) =>
  `${SportTypeDisplay[sport as SportTypes]?.label ?? sport} ${season}`;

/** "Fighter" in a sport whose teams are single people. */
export const teamWord = (sport: string) =>
  capitalize(SportTypeDisplay[sport as SportTypes]?.teamDisplay ?? 'team');
