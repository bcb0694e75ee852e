import { render } from '@testing-library/react';
import { RankedItem } from './RankedItem';

test.each([
  [{ rank: 3 }, true],
  [{ rank: 4 }, false],
  [{ rank: 3, hidePodiumDisplay: true }, false],
  [{ rank: '1st', rankValue: 1 }, true],
  [{ rank: '1st' }, false],
  [{ rank: null }, false],
])('%j has a trophy: %s', (props, hasTrophy) => {
  const { container } = render(<RankedItem {...props} />);
  expect(container.querySelector('svg') !== null).toBe(hasTrophy);
});
