/** As far as browsers let a finger slip and still call it a tap. */
const SlipPoints = 15;
/** A pan may begin earlier than that. It shows by what was pressed coming along. */
const TremblePoints = 5;

let press: { x: number; y: number; target: Element; place: DOMRect } | undefined;
let isDrag = false;

function handleDown({ clientX, clientY, target }: PointerEvent) {
  isDrag = false;
  if (target instanceof Element) {
    press = { x: clientX, y: clientY, target, place: target.getBoundingClientRect() };
  }
}

function handleMove({ clientX, clientY, buttons }: PointerEvent) {
  if (!press || !buttons || isDrag) return;
  const distance = Math.hypot(clientX - press.x, clientY - press.y);
  if (distance <= TremblePoints) return;
  const { x, y } = press.target.getBoundingClientRect();
  isDrag = distance > SlipPoints || Math.hypot(x - press.place.x, y - press.place.y) > 1;
}

function handleClick(event: MouseEvent) {
  // A click by the keyboard or a screen reader has no count.
  if (!isDrag || event.detail === 0) return;
  event.preventDefault();
  event.stopPropagation();
}

/** Browsers end a drag with a click on what it began on. This keeps that click from the whole page. */
export function ignoreClicksAfterDrags() {
  window.addEventListener('pointerdown', handleDown, true);
  window.addEventListener('pointermove', handleMove, true);
  window.addEventListener('click', handleClick, true);
}

/** The pointer that is down has done something else, however little it moved. */
export function ignoreNextClick() {
  isDrag = true;
}
