import { isEqualWith, isPlainObject } from 'es-toolkit';

const isData = (value: unknown) => Array.isArray(value) || isPlainObject(value);

/** Records and arrays by their content, all else by identity: a model shows none of its fields to a comparison. */
export const isSameValue = (a: unknown, b: unknown) =>
  isEqualWith(a, b, (x, y) => (x !== y && isData(x) ? undefined : Object.is(x, y)));
