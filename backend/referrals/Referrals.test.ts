/*
 * Follows one referral from the code to the payment, including a code typed in lower case and a
 * person's own code, which is refused.
 */
import { World } from '../World';
import { Referrals, referralCodeOf } from './Referrals';

test('a referral counts once the sign-up is finished, and pays each task once', () => {
  const world = new World();
  const referrals = world.of(Referrals);
  const host = world.accounts.create({ userName: 'host' });
  const guest = world.accounts.begin({ userName: 'guest' });
  expect(referrals.join(guest, referralCodeOf(guest))).toBe(false);
  expect(referrals.join(guest, referralCodeOf(host).toLowerCase())).toBe(true);
  // Still empty although the code was accepted, because the guest has only begun to sign up.
  expect(referrals.collect(host)).toEqual([]);

  world.accounts.finish(guest, 'guest');
  guest.user.karma = 100;
  referrals.welcome(guest);
  referrals.collect(host);
  expect(referrals.collect(host)).toHaveLength(1);
  // The 100 Zib are for the karma task alone: signing up pays 0 and the guest follows nobody.
  // Paying twice would give 200.
  expect(host.user).toMatchObject({ virtualCurrencyBalance: 100, karma: 100 });
});
