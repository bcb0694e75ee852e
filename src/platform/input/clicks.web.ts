/** As far as browsers let a finger slip and still call it a tap. */
const StillPoints = 15;
/** The click of a touch has come by then. That of a mouse comes at once. */
const TouchClickMs = 500;

interface Press {
  x: number;
  y: number;
  target: Element;
  /** What reacts to it. */
  pressable: Element;
  /** How far it may slip: below 0 once something was dragged by it. */
  reach: number;
}

let press: Press | undefined;

const pressableOf = (element: Element) => element.closest('[tabindex], a') ?? element;

function handleDown({ clientX: x, clientY: y, target, button }: PointerEvent) {
  const mayCount = target instanceof Element && button === 0;
  press = mayCount ? { x, y, target, pressable: pressableOf(target), reach: Infinity } : undefined;
}

/** No click follows when the browser has taken the press for a scroll. When the app's own views have, one does. */
function handleCancel({ isTrusted }: PointerEvent) {
  if (isTrusted) press = undefined;
}

/** Whether it was let go on what it began on. If the hand kept still, that may have moved on or been drawn anew. */
function counts({ x, y, pressable, reach }: Press, { clientX, clientY }: MouseEvent) {
  const distance = Math.hypot(clientX - x, clientY - y);
  if (distance > reach) return false;
  if (distance <= StillPoints) return true;
  // A pan holds the pointer, and the event names what was pressed, wherever the pointer is.
  return pressable.contains(document.elementFromPoint(clientX, clientY));
}

function clickOn({ target, pressable }: Press, event: MouseEvent) {
  const pressed = target.isConnected ? target : pressable;
  if (!pressed.closest('[inert]')) pressed.dispatchEvent(new MouseEvent('click', event));
}

function handleUp(event: PointerEvent) {
  const ended = press;
  const isMouse = event.pointerType === 'mouse';
  const forget = () => {
    if (!ended || press !== ended) return;
    press = undefined;
    // Browsers give a mouse no click if what it had pressed was replaced meanwhile.
    if (isMouse && !ended.target.isConnected && counts(ended, event)) clickOn(ended, event);
  };
  setTimeout(forget, isMouse ? 0 : TouchClickMs);
}

function handleClick(event: MouseEvent) {
  const ended = press;
  // A click by the keyboard or a screen reader has no count.
  if (event.detail === 0 || !ended) return;
  press = undefined;
  const isPress = counts(ended, event);
  if (isPress && pressableOf(event.target as Element) === ended.pressable) return;
  event.preventDefault();
  event.stopPropagation();
  if (isPress) clickOn(ended, event);
}

/**
 * For the whole page, a press counts if it is let go on what it began on, and nothing was dragged by it. Browsers
 * click on whatever is under the finger as it leaves, and also at the end of a drag.
 */
export function keepClicksInPlace() {
  window.addEventListener('pointerdown', handleDown, true);
  window.addEventListener('pointerup', handleUp, true);
  window.addEventListener('pointercancel', handleCancel, true);
  window.addEventListener('click', handleClick, true);
}

/** The pointer that is down does something else, however little it moves, or as soon as it moves so far. */
export function ignoreNextClick(beyond = -1) {
  if (press) press.reach = Math.min(press.reach, beyond);
}
