/*
 * Runs the pulls screen against mocked requests and a stopped clock, watching both the revealed
 * card and the badge count in ActivityStore. Loading the screen sets the count and a reveal lowers
 * it, so the tests follow it through success, failure and leaving the screen early.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { cardOf, signIn, stopClock, toast } from '@/features/crafting/testing';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { press } from '@/ui/modals/testing';
import { UserCardPullsScreen } from './UserCardPullsScreen';

let pullCard: jest.SpiedFunction<typeof Api.Collecting.PullCard>;

beforeEach(() => {
  signIn('mara');
  // The default answer, to which a test's one-time rejection falls back on the next try.
  pullCard = jest.spyOn(Api.Collecting, 'PullCard').mockResolvedValue({ card: cardOf(9) });
});

const pass = stopClock();

/**
 * The passing of 0 ms lets the mocked fetch settle, so the pulls are on screen when this returns.
 */
async function showPulls(...ids: number[]) {
  const pulls = ids.map((id) => ({ id, sportLabel: 'NBA' }));
  jest.spyOn(Api.Collecting, 'GetCardPullInfo').mockResolvedValue({
    info: { pulls, callToAction: 'Tap it', backgroundSources: [], traitSources: [] },
  });
  const shown = render(<UserCardPullsScreen {...({} as ScreenProps<'UserCardPulls'>)} />);
  await pass(0);
  return shown;
}

async function tapPull(waitMs: number) {
  fireEvent.click(screen.getByTestId('card-pull'));
  await pass(waitMs);
}

test('each pull is revealed once, after the suspense, and the badge follows', async () => {
  await showPulls(1, 2);
  expect(ActivityStore.CardPullCount).toBe(2);
  await tapPull(700);
  // A second tap during the wait must not send a second request. Together the waits make 1350 ms,
  // just short of the 1400 of suspense.
  await tapPull(650);
  expect(screen.queryByTestId('minted-card')).toBeNull();
  await pass(200);
  expect(screen.getByTestId('minted-card').textContent).toContain('#9');
  expect(ActivityStore.CardPullCount).toBe(1);

  press('Go to next pull');
  await pass(1000);
  screen.getByText('1 pull remaining');
  await tapPull(1500);
  // One request for each pull, in order, despite the extra tap.
  expect(pullCard.mock.calls).toEqual([[{ cardPullId: 1 }], [{ cardPullId: 2 }]]);
  expect(screen.queryByText(/Go to next pull|Tap it/)).toBeNull();
  expect(ActivityStore.CardPullCount).toBe(0);
});

test('a pull that fails is told at once, and can be tried again', async () => {
  await showPulls(1);
  pullCard.mockRejectedValueOnce({ statusCode: 429, message: 'Slow down' });
  // Well under the suspense: a failure does not wait for it, and the count stays at 1.
  await tapPull(500);
  expect([toast()?.message, ActivityStore.CardPullCount]).toEqual(['Slow down', 1]);
  await tapPull(1500);
  screen.getByTestId('minted-card');
});

// The count is 1 when the pull starts. Untouched it drops to 0, while a count of 2 told meanwhile
// stands.
test.each([
  ['nothing else happens', () => {}, 0],
  ['a second pull is announced', () => ActivityStore.SetCardPullCount(2), 2],
  [
    'the account is switched',
    () => {
      // Both accounts have a count of 1, so comparing counts cannot tell them apart; the late
      // answer must not lower the new account's badge.
      signIn('theo');
      ActivityStore.SetCardPullCount(1);
    },
    1,
  ],
])('the badge after a reveal that was left while %s', async (_, meanwhile, count) => {
  const { unmount } = await showPulls(1);
  await tapPull(100);
  // The request goes on after the control is gone, and its answer still reaches the store.
  unmount();
  act(meanwhile);
  await pass(1500);
  expect(ActivityStore.CardPullCount).toBe(count);
});
