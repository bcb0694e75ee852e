import type { LayoutRectangle, ViewInstance } from 'react-native';
import { elementOf } from '@/platform/views/elementOf';

type Tell = (layout: LayoutRectangle) => void;

const watchers = new WeakMap<Element, { tell: Tell; size: string }>();
let observer: ResizeObserver | undefined;

const sizeOf = ({ offsetWidth, offsetHeight }: HTMLElement) => `${offsetWidth} ${offsetHeight}`;

function tellOf(element: HTMLElement) {
  const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = element;
  watchers.get(element)?.tell({ x, y, width, height });
}

function handleResize(entries: ResizeObserverEntry[]) {
  for (const { target } of entries) {
    const element = target as HTMLElement;
    const watcher = watchers.get(element);
    if (!watcher || watcher.size === sizeOf(element)) continue;
    watcher.size = sizeOf(element);
    // Not at once: browsers report an error when an observer's work resizes what it observes.
    setTimeout(() => tellOf(element));
  }
}

/** In a browser `onLayout` sets a timer for each new view, and has the page laid out again to measure it. */
export const needsOnLayout = !globalThis.ResizeObserver;

export function watchLayout(view: ViewInstance, tell: Tell) {
  const element = elementOf(view);
  if (needsOnLayout) return () => {};
  observer ??= new ResizeObserver(handleResize);
  watchers.set(element, { tell, size: sizeOf(element) });
  observer.observe(element, { box: 'border-box' });
  return () => {
    watchers.delete(element);
    observer?.unobserve(element);
  };
}
