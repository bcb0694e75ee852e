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
  private observedFields: Map<string, IAtom> | null = null;

  constructor(record: object) {
    RecordModel.defineFields(record);
    this.recordFields = { ...record };
  }

  /** For a new model: what the record does not have. */
  protected fillMissing(defaults: object) {
    this.fill(defaults, (value) => value === undefined);
  }

  /** For a new model: what the record does not have, or has as null, false, 0 or an empty text. */
  protected fillEmpty(defaults: object) {
    this.fill(defaults, (value) => !value);
  }

  /** Takes over every field that the record carries. Part of an action. */
  protected assign(record: object) {
    RecordModel.defineFields(record);
    const observed = this.observedFields;
    if (!observed?.size) {
      Object.assign(this.recordFields, record);
      return;
    }
    const hasNewFields = Object.keys(record).some((name) => !(name in this.recordFields));
    for (const [name, value] of Object.entries(record)) this.write(name, value);
    // A field that no record had when a view looked for it was not there to be observed.
    if (hasNewFields) for (const atom of [...observed.values()]) atom.reportChanged();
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

  private fill(defaults: object, isMissing: (value: unknown) => boolean) {
    RecordModel.defineFields(defaults);
    const fields = this.recordFields;
    for (const name in defaults) if (isMissing(fields[name])) fields[name] = (defaults as Fields)[name];
  }

  private read(name: string): unknown {
    if (_isComputingDerivation()) this.observe(name).reportObserved();
    return this.recordFields[name];
  }

  private write(name: string, value: unknown) {
    const atom = this.observedFields?.get(name);
    // Records come whole, and most of what they bring is on the screen already.
    if (atom && compareStructural(this.recordFields[name], value)) return;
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
