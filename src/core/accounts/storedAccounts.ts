import { difference, isEqual } from 'es-toolkit';
import type { AuthInfo } from '@/api/AuthTools';
import type { UserRecord } from '@/api/records/users';
import { Storage } from '@/core/stores/Storage';

export interface Account {
  info: UserRecord;
  authInfo: AuthInfo;
}

// A short list in the secure storage says who is signed in, with which tokens. Each user's record, which is long and
// changes often, lies beside it under a key of its own: a change writes one, and one that is damaged costs one account.

const SignInsKey = 'accounts';
const recordKey = (userId: string) => `${SignInsKey}.${userId}`;

/** What was last read or written. Null while that is in doubt. */
let storedSignIns: readonly AuthInfo[] | null = null;
const storedRecords = new Map<string, UserRecord | null>();

export const signInsOf = (accounts: readonly Account[]) => accounts.map(({ authInfo }) => authInfo);

export const isText = (value: unknown) => typeof value === 'string' && value !== '';

function isAccount(account: Partial<Account> | null): account is Account {
  const { userId, token, deviceId } = account?.authInfo ?? {};
  return [userId, token, deviceId].every(isText) && account?.info?.id === userId;
}

async function readAccount(authInfo: AuthInfo | null): Promise<Partial<Account> | null> {
  if (!authInfo?.userId) return null;
  const info = (await Storage.GetSecret(recordKey(authInfo.userId)).catch(() => null)) as UserRecord | null;
  if (!info) return null;
  storedRecords.set(authInfo.userId, info);
  return { authInfo, info };
}

/** Leaves out what is damaged. Fails while the phone is locked. */
export async function readAccounts(): Promise<Account[]> {
  const list = await Storage.GetSecret(SignInsKey);
  if (!Array.isArray(list)) return [];
  // Earlier versions kept the whole accounts there. The first change replaces them.
  const isWhole = list.some((entry) => entry?.authInfo);
  storedSignIns = isWhole ? null : list;
  return (isWhole ? list : await Promise.all(list.map(readAccount))).filter(isAccount);
}

const SignedOutKey = 'signedOut';

/** Tells the browser's other tabs at once, for they hear of it from the server too. */
export const noteSignOut = (signIn?: AuthInfo) => Storage.Set(SignedOutKey, signIn?.deviceId);

/** Whether it was on this device that the user signed out. */
export const wasSignedOutHere = async (signIn?: AuthInfo) =>
  signIn?.deviceId === (await Storage.Get(SignedOutKey));

/** Writes what has changed. Fails if any of that could not be written. */
export async function writeAccounts(accounts: readonly Account[]): Promise<void> {
  const writes: Promise<void>[] = [];
  for (const { info } of accounts) {
    if (storedRecords.get(info.id) === info) continue;
    storedRecords.set(info.id, info);
    writes.push(Storage.SetSecret(recordKey(info.id), info));
  }
  const signIns = signInsOf(accounts);
  if (!isEqual(storedSignIns, signIns)) {
    storedSignIns = signIns;
    writes.push(Storage.SetSecret(SignInsKey, signIns));
  }
  const left = difference(
    [...storedRecords.keys()],
    signIns.map(({ userId }) => userId),
  );
  for (const userId of left) {
    storedRecords.delete(userId);
    writes.push(Storage.SetSecret(recordKey(userId), null));
  }
  try {
    await Promise.all(writes);
  } catch (error) {
    storedSignIns = null;
    for (const userId of [...storedRecords.keys(), ...left]) storedRecords.set(userId, null);
    throw error;
  }
}
