/*
 * Tells phones and tablets by the browser's user agent, and leaves for the store page if one is
 * configured.
 */
import { AppConfig } from './AppConfig';

export class BrowserTools {
  static GetIsMobile() {
    return /Mobi|Android|iPhone|iPad|iPod/i.test(navigator.userAgent);
  }

  static GetIsIOS() {
    return /iPhone|iPad|iPod/i.test(navigator.userAgent);
  }

  static RedirectToAppStore() {
    if (AppConfig.AppStoreUrl) window.location.assign(AppConfig.AppStoreUrl);
  }
}
