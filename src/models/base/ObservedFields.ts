import { isPlainObject } from 'es-toolkit';
import { compareStructural, createAtom, type IAtom } from 'mobx';
import type { Copy, Unsaved } from '@/core/tools/Unsaved';
import { isObserving } from './isObserving';

export type Values = Record<string, unknown>;

/** In place of a field's name: who has read all of them. */
const Every = Symbol('every field');

/**
 * The values behind a `RecordModel`.
 *
 * A game brings thousands of plays with dozens of fields, and a handful of rows shows them. So the values
 * are plain data, and a field costs an observable only while somebody observes it.
 */
export class ObservedFields implements Copy<Values> {
  private readonly values: Values;
  /** Read in place of what the record lacks: written into each record, they would cost more than parsing it. */
  private readonly defaults: Values;
  private atoms: Map<string | symbol, IAtom> | null = null;
  private unsaved: Unsaved<Values> | null = null;

  constructor(record: object, defaults: object) {
    this.values = { ...record };
    this.defaults = defaults as Values;
  }

  sent(): Values {
    return this.values;
  }

  accept(apply: (values: Values) => Values) {
    this.writeAll(apply(this.values));
  }

  read(name: string): unknown {
    this.observe(name);
    return this.peek(name);
  }

  readAll(): object {
    this.observe(Every);
    return { ...this.shown };
  }

  /** Lays over the values what the user has changed in them, from now on. */
  layOver(unsaved: Unsaved<Values>) {
    if (this.unsaved === unsaved) return;
    unsaved.join(this);
    this.unsaved = unsaved;
    this.tellAll();
  }

  write(name: string, value: unknown) {
    const one = this.atoms?.get(name);
    const every = this.atoms?.get(Every);
    // Records come whole, and most of what they bring is on the screen already.
    if ((one || every) && compareStructural(this.peek(name, this.values), value)) return;
    this.values[name] = value;
    one?.reportChanged();
    every?.reportChanged();
  }

  writeAll(record: object) {
    if (!this.atoms?.size) {
      Object.assign(this.values, record);
      return;
    }
    let hasNewField = false;
    for (const [name, value] of Object.entries(record)) {
      if (this.peek(name) === undefined) hasNewField = true;
      this.write(name, value);
    }
    // A view that looked for the field before any record had it found nothing that it could observe.
    if (hasNewField) this.tellAll();
  }

  replaceEmpty() {
    const { values, defaults } = this;
    for (const name in defaults) {
      if (!values[name] && values[name] !== undefined) values[name] = defaults[name];
    }
  }

  private get shown(): Values {
    return this.unsaved ? this.unsaved.over(this.values) : this.values;
  }

  private tellAll() {
    for (const atom of [...(this.atoms?.values() ?? [])]) atom.reportChanged();
  }

  private peek(name: string, values = this.shown): unknown {
    const value = values[name];
    if (value !== undefined && value !== null) return value;
    const fallback = this.defaults[name];
    // Views read on in a field that is an empty record by default, such as `display`: there a null says no more.
    return value === undefined || isPlainObject(fallback) ? fallback : value;
  }

  private observe(name: string | symbol) {
    if (!isObserving()) return;
    this.atoms ??= new Map();
    const { atoms } = this;
    let atom = atoms.get(name);
    if (!atom) {
      atom = createAtom(String(name), undefined, () => atoms.delete(name));
      atoms.set(name, atom);
    }
    atom.reportObserved();
  }
}
