// A browser has no secure storage. The secret lies encrypted in local storage; its key lies in IndexedDB,
// which can hold a key that works but cannot be read out.

const DatabaseName = 'secrets';
const StoreName = 'keys';
const KeyName = 'main';
const IvLength = 12;

/** A broken IndexedDB may never answer, and the app is not drawn before it has. */
const PatienceMs = 15_000;

function resultOf<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    setTimeout(() => reject(new Error('IndexedDB does not answer')), PatienceMs);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** Without a version it opens whichever is there. One that lacks the store gets it with the next version. */
async function openDatabase(version?: number): Promise<IDBDatabase> {
  const opening = indexedDB.open(DatabaseName, version);
  opening.onupgradeneeded = () => opening.result.createObjectStore(StoreName);
  const database = await resultOf(opening);
  if (database.objectStoreNames.contains(StoreName)) return database;
  database.close();
  return openDatabase(database.version + 1);
}

async function openKeys(mode: IDBTransactionMode) {
  const database = await openDatabase();
  const transaction = database.transaction(StoreName, mode);
  transaction.oncomplete = () => database.close();
  transaction.onabort = () => database.close();
  return transaction.objectStore(StoreName);
}

async function keptKey(): Promise<CryptoKey | undefined> {
  const keys = await openKeys('readonly');
  return resultOf(keys.get(KeyName));
}

/** Two tabs may get here together: within one transaction the first key stays and the second gives way. */
async function createKey(): Promise<CryptoKey> {
  const created = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const keys = await openKeys('readwrite');
  const kept: CryptoKey | undefined = await resultOf(keys.get(KeyName));
  if (kept) return kept;
  await resultOf(keys.put(created, KeyName));
  return created;
}

// By hand it takes a slow phone a good part of a second for an account with hundreds of groups: older browsers alone do so.
const toText = (bytes: Uint8Array) =>
  bytes.toBase64?.() ?? btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
const toBytes = (text: string) =>
  Uint8Array.fromBase64?.(text) ?? Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));

/** A browser that blocks all cookies keeps nothing for a page, and refuses to be asked. */
function findStored(key: string): string | null {
  try {
    return localStorage.getItem(key);
  } catch {
    return null;
  }
}

/** The text last written, null when there is none. Fails when the browser refuses its key. */
export async function readSecret(key: string): Promise<string | null> {
  const stored = findStored(key);
  if (!stored) return null;
  const secretKey = await keptKey();
  if (!secretKey) return null;
  try {
    const bytes = toBytes(stored);
    const iv = bytes.subarray(0, IvLength);
    const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, secretKey, bytes.subarray(IvLength));
    return new TextDecoder().decode(plain);
  } catch {
    // Written with a key that the browser has since dropped: it can never be read again.
    return null;
  }
}

/** Fails without IndexedDB, and on a page served over plain HTTP from another machine, where browsers encrypt nothing. */
export async function writeSecret(key: string, text: string): Promise<void> {
  const secretKey = (await keptKey()) ?? (await createKey());
  const iv = crypto.getRandomValues(new Uint8Array(IvLength));
  const secret = await crypto.subtle.encrypt(
    { name: 'AES-GCM', iv },
    secretKey,
    new TextEncoder().encode(text),
  );
  const bytes = new Uint8Array(IvLength + secret.byteLength);
  bytes.set(iv);
  bytes.set(new Uint8Array(secret), IvLength);
  localStorage.setItem(key, toText(bytes));
}
