/*
 * Tests the market data modal and its recent activity list for answers that come late, out of
 * order or not at all, and then RecentActivity by itself for its default filter and its paging.
 * The first two tests use slowServer, which records each request and leaves it open until the test
 * settles it by its place in the order asked. Real components do the asking, so the recorded
 * arguments show which choices they kept.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { range } from 'es-toolkit';
import { Api } from '@/api/Api';
import type { FmvActivity, FmvActivityItem, FmvData } from '@/api/records/marketplace';
import { AuthStore } from '@/core/accounts/AuthStore';
import { DefaultErrorMessage, ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { CardMarketplaceFmvModal } from './CardMarketplaceFmvModal';
import { FmvRecentActivityList } from './FmvRecentActivityList';
import { RecentActivity } from './RecentActivity';

const filterOptions = ['open', 'sold', 'offer'].map((key) => ({ key, label: key }));
const itemsOf = (listingStatus: string, count: number, fields?: Partial<FmvActivityItem>) =>
  range(count).map(
    (id) =>
      ({
        id: `${listingStatus}${id}`,
        listingStatus,
        soldAt: '2025-03-01T20:00:00Z',
        ...fields,
      }) as FmvActivityItem,
  );

/** A server that answers when the test says so. */
function slowServer<Answer>() {
  // Requests in the order made; the index into this list is the place that answer takes.
  const asked: { args: object; resolve(answer: Answer): void; reject(error: Error): void }[] = [];
  const request = (args: object) =>
    new Promise<Answer>((resolve, reject) => asked.push({ args, resolve, reject }));
  // Settling inside act lets the component handle the outcome and redraw before the test goes on.
  const answer = (place: number, outcome: Answer | Error) =>
    act(async () =>
      outcome instanceof Error ? asked[place].reject(outcome) : asked[place].resolve(outcome),
    );
  // Waits until the click has led to exactly one more request, so that the next index is certain
  // to exist.
  const press = async (element: HTMLElement) => {
    const count = asked.length;
    fireEvent.click(element);
    await waitFor(() => expect(asked).toHaveLength(count + 1));
  };
  return { asked, request, answer, press };
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

test('the last tier chosen wins, and one that fails is forgotten', async () => {
  const { asked, request, answer, press } = slowServer<FmvData>();
  jest.spyOn(Api.Collecting, 'GetFairMarketValue').mockImplementation(request);
  const dataOf = (activeTier: string): FmvData => ({
    tierPicker: { activeTier, options: [...'ABC'].map((key) => ({ key, label: key, saleCount: 1 })) },
    windowPicker: { activeWindowDays: 30, options: [7, 30].map((key) => ({ key, label: `${key} days` })) },
  });
  const tab = (name: string) => screen.getByRole('tab', { name });
  render(<CardMarketplaceFmvModal cardId={1} {...({} as ModalProps)} />);
  await answer(0, dataOf('A'));
  await press(tab('B'));
  await press(tab('C'));
  // C, asked last, is answered first; the late answer for B must then change nothing.
  await answer(2, dataOf('C'));
  await answer(1, dataOf('B'));
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('C');

  await press(tab('A'));
  // Tier A was chosen but never shown, so the modal must fall back to C.
  await answer(3, new Error('offline'));
  expect(ToastStore.toasts[0].message).toBe(DefaultErrorMessage);
  // The menu gives its value as the string '7', while the request must carry the number 7.
  const Menu = jest.fn().mockResolvedValue({ confirmed: true, value: '7' });
  jest.replaceProperty(ModalStore, 'Modals', { ...ModalStore.Modals, Menu });
  await press(screen.getByText('30 days'));
  // Tier C beside the new window proves that the failed choice of A did not leak into the next
  // request.
  expect(asked[4].args).toMatchObject({ tier: 'C', windowDays: 7 });
});

test("a slow answer for Mine never stands as everybody's, and a failed one puts the switch back", async () => {
  const { asked, request, answer, press } = slowServer<FmvActivity>();
  jest.spyOn(AuthStore, 'UserId', 'get').mockReturnValue('1');
  jest.spyOn(Api.Collecting, 'GetFmvRecentActivity').mockImplementation(request);
  const items = itemsOf('sold', 3);
  const rows = () => screen.queryAllByTestId('market-activity');
  render(<FmvRecentActivityList cardId={1} staticItems={items} filterOptions={filterOptions} />);
  // Mine is on and its answer still open, so the three entries from before must already be hidden.
  await press(screen.getByRole('switch'));
  expect(rows()).toHaveLength(0);
  await press(screen.getByRole('switch'));
  // The newer request, for everybody, is answered before the older one for Mine, whose single
  // entry must not replace the three rows.
  await answer(2, { items });
  await answer(1, { items: itemsOf('sold', 1, { mineAccentColor: 'red' }) });
  expect(rows()).toHaveLength(3);
  // The first load, the switch on and the switch off. Off is sent as undefined, not as false.
  expect(asked.map(({ args }) => (args as { mineOnly?: boolean }).mineOnly)).toEqual([
    undefined,
    true,
    undefined,
  ]);

  await press(screen.getByRole('switch'));
  // The request for Mine fails, so the switch goes back and the three rows return.
  await answer(3, new Error('offline'));
  expect(rows()).toHaveLength(3);
});

// Sold wins wherever it stands among the entries, open comes next when nothing was sold, and sold
// is also the fallback when no entry matches an option.
test.each([
  [['offer', 'sold', 'open'], 'sold'],
  [['offer', 'open'], 'open'],
  [['other'], 'sold'],
])('with entries %j the filter is %s', (statuses, filter) => {
  const items = statuses.flatMap((status) => itemsOf(status, 1));
  expect(new RecentActivity({ items, filterOptions }).selectedFilter).toBe(filter);
});

// The number of presses is exact: one press earlier there must still be more to show. Of 150
// entries only 100 are ever shown, and after that HasMore is false.
test.each([
  [25, 25, 2],
  [150, 100, 9],
])('of %i entries %i are shown in the end', (count, shown, presses) => {
  const activity = new RecentActivity({ items: itemsOf('sold', count), filterOptions });
  for (const _ of range(presses - 1)) activity.ShowMore();
  expect(activity.HasMore).toBe(true);
  activity.ShowMore();
  expect([activity.Rows.length, activity.HasMore]).toEqual([shown, false]);
});
