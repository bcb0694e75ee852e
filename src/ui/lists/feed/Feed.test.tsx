/*
 * Renders Feed into a DOM and checks what it shows as its rows, scroll offset and options change,
 * then checks the heights that feedRowHeight returns. `show` mounts a feed and hands back its
 * scroll view with an `update` that renders again over the same mount, so held rows and the offset
 * carry on from step to step. The holding tests must scroll before they update, since a feed at
 * its top takes new rows at once. The tests on redrawing put mocks into the FeedRows slot and
 * clear them after the first render, so that only later draws count.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { range } from 'es-toolkit';
import { memo } from 'react';
import { SportTypes } from '@/constants/SharedConstants';
import { ErrorService } from '@/core/ErrorService';
import { fillSlots, type Slots } from '@/core/slots';
import type { PlayModel } from '@/models/sports/PlayModel';
import { scroll } from '@/ui/lists/testing';
import { Feed, type FeedProps } from './Feed';
import type { FeedItem } from './FeedItem';
import { feedRowHeight } from './feedRowSpecs';

const notices = (ids: number[]) =>
  ids.map((id): FeedItem => ({ type: 'EphemeralInfo', id, info: { display: `Row ${id}` } }));
const isShown = (id: number) => screen.queryByText(`Row ${id}`) !== null;

/**
 * Each update is laid over the first items and props, not over the update before it, so a prop
 * passed once falls back to its first value in the next call.
 */
function show(items: FeedItem[], props: FeedProps = {}) {
  const feed = (more: FeedProps) => <Feed testID="feed" items={items} {...props} {...more} />;
  const { rerender } = render(feed({}));
  return { view: screen.getByTestId('feed'), update: (more: FeedProps) => rerender(feed(more)) };
}

afterEach(() => jest.restoreAllMocks());

// The limit itself counts as scrolled away: 19.9 is still the top, 20 is not. With `neverHolds`
// even 30 lets the new row through.
test.each([
  [19.9, {}, true],
  [20, {}, false],
  [30, { neverHolds: true }, true],
])('at %d with %j, a new first row is shown: %s', (offset, props, isShownAtOnce) => {
  const { view, update } = show(notices(range(1, 50)), props);
  scroll(view, offset);
  update({ items: notices(range(50)) });
  expect(isShown(0)).toBe(isShownAtOnce);
});

test('the button leads to the rows that were held back', async () => {
  const { view, update } = show(notices(range(1, 50)), {
    showFeedBuffer: true,
    feedBufferDisplay: 'New plays',
  });
  // Being away from the top is not enough for the button; it also takes a first row that differs
  // from the one shown.
  scroll(view, 300);
  expect(screen.queryByText('New plays')).toBeNull();
  update({ items: notices(range(50)) });
  // The test DOM does no layout, so the view is given a content height by hand.
  Object.defineProperty(view, 'scrollHeight', { value: 2400 });
  fireEvent.click(screen.getByText('New plays'));
  await waitFor(() => expect(view.scrollTop).toBe(0));
  // An offset of 0 ends the buffering, and that one change both lets row 0 in and removes the
  // button.
  scroll(view, 0);
  expect([isShown(0), screen.queryByText('New plays')]).toEqual([true, null]);
});

test('the next page shows while news waits at the top, and pages that cannot show are not asked for', async () => {
  const onEndReached = jest.fn();
  const { view, update } = show(notices([1, 2]), { onEndReached });
  scroll(view, 30);
  // Row 3 follows the last shown row, 2, and is appended, giving 1, 2, 3; row 0 stands before them
  // and is held.
  update({ items: notices([0, 1, 2, 3]) });
  expect([0, 3].map(isShown)).toEqual([false, true]);

  onEndReached.mockClear();
  // The rows are swapped while the callback is null, and the next update brings the mock back.
  // Since 3, the last shown row, is not among 7 and 8, both are held and the mock must stay
  // silent.
  update({ items: notices([7, 8]), onEndReached: null });
  update({ items: notices([7, 8]) });
  await Promise.resolve();
  expect(onEndReached).not.toHaveBeenCalled();
});

