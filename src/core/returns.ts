import { listenToReconnect } from '@/platform/device/connection';
import { AppFocusHandler } from './AppStateHandler';

/** A phone wakes before its network does, and a network is there before it carries anything. */
const LaterTriesMs = [3000, 10_000];

const listeners = new Set<() => void>();
let laterTries: ReturnType<typeof setTimeout>[] = [];

/** Whatever has failed is worth another try. */
export function tellOfReturn() {
  for (const listener of [...listeners]) listener();
}

function handleReturn() {
  for (const laterTry of laterTries) clearTimeout(laterTry);
  tellOfReturn();
  laterTries = LaterTriesMs.map((ms) => setTimeout(tellOfReturn, ms));
}

AppFocusHandler.Register(handleReturn);
listenToReconnect(handleReturn);

/**
 * For what has failed: tells each time that the app or the connection has returned, and twice more soon afterwards.
 * Returns the way to stop.
 */
export function listenToReturn(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
