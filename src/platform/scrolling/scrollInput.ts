import { noop, once } from 'es-toolkit';
import { AppConfig } from '@/core/AppConfig';
import { Drag, findScroller, type Point } from './Drag';
import { snaps } from './restingPlace';
import type { Scroller } from './Scroller';

/** A view that moves this soon after a wheel or a key was moved by it. */
const RollMs = 250;
const Fields = 'input, textarea, select, [contenteditable]';
const KeyDirections: Record<string, number | undefined> = {
  ArrowUp: -1,
  ArrowLeft: -1,
  PageUp: -1,
  Home: -1,
  ArrowDown: 1,
  ArrowRight: 1,
  PageDown: 1,
  End: 1,
};
/** How far a key scrolls a page, in heights of what is seen of it. */
const KeySteps: Record<string, number | undefined> = {
  ArrowUp: -0.1,
  ArrowDown: 0.1,
  PageUp: -0.9,
  PageDown: 0.9,
  Home: -1e6,
  End: 1e6,
};

const scrollers = new Map<Element, Scroller>();
let drag: Drag | undefined;
/** The press that began it, and what ends the listeners of a touch. */
let pointer: PointerEvent | undefined;
let touch: AbortController | undefined;
/** The last use of a wheel, a key or a scroll bar. */
let roll: { target: Element; direction: number; isHeld?: boolean } | undefined;

const pointOf = ({ clientX, clientY }: Touch | PointerEvent, { timeStamp }: Event): Point => ({
  x: clientX,
  y: clientY,
  time: timeStamp,
});

const isInScrollView = (target: Element, views = scrollers) =>
  [...views.keys()].some((node) => node.contains(target));

/** In the web edition a mouse selects text, except in a row: its wheel does not go sideways. */
const draggedByMouse = () =>
  AppConfig.IsWeb ? new Map([...scrollers].filter(([, { props }]) => props.horizontal)) : scrollers;

function endDrag({ timeStamp }: Event) {
  const ended = drag;
  drag = undefined;
  touch?.abort();
  ended?.end(timeStamp);
}

function handleTouchStart(event: TouchEvent) {
  const target = event.target as HTMLElement;
  endDrag(event);
  if (event.touches.length > 1 || !isInScrollView(target)) return;
  drag = new Drag(target, pointOf(event.touches[0], event), 'finger', scrollers);
  // A touch stays with its element, and no longer reaches the window once a list has dropped that row.
  touch = new AbortController();
  const { signal } = touch;
  target.addEventListener('touchmove', handleTouchMove, { passive: false, signal });
  target.addEventListener('touchend', endDrag, { signal });
  target.addEventListener('touchcancel', endDrag, { signal });
}

function handleTouchMove(event: TouchEvent) {
  if (drag?.by !== 'finger') return;
  moveDrag(drag, pointOf(event.touches[0], event));
  // Left to the browser, a move that scrolls nothing would still be taken from the pans around.
  if (drag?.axis && !drag.isByBrowser && event.cancelable) event.preventDefault();
}

function moveDrag(moved: Drag, point: Point) {
  const wasFree = !moved.scroller;
  moved.move(point);
  if (!wasFree || !moved.scroller || moved.isByBrowser) return;
  // As the browser does when it begins to scroll: the pans around let go, and so does a pressed row.
  const { pointerId, pointerType } = pointer ?? {};
  moved.target.dispatchEvent(new PointerEvent('pointercancel', { bubbles: true, pointerId, pointerType }));
  moved.scroller.node.dispatchEvent(new Event('scroll'));
}

function handlePointerDown(event: PointerEvent) {
  pointer = event;
  const target = event.target as Element;
  // As a browser ends its own coasting at any touch. A page left by a press on a tab would go on moving the header.
  for (const scroller of scrollers.values()) {
    if (scroller.phase === 'coasting' && !snaps(scroller.props) && !scroller.node.contains(target))
      scroller.stop();
  }
  if (event.pointerType !== 'mouse' || event.button !== 0) return;
  const isOnBar =
    scrollers.has(target) && (event.offsetX >= target.clientWidth || event.offsetY >= target.clientHeight);
  if (isOnBar) roll = { target, direction: 0, isHeld: true };
  else if (!target.closest(Fields)) {
    const views = draggedByMouse();
    if (isInScrollView(target, views)) drag = new Drag(target, pointOf(event, event), 'mouse', views);
  }
}

function handlePointerMove(event: PointerEvent) {
  if (drag?.by !== 'mouse') return;
  // The release went elsewhere, to a context menu for one.
  if (event.buttons === 0) endDrag(event);
  else moveDrag(drag, pointOf(event, event));
}

function handlePointerUp(event: PointerEvent) {
  if (roll?.isHeld) noteRoll(roll.target, 0);
  if (drag?.by === 'mouse') endDrag(event);
}

