/*
 * Passes what the Home connection delivers on to the app's stores. `InitialData` sets games, flags
 * and the sport's own notices in one go, while `GamesUpdated` brings games alone, by way of the
 * same `AddGames`. Nothing is kept here, so data that comes again is simply applied again.
 */
import type { HomeData } from '@/api/sockets/SocketPayloads';
import type { SocketListeners } from '@/api/sockets/SocketProtocol';
import { AuthStore } from '@/core/accounts/AuthStore';
import { PlatformInfo } from '@/core/PlatformInfo';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { GameStore } from '@/models/sports/GameStore';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** The home tab's connection brings what the server sets for the whole app. Each store knows what a missing value means. */
function applyHomeData(data: HomeData) {
  const { sport, games, activityChallengeInfo, availableSports, dataMessage, generalPollsUnseen } = data;
  GameStore.AddGames({ games });
  ActivityStore.SetActivityChallengeInfo({ userId: AuthStore.UserId, activityChallengeInfo });
  // A signed-in user's sports come with the user's own connection.
  if (!AuthStore.UserId && availableSports) HomeStore.SetAvailableSports(availableSports);
  // `Boolean` turns a missing flag into false, so the setting is on only where the server sends it
  // for this platform.
  AuthStore.SetShowThirdPartyContent(
    Boolean(PlatformInfo.IsIOS ? data.showThirdPartyContentIOS : data.showThirdPartyContentAndroid),
  );
  ProductStore.SetLiveMaintenance(data.liveMaintenance);
  ProductStore.SetSuperUpvoteAmount(data.superUpvoteAmount);
  ProductStore.SetIsEmailSignupOnly(data.isEmailSignupOnly);
  ProductStore.SetAprilFoolsMode(data.aprilFoolsMode);
  // This value and the next belong to one sport and are handed over with it, unlike the app-wide
  // ones around them.
  HomeStore.SetDataMessage({ sport, dataMessage });
  HomeStore.SetGeneralPollsUnseen({ sport, unseen: generalPollsUnseen });
  HomeStore.SetSportFeatureMap(data.sportFeatureMap);
  HomeStore.SetHomeIconSource(data.homeIconSource);
  HomeStore.SetShowSignupLater(data.showSignupLater);
  ThemeStore.SetFallbackSports(data.fallbackSports);
}

export const HomeSocketManager: SocketListeners<'Home'> = {
  InitialData: applyHomeData,
  GamesUpdated: ({ games }) => GameStore.AddGames({ games }),
};
