import { isRefusal } from '@/api/RequestError';
import { listenToReconnect } from '@/platform/device/connection';
import { AppFocusHandler } from './AppStateHandler';

/** A phone wakes before its network does, and a network is there before it carries anything. */
const LaterTriesMs = [3000, 10_000];
const RetryMs = 5000;

type Listener = () => void;

const listeners = new Set<Listener>();
const renewalListeners = new Set<Listener>();
let laterTries: ReturnType<typeof setTimeout>[] = [];

/** Also called when a server that was out of reach lets a live connection in again. */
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

function subscribe(all: Set<Listener>, listener: Listener): () => void {
  all.add(listener);
  return () => void all.delete(listener);
}

/**
 * For what has failed: tells each time that the app or the connection has returned, and twice more soon afterwards.
 * Returns the way to stop.
 */
export const listenToReturn = (listener: Listener) => subscribe(listeners, listener);

/** For what loads without a request of its own, as pictures do: tells when the user has asked again, and was answered. */
export const listenToRenewal = (listener: Listener) => subscribe(renewalListeners, listener);

export function tellOfRenewal() {
  for (const listener of [...renewalListeners]) listener();
}

/** Asks at once, with each return, and now and then: a line may fail one request and lose no live connection. */
export function askUntilAnswered<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  return new Promise((resolve, reject) => {
    let laterTry: ReturnType<typeof setTimeout>;
    const ask = async () => {
      try {
        resolve(await request());
      } catch (error) {
        clearTimeout(laterTry);
        if (!isRefusal(error)) {
          laterTry = setTimeout(ask, RetryMs);
          return;
        }
        reject(error);
      }
      clearTimeout(laterTry);
      stop();
    };
    const stop = listenToReturn(ask);
    void ask();
  });
}
