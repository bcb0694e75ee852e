import { sumBy } from 'es-toolkit';
import type { BackHandling, BackListener } from './backListener';

// A page hears of Back only while it has an entry of its own in the history to go back to. So it keeps one for each
// step, added as the step is taken: browsers skip entries that were added in answer to Back itself.
// What is closed inside the app leaves its entry to the next step. Taking it away would be a navigation, which
// cancels any other that is under way.

const listeners: { handler: BackHandling; steps: number }[] = [];

const countSteps = () => sumBy(listeners, ({ steps }) => steps);
/** How many of the page's own entries lie behind the present one. They outlast a reload. */
const readPosition = (): number => history.state?.position ?? 0;

let position = 0;
/** The entries up to this one serve no step: those of a frame may lie among them. */
let floor = 0;
let traversals = 0;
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

function handleTraversal() {
  const presses = position - readPosition();
  position = readPosition();
  floor = Math.min(floor, position);
  traversals++;
  updateAddress();
  // Forward: what was closed stays closed.
  if (presses <= 0) return;
  const steps = countSteps();
  // With nothing to close, on through the spare entries and off the page.
  if (steps === 0) history.back();
  for (let press = 0; press < Math.min(presses, steps); press++) {
    [...listeners].reverse().some(({ handler }) => handler());
  }
}

function followSteps(former: number) {
  const steps = countSteps();
  while (position < floor + steps) history.pushState({ position: ++position }, '');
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
    followSteps(countSteps());
  };
}

/** The browser's Back. When no listener has a step left, it leaves the page. */
export function listenToBack(handler: BackHandling, steps = 1): BackListener {
  if (listeners.length === 0) {
    position = readPosition();
    window.addEventListener('popstate', handleTraversal);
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
      if (listeners.length === 0) window.removeEventListener('popstate', handleTraversal);
      else followSteps(countSteps() + listener.steps);
    },
  };
}
