export const isBlank = (identity: unknown) => identity === undefined || identity === null || identity === '';

/** The server's options are named by an `id`, a `value` or both. Null and 0 are names too, where there is no other. */
export function identityOf<Identity>(preferred: Identity | undefined, other: Identity | undefined) {
  return (isBlank(preferred) && other !== undefined ? other : preferred) as Identity;
}
