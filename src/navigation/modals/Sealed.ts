/**
 * Carries a value through the navigation state unread. In development the library searches that state and warns of
 * every function or model in it, as they could not be stored; ours never is.
 */
export class Sealed<Value> {
  readonly #value: Value;

  constructor(value: Value) {
    this.#value = value;
  }

  get value(): Value {
    return this.#value;
  }
}
