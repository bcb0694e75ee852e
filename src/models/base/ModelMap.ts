import { action, observable } from 'mobx';

/**
 * Shared models by key, for the few that stay for the whole run: a record whose key is known updates its
 * model in place. Who asks for one key is told only when that key gains a model.
 */
export class ModelMap<Item, Model extends { update(record: Item): void }> {
  private readonly models = observable.map<string, Model>([], { deep: false });

  constructor(private readonly keyOf: (record: Item) => string) {}

  get(key: string): Model | null {
    return this.models.get(key) ?? null;
  }

  /** The models of the records, in their order. Of two records of a new model the later one makes it. */
  @action add(records: readonly Item[], create: (record: Item) => Model): Model[] {
    const added = new Map<string, Model>();
    for (const record of records) {
      const key = this.keyOf(record);
      const known = this.models.get(key);
      if (known) known.update(record);
      else added.set(key, create(record));
    }
    this.models.merge(added);
    return records.map((record) => this.models.get(this.keyOf(record)) as Model);
  }

  @action clear() {
    this.models.clear();
  }
}
