/*
 * Answers from the user agent and the page's address without asking for the edition, since
 * bundlers that know the `.web` extension take it for web builds only. Its static members must
 * match those of `BrowserTools.ts`.
 */
import { AppConfig } from '@/core/AppConfig';

/** Empty outside a browser. */
const userAgent = () => globalThis.navigator?.userAgent ?? '';

export class BrowserTools {
  static GetIsMobile() {
    return /Mobi|Android|iPhone|iPad|iPod/i.test(userAgent());
  }

  static GetIsIOS() {
    return /iPhone|iPad|iPod/i.test(userAgent());
  }

  static RedirectToAppStore() {
    if (AppConfig.AppStoreUrl) window.location.assign(AppConfig.AppStoreUrl);
  }

  /** Of the page's own address. */
  static GetAddressParameter(name: string): string | null {
    return new URLSearchParams(window.location.search).get(name);
  }
}
