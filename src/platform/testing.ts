/*
 * Everything the fake answers comes from one token and one map of listeners: `emit` calls what
 * `addListener` stored, and `endActivity` clears the token that `getStoredToken` reads, if it is
 * given that same token.
 */
import type { LiveActivityEvents, LiveActivityModule } from './services/liveActivityModule';

/** For tests: a native module with the required operations only. It has room for one activity. */
export function fakeLiveActivities() {
  const listeners = new Map<string, (event: never) => unknown>();
  const fake = {
    token: '',
    emit: async <Name extends keyof LiveActivityEvents>(name: Name, event: LiveActivityEvents[Name]) =>
      listeners.get(name)?.(event as never),
    native: {
      isAvailable: async () => true,
      startActivity: async () => true,
      getStoredToken: async (): Promise<string> => fake.token,
      getDismissedActivities: async () => [],
      async endActivity(token) {
        if (token === fake.token) fake.token = '';
      },
      addListener(name, listener) {
        // A second listener for a name replaces the first, and the `remove` of either drops
        // whichever is stored.
        listeners.set(name, listener);
        return { remove: () => listeners.delete(name) };
      },
    } as LiveActivityModule,
  };
  return fake;
}
