import { AppConfig } from '@/core/AppConfig';

/** As far as browsers let a finger slip and still call it a tap. */
const SlipPoints = 15;
/** A pan may begin earlier than that. It shows by what was pressed coming along. */
const TremblePoints = 5;
/** The click of a touch has come by then. That of a mouse comes at once. */
const TouchClickMs = 500;

interface Press {
  x: number;
  y: number;
  target: Element;
  /** The target and all around it, the innermost first. */
  path: Element[];
  place: DOMRect;
  isDrag: boolean;
}

let press: Press | undefined;

const distanceOf = ({ x, y }: Press, { clientX, clientY }: MouseEvent) =>
  Math.hypot(clientX - x, clientY - y);
/** What reacts to a press on an element. */
const pressableOf = (target: Element) => target.closest('[tabindex], a');

function handleDown(event: PointerEvent) {
  const { clientX: x, clientY: y, target, button } = event;
  press = undefined;
  if (!(target instanceof Element) || button !== 0) return;
  const path = event.composedPath() as Element[];
  press = { x, y, target, path, place: target.getBoundingClientRect(), isDrag: false };
}

function handleMove(event: PointerEvent) {
  if (!press || !event.buttons || press.isDrag) return;
  const distance = distanceOf(press, event);
  if (distance <= TremblePoints) return;
  const { x, y } = press.target.getBoundingClientRect();
  const moved = Math.hypot(x - press.place.x, y - press.place.y);
  // What a page pushes away meanwhile goes further than the pointer.
  const isPulled = moved > 1 && moved <= distance + 1;
  // In the web edition a mouse is no finger: it may slip as far as what it presses is wide.
  const maySlip = AppConfig.IsWeb && event.pointerType === 'mouse';
  press.isDrag = isPulled || (distance > SlipPoints && !maySlip);
}

/** No click follows when the browser has taken the press for a scroll. When the app's own views have, one does. */
function handleCancel({ isTrusted }: PointerEvent) {
  if (isTrusted) press = undefined;
}

function handleUp(event: PointerEvent) {
  const ended = press;
  const isMouse = event.pointerType === 'mouse';
  const forget = () => {
    if (!ended || press !== ended) return;
    press = undefined;
    // Browsers give a mouse no click if what it had pressed was replaced meanwhile.
    if (isMouse && !ended.isDrag && !ended.target.isConnected) clickOn(ended, event);
  };
  setTimeout(forget, isMouse ? 0 : TouchClickMs);
}

function clickOn({ path }: Press, event: MouseEvent) {
  const pressed = path.find(({ isConnected }) => isConnected);
  if (!pressed?.closest('[inert]')) pressed?.dispatchEvent(new MouseEvent('click', event));
}

function handleClick(event: MouseEvent) {
  const ended = press;
  // A click by the keyboard or a screen reader has no count.
  if (event.detail === 0 || !ended) return;
  press = undefined;
  if (!ended.isDrag && pressableOf(event.target as Element) === pressableOf(ended.target)) return;
  event.preventDefault();
  event.stopPropagation();
  if (!ended.isDrag && distanceOf(ended, event) <= SlipPoints) clickOn(ended, event);
}

/**
 * Browsers click on what is under the finger as it leaves: something else, if a drawer or a row was on its way. They
 * also end a drag with a click. For the whole page, a press goes to what it began on, and a drag is none.
 */
export function keepClicksInPlace() {
  window.addEventListener('pointerdown', handleDown, true);
  window.addEventListener('pointermove', handleMove, true);
  window.addEventListener('pointerup', handleUp, true);
  window.addEventListener('pointercancel', handleCancel, true);
  window.addEventListener('click', handleClick, true);
}

/** The pointer that is down has done something else, however little it moved. */
export function ignoreNextClick() {
  if (press) press.isDrag = true;
}
