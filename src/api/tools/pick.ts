/** Member by member of a union, so that `success` goes on telling which fields came with it. */
type Picked<T, K extends PropertyKey> = T extends unknown ? Pick<T, K & keyof T> : never;

/** A new record of the named fields of an answer. */
export function pick<T extends object, K extends keyof T>(body: T, ...names: K[]): Picked<T, K> {
  const picked = {} as Pick<T, K>;
  for (const name of names) picked[name] = body[name];
  return picked as Picked<T, K>;
}
