import { availableSports, fallbackSports, sportFeatureMap } from '../directory/seedSports';
import { sportsDayOf } from '../games/sportsDay';
import type { LiveType } from '../server/LiveType';

/** The home tab of one sport. */
export const homeLive: LiveType = {
  topic: (_world, { query }) => query.sport,

  initialData: (world, { query }) => ({
    sport: query.sport,
    games: world.schedule.gamesToday(query.sport),
    actualLatestDay: sportsDayOf(Date.now()),
    latestWeek: null,
    updates: [],
    activityChallengeInfo: null,
    showThirdPartyContentAndroid: true,
    showThirdPartyContentIOS: true,
    liveMaintenance: false,
    superUpvoteAmount: 5,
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
