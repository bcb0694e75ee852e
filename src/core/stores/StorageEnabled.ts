import { observable, runInAction, untracked } from 'mobx';
import { AppState } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { AppFocusHandler } from '@/core/AppStateHandler';
import type { AnyClass } from '@/core/screens/AnyClass';
import { invariant } from '@/core/tools/invariant';
import { Storage } from './Storage';

interface FieldOptions<Value, Store> {
  /** What the field holds when nothing is stored. */
  defaultValue: Value;
  /** A stored value that fails this counts as absent. Without it, one of another kind than a default that is not null. */
  isValid?: (stored: unknown) => boolean;
  /** Runs once, after loading. */
  handleInitialValue?: (value: Value, store: Store) => void;
  /** A stored value older than this is dropped. */
  clearAfterMs?: number;
  /** The server tells it again: see `dropCopies`. */
  isCopy?: boolean;
  /** Kept in the platform's secure storage. While the phone is locked, `Initialized` stays false. */
  secret?: {
    read(): Promise<unknown>;
    write(value: Value): Promise<unknown>;
    /** The secure storage has refused this value: it lasts only as long as the app runs. */
    handleUnsaved?(value: Value): void;
  };
  /** A value assigned before loading has ended replaces the stored one, unless this joins the two. */
  joinValues?: (assigned: Value, stored: Value) => Value;
}

/** One persisted field. `key` names it, here and in storage: no two classes may share one. */
type StoredField<Store> = {
  [Key in keyof Store & string]: { key: Key } & FieldOptions<Store[Key], Store>;
}[keyof Store & string];

/** What the wrapped class gains. A class that reads it itself declares `interface X extends StorageMembers {}`. */
export interface StorageMembers {
  /** Observable; true once every stored field holds its loaded or default value. */
  readonly Initialized: boolean;
}

/** The fields of one class, seen without their names: what they hold is checked where they are declared. */
type AnyField = { key: string } & FieldOptions<unknown, object>;

const writtenAtKey = (key: string) => `${key}.writtenAt`;

async function writeField({ key, secret, clearAfterMs }: AnyField, value: unknown) {
  if (secret) return secret.write(value).catch(() => secret.handleUnsaved?.(value));
  await Storage.Set(key, value);
  if (clearAfterMs) await Storage.Set(writtenAtKey(key), Date.now());
}

