import { action, observableRef } from 'mobx';

type Apply<Value> = (value: Value) => Value;

interface Change<Value> {
  apply: Apply<Value>;
  isAccepted: boolean;
}

/** A change that shows before its answer: hand it to `send`. */
export interface Shown {
  /** The answer is in. A refused change is gone, and what the server has last said shows again. */
  end(isAccepted: boolean): void;
}

/**
 * What the user has changed in a value and the server has not answered yet. It is laid over that value, and so holds
 * over whatever else arrives meanwhile, which may be older than the change.
 */
export class Unsaved<Value> {
  @observableRef private accessor changes: readonly Change<Value>[] = [];
  private readonly accept: (apply: Apply<Value>) => void;

  /** `accept` is to write an accepted change into the value. */
  constructor(accept: (apply: Apply<Value>) => void) {
    this.accept = accept;
  }

  get isEmpty() {
    return this.changes.length === 0;
  }

  /** The value as the user is to see it. */
  over(value: Value): Value {
    return this.changes.reduce((changed, { apply }) => apply(changed), value);
  }

  /** `apply` names the new state and never flips the old one: it may meet a value that has the change already. */
  @action show(apply: Apply<Value>): Shown {
    const change = { apply, isAccepted: false };
    this.changes = [...this.changes, change];
    return { end: action((isAccepted: boolean) => this.end(change, isAccepted)) };
  }

  /** For the next account: these are not its changes. */
  @action clear() {
    this.changes = [];
  }

  private end(change: Change<Value>, isAccepted: boolean) {
    change.isAccepted = isAccepted;
    if (!isAccepted) this.changes = this.changes.filter((each) => each !== change);
    // In the order in which they were made: an answer may overtake the one before it.
    while (this.changes[0]?.isAccepted) {
      this.accept(this.changes[0].apply);
      this.changes = this.changes.slice(1);
    }
  }
}
