declare const built: unique symbol;

/** A request path. Only `path` makes one, so that no value reaches the server unencoded. */
export type ApiPath = string & { readonly [built]: true };

type PathValue = string | number | boolean | null | undefined;

function encodeValue(value: PathValue): string {
  const text = String(value ?? null);
  // Encoding leaves both as they are, and the address would then name another operation.
  if (text === '.' || text === '..') throw new Error(`"${text}" cannot stand in a request path`);
  return encodeURIComponent(text);
}

/**
 * path`/games/${gameId}/feed`: each value becomes exactly one piece of the path, whatever it holds. Ids come
 * from links that other people write. A missing value is written "null", as the server expects it.
 */
export function path(texts: TemplateStringsArray, ...values: PathValue[]): ApiPath {
  return texts.reduce((built, text, index) => built + encodeValue(values[index - 1]) + text) as ApiPath;
}
