/** A phone app runs in no browser; its answers are constants. */
export class BrowserTools {
  static GetIsMobile() {
    return false;
  }

  static GetIsIOS() {
    return true;
  }

  static RedirectToAppStore() {}

  static GetAddressParameter(_name: string): string | null {
    return null;
  }
}
