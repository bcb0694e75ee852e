import { when } from 'mobx';
import { Linking } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { Navigation } from '@/navigation/Navigation';
import { hasRestarted } from '@/platform/app/restart';

/** Some platforms report one tap on a link twice. */
const IgnoreMs = 1000;

let handledAt = Number.NEGATIVE_INFINITY;

function open(url?: string | null) {
  const now = Date.now();
  if (!url || now - handledAt < IgnoreMs) return;
  handledAt = now;
  // Opened earlier, the screen would load as nobody; any later, it would cover the greeting of a new visitor.
  when(
    () => AuthStore.Initialized,
    () => Navigation.NavigateToUrl(url),
  );
}

export class LinkingService {
  /** Opens the link that launched the app, and every later one. In a browser the page's own address is that link. */
  static async Initialize() {
    Linking.addEventListener('url', ({ url }) => open(url));
    const url = await Linking.getInitialURL();
    // Its screen may be why the user had to restart.
    if (!(await hasRestarted())) open(url);
  }
}
