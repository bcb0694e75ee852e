/** Runs in the page: texts and buttons that no scroll up or down brings into view. Covered screens do not count. */
export function outOfReach() {
  const pressable = ['button', 'link', 'tab', 'switch', 'checkbox', 'radio', 'slider'];
  const roles = ['[role^=menuitem]', ...pressable.map((role) => `[role=${role}]`)];
  const kinds = ['input', 'textarea', '[dir=auto]', ...roles].join();
  const shown = [
    ...document.querySelectorAll(`#root :is(${kinds}):not([inert] *, [aria-hidden=true] *)`),
  ].filter((element) => element.checkVisibility({ opacityProperty: true, visibilityProperty: true }));

  const isReached = (element: Element) => {
    let { top, bottom } = element.getBoundingClientRect();
    const { left, right } = element.getBoundingClientRect();
    // What waits at a side comes with a drag.
    if (right <= 0 || left >= innerWidth) return true;
    const needed = Math.min(bottom - top, 30) * 0.7;
    for (let frame = element.parentElement; frame; frame = frame.parentElement) {
      const { overflowY } = getComputedStyle(frame);
      if (overflowY === 'visible') continue;
      const box = frame.getBoundingClientRect();
      if (/auto|scroll/.test(overflowY)) {
        if (top - box.top + frame.scrollTop < -4) return false;
        // Scrolled to its end, a list has its last row there.
        bottom = box.bottom;
        top = Math.max(box.top, bottom - 30);
      }
      top = Math.max(top, box.top);
      bottom = Math.min(bottom, box.bottom);
      if (bottom - top < needed) return false;
    }
    return Math.min(bottom, innerHeight) - Math.max(top, 0) >= needed;
  };
  return shown
    .filter((element) => !isReached(element))
    .map(({ textContent, outerHTML }) => textContent || outerHTML);
}
