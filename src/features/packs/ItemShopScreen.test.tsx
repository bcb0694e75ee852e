/*
 * Renders the real tab, collection home and prestige display over spied API calls, and checks what
 * reloads, what survives a failure and what a closed modal changes. Modals are never shown: their
 * results are supplied either by replacing an entry of ModalStore or by answering the navigation
 * push. The spies are shared by all tests, so the defaults are set again before each.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { createRef } from 'react';
import { Api } from '@/api/Api';
import type { CardPack } from '@/api/records/cards';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { HomeStore } from '@/core/stores/HomeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { type ModalRouteParams, ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { haveBalance } from '@/shared/currency/testing';
import { press } from '@/ui/modals/testing';
import { CollectionHomeDisplay } from './CollectionHomeDisplay';
import { ItemShopScreen } from './ItemShopScreen';
import { CardPrestige } from './shop/CardPrestige';

// The decorator becomes one that returns the class untouched, so no socket is involved and the
// test calls the handlers itself.
jest.mock('@/core/screens/SocketEnabled', () => ({ SocketEnabled: () => (Screen: unknown) => Screen }));

const overview = jest.spyOn(Api.Collecting, 'GetOverallInfo');
const shop = jest.spyOn(Api.Collecting, 'GetCollectionShopInfo');
const toast = jest.spyOn(ToastStore, 'Error');

beforeEach(() => {
  // This clears recorded calls but not implementations, which is why the default answers are set
  // again below.
  jest.clearAllMocks();
  haveBalance(500);
  overview.mockResolvedValue({
    info: {
      sportSeasonMap: { [HomeStore.Sport]: [{ id: 2025, label: '2025' }] },
      sportEntityTypeMap: { [HomeStore.Sport]: [{ id: ActivityEntities.Play, label: 'Plays' }] },
    },
  });
  shop.mockResolvedValue({ packs: [], shopLabel: 'On offer' });
});

// The first connection only notes the time. On the second, a missing threshold counts as infinite
// and 86,400 seconds have not passed, so one load remains; a threshold of 0 is met at once and
// gives two.
it.each([
  [{}, 1],
  [{ resetSecondsThreshold: 86_400 }, 1],
  [{ resetSecondsThreshold: 0 }, 2],
  [{ shouldRefresh: true }, 2],
  [{ shouldRefresh: true, resetSecondsThreshold: 0 }, 2],
])('after two connections that say %j, the tab has loaded %i times', async (data, loads) => {
  const tab = createRef<ItemShopScreen>();
  render(<ItemShopScreen ref={tab} {...({} as ItemShopScreen['props'])} />);
  for (const isAfterGap of [false, true])
    act(() => void tab.current?.SocketHandlers.InitialData(data, isAfterGap));
  await screen.findByText('On offer');
  expect(overview).toHaveBeenCalledTimes(loads);
});

it('keeps overview and packs after a pull that fails', async () => {
  const home = createRef<CollectionHomeDisplay>();
  render(<CollectionHomeDisplay ref={home} userId="mara" />);
  await screen.findByText('On offer');
  // Queued after the first load, these failures hit only the pull. Both requests fail, yet a
  // single toast is expected.
  overview.mockRejectedValueOnce(new Error('offline'));
  shop.mockRejectedValueOnce(new Error('offline'));
  act(() => home.current?.refresh());
  await waitFor(() => expect(toast).toHaveBeenCalledTimes(1));
  expect(screen.getByText('On offer')).toBeTruthy();
});

it('takes a reserved pack off the shelf once it is open', async () => {
  const pack = { packIdentifer: 'game', reservationId: 7, displayLabel: 'Reserved' } as unknown as CardPack;
  // Only the first load offers the pack; any later one gets the empty default list.
  shop.mockResolvedValueOnce({ packs: [pack], shopLabel: 'On offer' });
  const PackPurchase = jest.fn().mockResolvedValue({ confirmed: true });
  jest.replaceProperty(ModalStore, 'Modals', { ...ModalStore.Modals, PackPurchase });
  render(<CollectionHomeDisplay userId="mara" />);
  await screen.findByText('Reserved');
  press('Reserved');
  await waitFor(() => expect(screen.queryByText('Reserved')).toBeNull());
  expect(PackPurchase).toHaveBeenCalledWith(expect.objectContaining({ reservationId: 7 }));
});

const levelOptions = [1, 2].map((id) => ({ id, label: `Level ${id}` }));
const prestige = jest.spyOn(Api.Collecting, 'GetCardPrestigeInfo');

/**
 * Acts as the user in the level picker: the pushed route's key identifies the waiting modal, which
 * is confirmed with level 2 and then closed. The awaited promise puts the answer off until the
 * code that pushed has run on.
 */
async function chooseSecondLevel() {
  jest.spyOn(Navigation, 'Push').mockImplementation(async (_screen, params) => {
    const { key } = params as ModalRouteParams;
    await Promise.resolve();
    ModalStore.Confirm(key, { value: 2 });
    ModalStore.Close(key);
  });
  await screen.findByText('Level 1');
  press('Level 1');
}

it('keeps the chosen level of prestige when a pack is closed', async () => {
  const pack = { packIdentifer: 'game', displayLabel: 'Pack' } as unknown as CardPack;
  shop.mockResolvedValue({ packs: [pack], prestige: {} });
  prestige.mockResolvedValue({ info: { label: 'Prestige', levelOptions } });
  const PackPurchase = jest.fn().mockResolvedValue({ confirmed: false });
  jest.replaceProperty(ModalStore, 'Modals', { ...ModalStore.Modals, PackPurchase });
  render(<CollectionHomeDisplay userId="mara" />);
  await chooseSecondLevel();
  await screen.findByText('Level 2');
  press('Pack');
  await waitFor(() => expect(shop).toHaveBeenCalledTimes(2));
  // Level 1 is the first load, the first 2 is the choice, and the second 2 is the reload after the
  // pack was closed, which must not fall back to 1.
  await waitFor(() => expect(prestige.mock.calls.map(([{ level }]) => level)).toEqual([1, 2, 2]));
});

it('puts a prestige level back whose counts could not be loaded', async () => {
  // The first answer supplies the levels, and the second, for level 2, fails, so the label has to
  // return to Level 1.
  prestige
    .mockResolvedValueOnce({ info: { label: 'Prestige', levelOptions } })
    .mockRejectedValueOnce(new Error('offline'));
  render(<CardPrestige sport={SportTypes.NBA} season={2025} />);
  await chooseSecondLevel();
  await waitFor(() => expect(toast).toHaveBeenCalledTimes(1));
  await screen.findByText('Level 1');
});
