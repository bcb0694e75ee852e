/*
 * Runs the whole collection display against stubbed API answers: changing kind and sport, picking
 * a card in the modal, and drawing the map bit by bit. The sport chosen last lives in a module
 * variable, so the first test leaves NFL chosen for those after it, and they rely on NFL having
 * seasons and kinds.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Api } from '@/api/Api';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { HomeStore } from '@/core/stores/HomeStore';
import { showEnd } from '@/ui/lists/testing';
import { press, showModal } from '@/ui/modals/testing';
import { CardCollectionDisplay } from './CardCollectionDisplay';
import { UserCardCollectionModal } from './UserCardCollectionModal';

// A plain button stands in for the drawn card and passes the card object back when pressed, which
// is what the picker test checks.
jest.mock('@/shared/cards/CompactEntityCardDisplay', () => ({
  CompactEntityCardDisplay: ({ card, onPress }: { card: object; onPress?: (card: object) => void }) => (
    <input type="button" value="A card" onClick={() => onPress?.(card)} />
  ),
}));

const { NBA, NFL, MLB } = SportTypes;
const card = { id: 1 };
/**
 * The display has no case for the id 'Sticker', so choosing it brings up the notice about updating
 * the app.
 */
const kinds = [
  { id: ActivityEntities.Play, label: 'Plays' },
  { id: ActivityEntities.PlayerBoxScore, label: 'Performances' },
  { id: 'Sticker', label: 'Stickers' },
];
const seasonsOf = (id: number) => [{ id, label: String(id) }];
const getCards = jest.spyOn(Api.Collecting, 'GetCollectingCategoryCardList');

beforeEach(() => {
  jest.spyOn(HomeStore, 'Sport', 'get').mockReturnValue(NBA);
  jest.spyOn(HomeStore, 'AvailableSports', 'get').mockReturnValue([NBA, NFL, MLB]);
  // MLB is offered as a sport but is in neither map, which leads to the notice that the sport is
  // not supported.
  jest.spyOn(Api.Collecting, 'GetOverallInfo').mockResolvedValue({
    info: {
      sportSeasonMap: { [NBA]: seasonsOf(2025), [NFL]: seasonsOf(2024) },
      sportEntityTypeMap: { [NBA]: kinds, [NFL]: kinds },
    },
  });
  jest.spyOn(Api.Collecting, 'GetCollectionCardInfo').mockResolvedValue({ info: {} } as never);
  // Only the first page, at offset 0 or none, holds a card; any later offset gets an empty page.
  getCards.mockImplementation(async ({ offset }) => ({ cards: offset ? [] : [card] }) as never);
});

const hasTab = (name: string) => screen.queryByRole('tab', { name }) !== null;

/**
 * Waits for the tab to exist, then for it to be marked as selected, so that the checks after it
 * see the new state.
 */
async function chooseTab(name: string) {
  fireEvent.click(await screen.findByRole('tab', { name }));
  await waitFor(() => expect(screen.getByRole('tab', { name }).getAttribute('aria-selected')).toBe('true'));
}

it('follows the kind and the sport, and the next collection opens on that sport', async () => {
  const { unmount } = render(<CardCollectionDisplay userId="u" showStats />);
  await screen.findByRole('tab', { name: 'Stats' });
  await chooseTab('Performances');
  // Performances keep the map, while statistics and achievements are offered for plays alone.
  expect(['Map', 'Stats', 'Achievements'].map(hasTab)).toEqual([true, false, false]);
  await chooseTab('Stickers');
  screen.getByText('Please update your app to view this content.');
  await chooseTab('MLB');
  screen.getByText('Sport not supported yet.');
  await chooseTab('NFL');
  unmount();

  render(<CardCollectionDisplay userId="other" />);
  // The second display gets no sport from its props. NFL comes from the choice made before the
  // unmount, and 2024 and plays are the first entries of NFL's lists.
  const expected = { userId: 'other', sport: NFL, season: 2024, entityType: ActivityEntities.Play };
  await waitFor(() => expect(getCards).toHaveBeenLastCalledWith(expect.objectContaining(expected)));
});

it('as a picker has no views, and answers with the card that is pressed', async () => {
  const { answer } = showModal(UserCardCollectionModal, { userId: 'u' });
  await screen.findByRole('button', { name: 'A card' });
  expect(hasTab('Map')).toBe(false);
  press('A card');
  expect(await answer).toEqual({ type: ActivityEntities.Card, card });
});

it('draws all of a map whose first two categories do not fill the screen', async () => {
  const categories = ['Threes', 'Dunks', 'Blocks'].map((label, collectingCategoryId) => ({
    ...{ label, collectingCategoryId, filledTraits: 0, totalTraits: 0, score: 0, traits: [] },
  }));
  // Filled in when the map is requested, so the test decides when the reply arrives.
  let answer = () => {};
  jest.spyOn(Api.Collecting, 'GetCollectionMapInfo').mockImplementation(
    () =>
      new Promise((resolve) => {
        answer = () => resolve({ info: { categories }, autoFillInfo: null });
      }),
  );
  render(<CardCollectionDisplay userId="u" />);
  await chooseTab('Map');
  const page = screen.getByTestId('collection-page');
  // The end of the page is reported while the map is still loading. After the reply two categories
  // are drawn, and it takes another report of the end to bring the third.
  showEnd(page);
  await act(async () => answer());
  expect([/Dunks/, /Blocks/].map((label) => screen.queryByText(label) !== null)).toEqual([true, false]);

  showEnd(page);
  screen.getByText(/Blocks/);
});
