/**
 * Puts numbers into words for display; whole numbers from zero up are expected.
 */
const suffixes = ['th', 'st', 'nd', 'rd'];

/** For periods, downs and holes: 1st to 20th. */
export const ordinal = (number: number) => `${number}${suffixes[number] ?? 'th'}`;

export const counted = (count: number, word: string) => `${count} ${word}${count === 1 ? '' : 's'}`;

/**
 * 65 seconds read "1:05".
 */
export const clockText = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

/**
 * 24 feet give "7.3", 400 feet give "122".
 */
export const metres = (feet: number) => (feet * 0.3048).toFixed(feet < 100 ? 1 : 0);
