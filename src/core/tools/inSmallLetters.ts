/** For comparing what is sought: the "İ" that a Turkish keyboard begins with would keep its dot as a sign of its own. */
export const inSmallLetters = (text: string): string => text.toLowerCase().replaceAll('i\u0307', 'i');
