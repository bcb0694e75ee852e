import { noop } from 'es-toolkit';
import { action, observableRef } from 'mobx';
import { isSameValue } from './isSameValue';
import { Line } from './Line';

type Apply<Value> = (value: Value) => Value;

/** Who has the value as the server sent it. There may be several: each view that loads a list has a copy of its own. */
export interface Copy<Value> {
  sent(): Value;
  /** Writes into it what the server has made. */
  accept(apply: Apply<Value>): void;
  /** Asks the server for it. */
  renew?(): Promise<unknown>;
}

/** A change that shows before its answer: hand it to `save`. */
export interface Shown {
  /** Runs `work` once the former change of the same thing has ended. */
  inTurn<Result>(work: () => Promise<Result>): Promise<Result>;
  /** The copy in which it was made has it from the server. */
  readonly isSaved: boolean;
  /** By a newer change of the same thing in the same copy, which goes out in its place. */
  readonly isReplaced: boolean;
  /** Nobody knows what has become of the former change, nor, therefore, whether this one is still needed. */
  readonly isUnsure: boolean;
  /** The server has sent the value since: with the change in it or without, nobody knows. */
  readonly isCrossed: boolean;
  renew?(): Promise<unknown>;
  /** If it was made, every copy has it from now on. If not, or if nobody knows (null), it no longer shows. */
  end(isMade: boolean | null): void;
}

interface Change<Value> extends Shown {
  readonly copy: Copy<Value>;
  readonly apply: Apply<Value>;
  readonly thing: string;
  isMade: boolean;
  isReplaced: boolean;
  isUnsure: boolean;
  isCrossed: boolean;
}

/**
 * What the user has changed in a value and the server has not answered yet. It is laid over that value, and so holds
 * over whatever else arrives meanwhile, which may be older than the change.
 */
export class Unsaved<Value> {
  @observableRef private accessor changes: readonly Change<Value>[] = [];
  private readonly copies = new Set<Copy<Value>>();
  private readonly lines = new Map<string, Line>();

  get isEmpty() {
    return this.changes.length === 0;
  }

  /** The value as the user is to see it. */
  over(value: Value): Value {
    return this.changes.reduce((changed, { apply }) => apply(changed), value);
  }

  /** For another copy, which was loaded while the value is being changed. */
  join(copy: Copy<Value>) {
    this.copies.add(copy);
  }

  /**
   * `apply` names the new state and never flips the old one: it may meet a value that has the change already. `thing`
   * is what it changes, if that is not the whole value.
   */
  @action show(copy: Copy<Value>, apply: Apply<Value>, thing = ''): Shown {
    const change: Change<Value> = {
      copy,
      apply,
      thing,
      isMade: false,
      isReplaced: false,
      isUnsure: false,
      isCrossed: false,
      get isSaved() {
        const sent = copy.sent();
        return isSameValue(apply(sent), sent);
      },
      renew: copy.renew,
      inTurn: (work) => {
        const result = this.lineUp(change).Add(work);
        underWay = Promise.allSettled([underWay, result]).then(noop);
        return result;
      },
      end: action((isMade: boolean | null) => this.end(change, isMade)),
    };
    this.join(copy);
    this.changes = [...this.changes, change];
    return change;
  }

  /** The value has come from the server, and not by a change. */
  cross() {
    for (const change of this.changes) change.isCrossed = true;
  }

  /** For the next account: these are not its changes. */
  @action clear() {
    this.changes = [];
  }

  private lineUp(change: Change<Value>): Line {
    const { copy, thing } = change;
    for (const each of this.changes) {
      if (each !== change && each.copy === copy && each.thing === thing) each.isReplaced = true;
    }
    const line = this.lines.get(thing) ?? new Line();
    this.lines.set(thing, line);
    return line;
  }

  private end(change: Change<Value>, isMade: boolean | null) {
    change.isMade = isMade === true;
    if (isMade !== false) numMade += 1;
    const left: Change<Value>[] = [];
    for (const each of this.changes) {
      if (each === change && !isMade) continue;
      // In the order in which they were made.
      const isNext = each.isMade && !left.some(({ thing }) => thing === each.thing);
      if (isNext) for (const copy of this.copies) copy.accept(each.apply);
      else left.push(each);
    }
    this.changes = left;
    const next = left.find(({ thing }) => thing === change.thing);
    if (next && isMade === null) next.isUnsure = true;
    if (this.isEmpty) this.copies.clear();
  }
}

let numMade = 0;

/** For what the user may be changing: asks again if a change was made meanwhile, which the answer may not know. */
export async function askUpToDate<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  const numBefore = numMade;
  const answer = await request();
  return numBefore === numMade ? answer : askUpToDate(request);
}

let underWay: Promise<unknown> = Promise.resolve();

/** For a page that can show a change only once the server lists it: answers whether one was made meanwhile. */
export async function whenSaved(): Promise<boolean> {
  const numBefore = numMade;
  await underWay;
  return numBefore !== numMade;
}

let shared: { kind: unknown; id: unknown; unsaved: Unsaved<unknown> }[] = [];

/** For a copy that was just loaded of a thing that each view loads for itself: null, unless that is being changed. */
export function findUnsaved<Value>(kind: unknown, id: unknown): Unsaved<Value> | null {
  const isThis = (each: (typeof shared)[number]) => each.kind === kind && each.id === id;
  return (shared.find((each) => isThis(each) && !each.unsaved.isEmpty)?.unsaved as Unsaved<Value>) ?? null;
}

/** For who is about to change such a thing. */
export function unsavedOf<Value>(kind: unknown, id: unknown): Unsaved<Value> {
  const found = findUnsaved<Value>(kind, id);
  if (found) return found;
  const unsaved = new Unsaved<Value>();
  shared = shared.filter((each) => !each.unsaved.isEmpty);
  shared.push({ kind, id, unsaved: unsaved as Unsaved<unknown> });
  return unsaved;
}

/** For the next account, which sees the same things and has changed none. */
export function forgetUnsaved() {
  shared = [];
}