test('an Empty row stops loading, and gives way to rows wherever the list stands', () => {
  const empty = { type: 'Empty', id: 'empty', displayPhrase: 'Nothing yet' } as const;
  const { view, update } = show([{ ...empty, isLoading: true }]);
  // Both rows have the id 'empty', so the change is noticed only because `isLoading` goes from
  // true to undefined.
  update({ items: [empty] });
  expect(screen.queryByText('Nothing yet')).not.toBeNull();
  scroll(view, 100);
  update({ items: notices([1]) });
  expect(isShown(1)).toBe(true);
});

test('a play that is told to flash is the only row drawn again', () => {
  const drawn = jest.fn((_: { id: number; shouldFlash: boolean }) => null);
  // `memo` skips a row whose props are shallowly equal, so the mock counts just the rows whose
  // props changed.
  const FeedRows = { Play: memo(drawn) };
  fillSlots(() => ({ FeedRows }) as unknown as Slots);
  const { update } = show(range(4).map((id) => ({ type: 'Play', id, play: { id } as PlayModel })));
  drawn.mockClear();
  update({ playsToFlash: { 2: true }, extra: {} });
  expect(drawn.mock.calls.map(([{ id, shouldFlash }]) => [id, shouldFlash])).toEqual([[2, true]]);
});

test('a new first row draws those again that take their index, and no others', () => {
  const drawn = jest.fn((_: { id: number; index?: number }) => null);
  // Without `memo` the mock would also count a draw with unchanged props, so it shows which rows
  // the list itself draws again.
  fillSlots(() => ({ FeedRows: { Play: drawn, ActivityHeader: drawn } }) as unknown as Slots);
  const play = (id: number): FeedItem => ({ type: 'Play', id, play: { id } as PlayModel });
  const header = { type: 'ActivityHeader', id: 2 } as FeedItem;
  const { update } = show([play(1), header, play(3)]);
  drawn.mockClear();
  update({ items: [play(0), play(1), header, play(3)] });
  // Plays 1 and 3 move down as well but take no index; the header does, and goes from 1 to 2.
  expect(drawn.mock.calls.map(([{ id, index }]) => [id, index])).toEqual([
    [0, undefined],
    [2, 2],
  ]);
});

test('a row of another list is reported and blank, and those around it are drawn', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(ErrorService, 'CaptureException').mockImplementation();
  show([...notices([1]), { type: 'Poll', id: 'poll' } as unknown as FeedItem, ...notices([2])]);
  expect([1, 2].map(isShown)).toEqual([true, true]);
  expect(report).toHaveBeenCalledWith(new Error('Unsupported type: Poll'), expect.anything());
});

// The rows are fragments, hence the cast. With collapsed plays on, a bare play is 41 high, and
// `isExpanded` with a second player, a comment and two extras makes it 229.
test.each([
  [{ type: 'Games', games: [] }, 136],
  [{ type: 'Games', games: range(2) }, 256],
  [{ type: 'Games', games: range(5) }, 376],
  [{ type: 'LeaderboardUserItem', user: { rank: 3 } }, 64],
  [{ type: 'LeaderboardUserItem', user: { rank: 3 }, hidePodiumDisplay: true }, 40],
  [{ type: 'LeaderboardUserItem', user: { rank: null } }, 40],
  [{ type: 'Play', play: {} }, 41],
  [
    {
      type: 'Play',
      isExpanded: true,
      play: { secondaryPlayer: {}, topComment: {}, display: { extra: [1, 2] } },
    },
    229,
  ],
  [{ type: 'Play', isExpanded: true, play: { additionalInfo: { buildUp: {} } } }, 327],
  [
    {
      type: 'Play',
      isExpanded: true,
      play: {
        sport: SportTypes.NHL,
        additionalInfo: { homeTeamShootoutResults: [], awayTeamShootoutResults: [] },
      },
    },
    184,
  ],
])('among collapsed plays, %j is %d high', (item, height) => {
  expect(feedRowHeight(item as unknown as FeedItem, { useCollapsedPlays: true })).toBe(height);
});
