/*
 * Checks where the viewport scrolls to after a zoom, a press, a late layout or a pinch. A small
 * fake scroller records the offset, and fake timers drive the frames and animations. Each test
 * calls the viewport's handlers directly and reads the offset once time has passed.
 */
import type { LayoutChangeEvent } from 'react-native';
import { TrackerViewport } from './TrackerViewport';
import { at, trackerOf } from './testing';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * At the closest level 400 wide leaves (400 - 64) / 56 = 6 holes in view.
 */
const measured = { nativeEvent: { layout: { width: 400 } } } as LayoutChangeEvent;

function opened({ isMeasured = true } = {}) {
  // Player 5 leads at hole 40, but the best score, -9, is six holes behind him: out of view at
  // level 6, in view at level 9.
  const tracker = trackerOf({
    a: at(1, 0, [1]),
    b: at(34, -9, [2]),
    c: at(35, -5, [3, 4]),
    d: at(40, -5, [5]),
  });
  const viewport = new TrackerViewport(tracker);
  let offset = { x: 0, y: 0 };
  viewport.scrollView.current = {
    getOffset: () => offset,
    scrollTo: (to) => {
      offset = to;
    },
  };
  if (isMeasured) viewport.handleLayout(measured);
  // The default outlasts a whole scroll of 800 ms; a shorter time stops in the middle of one.
  const after = (ms = 2000) => {
    jest.advanceTimersByTime(ms);
    return offset;
  };
  return { tracker, viewport, after };
}

test.each([
  ['6', [], { x: 1904, y: 224 }],
  ['9', [], { x: 1272, y: 0 }],
  ['all', [], { x: 0, y: 0 }],
  ['9', [1, 5, 3, 99], { x: 1272, y: 160 }],
])('the zoom "%s" under the filter %j shows the best who is in view or chosen', (level, filter, offset) => {
  const { tracker, viewport, after } = opened();
  tracker.toggleFilter(filter);
  viewport.handleZoomChange(level);
  expect(after()).toEqual(offset);
});

test('a press takes over from the scroll to the leader, and a second one only lifts the filter', () => {
  const { tracker, viewport, after } = opened();
  tracker.addToFilter(1);
  viewport.showLeader();
  const { y } = after(400);
  viewport.handleNodePress([3, 4]);
  // Player 3 at hole 35 gives 34 * 56 + 56 + 64 - 400 = 1624. The height stays where the
  // interrupted scroll had got to.
  expect(after()).toEqual({ x: 1624, y });

  viewport.handleScorePress(-5);
  expect([tracker.filteredPlayerIds, after().x]).toEqual([[5, 3, 4, 1], 1904]);
  viewport.handleNodePress([3, 4]);
  expect([tracker.filteredPlayerIds, after().x]).toEqual([[5, 1], 1904]);
});

test('the way to a player waits until the view has a width', () => {
  const { viewport, after } = opened({ isMeasured: false });
  viewport.showPlayer('3');
  after();
  viewport.handleLayout(measured);
  expect(after()).toEqual({ x: 1624, y: 224 });
});

test('a pinch steps a level for each further factor, as far as there are levels', () => {
  const { tracker, viewport } = opened();
  // 1.5 finds no closer level and leaves the base at 1; 0.6 steps out and becomes the base. 0.5 /
  // 0.6 is too little, 0.4 / 0.6 steps out again, and 0.6 / 0.4 steps back in.
  const levels = [1.5, 0.6, 0.5, 0.4, 0.6].map((scale) => {
    viewport.handlePinch({ scale });
    return tracker.zoomLevel;
  });
  expect(levels).toEqual(['6', '9', '9', '18', '9']);
});
