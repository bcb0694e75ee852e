import type { ScrollViewInstance } from 'react-native';
import { elementOf } from '@/platform/views/elementOf';

/** Lets a plain mouse wheel move a horizontal scroll view, until the returned function is called. */
export function turnWheelSideways(view: ScrollViewInstance | null) {
  const node = elementOf(view);
  const handleWheel = (event: WheelEvent) => {
    if (!node || event.deltaY === 0) return;
    const before = node.scrollLeft;
    node.scrollLeft += event.deltaY + event.deltaX;
    // At either end the page scrolls on.
    if (node.scrollLeft !== before) event.preventDefault();
  };
  node?.addEventListener('wheel', handleWheel, { passive: false });
  return () => node?.removeEventListener('wheel', handleWheel);
}
