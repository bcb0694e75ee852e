import { action, observable } from 'mobx';
import type { Id } from '@/api/records/common';
import { invariant } from '@/core/tools/invariant';

interface ItemModelInstance<Item> {
  update(record: Partial<Item>): void;
}

interface Entry<Model> {
  model: Model;
  /** How many registrations hold it. */
  holders: number;
}

/** A server's word on a reaction of the signed-in user: the field named after the item's kind tells which item. */
type EmojiUsage<Key extends string> = { emojiId?: string | null } & { [Name in Key]?: Id | null };

/**
 * The shared models of one kind of content: whoever loads an item, every view of it holds the same model.
 * A model is kept while a registration (a mounted screen or component) holds it.
 */
export class ContentItemStore<
  Item extends { id: Id },
  Model extends ItemModelInstance<Item>,
  Key extends string,
> {
  /** The stores of all kinds that have been loaded so far. */
  static readonly All: { NumModels: number; Unregister(registrationId: Id): void }[] = [];

  readonly ItemModel: new (
    record: Item,
  ) => Model;
  readonly Key: Key;
  /** The signed-in user's own reaction, by item id. */
  @observable accessor emojiUsages: Record<string, string | null | undefined> = {};

  // By the text of the item's id: links and routes know it as text, the server's records as a number.
  private readonly Models = new Map<string, Entry<Model>>();
  private readonly Registrations = new Map<Id, Set<string>>();

  constructor({ ItemModel, Key }: { ItemModel: new (record: Item) => Model; Key: Key }) {
    invariant(ItemModel, 'ItemModel is required for ContentItemStore');
    invariant(Key, 'Key is required');
    this.ItemModel = ItemModel;
    this.Key = Key;
    ContentItemStore.All.push(this);
  }

  get NumModels(): number {
    return this.Models.size;
  }

  /** The models of the records, in their order; the registration holds them from now on. */
  Process({
    registrationId,
    items,
    emojiUsages,
  }: {
    registrationId: Id;
    items: readonly Item[] | null | undefined;
    emojiUsages?: readonly EmojiUsage<Key>[] | null;
  }): Model[] {
    invariant(registrationId, 'registrationId is required');
    if (!items) return [];
    const models = items.map((item) => {
      const known = this.Get(item.id);
      known?.update(item);
      return this.hold(registrationId, String(item.id), known ?? new this.ItemModel(item));
    });
    this.AddEmojiUsages(emojiUsages);
    return models;
  }

  /** Null while no registration holds the item. */
  Get(id: Id): Model | null {
    return this.Models.get(String(id))?.model ?? null;
  }

  /** For a registration that takes in new items without end: it lets go of all others. */
  KeepOnly(registrationId: Id, ids: readonly Id[]) {
    const kept = ids.map((id) => [String(id), this.Get(id)] as const);
    this.Unregister(registrationId);
    for (const [id, model] of kept) if (model) this.hold(registrationId, id, model);
  }

  Unregister(registrationId: Id) {
    for (const id of this.Registrations.get(registrationId) ?? []) {
      const entry = this.Models.get(id);
      if (!entry) continue;
      entry.holders -= 1;
      if (entry.holders === 0) this.Models.delete(id);
    }
    this.Registrations.delete(registrationId);
  }

  /** For content that reads differently to each account. */
  Clear() {
    this.Models.clear();
    this.Registrations.clear();
  }

  protected heldBy(registrationId: Id): Model[] {
    return [...(this.Registrations.get(registrationId) ?? [])].flatMap((id) => this.Get(id) ?? []);
  }

  protected hold(registrationId: Id, id: string, model: Model): Model {
    const entry = this.Models.get(id) ?? { model, holders: 0 };
    const held = this.Registrations.get(registrationId) ?? new Set();
    if (!held.has(id)) entry.holders += 1;
    this.Models.set(id, entry);
    this.Registrations.set(registrationId, held.add(id));
    return entry.model;
  }

  /** Set one by one: only the rows of these items are redrawn. */
  @action AddEmojiUsages(usages: readonly EmojiUsage<Key>[] | null | undefined) {
    for (const usage of usages ?? []) {
      const id = usage[this.Key];
      if (id) this.emojiUsages[String(id)] = usage.emojiId;
    }
  }
}
