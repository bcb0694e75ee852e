import { action, observableRef } from 'mobx';
import { isSameValue } from './isSameValue';
import { Line } from './Line';

type Apply<Value> = (value: Value) => Value;

interface Change<Value> {
  thing: string;
  apply: Apply<Value>;
  isAccepted: boolean;
  /** The server has sent the value since: with the change in it or without, nobody knows. */
  isCrossed: boolean;
}

/** Who has the value as the server sent it. */
interface Keeper<Value> {
  read(): Value;
  /** Writes an accepted change into it. */
  accept(apply: Apply<Value>): void;
  /** Asks the server for it. */
  renew?(): Promise<unknown>;
}

/** A change that shows before its answer: hand it to `send`. */
export interface Shown {
  /** Runs `work` once the former change of the same thing has ended. */
  inTurn<Result>(work: () => Promise<Result>): Promise<Result>;
  /** By a newer change of the same thing, which goes out in its place. */
  readonly isReplaced: boolean;
  /** The server has it so. */
  readonly isSaved: boolean;
  readonly isCrossed: boolean;
  renew?(): Promise<unknown>;
  /** The answer is in. A refused change is gone, and what the server has last said shows again. */
  end(isAccepted: boolean): void;
}

/**
 * What the user has changed in a value and the server has not answered yet. It is laid over that value, and so holds
 * over whatever else arrives meanwhile, which may be older than the change.
 */
export class Unsaved<Value> {
  @observableRef private accessor changes: readonly Change<Value>[] = [];
  private readonly keeper: Keeper<Value>;
  private readonly lines = new Map<string, { line: Line; newest?: Change<Value> }>();

  constructor(keeper: Keeper<Value>) {
    this.keeper = keeper;
  }

  get isEmpty() {
    return this.changes.length === 0;
  }

  /** The value as the user is to see it. */
  over(value: Value): Value {
    return this.changes.reduce((changed, { apply }) => apply(changed), value);
  }

  /**
   * `apply` names the new state and never flips the old one: it may meet a value that has the change already. `thing`
   * is what it changes, if that is not the whole value: a newer change of the same takes this one's place.
   */
  @action show(apply: Apply<Value>, thing = ''): Shown {
    const { keeper, lines } = this;
    const change = { thing, apply, isAccepted: false, isCrossed: false };
    this.changes = [...this.changes, change];
    return {
      inTurn: (work) => {
        const place = lines.get(thing) ?? { line: new Line() };
        lines.set(thing, place);
        place.newest = change;
        return place.line.Add(work);
      },
      get isReplaced() {
        return lines.get(thing)?.newest !== change;
      },
      get isSaved() {
        const value = keeper.read();
        return isSameValue(apply(value), value);
      },
      get isCrossed() {
        return change.isCrossed;
      },
      renew: keeper.renew,
      end: action((isAccepted: boolean) => this.end(change, isAccepted)),
    };
  }

  /** The value has come from the server, and not by a change. */
  cross() {
    for (const change of this.changes) change.isCrossed = true;
  }

  /** For the next account: these are not its changes. */
  @action clear() {
    this.changes = [];
  }

  private end(change: Change<Value>, isAccepted: boolean) {
    change.isAccepted = isAccepted;
    if (isAccepted) numAccepted += 1;
    const left: Change<Value>[] = [];
    for (const each of this.changes) {
      if (each === change && !isAccepted) continue;
      // In the order in which they were made.
      const isNext = each.isAccepted && !left.some(({ thing }) => thing === each.thing);
      if (isNext) this.keeper.accept(each.apply);
      else left.push(each);
    }
    this.changes = left;
  }
}

let numAccepted = 0;

/** For what the user may be changing: asks again if a change was accepted meanwhile, which the answer may not know. */
export async function askUpToDate<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  const numBefore = numAccepted;
  const answer = await request();
  return numBefore === numAccepted ? answer : askUpToDate(request);
}
