import { compareStructural, computed, type IComputedValue } from 'mobx';
import { isObserving } from './isObserving';

/**
 * `@derived get name()`: a value computed from observables, whose readers are told only when its content
 * changes. Unlike `@computed` it costs a model nothing until somebody observes it, which tells for models
 * that exist in thousands.
 */
export function derived<Model extends object, Value>(
  get: (this: Model) => Value,
  _context: ClassGetterDecoratorContext<Model, Value>,
) {
  const observed = new WeakMap<Model, IComputedValue<Value>>();
  return function (this: Model): Value {
    if (!isObserving()) return get.call(this);
    let value = observed.get(this);
    if (!value) {
      value = computed(() => get.call(this), { equals: compareStructural });
      observed.set(this, value);
    }
    return value.get();
  };
}