/** Fails while the phone may be locked. A storage that refuses an app in front of its user is not waited for. */
function readSecretField({ read }: NonNullable<AnyField['secret']>): Promise<unknown> {
  const secret = read();
  return AppState.currentState === 'active' ? secret.catch(() => null) : secret;
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

function isUsable({ defaultValue, isValid }: AnyField, stored: unknown): boolean {
  if (stored === null || stored === undefined) return false;
  return isValid ? isValid(stored) : defaultValue === null || kindOf(stored) === kindOf(defaultValue);
}

/** Null when there is nothing to load. */
async function readField({ key, secret, clearAfterMs }: AnyField): Promise<unknown> {
  if (secret) return readSecretField(secret);
  if (!clearAfterMs) return Storage.Get(key);
  const [value, writtenAt] = await Storage.GetMulti([key, writtenAtKey(key)]);
  return Date.now() - Number(writtenAt) > clearAfterMs ? null : value;
}

/** Reads again each time the app becomes active, until the secure storage gives its secrets out. */
function readFields(fields: readonly AnyField[]): Promise<unknown[]> {
  return new Promise((resolve) => {
    const read = async () => {
      try {
        resolve(await Promise.all(fields.map(readField)));
        AppFocusHandler.Unregister(read);
      } catch {
        // Locked.
      }
    };
    AppFocusHandler.Register(read);
    read();
  });
}

const copies = new Set<string>();

/**
 * Forgets what the device only holds as a copy of the server's answers, so that the next start does without. For after
 * a crash: a copy of another version may have a shape that no view can draw, and would end each start anew.
 */
export async function dropCopies() {
  await Promise.all([...copies].map((key) => Storage.Set(key, null)));
}

const classOfKey = new Map<string, string>();

function reportSharedKeys(fields: readonly AnyField[], className: string) {
  for (const { key } of fields) {
    const other = classOfKey.get(key);
    if (other && other !== className) console.error(`StorageEnabled duplicate key: "${key}"`);
    classOfKey.set(key, className);
  }
}

interface Accessor {
  get(): unknown;
  set(value: unknown): void;
}

function findAccessor(prototype: object, key: string): Accessor {
  let owner: object | null = prototype;
  while (owner && !Object.hasOwn(owner, key)) owner = Object.getPrototypeOf(owner);
  const accessor = owner && Object.getOwnPropertyDescriptor(owner, key);
  invariant(accessor?.get && accessor.set, `${key} must be declared as "@observable accessor ${key}"`);
  return { get: accessor.get, set: accessor.set };
}

/**
 * Makes fields of a class persistent: loaded when an instance is created, written whenever a new value is
 * assigned. Values are replaced, never changed in place.
 *
 *     export const VideoStore = new (StorageEnabled<VideoStoreClass>([
 *       { key: 'Muted', defaultValue: true },
 *     ])(VideoStoreClass))();
 */
export function StorageEnabled<Store extends object>(storedFields: readonly StoredField<Store>[]) {
  const fields = storedFields as readonly unknown[] as readonly AnyField[];

  return <Class extends AnyClass<Store>>(StoreClass: Class) => {
    if (AppConfig.IsDev) reportSharedKeys(fields, StoreClass.name);
    for (const { key, isCopy } of fields) if (isCopy) copies.add(key);
    const accessors = fields.map(({ key }) => findAccessor(StoreClass.prototype, key));
    const loadings = new WeakMap<object, { isDone: boolean; assigned: Set<AnyField> }>();

    class StorageEnabledWrapper extends (StoreClass as AnyClass) implements StorageMembers {
      static readonly _storageKeys: readonly string[] = fields.map(({ key }) => key);

      @observable accessor Initialized = false;

      // biome-ignore lint/suspicious/noExplicitAny: see AnyClass.
      constructor(...args: any[]) {
        super(...args);
        loadings.set(this, { isDone: false, assigned: new Set() });
        readFields(fields).then((values) => runInAction(() => finishLoading(this, values)));
      }
    }

    fields.forEach((field, index) => {
      const { get, set } = accessors[index];
      Object.defineProperty(StorageEnabledWrapper.prototype, field.key, {
        configurable: true,
        get,
        set(this: object, value: unknown) {
          const loading = loadings.get(this);
          const before = untracked(() => get.call(this));
          set.call(this, value);
          if (!loading) return; // The class is constructing itself: this is its own initial value.
          if (loading.isDone) {
            if (untracked(() => get.call(this)) !== before) writeField(field, value);
          } else {
            loading.assigned.add(field);
            if (!field.joinValues) writeField(field, value);
          }
        },
      });
    });

    function finishLoading(store: StorageEnabledWrapper, values: unknown[]) {
      const loading = loadings.get(store);
      if (!loading) return;
      loading.isDone = true;
      fields.forEach((field, index) => {
        const { get, set } = accessors[index];
        const stored = isUsable(field, values[index]) ? values[index] : field.defaultValue;
        if (!loading.assigned.has(field)) {
          set.call(store, stored);
        } else if (field.joinValues) {
          const joined = field.joinValues(get.call(store), stored);
          set.call(store, joined);
          writeField(field, joined);
        }
      });
      try {
        fields.forEach((field, index) => {
          field.handleInitialValue?.(accessors[index].get.call(store), store);
        });
      } finally {
        store.Initialized = true;
      }
    }

    return StorageEnabledWrapper as unknown as Class &
      AnyClass<StorageMembers> & { readonly _storageKeys: readonly string[] };
  };
}
