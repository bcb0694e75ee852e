import { AppConfig } from '@/core/AppConfig';

/** Empty outside a browser. */
const userAgent = () => globalThis.navigator?.userAgent ?? '';

/** What the web app asks about its browser. The phone app's answers are constants, wherever it runs. */
export class BrowserTools {
  static GetIsMobile() {
    return AppConfig.IsWeb && /Mobi|Android|iPhone|iPad|iPod/i.test(userAgent());
  }

  static GetIsIOS() {
    return !AppConfig.IsWeb || /iPhone|iPad|iPod/i.test(userAgent());
  }

  static RedirectToAppStore() {
    if (AppConfig.IsWeb && AppConfig.AppStoreUrl) window.location.assign(AppConfig.AppStoreUrl);
  }

  /** Of the page's own address. */
  static GetAddressParameter(name: string): string | null {
    return AppConfig.IsWeb ? new URLSearchParams(window.location.search).get(name) : null;
  }
}
