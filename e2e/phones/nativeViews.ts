/*
 * Keeps in memory the tree of views that React commits, and shows it to tests as `screen`. React
 * builds nodes through `nativeFabricUIManager`; `completeRoot` then swaps in the finished set and
 * marks the layout stale, and frames are worked out on a timer or as soon as one is asked for.
 * Events go the other way, from `screen` to the handler that React registered. Loading the module
 * sets the globals, which must happen before React Native's renderer loads, because that reads
 * them at once.
 */
import { isEqual } from 'es-toolkit';
import { outside } from './outside';

type Props = Record<string, unknown>;

export interface NativeView {
  tag: number;
  viewName: string;
  props: Props;
  /** React's own: it stays the same when the view changes. */
  handle: object;
  children: NativeView[];
}

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

let views: NativeView[] = [];
let commits = 0;
let isLaidOut = true;
/**
 * Keyed by handle because a clone is a new object with the same handle, so a frame outlives the
 * clones.
 */
const frames = new WeakMap<object, Frame>();
let dispatch: (handle: object, event: string, details: object) => void;

/**
 * Each parent comes before its children, so an index in the result is the place in document order.
 * `current` and `compareDocumentPosition` rely on that.
 */
const withInner = (some: NativeView[]): NativeView[] =>
  some.flatMap((view) => [view, ...withInner(view.children)]);

export const window = { width: 390, height: 844, scale: 3, fontScale: 1 };
const insets = { top: 47, bottom: 34, left: 0, right: 0 };

/** What the phone shows. */
export const screen = {
  window,
  insets,
  /** What views were told to do. */
  commands: [] as { name: string; args: unknown[] }[],
  get roots() {
    return views;
  },
  get views() {
    return withInner(views);
  },
  /** Grows with each change. */
  get commits() {
    return commits;
  },
  /** Within the parent's. */
  frameOf({ handle }: NativeView) {
    // Spares the caller the wait for the timer that `completeRoot` sets. A view that has no frame
    // even then counts as empty, at 0, 0.
    layOut();
    return frames.get(handle) ?? { x: 0, y: 0, width: 0, height: 0 };
  },
  press: ({ handle }: NativeView) => dispatch(handle, 'topClick', {}),
  tell: (handle: object, event: string, details = {}) => dispatch(handle, event, details),
};

function layOut() {
  if (isLaidOut) return;
  isLaidOut = true;
  const tell = ({ viewName, handle, props }: NativeView, frame: Frame) => {
    // Only a first or a changed frame is reported. Otherwise a layout handler that draws again
    // would be told again, without end.
    if (isEqual(frames.get(handle), frame)) return;
    frames.set(handle, frame);
    // The event waits for a timer so that its handler cannot commit new views while this pass
    // still walks the old ones.
    if (props.onLayout) setTimeout(() => dispatch(handle, 'topLayout', { layout: frame }));
    if (viewName === 'RNCSafeAreaProvider') {
      setTimeout(() => dispatch(handle, 'topInsetsChange', { insets, frame }));
    }
  };
  for (const view of views) outside().layOut(view, window, tell);
}

function boundsOf(view: NativeView) {
  const { width, height } = screen.frameOf(view);
  return [0, 0, width, height];
}

const parentOf = ({ handle }: NativeView) =>
  screen.views.find(({ children }) => children.some((child) => child.handle === handle));

/** As long as nothing is scrolled. */
function topOf(view?: NativeView): number {
  // Adds up the parents' offsets: a view at 10 in a parent at 100 in a root at 0 gives 110.
  return view ? screen.frameOf(view).y + topOf(parentOf(view)) : 0;
}

const measure = (view: NativeView, tell: (...bounds: number[]) => void) => tell(...boundsOf(view), 0, 0);
const nothing = () => {};

/** The part of React Native that keeps the views, in which React draws. */
const nativeFabricUIManager = {
  registerEventHandler(handler: typeof dispatch) {
    dispatch = handler;
  },
  createNode: (tag: number, viewName: string, _root: number, props: Props | null, handle: object) => ({
    tag,
    viewName,
    props: props ?? {},
    handle,
    children: [],
  }),
  // The clone needs an array of its own: `appendChild` pushes in place and would otherwise change
  // the committed view as well.
  cloneNodeWithNewChildren: (view: NativeView) => ({ ...view, children: [] }),
  // New props are laid over the old: `{ a: 1, b: 2 }` with `{ b: 3 }` gives `{ a: 1, b: 3 }`. The
  // children array stays shared with the original.
  cloneNodeWithNewProps: (view: NativeView, props: Props) => ({
    ...view,
    props: { ...view.props, ...props },
  }),
  cloneNodeWithNewChildrenAndProps: (view: NativeView, props: Props) => ({
    ...view,
    props: { ...view.props, ...props },
    children: [],
  }),
  appendChild(parent: NativeView, child: NativeView) {
    parent.children.push(child);
    return parent;
  },
  createChildSet: () => [],
  appendChildToSet: (set: NativeView[], child: NativeView) => void set.push(child),
  completeRoot(_root: number, set: NativeView[]) {
    views = set;
    commits++;
    isLaidOut = false;
    setTimeout(layOut);
  },
  measure,
  measureInWindow: measure,
  configureNextLayoutAnimation: nothing,
  dispatchCommand: (_view: NativeView, name: string, args: unknown[]) =>
    void screen.commands.push({ name, args }),
  sendAccessibilityEvent: nothing,
  unstable_DefaultEventPriority: 32,
  unstable_getCurrentEventPriority: () => 32,
};

const textOf = ({ props, children }: NativeView): string =>
  `${props.text ?? ''}${children.map(textOf).join('')}`;
/** React hands over a view as it was made. */
const current = ({ handle }: NativeView) => screen.views.findIndex((view) => view.handle === handle);

export const NativeDOMCxx = {
  linkRootNode: nothing,
  getParentNode: (view: NativeView) => parentOf(view)?.handle ?? null,
  // In the DOM, 4 says that the other node follows and 2 that it precedes: indexes 3 and 7 give 4.
  compareDocumentPosition: (view: NativeView, other: NativeView) => (current(view) < current(other) ? 4 : 2),
  getChildNodes: (view: NativeView) =>
    screen.views[current(view)]?.children.map(({ handle }) => handle) ?? [],
  getTagName: ({ viewName }: NativeView) => (viewName === 'RCTText' ? 'RN:Paragraph' : viewName),
  // The view handed over may be an outdated clone, so the drawn one is looked up by handle, and
  // the clone serves only if none is drawn.
  getTextContent: (view: NativeView) => textOf(screen.views[current(view)] ?? view),
  getBoundingClientRect: boundsOf,
  measureInWindow(view: NativeView, tell: (...bounds: number[]) => void) {
    const { width, height } = screen.frameOf(view);
    tell(0, topOf(view), width, height);
  },
  setNativeProps: nothing,
};

Object.assign(globalThis, {
  nativeFabricUIManager,
  // Its own scheduler draws, not the test.
  IS_REACT_ACT_ENVIRONMENT: false,
  RN$Bridgeless: true,
  RN$registerCallableModule: nothing,
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  __nativeComponentRegistry__hasComponent: (name: string) => name !== 'DebuggingOverlay',
});
