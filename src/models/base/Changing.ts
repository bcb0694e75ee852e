import { type Shown, Unsaved } from '@/core/tools/Unsaved';

type Apply<Value> = (value: Value) => Value;

/** Who has the thing as the server sent it. */
export interface Holder<Value> {
  readonly sent: Value;
  change(apply: Apply<Value>): void;
  /** Shows, from now on, what the user has changed in it. */
  layOver(unsaved: Unsaved<Value>): void;
}

const all = new Set<Changing<unknown>>();

/**
 * One thing that the user is changing, until the server has answered: a comment, say. Besides the holder that was
 * changed, those show it that a view makes of the thing meanwhile, because it has loaded anew.
 */
export class Changing<Value> {
  /** Null, as for nearly everything, while nobody is changing it. */
  static Find<Value>(kind: unknown, id: unknown): Changing<Value> | null {
    for (const each of all) {
      if (each.unsaved.isEmpty) all.delete(each);
      else if (each.kind === kind && each.id === id) return each as Changing<Value>;
    }
    return null;
  }

  /** For who is about to change it. */
  static Of<Value>(kind: unknown, id: unknown, holder: Holder<Value>): Changing<Value> {
    const changing = Changing.Find<Value>(kind, id) ?? new Changing<Value>(kind, id);
    changing.join(holder);
    return changing;
  }

  /** For the next account, which sees the same things and has changed none. */
  static Clear() {
    all.clear();
  }

  private readonly kind: unknown;
  private readonly id: unknown;
  private readonly holders = new Set<Holder<Value>>();
  private readonly unsaved = new Unsaved<Value>({
    read: () => [...this.holders][0].sent,
    accept: (apply) => {
      for (const holder of this.holders) holder.change(apply);
    },
  });

  private constructor(kind: unknown, id: unknown) {
    this.kind = kind;
    this.id = id;
  }

  join(holder: Holder<Value>) {
    this.holders.add(holder);
    holder.layOver(this.unsaved);
  }

  show(apply: Apply<Value>, thing?: string): Shown {
    all.add(this as Changing<unknown>);
    return this.unsaved.show(apply, thing);
  }
}
