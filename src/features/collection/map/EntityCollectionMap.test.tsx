/*
 * Checks the map's loading, retry, gradual drawing and reload after a slot's modal closes, and
 * then the automatic fill by itself. Modals are answered by a spy on ModalStore.Open, so no real
 * one opens, and the toasts are replaced by empty functions whose calls are counted.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { Api } from '@/api/Api';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { showEnd } from '@/ui/lists/testing';
import { press } from '@/ui/modals/testing';
import { autoFill } from './autoFill';
import { EntityCollectionMap } from './EntityCollectionMap';

const { Play, Player, Team, General } = ActivityEntities;
const key = { sport: SportTypes.NBA, season: 2025, entityType: Play };
const getMap = jest.spyOn(Api.Collecting, 'GetCollectionMapInfo');
const fill = jest.spyOn(Api.Collecting, 'AutoFillCardsToIndex');
const openModal = jest.spyOn(ModalStore, 'Open');
const succeed = jest.spyOn(ToastStore, 'Success').mockImplementation(() => {});
const fail = jest.spyOn(ToastStore, 'Error').mockImplementation(() => {});

/**
 * The argument shows which reply is on screen: mapOf(0) reads (0/1) in each category and mapOf(1)
 * reads (1/1).
 */
const mapOf = (filledTraits: number) => ({
  info: {
    categories: ['Threes', 'Dunks', 'Blocks'].map((label, id) => ({
      ...{ collectingCategoryId: id, label, filledTraits, totalTraits: 1, score: 0 },
      traits: [{ id: 7, label: `Clutch ${label}` }],
    })),
  },
  autoFillInfo: undefined,
});

// Clears the recorded calls but keeps the implementations, so the toasts stay silent in every
// test.
beforeEach(() => jest.clearAllMocks());

it('loads after a failure, draws the rest as its beginning ends in view, and loads anew when a slot is closed', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // The replies are used in order: the first load fails, the retry gets empty slots, and every
  // load after that gets filled ones.
  getMap
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce(mapOf(0))
    .mockResolvedValue(mapOf(1));
  render(
    <ScreenScrollView testID="page">
      <EntityCollectionMap {...key} userId="u" />
    </ScreenScrollView>,
  );
  await screen.findByTestId('load-failed');
  press('Try again');
  // Only two of the three categories are drawn until the end of the page is reported.
  expect(await screen.findAllByText('(0/1)')).toHaveLength(2);
  showEnd(screen.getByTestId('page'));

  // The slot's modal is closed without confirming, and the map is still loaded again.
  openModal.mockResolvedValue({ confirmed: false });
  await act(async () => press('Clutch Blocks'));
  // Three matches prove both that the new reply arrived and that the third category stays drawn
  // after the reload.
  await waitFor(() => expect(screen.getAllByText('(1/1)')).toHaveLength(3));
  expect(openModal.mock.calls[0][1]).toMatchObject({
    ...key,
    userId: 'u',
    collectingCategoryId: 2,
    tagId: 7,
  });
});

// Each row gives the title, the kind chosen in the menu, the answer of the search, the server's
// reply, the expected result and the entity ids sent.
it.each([
  ['any cards, answered without a message', General, undefined, { success: true }, true, [undefined]],
  ["a team's", Team, { confirmed: true, teamId: 3 }, { success: true, message: 'Done' }, true, [3]],
  [
    "a player's, refused",
    Player,
    { confirmed: true, playerId: 9 },
    { success: false, message: 'No' },
    false,
    [9],
  ],
  ['a search that is dismissed', Player, { confirmed: false }, undefined, false, []],
  ['an unknown choice', Play, undefined, undefined, false, []],
])('auto-fill: %s', async (_, value, searched, reply, isFilled, sentIds) => {
  // A reset is needed here, not just a clear: it also drops the standing answer of the test above
  // and any single answers a former row left unused.
  openModal
    .mockReset()
    .mockResolvedValueOnce({ confirmed: true, value })
    .mockResolvedValueOnce(searched as never);
  fill.mockResolvedValue(reply as never);
  expect(await autoFill({ ...key, collectingCategoryId: 1 }, { options: [] })).toBe(isFilled);
  // A list holding undefined means one request without an entity id, while an empty list means
  // that no request was sent.
  expect(fill.mock.calls.map(([{ fillEntityId }]) => fillEntityId)).toEqual(sentIds);
  // The team row is the only one whose success carries a message, so it alone expects a success
  // toast; a missing reply counts as no error.
  expect([succeed, fail].map(({ mock }) => mock.calls.length)).toEqual([
    Number(value === Team),
    Number(reply?.success === false),
  ]);
});
