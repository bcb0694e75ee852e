import { _isComputingDerivation, compareStructural, createAtom, type IAtom } from 'mobx';

type Fields = Record<string, unknown>;

/**
 * A server record that views can follow: each field of the record reads as a field of the model, and who has
 * read it is told when it changes.
 *
 * A game brings thousands of plays with dozens of fields, and a handful of rows shows them. So the values
 * are plain data, and a field costs an observable only while somebody observes it.
 *
 * - A subclass names its fields by merging an interface, `interface PlayModel extends PlayRecord {}`. A class
 *   field would hide the record's.
 * - Nested values are replaced, never changed in place.
 * - Methods and computed values keep their names, whatever the server sends.
 */
export abstract class RecordModel {
  private static readonly knownFields = new Set<string>();

  private readonly recordFields: Fields;
  /** Read in place of what the record lacks: written into each record, they would cost more than parsing it. */
  private readonly defaults: Fields;
  private observedFields: Map<string, IAtom> | null = null;

  constructor(record: object, defaults: object = {}) {
    RecordModel.defineFields(defaults);
    RecordModel.defineFields(record);
    this.defaults = defaults as Fields;
    this.recordFields = { ...record };
  }

  /** For new models in which null, false, 0 and an empty text mean "missing" too. Later records count as sent. */
  protected replaceEmpty() {
    const { recordFields, defaults } = this;
    for (const name in defaults) {
      if (!recordFields[name] && recordFields[name] !== undefined) recordFields[name] = defaults[name];
    }
  }

  /** Takes over every field that the record carries. Part of an action. */
  protected assign(record: object) {
    RecordModel.defineFields(record);
    const observed = this.observedFields;
    if (!observed?.size) {
      Object.assign(this.recordFields, record);
      return;
    }
    let hasNewField = false;
    for (const [name, value] of Object.entries(record)) {
      if (this.peek(name) === undefined) hasNewField = true;
      this.write(name, value);
    }
    // A view that looked for the field before any record had it found nothing that it could observe.
    if (hasNewField) for (const atom of [...observed.values()]) atom.reportChanged();
  }

  private static defineFields(record: object) {
    for (const name in record) {
      if (RecordModel.knownFields.has(name)) continue;
      RecordModel.knownFields.add(name);
      if (name in RecordModel.prototype) continue;
      Object.defineProperty(RecordModel.prototype, name, {
        get(this: RecordModel) {
          return this.read(name);
        },
        set(this: RecordModel, value: unknown) {
          this.write(name, value);
        },
      });
    }
  }

  private read(name: string): unknown {
    if (_isComputingDerivation()) this.observe(name).reportObserved();
    return this.peek(name);
  }

  private peek(name: string): unknown {
    const value = this.recordFields[name];
    return value === undefined ? this.defaults[name] : value;
  }

  private write(name: string, value: unknown) {
    const atom = this.observedFields?.get(name);
    // Records come whole, and most of what they bring is on the screen already.
    if (atom && compareStructural(this.peek(name), value)) return;
    this.recordFields[name] = value;
    atom?.reportChanged();
  }

  private observe(name: string): IAtom {
    this.observedFields ??= new Map();
    const observed = this.observedFields;
    let atom = observed.get(name);
    if (!atom) {
      atom = createAtom(name, undefined, () => observed.delete(name));
      observed.set(name, atom);
    }
    return atom;
  }
}
