import { once } from 'es-toolkit';
import { hashOf, Random } from '../Random';
import type { ValueType } from './answerTypes';

/** See `DevSwitch`. */
export type LeftOut = 'all' | 'nulls' | 'values' | number;

/**
 * Reading them takes some seconds. A test that is in a hurry does it ahead.
 * The compiler that is asked loads only now: the backend starts without it.
 */
export const answerTypes = once(() =>
  (require('./answerTypes') as typeof import('./answerTypes')).readAnswerTypes(),
);

/** The answer as a server may send it too: without fields that the client's types call optional. */
export function leaveOut(operation: string, answer: unknown, leftOut: LeftOut) {
  const { types, answers } = answerTypes();
  const whole = JSON.parse(JSON.stringify(answer));
  // What a live connection does not speak of has not changed. On a new one that would say nothing at all.
  const isWhole = (value: object) => value === whole && operation.startsWith('LIVE');

  const isLeftOut = (name: string, value: unknown) => {
    // A flag that is missing says no. To leave out a yes would tell something else, not less.
    if (value === true) return false;
    if (leftOut === 'all' || leftOut === 'nulls') return true;
    if (leftOut === 'values') return typeof (Array.isArray(value) ? value[0] : value) !== 'object';
    return new Random(hashOf(`${leftOut} ${name}`)).chance(0.25);
  };

  const strip = (value: unknown, places: number[]): unknown => {
    if (typeof value !== 'object' || value === null) return value;
    const fitting = places.map((place) => types[place]).filter((type) => fits(value, type));
    const entries = fitting.flatMap((type) => type.entries);
    if (Array.isArray(value)) return value.map((item) => strip(item, entries));
    const nulls =
      leftOut === 'nulls' && !isWhole(value)
        ? fitting.flatMap(({ fields }) => Object.keys(fields).filter((key) => fields[key].isOptional))
        : [];
    const kept = Object.entries(value).flatMap(([key, inner]) => {
      const known = fitting.filter(({ fields }) => Object.hasOwn(fields, key));
      if (known.length === 0) return [[key, strip(inner, entries)]];
      const fields = known.map(({ fields }) => fields[key]);
      const mayMiss = !isWhole(value) && fields.every(({ isOptional }) => isOptional);
      if (mayMiss && isLeftOut(`${known[0].name}.${key}`, inner)) return [];
      return [
        [
          key,
          strip(
            inner,
            fields.flatMap(({ types }) => types),
          ),
        ],
      ];
    });
    return Object.fromEntries([...nulls.map((key) => [key, null]), ...kept]);
  };
  return strip(whole, answers[operation] ?? []) as object;
}

/** A value of a union is of those types whose required fields it has. */
const fits = (value: object, { fields }: ValueType) =>
  Object.entries(fields).every(([key, { isOptional }]) => isOptional || key in value);
