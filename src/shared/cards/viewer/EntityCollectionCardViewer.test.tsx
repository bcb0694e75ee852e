/*
 * Runs the viewer with its real choices and grid against a faked server and faked modals. `show`
 * mounts it inside a scroll view and `choose` works its selectors; the tests then read the tiles
 * on screen and the last query sent. The fake server answers from `held`, three cards at a time,
 * so a test can change the collection between two pages.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { range } from 'es-toolkit';
import { Api } from '@/api/Api';
import type { EntityCard } from '@/api/records/cards';
import { SportTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { CompactEntityCardDisplayProps } from '@/shared/cards/CompactEntityCardDisplay';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { showEnd } from '@/ui/lists/testing';
import { press } from '@/ui/modals/testing';
import {
  EntityCollectionCardViewer,
  type EntityCollectionCardViewerProps,
} from './EntityCollectionCardViewer';

// A tile becomes a button whose text is the card's id, marked if selected. A press on it reports
// the card as quick-sold, in place of going through the card's menu.
jest.mock('@/shared/cards/CompactEntityCardDisplay', () => ({
  CompactEntityCardDisplay: ({ card, isSelected, onCardQuickSold }: CompactEntityCardDisplayProps) => (
    <input
      type="button"
      data-testid="tile"
      value={`${card.id}${isSelected ? ' selected' : ''}`}
      onClick={() => onCardQuickSold?.(card.id)}
    />
  ),
}));

const all = { id: 'all', label: 'All' };
const info = {
  viewOptions: [{ id: 'recent', label: 'Recent' }],
  categoryOptions: [all, { id: 1, label: 'Threes' }],
  rarityOptions: [all, { id: 3, label: 'Rare' }],
};
/**
 * The ids that the server holds. They are read at each request, so a new value counts from the
 * next page on.
 */
let held: number[];
const getInfo = jest.spyOn(Api.Collecting, 'GetCollectionCardInfo');
const getOwned = jest.spyOn(Api.Collecting, 'GetCollectingCategoryCardList');
const getGlobal = jest.spyOn(Api.Collecting, 'GetGlobalCollectingCategoryCardList');
const openModal = jest.spyOn(ModalStore, 'Open');

beforeEach(() => {
  held = range(1, 6);
  const pageAt = async ({ offset = 0 }) => ({
    cards: held.slice(offset, offset + 3).map((id) => ({ id }) as EntityCard),
    cardCount: held.length,
  });
  // The reset also drops answers queued by an earlier test and sets the call counts back to 0.
  getInfo.mockReset().mockResolvedValue({ info });
  getOwned.mockReset().mockImplementation(pageAt);
  getGlobal.mockReset().mockImplementation(pageAt);
});

const tiles = () => screen.queryAllByTestId<HTMLInputElement>('tile').map(({ value }) => value);
const lastQuery = () => getOwned.mock.lastCall?.[0];

async function show(props: Partial<EntityCollectionCardViewerProps> = {}) {
  const draw = (more = {}) => (
    <ScreenScrollView testID="page">
      <EntityCollectionCardViewer userId="u" sport={SportTypes.NBA} season={2025} {...props} {...more} />
    </ScreenScrollView>
  );
  const { rerender, unmount } = render(draw());
  // Lets the answers that are already resolved arrive and be drawn before the test goes on.
  await act(async () => {});
  return {
    unmount,
    update: (more: typeof props) => rerender(draw(more)),
    reachEnd: () => act(async () => showEnd(screen.getByTestId('page'))),
  };
}

/** Presses a selector, and answers the modals that follow. */
async function choose(selector: string, ...answers: object[]) {
  for (const answer of answers) openModal.mockResolvedValueOnce({ confirmed: true, ...answer });
  // `openModal` is not reset between tests, so the target is counted from the calls made so far,
  // not from 0.
  const expected = openModal.mock.calls.length + answers.length;
  press(selector);
  await waitFor(() => expect(openModal).toHaveBeenCalledTimes(expected));
  await act(async () => {});
}

