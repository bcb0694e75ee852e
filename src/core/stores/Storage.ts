import AsyncStorage from '@react-native-async-storage/async-storage';
import { AssertionTools } from '@/core/tools/AssertionTools';
import { invariant } from '@/core/tools/invariant';
import { JSONTools } from '@/core/tools/JSONTools';
import { readSecret, writeSecret } from '@/platform/device/secrets';

const parse = (text: string | null | undefined) => JSONTools.TryParseValue(text ?? 'null');

// JSON has no undefined: stored as it stands, it could not be read back.
const toText = (value: unknown) => JSON.stringify(value ?? null);

let lastSecretStep: Promise<unknown> = Promise.resolve();

/** A secret takes several steps to read or write: one at a time, in the order of the calls. */
function afterOtherSecrets<Result>(step: () => Promise<Result>): Promise<Result> {
  const result = lastSecretStep.then(step);
  lastSecretStep = result.catch(() => {});
  return result;
}

/** What each key is to hold next. */
const waitingSecrets = new Map<string, string>();

/** JSON values under text keys. Keys are shared by the whole app. */
export class Storage {
  /** Writes of one key end in the order of the calls: the device's storage works them off one by one. */
  static async Set(key: string, value: unknown): Promise<void> {
    invariant(typeof key === 'string', 'key string is required');
    try {
      await AsyncStorage.setItem(key, toText(value));
    } catch {
      // A full or blocked storage costs the user a remembered choice, never the action that set it.
    }
  }

  /** Null when nothing readable is stored. */
  static async Get(key: string): Promise<unknown> {
    invariant(typeof key === 'string', 'key string is required');
    return AsyncStorage.getItem(key).then(parse, () => null);
  }

  /** One value per key, in the order of the keys. */
  static async GetMulti(keys: readonly string[]): Promise<unknown[]> {
    AssertionTools.ArrayWithItems(keys, 'keys');
    try {
      const texts = new Map(await AsyncStorage.multiGet(keys));
      return keys.map((key) => parse(texts.get(key)));
    } catch {
      return keys.map(() => null);
    }
  }

  /**
   * Unlike `Set` it fails when nothing could be written: a lost secret is more than a forgotten choice. Of the values
   * that wait for their turn only a key's newest is written, and not before what was to be written before it.
   */
  static async SetSecret(key: string, value: unknown): Promise<void> {
    const text = toText(value);
    waitingSecrets.set(key, text);
    await afterOtherSecrets(async () => {
      if (waitingSecrets.get(key) !== text) return;
      waitingSecrets.delete(key);
      await writeSecret(key, text);
    });
  }

  /**
   * Null when nothing is stored. Unlike `Get` it fails when the secret exists but cannot be read now, as
   * on a phone that nobody has unlocked since it was started.
   */
  static async GetSecret(key: string): Promise<unknown> {
    return parse(await afterOtherSecrets(() => readSecret(key)));
  }
}
