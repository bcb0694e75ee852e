import { SportTypes } from '../../src/constants/SharedConstants';
import { superUpvoteAmount } from '../comments/Votes';
import { availableSports, fallbackSports, sportFeatureMap } from '../directory/seedSports';
import { sportsDayOf } from '../games/sportsDay';
import type { LiveType } from '../server/LiveType';

/** The home tab of one sport. */
export const homeLive: LiveType<'Home'> = {
  topic: (_world, { query }) => query.sport ?? SportTypes.All,

  initialData: (world, { query: { sport = SportTypes.All } }) => ({
    sport,
    games: world.schedule.gamesToday(sport),
    actualLatestDay: sportsDayOf(Date.now()),
    updates: [],
    activityChallengeInfo: null,
    showThirdPartyContentAndroid: true,
    showThirdPartyContentIOS: true,
    liveMaintenance: false,
    superUpvoteAmount,
    generalPollsUnseen: false,
    dataMessage: null,
    homeIconSource: null,
    availableSports,
    sportFeatureMap,
    showSignupLater: true,
    fallbackSports,
    isEmailSignupOnly: false,
    aprilFoolsMode: false,
  }),
};
