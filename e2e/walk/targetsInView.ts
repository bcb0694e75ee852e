/** Runs in the page: all that a finger can reach, each by its middle. */
export function targetsInView() {
  const pressable = '[tabindex="0"], [role=button], [role=tab], [role^=menuitem], input, textarea';
  return [...document.querySelectorAll(`#root :is(${pressable}):not([inert] *)`)].flatMap((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const [x, y] = [Math.round(left + width / 2), Math.round(top + height / 2)];
    // The topmost element at the middle must be the target or lie within it. A covered target
    // fails this, and so does one whose middle is off the screen, where elementFromPoint gives
    // null.
    if (!element.contains(document.elementFromPoint(x, y))) return [];
    const name = element.ariaLabel || element.getAttribute('placeholder') || element.textContent || '';
    // Checkboxes, radios and ranges are inputs too, but take no text.
    const isField = element.matches('textarea, input:not([type=checkbox], [type=radio], [type=range])');
    return [{ x, y, name: name.slice(0, 40), isField, isBusy: element.ariaBusy === 'true' }];
  });
}
