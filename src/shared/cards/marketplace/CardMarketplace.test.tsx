/*
 * Tests the auction feed and its countdown with a real CardMarketplace over a spied API. show
 * renders the feed and returns its SocketHandlers, so a test plays the server by calling them
 * inside act. The mocked face and price write to mockDrawn each time they are drawn, which tells
 * what a change has redrawn. TimeStore is paused before each test, and a test that needs time to
 * pass moves it by hand.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react';
import { range } from 'es-toolkit';
import { runInAction } from 'mobx';
import { createRef } from 'react';
import { Api } from '@/api/Api';
import type { CardListing } from '@/api/records/marketplace';
import { TimeStore } from '@/core/stores/TimeStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { haveBalance } from '@/shared/currency/testing';
import { CardMarketplace } from './CardMarketplace';
import { CountdownTimer } from './CountdownTimer';

/**
 * Jest lifts the mock factories above this line and lets them refer to outer variables only if
 * their names begin with "mock". Tests empty it through its length, so the mocks keep writing to
 * the same array.
 */
const mockDrawn: string[] = [];

// Returns the class unchanged, so the handlers are called by the tests alone.
jest.mock('@/core/screens/SocketEnabled', () => ({ SocketEnabled: () => (Class: unknown) => Class }));
jest.mock('@/shared/cards/CompactEntityCardDisplay', () => ({
  CompactEntityCardDisplay: () => void mockDrawn.push('face'),
}));
// Not memoised, so that it is drawn whenever its listing is.
jest.mock('@/shared/currency/VirtualCurrencyAmountDisplay', () => ({
  VirtualCurrencyAmountDisplay: ({ amountDisplay }: { amountDisplay: string }) => {
    mockDrawn.push(amountDisplay);
    return <i>{amountDisplay}</i>;
  },
}));
jest.mock('@/ui/text/RotatingText', () => ({ RotatingText: ({ text }: { text: string }) => <b>{text}</b> }));

const getListings = jest.spyOn(Api.Collecting, 'GetCardMarketplaceListings');
const openModal = jest.spyOn(ModalStore, 'Open');

const inSeconds = (seconds: number) => TimeStore.NowSeconds.add(seconds, 'second').toISOString();
/**
 * Ends 45 seconds from the paused time, which the countdown check below relies on.
 */
const listingOf = (id: number) =>
  ({
    ...{ id, card: { id }, status: 'open', endsAt: inSeconds(45) },
    ...{ canBid: true, currentBidPriceDisplay: `price ${id}` },
  }) as CardListing;

beforeEach(() => {
  TimeStore.Pause();
  haveBalance(100);
});

/**
 * The first page has the ids 1 to count, and a request with an offset gets an empty page.
 * Resetting the spy first clears what an earlier test made it answer.
 */
async function show(count: number) {
  getListings.mockReset().mockImplementation(async ({ offset }) => ({
    listings: offset ? [] : range(1, count + 1).map(listingOf),
  }));
  const feed = createRef<CardMarketplace>();
  render(<CardMarketplace ref={feed} />);
  // Lets the first page arrive and be drawn before the handlers are used.
  await act(async () => {});
  return feed.current?.SocketHandlers as Required<CardMarketplace['SocketHandlers']>;
}

/**
 * The id is a string here and a number in listingOf, so these updates also rely on ids being
 * compared by isSameId.
 */
const bidBy = (userId: string, currentBidPriceDisplay: string) => ({
  ...{ listingId: '1', currentBidPriceDisplay },
  latestBid: { userId },
});
const isLeading = () => screen.queryByRole('img', { name: 'You are the top bidder' }) !== null;
/**
 * As a set, equal countdowns collapse into one reading, however many rows are mounted.
 */
const timers = () => new Set(screen.getAllByRole('timer').map(({ textContent }) => textContent));

test('of 200 auctions a bid draws one again, and a second only the countdowns', async () => {
  const live = await show(200);
  expect(screen.getAllByTestId('listing').length).toBeLessThan(20);

  mockDrawn.length = 0;
  act(() => void live.BidUpdate(bidBy('mara', 'raised')));
  // One price and no face: the bid has redrawn a single listing, and not its card.
  expect([mockDrawn, isLeading()]).toEqual([['raised'], true]);

  mockDrawn.length = 0;
  act(() =>
    runInAction(() => {
      TimeStore.nowSeconds = TimeStore.NowSeconds.add(1, 'second');
    }),
  );
  // 45 less 1 is 44 on each mounted timer, while no face or price was drawn again.
  expect([mockDrawn, timers()]).toEqual([[], new Set(['44'])]);
});

