/** A new record of the named fields of an answer. */
export function pick<T extends object, K extends keyof T>(body: T, ...names: K[]): Pick<T, K> {
  const picked = {} as Pick<T, K>;
  for (const name of names) picked[name] = body[name];
  return picked;
}
