import { act, fireEvent } from '@testing-library/react';

/** For tests: scrolls a list. Needs the real clock. */
export function scroll(view: HTMLElement, offset: number) {
  // The scroll view drops a second event within one millisecond.
  for (const now = Date.now(); Date.now() === now; );
  view.scrollTop = offset;
  fireEvent.scroll(view);
}

/** For tests: jsdom lays nothing out, so this tells a view where it lies. */
export function layOut(view: Element | null, layout: { y?: number; width?: number; height: number }) {
  const { __reactLayoutHandler } = view as Element & { __reactLayoutHandler(event: object): void };
  act(() => __reactLayoutHandler({ nativeEvent: { layout: { x: 0, y: 0, width: 390, ...layout } } }));
}

/** For tests: brings the end of a `ScreenScrollView` into view, where it is as long as the rows do not fill that. */
export function showEnd(page: Element) {
  for (const view of [page, page.firstElementChild]) layOut(view, { height: 800 });
  for (const end of page.querySelectorAll('[data-testid="page-end"]')) layOut(end, { height: 1 });
}