// Each row has the updates heard while the bid's modal is open, then the expected price and
// whether the user leads. In the second, "his" follows the user's own "mine", so the late reply
// must not bring "mine" back. In the third, "mine" was never heard live, so the reply counts as
// newer than "his".
test.each([
  ['shows its reply', [], 'mine', true],
  [
    'does not overwrite a higher one that came live',
    [bidBy('mara', 'mine'), bidBy('theo', 'his')],
    'his',
    false,
  ],
  ['outranks an earlier one that came live', [bidBy('theo', 'his')], 'mine', true],
])('a placed bid %s', async (_name, heard, price, leads) => {
  const live = await show(1);
  // The updates are delivered before the modal answers, so the reply comes after them.
  openModal.mockImplementationOnce(async () => {
    for (const update of heard) live.BidUpdate(update);
    return { confirmed: true, listingInfo: { currentBidPriceDisplay: 'mine', isTopBidder: true } };
  });
  fireEvent.click(within(screen.getByTestId('listing')).getByRole('button', { name: 'Bid' }));
  await screen.findByText(price);
  // Lets pending work finish, so that a price shown just in passing would not satisfy the check.
  await act(async () => {});
  expect([screen.queryByText(price) !== null, isLeading()]).toEqual([true, leads]);
});

test('when the last auction ends, those that have begun since are shown', async () => {
  const live = await show(1);
  // Changed after the first load, so listing 21 can appear only if the feed asks again.
  getListings.mockImplementation(async ({ offset }) => ({ listings: offset ? [] : [listingOf(21)] }));
  await act(async () => live.ListingEnded({ listingId: '1' }));
  expect(screen.getAllByTestId('listing').map(({ textContent }) => textContent)).toEqual([
    expect.stringContaining('price 21'),
  ]);
});

test('for a moment after an auction has ended, no finger presses the others, which have moved up', async () => {
  const live = await show(3);
  // Faked only now, as show has to load with real timers.
  jest.useFakeTimers();
  const isSettling = () => screen.queryByTestId('settling') !== null;
  act(() => void live.ListingEnded({ listingId: '1' }));
  // Looks at 0, 270 and 290 ms: the others are still shielded at 270, and free again at 290.
  const seen = [isSettling()];
  // Two frames, as the first one paints the change, and the moment itself.
  for (const ms of [270, 20]) {
    act(() => jest.advanceTimersByTime(ms));
    seen.push(isSettling());
  }
  jest.useRealTimers();
  expect(seen).toEqual([true, true, false]);
});

test('a return renews the first listings, and drops those behind them only if they are out of date', async () => {
  const live = await show(2);
  getListings.mockImplementation(async ({ offset }) => ({ listings: offset ? [] : [listingOf(1)] }));
  // The server now knows listing 1 alone. The first message comes without a gap, so nothing is
  // renewed and 2 stay. The second follows a gap far below 3600 seconds, so the silent refresh
  // keeps both. With a threshold of 0 even the shortest gap is out of date, and 1 is left.
  const shown: number[] = [];
  for (const data of [
    { shouldRefresh: true },
    { resetSecondsThreshold: 3600 },
    { resetSecondsThreshold: 0 },
  ]) {
    await act(async () => void live.InitialData(data, !data.shouldRefresh));
    shown.push(screen.getAllByTestId('listing').length);
  }
  expect(shown).toEqual([2, 2, 1]);
});

// Two units at most: the ten minutes after 2 days and 5 hours are dropped. A zero after days or
// hours is left out, as in "1d", but seconds stay after minutes, as in "2m0". A time already past
// reads "0".
test.each([
  [2 * 86_400 + 5 * 3600 + 600, '2d5h'],
  [86_400 + 600, '1d'],
  [3 * 3600 + 20, '3h'],
  [12 * 60 + 5, '12m5'],
  [120, '2m0'],
  [-30, '0'],
])('%i seconds read %s', (seconds, text) => {
  render(<CountdownTimer dateTime={inSeconds(seconds)} />);
  expect(timers()).toEqual(new Set([text]));
});
