interface Fiber {
  flags: number;
  type: unknown;
  stateNode: unknown;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

declare global {
  var watched: {
    /** Told of each message of a live connection, before the app is. */
    onMessage?(text: string): void;
    /** Told of each component that is drawn again, by the first element of it. */
    onRedraw?(element: Element | null): void;
    sockets: Set<WebSocket>;
    timers: Set<unknown>;
  };
}

/** Runs in the page before the app, and lets a bench see its connections, timers and drawing. */
export function watchPage() {
  globalThis.watched = { sockets: new Set(), timers: new Set() };

  globalThis.WebSocket = class extends WebSocket {
    constructor(...args: ConstructorParameters<typeof WebSocket>) {
      super(...args);
      watched.sockets.add(this);
      this.addEventListener('message', ({ data }) => watched.onMessage?.(String(data)));
      this.addEventListener('close', () => watched.sockets.delete(this));
    }
  };

  for (const kind of ['Timeout', 'Interval'] as const) {
    const set = window[`set${kind}`].bind(window);
    const clear = window[`clear${kind}`].bind(window);
    const setWatched = (run: (...args: unknown[]) => void, ms?: number, ...args: unknown[]) => {
      const id = set(() => {
        if (kind === 'Timeout') watched.timers.delete(id);
        run(...args);
      }, ms);
      watched.timers.add(id);
      return id;
    };
    const clearWatched = (id?: number) => {
      watched.timers.delete(id);
      clear(id);
    };
    Object.assign(window, { [`set${kind}`]: setWatched, [`clear${kind}`]: clearWatched });
  }

  // React tells its developer tools of every commit, in a minified build too.
  const PerformedWork = 1;
  const elementOf = (fiber: Fiber | null): Element | null =>
    fiber && (fiber.stateNode instanceof Element ? fiber.stateNode : elementOf(fiber.child));
  const visit = (fiber: Fiber) => {
    if (!fiber.alternate) return;
    if (fiber.flags & PerformedWork) watched.onRedraw?.(elementOf(fiber));
    if (fiber.child === fiber.alternate.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child);
  };
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_: number, root: { current: Fiber }) => watched.onRedraw && visit(root.current),
    },
  });
}
