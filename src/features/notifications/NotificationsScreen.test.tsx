/*
 * Checks the notifications screen against mocked requests. Before each test the screen is mounted
 * on NFL and Player, so the first request for a list has already been made when a test body
 * starts. Both tests then read the calls recorded by one shared spy.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { ProductStore } from '@/core/stores/ProductStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { NotificationsScreen } from './NotificationsScreen';

jest.useFakeTimers();

const { NBA, NFL, UFC } = SportTypes;
const { Team, Player } = ActivityEntities;
const breakouts = [Team, Player].map((id) => ({ id, label: id }));
const list = jest.spyOn(Api.UserNotification, 'GetNotificationCategorySettings');

beforeEach(async () => {
  // The spy is made once for the whole file, so its calls are cleared here; otherwise the counts
  // of one test would run into the next.
  list.mockReset().mockResolvedValue({ settings: [] });
  jest.spyOn(Api.UserNotification, 'GetNotificationCategories').mockResolvedValue({
    categories: [NBA, NFL, UFC].map((id) => ({ id, label: id, breakouts: id === UFC ? [] : breakouts })),
  });
  const props = { route: { params: { category: NFL, breakout: Player } } } as ScreenProps<'Notifications'>;
  await act(async () => render(<NotificationsScreen {...props} />));
});

test('another sport keeps the kind if it has it, and otherwise starts with its first', async () => {
  for (const sport of [NBA, UFC, NFL]) {
    await act(async () => {
      fireEvent.click(screen.getByText(sport));
      await jest.advanceTimersByTimeAsync(1000);
    });
  }
  // The way back to NFL gives Team and not Player: UFC has no kinds, so the choice of Player was
  // lost there.
  expect(list.mock.calls.map(([{ category, breakout }]) => [category, breakout])).toEqual([
    [NFL, Player],
    [NBA, Player],
    [UFC, null],
    [NFL, Team],
  ]);
});

test.each([
  [NFL, Player, 2],
  [NFL, Team, 1],
  [NBA, Player, 1],
])('after a change to an %s %s, the NFL players have loaded %i times', async (sport, entityType, loads) => {
  await act(async () => ProductStore.SetUpdateNotifications({ sport, entityType, entityId: 1 }));
  expect(list).toHaveBeenCalledTimes(loads);
});
