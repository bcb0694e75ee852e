/*
 * Gives a scroller sizes and offsets in a set order, with nothing rendered, and compares the calls
 * of onEndReached with the expected number.
 */
import { ScreenScroller } from './ScreenScroller';
import type { ScrollEvent } from './ScrollProgress';

type Step = [what: 'height' | 'contentHeight' | 'offset', value: number];

const view: Step = ['height', 800];
const long: Step[] = [view, ['contentHeight', 2000]];
const to = (y: number): Step => ['offset', y];

// With a view of 800 and a content of 2000, the offset 999 leaves 201 points below the view and
// 1000 leaves 200: these rows put the border of the last stretch at 200.
test.each<[string, Step[], number]>([
  ['not before both sizes are known', [view], 0],
  ['not far from the end', [...long, to(999)], 0],
  ['once on the way through the last stretch', [...long, to(1000), to(1100), to(1200)], 1],
  ['again after that was left', [...long, to(1100), to(500), to(1100)], 2],
  ['not again when a long page has come', [...long, to(1100), ['contentHeight', 4000]], 1],
  [
    'without scrolling, until the view is full',
    [view, ['contentHeight', 300], ['contentHeight', 600], ...long],
    2,
  ],
  ['not for a size that is only repeated', [view, ['contentHeight', 300], view, ['contentHeight', 300]], 1],
])('the next page is asked for %s', (_, steps, times) => {
  const scroller = new ScreenScroller();
  scroller.props = { onEndReached: jest.fn() };
  for (const [what, y] of steps) {
    // The scroller reads nothing of the event but contentOffset.y, so the cast is enough here.
    if (what === 'offset') scroller.handleScroll({ nativeEvent: { contentOffset: { y } } } as ScrollEvent);
    else scroller.resize(what, y);
  }
  expect(scroller.props.onEndReached).toHaveBeenCalledTimes(times);
});
