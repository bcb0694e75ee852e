/** A join code, as whoever sets it and whoever joins with it both end up with. */
export const toCode = (typed: string) => typed.trim().toLowerCase();
