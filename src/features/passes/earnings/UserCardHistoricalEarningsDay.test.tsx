/*
 * Presses the buttons of the day view while the two API calls and the confirmation are mocked,
 * then checks the amounts of a single row by itself. show() resets the mocks, renders the view and
 * waits for its first answer. A test that changes a mock after show() therefore affects only what
 * follows: the check of the day, the claim and the reload.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { Api } from '@/api/Api';
import { SportTypes } from '@/constants/SharedConstants';
import { HomeStore } from '@/core/stores/HomeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { UserCardHistoricalEarningsItem } from '@/shared/cards/UserCardHistoricalEarningsItem';
import { isDisabled, press } from '@/ui/modals/testing';
import { UserCardHistoricalEarningsDay } from './UserCardHistoricalEarningsDay';

const { NBA, NHL } = SportTypes;
/**
 * The two amounts differ so that the row tests can tell them apart: a compact row is worked out
 * from 50, a full one shows 7.
 */
const passOf = (id: number) => ({
  id,
  entity: { id, sport: NBA },
  sport: NBA,
  earnings: 7,
  totalEarnings: 50,
  claimDisplay: `Claim ${id}`,
});
const openModal = jest.spyOn(ModalStore, 'Open');
const onClosed = jest.fn();
const claim = jest.spyOn(Api.Collecting, 'ClaimCardHistoricalEarnings');

/**
 * NBA is the home's sport but comes second in the answer, so the text awaited at the end appears
 * only if the group is picked by sport and not by position.
 */
async function show({ isActiveDay = true } = {}) {
  jest.spyOn(HomeStore, 'Sport', 'get').mockReturnValue(NBA);
  jest.spyOn(Api.Collecting, 'GetCardHistoricalEarnings').mockResolvedValue({
    isActiveDay,
    sportEarnings: [
      { sport: NHL, label: 'NHL', claimsRemaining: 2, passEarnings: [] },
      { sport: NBA, label: 'NBA', claimsRemaining: 1, passEarnings: [passOf(1), passOf(2)] },
    ],
  });
  claim.mockReset();
  openModal.mockReset().mockResolvedValue({ confirmed: true });
  onClosed.mockReset();
  render(<UserCardHistoricalEarningsDay day="2025-03-01" onClosed={onClosed} />);
  await screen.findByText('1 NBA claim remaining');
}

it('takes one claim at a time, and none after the last', async () => {
  await show();
  // The promise runs its function at once, so answer is already the real resolver when the mock is
  // in place. The claim stays open until the test calls it.
  let answer = () => {};
  claim.mockReturnValue(
    new Promise((resolve) => {
      const updatedProcessedPass = { claimDisplay: 'Claimed', isDisabled: true };
      answer = () => resolve({ claimsRemaining: 0, updatedProcessedPass });
    }),
  );
  press('Claim 1');
  await waitFor(() => expect(claim).toHaveBeenCalledWith({ id: 1 }));
  // One claim remains at this point, so the second button is disabled only because the first claim
  // is under way.
  expect(isDisabled('Claim 2')).toBe(true);

  await act(async () => answer());
  screen.getByText('0 NBA claims remaining');
  // Now nothing is under way, and it is the count of 0 that keeps the button disabled.
  expect(isDisabled('Claim 2')).toBe(true);
  expect(screen.getByText('Claimed').closest('[role=button]')).toBeNull();
});

// The last number is both the claims sent and the error toasts expected: declining sends nothing
// and shows nothing, a lost claim gives one of each.
it.each([
  ['declined', false, 0],
  ['lost on the way', true, 1],
])('a claim that is %s can be made again', async (_, confirmed, sent) => {
  await show();
  const toast = jest.spyOn(ToastStore, 'Error').mockReset();
  openModal.mockResolvedValue({ confirmed });
  claim.mockRejectedValue(new Error('offline'));
  press('Claim 1');
  await waitFor(() => expect(openModal).toHaveBeenCalled());
  // Both buttons come back only when the claim under way has been cleared and a claim is still
  // left.
  await waitFor(() => expect(['Claim 1', 'Claim 2'].map(isDisabled)).toEqual([false, false]));
  expect([claim.mock.calls.length, toast.mock.calls.length]).toEqual([sent, sent]);
});

it('a claim whose answer is lost shows as used', async () => {
  await show();
  claim.mockRejectedValue(new Error('offline'));
  // Set after show(), so the first load had one claim left. The check of the day still finds it
  // active, the claim fails, and the reload brings the 0.
  jest.mocked(Api.Collecting.GetCardHistoricalEarnings).mockResolvedValue({
    isActiveDay: true,
    sportEarnings: [{ sport: NBA, label: 'NBA', claimsRemaining: 0, passEarnings: [] }],
  });
  press('Claim 1');
  await screen.findByText('0 NBA claims remaining');
});

it('claims nothing once the day has turned: that would be what another day has earned', async () => {
  await show();
  // The view has loaded the day as active and still offers the claim. Only the check made after
  // the confirmation sees that it has closed.
  jest.mocked(Api.Collecting.GetCardHistoricalEarnings).mockResolvedValue({
    isActiveDay: false,
    sportEarnings: [],
  });
  press('Claim 1');
  await waitFor(() => expect(onClosed).toHaveBeenCalled());
  expect(claim).not.toHaveBeenCalled();
});

it('offers no claim on a day that is not active', async () => {
  // The answer still has one claim remaining, so the inactive day alone disables the button.
  await show({ isActiveDay: false });
  expect(isDisabled('Claim 1')).toBe(true);
});

// Compact rows multiply the total of 50. By 1.1 the floating-point product lies a hair above 55
// and must still read 55, while 1.005 gives about 50.25 and reads 51: real fractions round up,
// calculation noise does not.
it.each([
  [{ isCompact: true, multiplier: 1.1 }, '55'],
  [{ isCompact: true, multiplier: 1.005 }, '51'],
  [{}, '7'],
  [{ passEarning: { ...passOf(1), boostInfo: { multiplier: '2x' } } }, '7 · 2x multi'],
])('a row with %j shows %s', (props, amount) => {
  render(<UserCardHistoricalEarningsItem passEarning={passOf(1)} {...props} />);
  screen.getByText(amount);
});
