/*
 * Checks at which end the button stands, if at all, including the edges: a latest day just before
 * the first visible one (3 before 4) does not bring it up, while 2 does.
 */
import { render, screen } from '@testing-library/react';
import { JumpToLatestButton } from './JumpToLatestButton';

test.each([
  [[4, 5, 6], 7, 'right'],
  [[4, 5, 6], 6, null],
  [[4, 5, 6], 3, null],
  [[4, 5, 6], 2, 'left'],
  [[0, 1, 2], -1, null],
  [[1, 2, 3], -1, 'left'],
])(
  'with days %j in view and the latest at %i, the button stands %s',
  (visibleItemIndices, latestIndex, side) => {
    render(<JumpToLatestButton list={{ visibleItemIndices }} latestIndex={latestIndex} onPress={() => {}} />);
    const button = screen.queryByLabelText('Jump to latest');
    // The side is read from the computed `left` of 8px; no button gives null.
    expect(button && (getComputedStyle(button).left === '8px' ? 'left' : 'right')).toBe(side);
  },
);