it('skips no card after one was sold from its menu, and asks no more after an empty page', async () => {
  const { reachEnd } = await show();
  expect(lastQuery()).toMatchObject({ offset: undefined, collectingCategoryId: undefined, rarity: 'all' });
  held = [1, 3, 4, 5];
  fireEvent.click(screen.getByText('2'));
  // With 2 sold, two tiles are left of the first page. The next request must start at 2 to bring 4
  // and 5; one that started at 3 would skip 4. The request after that comes back empty, which
  // makes three in all, and the remaining ends must ask for nothing.
  for (const _ of range(4)) await reachEnd();

  expect(tiles()).toEqual(['1', '3', '4', '5']);
  expect(screen.getByTestId('collection-count').textContent).toBe('4');
  expect(getOwned).toHaveBeenCalledTimes(3);
});

it('pages by itself as a scroll container, and shows a new selection in its recycled rows', async () => {
  const { update } = await show({ isScrollContainer: true });
  await waitFor(() => expect(tiles()).toHaveLength(5));
  // A new map with no change to the cards: the rows must redraw all the same.
  update({ selectedCardMap: { 4: true } });
  expect(tiles()).toEqual(['1', '2', '3', '4 selected', '5']);
});

it('starts over for the global view, and drops the page that was on its way', async () => {
  // Holds the first owned page back: the promise's `resolve` replaces this placeholder once the
  // request is made.
  let answerLate = (_page: object) => {};
  getOwned.mockImplementationOnce(
    () => new Promise((resolve) => (answerLate = resolve as typeof answerLate)),
  );
  await show();
  await choose('Owned', { value: 'global' });
  // Card 99 belongs to the owned grid, which is gone by now, so it must not show up among the
  // global cards.
  await act(async () => answerLate({ cards: [{ id: 99 }] }));
  expect(tiles()).toEqual(['1', '2', '3']);
  expect(getGlobal).toHaveBeenCalledTimes(1);
});

it('remembers a range for the person and the sport, but no trait, and a default wins over it', async () => {
  // Remembered filters outlive an unmount and the test itself. A sport that the other tests do not
  // use keeps the range out of their queries.
  const sport = SportTypes.NHL;
  const first = await show({ sport });
  await choose('All', { value: 'ratingBounds' }, { rangeValues: [2, 8] });
  await choose('2 - 8', { value: 'traitTag' }, { tagIds: [5], tags: [{ name: 'Clutch' }] });
  expect(lastQuery()).toMatchObject({ filterTagIds: [5], filterRatingBounds: undefined });
  await choose('Clutch', { value: 'traitTag' }, { tagIds: [], tags: [] });
  expect(lastQuery()?.filterTagIds).toBeUndefined();
  first.unmount();

  // In turn: the same person and sport bring the range back, another sport or another person does
  // not, and a default filter takes its place.
  for (const [props, bounds] of [
    [{ sport }, [2, 8]],
    [{ sport: SportTypes.MLB }, undefined],
    [{ sport, userId: 'another' }, undefined],
    [{ sport, defaultFilter: { tagIds: [5], label: 'Clutch' } }, undefined],
  ] as [Partial<EntityCollectionCardViewerProps>, unknown][]) {
    const { unmount } = await show(props);
    expect(lastQuery()?.filterRatingBounds).toEqual(bounds);
    unmount();
  }
});

it('clears the filter and the rarity of an empty grid, but not the category that its host gave', async () => {
  held = [];
  await show({ collectingCategoryId: '1', defaultFilter: { tagIds: [5], label: 'Clutch' } });
  // The selector's text joins the filter's label and the category's. The category is found
  // although the host gave '1' and the option's id is the number 1.
  await choose('Clutch, Threes', { value: 'rarity' }, { value: 3 });
  expect(lastQuery()).toMatchObject({ rarity: 3, filterTagIds: [5] });
  press('Clear filters');
  await waitFor(() =>
    expect(lastQuery()).toMatchObject({ collectingCategoryId: '1', rarity: 'all', filterTagIds: undefined }),
  );
});

it.each([
  ['its options', getInfo],
  ['its first page', getOwned],
])('says when %s failed, and asks again on a press', async (_name, request) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  request.mockRejectedValueOnce(new Error('offline'));
  await show();
  // A failure must not look like an empty collection.
  expect(screen.queryByText('No cards yet')).toBeNull();
  press('Try again');
  await waitFor(() => expect(tiles()).toHaveLength(3));
});
