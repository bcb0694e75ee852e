declare global {
  /** The addresses that the page waits for. */
  var loadsUnderWay: Set<{ url: string }>;
}

/**
 * Runs in the page, before the app. Counted from outside, a request would be seen a moment after it began, and a
 * busy page would pass for a quiet one.
 */
export function countLoads() {
  globalThis.loadsUnderWay = new Set();
  const begin = (url: unknown) => {
    const load = { url: String(url).split('?')[0] };
    loadsUnderWay.add(load);
    return () => void loadsUnderWay.delete(load);
  };

  const plainFetch = fetch;
  globalThis.fetch = (url, options) => {
    const end = begin(url);
    const reply = plainFetch(url, options);
    reply.then((response) => response.clone().blob()).then(end, end);
    return reply;
  };

  globalThis.WebSocket = class extends WebSocket {
    constructor(url: string | URL, protocols?: string | string[]) {
      super(url, protocols);
      const end = begin(url);
      this.addEventListener('close', end);
      // A live connection has loaded with its first event (42) or its refusal (44).
      this.addEventListener('message', ({ data }) => /^4[24]/.test(data) && end());
    }
  };

  // The files of features that load on first use.
  new MutationObserver((changes) => {
    for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
      if (!(node instanceof HTMLScriptElement && node.src && node.parentNode === document.head)) continue;
      const end = begin(node.src);
      node.addEventListener('load', end);
      node.addEventListener('error', end);
    }
  }).observe(document, { childList: true, subtree: true });
}
