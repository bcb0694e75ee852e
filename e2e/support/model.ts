import { isPlainObject, mapValues } from 'es-toolkit';
import type { Models } from '../../src/app/development/revive';

/** For a prop that takes a model: the page makes one of the record. `{ play: model('Play', record) }` */
export function model<Name extends keyof Models>(name: Name, record: ConstructorParameters<Models[Name]>[0]) {
  return { $model: name, record } as unknown as InstanceType<Models[Name]>;
}

/** Params or props as they can be sent into the page. Functions stay behind: `app.calls` tells of their calls. */
export function sendable<Value>(value: Value, name = ''): Value {
  if (typeof value === 'function') return { $function: name } as Value;
  if (Array.isArray(value)) return value.map((each) => sendable(each, name)) as Value;
  return isPlainObject(value)
    ? (mapValues(value, (each, key) => sendable(each, String(key))) as Value)
    : value;
}
