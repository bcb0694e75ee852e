import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

// The phone's secure storage takes 2 KB for an item, and the accounts need tens of them. A secret is
// therefore cut into pieces, and its head item says where they lie. A new value goes beside the old one and
// becomes valid with the head, so that a crash at any moment leaves one of the two whole.

const PieceLength = 2048;

/** A push may start the app on a locked phone. No backup takes the secrets to another one. */
const options: SecureStore.SecureStoreOptions = {
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

interface Head {
  side: 'a' | 'b';
  pieces: number;
}

const pieceKeys = (key: string, { side, pieces }: Head) =>
  Array.from({ length: pieces }, (_, index) => `${key}.${side}.${index}`);

async function readHead(key: string): Promise<Head | null> {
  const text = await SecureStore.getItemAsync(key, options);
  return text === null ? null : JSON.parse(text);
}

/**
 * With the app, iOS deletes all that it stored but for its secrets. Where there is nothing else yet, they are those of
 * an earlier install, perhaps of another person.
 */
async function forgetEarlierInstall(key: string) {
  const isFirstStart = await AsyncStorage.getAllKeys().then(
    (keys) => keys.length === 0,
    () => false,
  );
  if (!isFirstStart) return;
  await writeSecret(key, 'null');
  await AsyncStorage.setItem('isInstalled', 'true');
}

/** The JSON text last written, null when there is none. Fails when the storage cannot be read now. */
export async function readSecret(key: string): Promise<string | null> {
  await forgetEarlierInstall(key);
  const head = await readHead(key);
  if (!head) return null;
  const pieces = await Promise.all(
    pieceKeys(key, head).map((pieceKey) => SecureStore.getItemAsync(pieceKey, options)),
  );
  return pieces.includes(null) ? null : pieces.join('');
}

/** Takes JSON text: only there can letters outside ASCII be escaped, which makes every letter one byte. */
export async function writeSecret(key: string, json: string): Promise<void> {
  const ascii = json.replace(
    /[\u0080-\uffff]/g,
    (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
  const old = await readHead(key);
  const head: Head = { side: old?.side === 'a' ? 'b' : 'a', pieces: Math.ceil(ascii.length / PieceLength) };
  await Promise.all(
    pieceKeys(key, head).map((pieceKey, index) =>
      SecureStore.setItemAsync(
        pieceKey,
        ascii.slice(index * PieceLength, (index + 1) * PieceLength),
        options,
      ),
    ),
  );
  await SecureStore.setItemAsync(key, JSON.stringify(head), options);
  if (old) {
    await Promise.all(pieceKeys(key, old).map((pieceKey) => SecureStore.deleteItemAsync(pieceKey, options)));
  }
}
