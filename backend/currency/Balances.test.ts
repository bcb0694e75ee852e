/** @jest-environment node */
import { VirtualCurrencyBalanceHoldTypes } from '../../src/constants/SharedConstants';
import { World } from '../World';
import { Balances } from './Balances';

const bid = { type: VirtualCurrencyBalanceHoldTypes.ListingBid, holdId: 7 };
/**
 * Shares its holdId with the bid on purpose: holds are keyed by type and id together, so these two
 * must not replace each other.
 */
const offer = { type: VirtualCurrencyBalanceHoldTypes.CardOffer, holdId: 7 };

function ledgerWith(amount: number) {
  const world = new World();
  const account = world.accounts.create({ userName: 'ada' });
  const balances = world.of(Balances);
  balances.book(account, amount, 'Gift');
  return { account, balances };
}

// -101 overdraws 100 by one, and 0.5 and NaN are no whole numbers. The single transaction left is
// the gift.
test.each([-101, 0.5, Number.NaN])('a booking of %d on a balance of 100 changes nothing', (value) => {
  const { account, balances } = ledgerWith(100);
  expect(() => balances.book(account, value, 'Pack')).toThrow();
  expect(account.user.virtualCurrencyBalance).toBe(100);
  expect(balances.transactions.of(account)).toHaveLength(1);
});

test('what is held stays in the balance, and can be spent on nothing else until it is released', () => {
  const { account, balances } = ledgerWith(100);
  balances.hold(account, bid, 60);
  // Replaces the 60 and does not add to it, as 150 would be more than the balance.
  balances.hold(account, bid, 90);
  expect(() => balances.hold(account, bid, 101)).toThrow('too low');
  // 100 less 90 leaves 10 to spend. 11 is above that but within the balance, so the message speaks
  // of a hold, while 101 is above the balance itself.
  expect(() => balances.hold(account, offer, 11)).toThrow('on hold');
  expect(() => balances.book(account, -11, 'Pack')).toThrow('on hold');
  expect([account.user.virtualCurrencyBalance, balances.held(account)]).toEqual([100, 90]);

  // The argument is evaluated first, so the 90 is released before it is booked. In the other order
  // the booking would be refused.
  balances.book(account, -balances.release(account, bid), 'Auction won');
  expect([account.user.virtualCurrencyBalance, balances.held(account)]).toEqual([10, 0]);
});
