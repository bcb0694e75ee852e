/** Runs in the page: what may be there for a moment, but not for good. */
export function unrestInView() {
  const shown = (selector: string) =>
    [...document.querySelectorAll(`#root :is(${selector}):not([inert] *, [data-testid=staged] *)`)].filter(
      (element) => {
        const { top, bottom, left, right } = element.getBoundingClientRect();
        const isOnScreen = bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
        return isOnScreen && element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
      },
    );
  const headerHeight = 110;
  const isContent = (element: Element) =>
    element.getBoundingClientRect().bottom > headerHeight &&
    !element.closest('[role=tablist]') &&
    (element.matches('img, svg, canvas, iframe, input, textarea, [role=progressbar]') ||
      [...element.childNodes].some((node) => node instanceof Text && node.data.trim()) ||
      getComputedStyle(element).backgroundImage !== 'none');

  return [
    ...(shown('[role=progressbar][aria-label=Loading]').length > 0 ? ['A spinner'] : []),
    ...kivo.toasts().map((message) => `The toast "${message}"`),
    ...(shown('*').some(isContent) ? [] : ['An empty screen']),
  ];
}
