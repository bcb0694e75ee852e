/*
 * Spreads the first data of the home connection over the app's stores, and afterwards adds the
 * games of each update. `applyHomeData` runs on each `InitialData` and hands fields on even when
 * they are absent, save for the available sports and the third-party flag. It keeps nothing itself
 * and asks AuthStore who is signed in at that moment.
 */
import type { ActivityChallengeInfo } from '@/api/records/activity';
import type { BySport, MediaSource } from '@/api/records/common';
import type { GameRecord } from '@/api/records/content';
import { HomeSocketEvents, SocketEvents, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { PlatformInfo } from '@/core/PlatformInfo';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { GameStore } from '@/models/GameStore';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import type { SocketManager } from './Socket';

interface HomeData {
  sport: SportTypes;
  games?: GameRecord[];
  activityChallengeInfo?: ActivityChallengeInfo | null;
  showThirdPartyContentIOS?: boolean;
  showThirdPartyContentAndroid?: boolean;
  liveMaintenance?: boolean;
  superUpvoteAmount?: number;
  generalPollsUnseen?: boolean;
  dataMessage?: string | null;
  homeIconSource?: MediaSource | null;
  availableSports?: SportTypes[];
  sportFeatureMap?: BySport<number>;
  showSignupLater?: boolean;
  fallbackSports?: SportTypes[];
  isEmailSignupOnly?: boolean;
  aprilFoolsMode?: boolean;
}

/** The home tab's connection brings what the server sets for the whole app. Each store knows what a missing value means. */
function applyHomeData(data: HomeData) {
  const { sport, games, activityChallengeInfo, availableSports, dataMessage, generalPollsUnseen } = data;
  GameStore.AddGames({ games });
  // The user id is read when the push arrives, so the challenge goes to whoever is signed in by
  // then, not to whoever was when the connection opened.
  ActivityStore.SetActivityChallengeInfo({ userId: AuthStore.UserId, activityChallengeInfo });
  // A signed-in user's sports come with the user's own connection.
  if (!AuthStore.UserId && availableSports) HomeStore.SetAvailableSports(availableSports);
  // Anything but iOS takes the Android flag. `Boolean` turns a missing flag into false, so here
  // absence is settled before the store sees it.
  AuthStore.SetShowThirdPartyContent(
    Boolean(PlatformInfo.IsIOS ? data.showThirdPartyContentIOS : data.showThirdPartyContentAndroid),
  );
  ProductStore.SetLiveMaintenance(data.liveMaintenance);
  ProductStore.SetSuperUpvoteAmount(data.superUpvoteAmount);
  ProductStore.SetIsEmailSignupOnly(data.isEmailSignupOnly);
  ProductStore.SetAprilFoolsMode(data.aprilFoolsMode);
  // This call and the next name the sport of the push, while the product flags above go to their
  // store without one.
  HomeStore.SetDataMessage({ sport, dataMessage });
  HomeStore.SetGeneralPollsUnseen({ sport, unseen: generalPollsUnseen });
  HomeStore.SetSportFeatureMap(data.sportFeatureMap);
  HomeStore.SetHomeIconSource(data.homeIconSource);
  HomeStore.SetShowSignupLater(data.showSignupLater);
  ThemeStore.SetFallbackSports(data.fallbackSports);
}

export const HomeSocketManager: SocketManager = {
  Listeners: [
    { event: SocketEvents.InitialData, action: applyHomeData },
    {
      event: HomeSocketEvents.GamesUpdated,
      action: ({ games }: { games?: GameRecord[] }) => GameStore.AddGames({ games }),
    },
  ],
};
