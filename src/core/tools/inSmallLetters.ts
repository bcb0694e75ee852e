/**
 * For comparing what is sought. Keyboards differ in how they write the same letter, and the "İ" that a Turkish one begins
 * with would keep its dot as a sign of its own.
 */
export const inSmallLetters = (text: string): string =>
  text.normalize().toLowerCase().replaceAll('i\u0307', 'i');
