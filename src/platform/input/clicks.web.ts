/** As far as browsers let a finger slip and still call it a tap. */
const SlipPoints = 15;
/** A pan may begin earlier than that. It shows by what was pressed coming along. */
const TremblePoints = 5;

interface Press {
  x: number;
  y: number;
  target: Element;
  /** The target and all around it, the innermost first. */
  path: Element[];
  place: DOMRect;
}

let press: Press | undefined;
let isDrag = false;

function handleDown(event: PointerEvent) {
  const { clientX: x, clientY: y, target } = event;
  isDrag = false;
  if (!(target instanceof Element)) return;
  press = { x, y, target, path: event.composedPath() as Element[], place: target.getBoundingClientRect() };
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
  if (event.detail === 0) return;
  const began = press;
  press = undefined;
  const hasMoved =
    began && event.target !== began.target && document.elementFromPoint(began.x, began.y) !== began.target;
  if (!isDrag && !hasMoved) return;
  event.preventDefault();
  event.stopPropagation();
  const pressed = isDrag ? undefined : began?.path.find(({ isConnected }) => isConnected);
  if (!pressed?.closest('[inert]')) pressed?.dispatchEvent(new MouseEvent('click', event));
}

/**
 * Browsers click on what is under the finger as it leaves: something else, if a drawer or a row was on its way. They
 * also end a drag with a click. For the whole page, a press goes to what it began on, and a drag is none.
 */
export function keepClicksInPlace() {
  window.addEventListener('pointerdown', handleDown, true);
  window.addEventListener('pointermove', handleMove, true);
  window.addEventListener('click', handleClick, true);
}

/** The pointer that is down has done something else, however little it moved. */
export function ignoreNextClick() {
  isDrag = true;
}