function noteRoll(target: Element, direction: number) {
  const noted = { target, direction };
  roll = noted;
  // In a frame, since a busy page tells of the scrolling no sooner than in its next one.
  setTimeout(() => requestAnimationFrame(() => roll === noted && endRoll()), RollMs);
  for (const scroller of scrollers.values()) {
    if (scroller.phase !== 'rolling' && scroller.node.contains(target)) scroller.stop();
  }
}

/** A roll has ended: the snapping that follows is no new one. */
function endRoll() {
  const direction = roll?.direction ?? 0;
  if (!roll?.isHeld) roll = undefined;
  return direction;
}

/** Browsers bring the focus into view, though not out from under a tip or a toast that floats there. */
function uncoverFocus() {
  const focused = document.activeElement as Element;
  const views = [...scrollers.keys()].filter((node) => node.contains(focused));
  const isCovered = () => {
    const { left, right, top, bottom } = focused.getBoundingClientRect();
    const onTop = document.elementFromPoint((left + right) / 2, (top + bottom) / 2);
    return onTop && views.length > 0 && !views.some((node) => node.contains(onTop));
  };
  // In a low window the tip floats over the middle.
  for (const block of ['center', 'start', 'end'] as const) if (isCovered()) focused.scrollIntoView({ block });
}

function handleKey(event: KeyboardEvent) {
  if (event.key === 'Tab') requestAnimationFrame(uncoverFocus);
  const isSpace = event.key === ' ';
  const pageKey = event.shiftKey ? 'PageUp' : 'PageDown';
  const key = isSpace ? pageKey : event.key;
  const direction = KeyDirections[key];
  const target = event.target as Element;
  if (!direction || target.closest(Fields)) return;
  // Along with another key it may select text, or go back.
  const isCombined = event.ctrlKey || event.altKey || event.metaKey || (event.shiftKey && !isSpace);
  const beside = event.defaultPrevented || isCombined ? null : findBesideFocus(target, direction);
  noteRoll(beside ?? target, direction);
  const step = KeySteps[key];
  if (!beside || !step) return;
  // After a click on a text in it, the browser would scroll it once more.
  event.preventDefault();
  beside.scrollBy(0, step * beside.clientHeight);
}

/**
 * A browser's keys scroll what is around the focus. Where that is on the page itself or on a tab, nothing is: then
 * what lies in the middle, or below it in a low window, whose bars may reach that far.
 */
function findBesideFocus(target: Element, direction: number) {
  const isInList = [...scrollers].some(([node, { props }]) => !props.horizontal && node.contains(target));
  if (isInList) return null;
  for (const part of [0.5, 0.75]) {
    const element = document.elementFromPoint(window.innerWidth / 2, window.innerHeight * part);
    const scroller = element && findScroller(scrollers, element, 'y', direction);
    if (scroller) return scroller.node;
  }
  return null;
}

/** A wide window shows the app as a column. For who points beside it: what lies in it at that height. */
function findInColumn(target: Element, y: number) {
  if (isInScrollView(target)) return null;
  const inColumn = document.elementFromPoint(window.innerWidth / 2, y);
  return inColumn !== target && target.contains(inColumn) ? inColumn : null;
}

function handleWheel({ target, clientY, deltaX, deltaY }: WheelEvent) {
  const inColumn = findInColumn(target as Element, clientY);
  noteRoll(inColumn ?? (target as Element), Math.sign(deltaX + deltaY));
  if (inColumn) findScroller(scrollers, inColumn, 'y', deltaY)?.node.scrollBy(0, deltaY);
}

/** Dragged, a picture or a link would come off the page, and the text on the way would be selected. */
function keepInPlace(event: Event) {
  if (drag?.by === 'mouse') event.preventDefault();
}

const listen = once(() => {
  const passive = { capture: true, passive: true };
  window.addEventListener('touchstart', handleTouchStart, passive);
  window.addEventListener('pointerdown', handlePointerDown, passive);
  window.addEventListener('pointermove', handlePointerMove, passive);
  window.addEventListener('pointerup', handlePointerUp, passive);
  window.addEventListener('wheel', handleWheel, passive);
  // After the widgets, which keep some keys for themselves.
  window.addEventListener('keydown', handleKey);
  window.addEventListener('dragstart', keepInPlace, true);
  window.addEventListener('selectstart', keepInPlace, true);
});

/** Lets fingers, mouse, wheel and keys reach a scroll view, until the returned function is called. */
export function followInput(scroller: Scroller) {
  const { node } = scroller;
  const handleScroll = ({ target }: Event) => {
    if (!roll || scroller.phase !== 'resting' || target !== node) return;
    if (node.contains(roll.target)) scroller.roll(endRoll);
  };
  listen();
  scrollers.set(node, scroller);
  node.addEventListener('scroll', handleScroll, true);
  // Browsers ask before they scroll only where such a listener stood before the touch.
  node.addEventListener('touchmove', noop, { passive: false });
  return () => {
    scrollers.delete(node);
    node.removeEventListener('scroll', handleScroll, true);
    node.removeEventListener('touchmove', noop);
    scroller.detach();
  };
}
