import { type Shown, Unsaved } from '@/core/tools/Unsaved';
import type { ObservedFields, Values } from './ObservedFields';

const all = new Set<Changing>();

/**
 * One thing that the user is changing, until the server has answered: a comment, say. Besides the model that was
 * changed, those show it that a list makes of the thing meanwhile, because it has loaded anew.
 */
export class Changing {
  /** Null, as for nearly every model, while nobody is changing it. */
  static Find(kind: unknown, id: unknown): Changing | null {
    for (const each of all) if (each.kind === kind && each.id === id) return each;
    return null;
  }

  /** For the next account, which sees the same things and has changed none. */
  static Clear() {
    all.clear();
  }

  private readonly kind: unknown;
  private readonly id: unknown;
  private readonly models = new Set<ObservedFields>();
  private readonly unsaved = new Unsaved<Values>((apply) => {
    for (const fields of this.models) fields.change(apply);
  });

  constructor(kind: unknown, id: unknown) {
    this.kind = kind;
    this.id = id;
  }

  join(fields: ObservedFields) {
    this.models.add(fields);
    fields.layOver(this.unsaved);
  }

  show(apply: (values: Values) => Values): Shown {
    const shown = this.unsaved.show(apply);
    all.add(this);
    return {
      end: (isAccepted) => {
        shown.end(isAccepted);
        if (this.unsaved.isEmpty) all.delete(this);
      },
    };
  }
}
