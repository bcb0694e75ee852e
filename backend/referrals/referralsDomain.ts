/*
 * Answers the referral dashboard, and at the start enters two seeded friends as having joined with
 * mara's code. Opening the dashboard is also what pays: the GET route runs `collect`, which books
 * the rewards that have come due before the entries are counted. The texts take their numbers from
 * the same constants that the payment uses.
 */
import type { ReferralDashboard } from '../../src/api/records/users';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { fullReward, maxReferrals, Referrals, referralCodeOf } from './Referrals';

const dayMs = 86_400_000;

function routes(route: Route, world: World): void {
  route('GET /referraldashboard', ({ account }): { info: ReferralDashboard } => {
    const referrals = world.of(Referrals).collect(account);
    // Counts the entries whose tasks are all done. `collect` gives at most `maxReferrals` entries,
    // so the display can't go beyond "10 of 10".
    const completed = referrals.filter(({ tasks = [] }) =>
      tasks.every(({ isCompleted }) => isCompleted),
    ).length;
    const code = referralCodeOf(account);
    return {
      info: {
        detailInfo: {
          descriptions: [
            'Games are better with friends. Have them enter your code when they sign up.',
            `You earn up to ${fullReward} Zib for each, as they find their way around.`,
          ],
          code,
          infoToShare: `Follow the games with me on Kivo. Sign up with my code ${code}`,
          details: [
            `Only new accounts count, and only your first ${maxReferrals}. Rewards are paid when you look here.`,
          ],
          remainingDisplay: `${completed} of ${maxReferrals} referrals completed`,
          available: maxReferrals,
          completed,
        },
        referralInfo: {
          description: 'Who has joined with your code, and what is left for them to do.',
          emptyText: 'Nobody has used your code yet.',
          referrals,
        },
      },
    };
  });
}

function start(world: World): void {
  const [mara, ...invited] = ['mara', 'theo', 'ines'].flatMap(
    (name) => world.accounts.findByName(name) ?? [],
  );
  invited.forEach((friend, index) => {
    // The first friend joined 12 days ago and the second 12 - 9 = 3 days ago. A third would land 6
    // days in the future, so the formula must change if the list grows.
    world.of(Referrals).join(friend, referralCodeOf(mara), Date.now() - (12 - 9 * index) * dayMs);
  });
}

export const referralsDomain: Domain = { routes: [routes], start };
