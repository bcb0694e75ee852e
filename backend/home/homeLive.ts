/*
 * Provides what the home tab needs when it connects: today's games, the day and week, flags and
 * the sports on offer. Much of it is fixed; the notices and the unseen polls depend on the
 * account.
 */
import { SportTypes } from '../../src/constants/SharedConstants';
import { superUpvoteAmount } from '../comments/Votes';
import { Dating } from '../dating/Dating';
import { availableSports, fallbackSports, sportFeatureMap } from '../directory/seedSports';
import { sportsDayOf } from '../games/sportsDay';
import { SeenPolls } from '../polls/SeenPolls';
import type { LiveType } from '../server/LiveType';
import { HomeUpdates } from './HomeUpdates';
import { weekOf } from './homeDays';

/** The home tab of one sport. */
export const homeLive: LiveType<'Home'> = {
  topic: (_world, { query }) => query.sport ?? SportTypes.All,

  // A missing sport means all sports, as it does in the topic, so the first data and the later
  // messages agree. Guests get no notices and no mark for unseen polls, since both are remembered
  // per account.
  initialData: (world, { query: { sport = SportTypes.All }, account }) => ({
    sport,
    games: world.schedule.gamesToday(sport),
    actualLatestDay: sportsDayOf(Date.now()),
    latestWeek: weekOf(sport, sportsDayOf(Date.now())),
    updates: account ? world.of(HomeUpdates).pending(account) : [],
    activityChallengeInfo: null,
    showThirdPartyContentAndroid: true,
    showThirdPartyContentIOS: true,
    liveMaintenance: false,
    superUpvoteAmount,
    generalPollsUnseen: Boolean(account && !world.of(SeenPolls).sports.of(account).has(sport)),
    dataMessage: sport === SportTypes.NCAABB ? 'College baseball data may be late or incomplete.' : null,
    homeIconSource: null,
    availableSports,
    sportFeatureMap,
    showSignupLater: true,
    fallbackSports,
    isEmailSignupOnly: false,
    aprilFoolsMode: world.of(Dating).isOn,
  }),
};
