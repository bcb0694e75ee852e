import { AppState, type EventSubscription } from 'react-native';

type Handler = () => void;

/** Calls its registered functions each time the app enters a state whose name matches the pattern. */
export class AppStateHandler {
  private readonly regex: RegExp;
  private readonly subscriptions = new Map<Handler, EventSubscription>();

  constructor({ regex }: { regex: RegExp }) {
    this.regex = regex;
  }

  Register(fn: Handler) {
    if (this.subscriptions.has(fn)) return;
    const subscription = AppState.addEventListener('change', (state) => {
      if (this.regex.test(state)) fn();
    });
    this.subscriptions.set(fn, subscription);
  }

  Unregister(fn: Handler) {
    this.subscriptions.get(fn)?.remove();
    this.subscriptions.delete(fn);
  }
}

/** The app became active. */
export const AppFocusHandler = new AppStateHandler({ regex: /^active$/i });

/** The app left the foreground. On the way out iOS reports "inactive" and then "background": two calls. */
export const AppBlurHandler = new AppStateHandler({ regex: /^(background|inactive)/i });
