/*
 * Checks the currency history and the checkout modal against a spied feed request and a balance
 * that `haveBalance` sets. `historyOf` sets the feed's answer, follows a new history and waits for
 * its first page; a test then changes the balance or loads more, and reads the rows or the last
 * request. The balance is shared: each test starts at 500, and a history left following would ask
 * the feed again when the next test changes it.
 */
import { render } from '@testing-library/react';
import { when } from 'mobx';
import type { ComponentProps } from 'react';
import { Api } from '@/api/Api';
import type { CurrencyTransaction } from '@/api/records/currency';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { GameStore } from '@/models/sports/GameStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { RoutingTools } from '@/navigation/links/RoutingTools';
import { RoutingTypes } from '@/navigation/links/RoutingTypes';
import { haveBalance } from '@/shared/currency/testing';
import { CurrencyHistory } from './CurrencyHistory';
import { VirtualCurrencyPurchaseModal } from './VirtualCurrencyPurchaseModal';

/**
 * Month 2 is March, as `Date` counts months from 0.
 */
const noon = (day: number) => new Date(2025, 2, day, 12).toISOString();

function entry(id: number, day = 1, type: CurrencyTransaction['type'] = 'vc'): CurrencyTransaction {
  return { id, type, value: 5, display: 'Gift', createdAt: noon(day), transactedAt: noon(day) };
}

const feed = jest.spyOn(Api.VirtualCurrency, 'GetVirtualCurrencyFeed');
let stopFollowing: (() => void) | undefined;

async function historyOf(...items: CurrencyTransaction[]) {
  feed.mockResolvedValue({ items, info: {} });
  const history = new CurrencyHistory();
  stopFollowing = history.Follow();
  await when(() => history.list.HasLoaded);
  return history;
}

beforeEach(() => haveBalance(500));
afterEach(() => stopFollowing?.());

test('a day that comes twice gets two rows, each with a key of its own', async () => {
  // Ids 4 and 3 share the first header; id 1 returns to day 2 after day 1, so four entries give
  // three headers.
  const { Rows } = await historyOf(entry(4, 2), entry(3, 2), entry(2, 1), entry(1, 2));
  const days = Rows.flatMap((row) => (row.type === 'Timing' ? row.label : []));
  expect(days).toEqual(['Mar 2, 2025', 'Mar 1, 2025', 'Mar 2, 2025']);
  expect(new Set(Rows.map(({ id }) => id)).size).toBe(Rows.length);
});

test('each cursor comes from the last item of its own type, on whichever page that was', async () => {
  const { list } = await historyOf(entry(9, 3, 'prediction'), entry(8, 2));
  feed.mockResolvedValue({ items: [entry(7)], info: {} });
  // Sends id 8 and the time of day 3. The answer holds no prediction, so the next call takes id 7
  // from the new page and keeps day 3 from the first.
  await list.LoadMore();
  await list.LoadMore();
  expect(feed).toHaveBeenLastCalledWith({ before: 7, beforeCreatedAt: noon(3) });
});

test('a change of the balance loads the newest page, and drops the later one under way', async () => {
  const { list } = await historyOf(entry(8));
  feed
    .mockResolvedValueOnce({ items: [entry(2)], info: {} })
    .mockResolvedValue({ items: [entry(9)], info: {} });
  // Has to start before the balance changes, to use up the one-time answer; the reload then gets
  // id 9. A length of 1 shows that neither 8 nor 2 is left.
  const latePage = list.LoadMore();
  haveBalance(505);
  await latePage;
  await when(() => list.Items[0].id === 9);
  expect(feed).toHaveBeenLastCalledWith({});
  expect(list.Items).toHaveLength(1);
});

test('only a gain that a game has brought waits for who sees that late', async () => {
  const [sport, gameId] = [SportTypes.NBA, 9];
  const secondsAgo = (seconds: number) => ({
    transactedAt: new Date(Date.now() - 1000 * seconds).toISOString(),
  });
  const path = RoutingTools.GetPath({ type: RoutingTypes.PredictionMarket, params: { id: 1 } });
  GameStore.AddGames({ games: [{ id: gameId, sport, status: GameStatuses.InProgress }] });
  SlowmodeStore.SetSlowmode({ day: 'today', gameId, sport, seconds: 60 });
  // The delay is 60 seconds. Ids 5 and 4 are gains of 10 seconds ago with a market path or a game,
  // so they wait; 3 is a loss, 2 names no source, and 1 is 70 seconds old.
  const { Rows } = await historyOf(
    { ...entry(5), ...secondsAgo(10), additionalInfo: { path } },
    { ...entry(4), ...secondsAgo(10), additionalInfo: { gameId, sport } },
    { ...entry(3), ...secondsAgo(10), additionalInfo: { path }, value: -5 },
    { ...entry(2), ...secondsAgo(10) },
    { ...entry(1), ...secondsAgo(70), additionalInfo: { path } },
  );
  expect(Rows.flatMap((row) => (row.type === 'Transaction' ? row.id : []))).toEqual([3, 2, 1]);
  SlowmodeStore.SetSlowmode({ day: 'today', gameId, sport });
});

test('the checkout stays while something else is charged, and closes when the balance rises', () => {
  const onClose = jest.fn();
  const props: Partial<ComponentProps<typeof VirtualCurrencyPurchaseModal>> = { url: 'about:blank', onClose };
  render(<VirtualCurrencyPurchaseModal {...(props as Required<typeof props>)} />);
  haveBalance(100);
  expect(onClose).not.toHaveBeenCalled();
  // Still under the opening 500, but above the 100 just before: the rise counts from the last
  // balance.
  haveBalance(400);
  expect(onClose).toHaveBeenCalledTimes(1);
});
