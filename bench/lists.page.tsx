/*
 * Scrolls each of the rival lists by 200 steps of 40 points, one after each painted frame, and has
 * compare run them against each other. Every frame is stamped in the trace, and the figure handed
 * back is the largest number of rows mounted at once.
 */
import { delay, mapValues } from 'es-toolkit';
import { type List, mounted, open, rivalLists, rows } from './rivalLists';
import { compare, type Draw, painted } from './support/compare';

const Frames = 200;
/** 2,400 points a second: a brisk fling. */
const Step = 40;

const scrollThrough = (list: List) => async (draw: Draw) => {
  await open(list, draw);
  await delay(500);

  const view = document.querySelector('[data-testid=list]') as HTMLElement;
  let most = 0;
  for (let frame = 1; frame <= Frames; frame++) {
    await painted();
    console.timeStamp('frame');
    view.scrollTop = frame * Step;
    most = Math.max(most, mounted().length);
  }
  // The full way is 8,000 points. A list that ends up short of 7,200 would look fast for having
  // done less, so it counts as an error.
  if (view.scrollTop < Frames * Step * 0.9) throw new Error('The list has not scrolled');
  return { rows: most };
};

compare({
  title: `Scrolling ${rows.length} rows of three types`,
  rounds: 15,
  isTraced: true,
  ways: mapValues(rivalLists, scrollThrough),
});
