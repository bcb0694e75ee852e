import { UserStatuses } from '../../src/constants/SharedConstants';
import { World } from '../World';
import { Referrals, referralCodeOf } from './Referrals';

test('a referral counts once the sign-up is finished, and pays each task once', () => {
  const world = new World();
  const referrals = world.of(Referrals);
  const [host, guest] = ['host', 'guest'].map((userName) => world.accounts.create({ userName }));
  expect(referrals.join(guest, referralCodeOf(guest))).toBe(false);
  expect(referrals.join(guest, referralCodeOf(host).toLowerCase())).toBe(true);
  expect(referrals.collect(host)).toEqual([]);

  Object.assign(guest.user, { status: UserStatuses.Verified, karma: 100 });
  referrals.welcome(guest);
  referrals.collect(host);
  expect(referrals.collect(host)).toHaveLength(1);
  expect(host.user).toMatchObject({ virtualCurrencyBalance: 100, karma: 100 });
});
