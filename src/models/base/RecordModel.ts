import { action } from 'mobx';
import { invariant } from '@/core/tools/invariant';
import { findUnsaved, type Shown, unsavedOf } from '@/core/tools/Unsaved';
import { ObservedFields, type Values } from './ObservedFields';

/** A symbol, so that no field of a record can take its place. */
const Fields = Symbol('fields');

/**
 * A server record that views can follow: each field of the record reads as a field of the model, and who has
 * read it is told when it changes. A model may stand wherever a record is taken.
 *
 * - A subclass names its fields by merging an interface, `interface PlayModel extends PlayRecord {}`. A class
 *   field would hide the record's.
 * - A field that neither the record nor the defaults may have brought is set with `assign`.
 * - Nested values are replaced, never changed in place.
 * - `{ ...model }` holds none of the fields: spread `model.toRecord()`.
 * - Methods and computed values keep their names, whatever the server sends.
 */
export abstract class RecordModel<Item extends object> {
  private readonly [Fields]: ObservedFields;

  constructor(source: Item, defaults: object = {}) {
    const record = plainRecord(source);
    defineFields(defaults);
    defineFields(record);
    this[Fields] = new ObservedFields(record, defaults);
    const unsaved = findUnsaved<Values>(this.constructor, (record as { id?: unknown }).id);
    if (unsaved) this[Fields].layOver(unsaved);
  }

  /**
   * Shows a change before the server has answered: see `Unsaved`. `change` reads the record that it is given, never
   * the model, which is made of it.
   */
  @action showChange(change: (record: Item) => Partial<Item>): Shown {
    const fields = this[Fields];
    const unsaved = unsavedOf<Values>(this.constructor, (this as { id?: unknown }).id);
    fields.layOver(unsaved);
    const thing = Object.keys(change(fields.sent() as Item)).join();
    return unsaved.show(fields, (values) => ({ ...values, ...change(values as Item) }), thing);
  }

  /** A plain copy of the record as it stands now, without the defaults. Who asks is told of every change. */
  toRecord(): Item {
    return this[Fields].readAll() as Item;
  }

  toJSON(): Item {
    return this.toRecord();
  }

  /** A plain copy of the record without what the user is changing in it. */
  protected get sentRecord(): Item {
    return { ...this[Fields].sent() } as Item;
  }

  /** The field as the server sent it, also while the model keeps it back. */
  protected sent<Name extends keyof Item & string>(name: Name): Item[Name] {
    return this[Fields].read(name) as Item[Name];
  }

  /** For new models in which null, false, 0 and an empty text mean "missing" too. Later records count as sent. */
  protected replaceEmpty() {
    this[Fields].replaceEmpty();
  }

  /** Takes over every field that the record carries. Part of an action. */
  protected assign(source: object) {
    const record = plainRecord(source);
    defineFields(record);
    this[Fields].writeAll(record);
  }
}

/** By field: what stands there, or what remains of what was sent. */
type Instead<Item> = { [Name in keyof Item]?: Item[Name] | ((sent: Item[Name]) => Item[Name]) };

/**
 * While `isKeptBack`, these fields of a model read as they stand in `instead`: a view can then show no more than it
 * may, and need not ask. `toRecord()` has them as they were sent.
 */
export function keepBack<Model extends RecordModel<object>>(
  { prototype }: { prototype: Model },
  isKeptBack: (model: Model) => boolean,
  instead: Instead<ReturnType<Model['toRecord']>>,
) {
  for (const [name, value] of Object.entries<unknown>(instead)) {
    Object.defineProperty(prototype, name, {
      get(this: Model) {
        if (!isKeptBack(this)) return this[Fields].read(name);
        return typeof value === 'function' ? value(this[Fields].read(name)) : value;
      },
      set(this: Model, newValue: unknown) {
        this[Fields].write(name, newValue);
      },
    });
  }
}

/** For who is handed a record or its model, and goes through the fields. */
export function plainRecord<Item extends object>(source: Item): Item {
  if (!(Fields in source)) return source;
  // The compiler takes a spread model for a whole record; it would be shown as an empty one.
  invariant(source instanceof RecordModel, 'A spread model holds none of its fields: spread its toRecord()');
  return source.toRecord();
}

const knownFields = new Set<string>();

function defineFields(record: object) {
  for (const name in record) {
    if (knownFields.has(name)) continue;
    knownFields.add(name);
    if (name in RecordModel.prototype) continue;
    Object.defineProperty(RecordModel.prototype, name, {
      get(this: { [Fields]: ObservedFields }) {
        return this[Fields].read(name);
      },
      set(this: { [Fields]: ObservedFields }, value: unknown) {
        this[Fields].write(name, value);
      },
    });
  }
}
