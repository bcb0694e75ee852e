/** Runs in the page: what a person would take for broken. Covered screens and staged samples do not count. */
export function faultsInView() {
  const shown = (selector: string) =>
    [...document.querySelectorAll(`#root :is(${selector}):not([inert] *)`)].filter((element) =>
      element.checkVisibility({ opacityProperty: true, visibilityProperty: true }),
    );
  const unstaged = (selector: string) =>
    shown(selector).filter((element) => !element.closest('[data-testid=staged]'));
  // A list keeps a spinner ready below its last row.
  const isOnScreen = (element: Element) => {
    const { top, bottom, left, right } = element.getBoundingClientRect();
    return bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
  };
  const textsOf = (element: Element) => [
    ...[...element.childNodes].map((node) => (node instanceof Text ? node.data : null)),
    element.getAttribute('aria-label'),
    element.getAttribute('placeholder'),
    element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement ? element.value : null,
  ];

  const named = '[aria-label]:not([aria-label=""])';
  const pressable = ['button', 'link', 'tab', 'switch', 'checkbox', 'radio', 'menuitem', 'menuitemradio'];

  return {
    brokenTexts: shown('*')
      .flatMap(textsOf)
      .filter((text) => text && /undefined|NaN|\[object Object\]|Invalid Date/.test(text)),
    /** A screen reader has nothing to say for them. */
    nameless: shown(pressable.map((role) => `[role=${role}]`).join())
      .filter((each) => !each.matches(named) && !each.textContent?.trim() && !each.querySelector(named))
      .map(({ outerHTML }) => outerHTML.slice(0, 300)),
    spinners: unstaged('[role=progressbar][aria-label=Loading]').filter(isOnScreen).length,
    failedLoads: unstaged('[data-testid=load-failed]').length,
  };
}
