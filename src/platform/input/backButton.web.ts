import { sumBy } from 'es-toolkit';
import type { BackHandling, BackListener } from './backListener';

// A page hears of Back only while it has an entry of its own in the history to go back to, and browsers pass over
// those that no press has led to. So it adds one with each press that finds or opens a step without. Steps that opened
// by themselves may still have none: then the page goes forward again to the entry that Back came from.
// What is closed inside the app leaves its entry to the next step. Taking it away would be a navigation, which
// cancels any other that is under way.

/** Safari counts a press for ten seconds. */
const PressMs = 8000;
/** The mouse events of a tap have come by then. */
const TapMs = 500;

const listeners: { handler: BackHandling; steps: number }[] = [];

const countSteps = () => sumBy(listeners, ({ steps }) => steps);
/** How many of the page's own entries lie behind the present one. They outlast a reload. */
const readPosition = (): number => history.state?.position ?? 0;

let position = 0;
/** The entries up to this one serve no step: those of a frame may lie among them. */
let floor = 0;
let traversals = 0;
/** How many entries Back has passed since the steps were last counted. */
let passed = 0;
/** The time of the last press, while no entry was added for it. */
let pressedAt = Number.NEGATIVE_INFINITY;
let touchTimer = 0;
/** Once the screen of the link that opened the page is closed, a reload must not bring it back. */
let isLinkClosed = false;
/** The link that a screen has put in its place. */
let shownPath: string | null = null;

/** Each entry has an address of its own, which may be out of date when Back arrives at it. */
function updateAddress() {
  if (!isLinkClosed || location.pathname.startsWith('/_gallery')) return;
  const path = shownPath ?? '/';
  if (location.pathname !== path) history.replaceState(history.state, '', path + location.search);
}

/** Puts a link into the address bar, for a reload or for copying. Answers with the function that takes it out. */
export function showAddress(path: string) {
  isLinkClosed = true;
  shownPath = path;
  updateAddress();
  return () => {
    if (shownPath === path) shownPath = null;
    updateAddress();
  };
}

const hasEntries = (steps: number) => position - floor >= steps;

/** One for each press at most. The first is there for a step that will open by itself. */
function addEntry() {
  if (hasEntries(Math.max(1, countSteps())) || performance.now() - pressedAt > PressMs) return;
  pressedAt = Number.NEGATIVE_INFINITY;
  floor = Math.min(floor, position);
  history.pushState({ position: ++position }, '');
}

function notePress() {
  clearTimeout(touchTimer);
  pressedAt = performance.now();
  addEntry();
}

/** The release of a mouse or a finger, also where its click is held back. A made-up event is no press to a browser. */
function handleMouseUp({ isTrusted, button }: MouseEvent) {
  if (isTrusted && button === 0) notePress();
}

/** A finger that has held something for long gives no mouse event, and may have opened a menu all the same. */
function handlePointerUp({ pointerType }: PointerEvent) {
  if (pointerType === 'mouse') return;
  touchTimer = window.setTimeout(() => {
    if (navigator.userActivation?.isActive) notePress();
  }, TapMs);
}

/** A screen reader gives a click alone, which has no count. */
function handleClick({ isTrusted, detail }: MouseEvent) {
  if (isTrusted && detail === 0) notePress();
}

function handleKey({ isTrusted, key }: KeyboardEvent) {
  if (isTrusted && (key === 'Enter' || key === ' ')) notePress();
}

function handleTraversal() {
  const from = position;
  position = readPosition();
  traversals++;
  // To browsers, what follows now is an answer to Back and not to the press before it.
  pressedAt = Number.NEGATIVE_INFINITY;
  updateAddress();
  // Forward: what was closed stays closed.
  if (position >= from) return;
  const steps = countSteps();
  // With nothing to close, on through the spare entries and off the page.
  if (steps === 0) return history.back();
  passed = from - position;
  // Firefox passes what a frame has left in one go.
  const presses = Math.max(1, from - Math.max(floor, position));
  for (let press = 0; press < Math.min(presses, steps); press++) {
    [...listeners].reverse().some(({ handler }) => handler());
  }
}

function followSteps(former: number) {
  const steps = countSteps();
  addEntry();
  if (passed > 0 && steps > 0 && !hasEntries(steps)) history.go(passed);
  passed = 0;
  if (former > 0 && steps === 0) isLinkClosed = true;
  updateAddress();
}

/**
 * A page in a frame adds entries of its own as it is used. Once the frame has gone, Back would pass them without a
 * word, so the steps get new entries above them. Answers with the function to call then.
 */
export function allowForFrame() {
  const traversalsBefore = traversals;
  return () => {
    // Closed by Back, which went through them on its way.
    if (traversals !== traversalsBefore) return;
    floor = position;
    // Only the frame has heard of the presses in it.
    notePress();
  };
}

/** The browser's Back. When no listener has a step left, it leaves the page. */
export function listenToBack(handler: BackHandling, steps = 1): BackListener {
  if (listeners.length === 0) {
    position = readPosition();
    window.addEventListener('popstate', handleTraversal);
    window.addEventListener('mouseup', handleMouseUp, true);
    window.addEventListener('pointerup', handlePointerUp, true);
    window.addEventListener('click', handleClick, true);
    window.addEventListener('keydown', handleKey, true);
  }
  const listener = { handler, steps: 0 };
  const setSteps = (count: number) => {
    const former = countSteps();
    listener.steps = count;
    followSteps(former);
  };
  listeners.push(listener);
  setSteps(steps);
  return {
    setSteps,
    remove() {
      listeners.splice(listeners.indexOf(listener), 1);
      followSteps(countSteps() + listener.steps);
    },
  };
}
