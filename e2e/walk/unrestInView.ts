/** Runs in the page: what may be there for a moment, but not for good. */
export function unrestInView() {
  // Inert and staged screens are left out, so that nothing they hold passes for unrest or fills an
  // empty screen.
  const shown = (selector: string) =>
    [...document.querySelectorAll(`#root :is(${selector}):not([inert] *, [data-testid=staged] *)`)].filter(
      (element) => {
        const { top, bottom, left, right } = element.getBoundingClientRect();
        const isOnScreen = bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
        return isOnScreen && element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
      },
    );
  const headerHeight = 110;
  // A header or a row of tabs alone still leaves the screen empty, so what ends within the top 110
  // pixels or belongs to a tablist does not count.
  const isContent = (element: Element) =>
    element.getBoundingClientRect().bottom > headerHeight &&
    !element.closest('[role=tablist]') &&
    (element.matches('img, svg, canvas, iframe, input, textarea, [role=progressbar]') ||
      [...element.childNodes].some((node) => node instanceof Text && node.data.trim()) ||
      getComputedStyle(element).backgroundImage !== 'none');

  /** As by the ticket that fills a form's sheet once its order has gone through. */
  const isCovered = (element: Element) => {
    // Only an opaque colour is computed as "rgb("; a translucent one begins with "rgba(". The
    // strict comparison also leaves out descendants of the element, whose position carries a
    // further bit.
    const { left, top, width, height } = element.getBoundingClientRect();
    return document
      .elementsFromPoint(left + width / 2, top + height / 2)
      .some(
        (other) =>
          element.compareDocumentPosition(other) === Node.DOCUMENT_POSITION_FOLLOWING &&
          getComputedStyle(other).backgroundColor.startsWith('rgb('),
      );
  };
  const spinners = shown('[role=progressbar][aria-label=Loading]').filter((each) => !isCovered(each));

  // An empty list means that the screen is at rest.
  return [
    ...(spinners.length > 0 ? ['A spinner'] : []),
    ...kivo.toasts().map((message) => `The toast "${message}"`),
    ...(shown('*').some(isContent) ? [] : ['An empty screen']),
  ];
}
