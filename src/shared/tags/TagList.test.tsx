/*
 * Renders TagList with three tags and checks which chips stand there, with no limit, with a limit
 * that is not exceeded and with one that is.
 */
import { act, render, screen } from '@testing-library/react';
import { SportTypes } from '@/constants/SharedConstants';
import { press } from '@/ui/modals/testing';
import { TagList } from './TagList';

// Time stands still until a test advances it, as the second one does after its press.
jest.useFakeTimers();

/**
 * The index serves as id and count, so just the third tag shows a number.
 */
const tags = ['dunk', 'clutch', 'andone'].map((hashTag, id) => ({
  id,
  sport: SportTypes.NBA,
  hashTag,
  count: id,
}));
const all = ['#dunk', '#clutch', '#andone×2'];
const chips = () => screen.getAllByRole('link').map(({ textContent }) => textContent);

test.each([null, 0, 3])('a limit of %s hides nothing', (limit) => {
  render(<TagList tags={tags} maxDisplayTags={limit} />);
  expect(chips()).toEqual(all);
  expect(screen.queryByRole('button')).toBeNull();
});

test('the tags over the limit are counted, and come on a press', async () => {
  render(<TagList tags={tags} maxDisplayTags={1} />);
  expect(chips()).toEqual(['#dunk']);
  press('+2');
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(chips()).toEqual(all);
  expect(screen.queryByRole('button')).toBeNull();
});
