/**
 * Runs in the page, before the app: a request or live connection with the token of anybody but the active account
 * is a console error. Seen from outside, one that left just before a switch would pass for such a one.
 */
export function watchTokens(header: string) {
  const check = (url: unknown, auth: string | null) => {
    // A guest's live connection names nobody.
    if (!auth || auth === 'null' || !('kivo' in globalThis)) return;
    const [owner] = auth.split('!');
    const [active] = kivo.userIds();
    const { pathname, searchParams } = new URL(String(url), location.href);
    // Who has just left is signed out, and slow mode mutes its game for every account of the device.
    if (owner === active || /\/(logout|mutenotifications)$/.test(pathname)) return;
    const asked = searchParams.get('socketType') ?? pathname;
    console.error(`${asked} was asked with the token of ${owner} while ${active ?? 'nobody'} is active`);
  };

  const plainFetch = fetch;
  globalThis.fetch = (url, options) => {
    check(url, new Headers(options?.headers).get(header));
    return plainFetch(url, options);
  };

  globalThis.WebSocket = class extends WebSocket {
    constructor(url: string | URL, protocols?: string | string[]) {
      super(url, protocols);
      check(url, new URL(url).searchParams.get('auth'));
    }
  };
}
