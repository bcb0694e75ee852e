import type { SportTypes } from '@/constants/SharedConstants';

export interface ActivityToken {
  gameId: number | string;
  sport: SportTypes;
  pushToken: string;
}

export interface LiveActivityEvents {
  onLiveActivityToken: ActivityToken;
  onLiveActivityPushToStartToken: { token: string };
}

/** The native module that draws a game on the lock screen and the widget on the home screen of iOS. */
export interface LiveActivityModule {
  isAvailable(): Promise<boolean>;
  /** Truthy if it has started. Its token comes later, as an event. */
  startActivity(gameLiveActivity: object): Promise<unknown>;
  endActivity(pushToken: string): Promise<void>;
  getStoredToken(gameId: number | string, sport: SportTypes): Promise<string | null>;
  getDismissedActivities(): Promise<ActivityToken[]>;
  precacheActiveActivityLogos?(): Promise<void>;
  setHomeWidgetFollowedTeams?(
    teams: { teamId: number; sport: SportTypes }[],
    apiUrl: string,
    mediaUrl: string,
    siteUrl: string,
  ): Promise<void>;
  setHomeWidgetUserId?(userId: string): Promise<void>;
  getPushToStartToken?(): Promise<string | null>;
  observeAutoStartLifecycle?(): Promise<void>;
  addListener<Name extends keyof LiveActivityEvents>(
    name: Name,
    listener: (event: LiveActivityEvents[Name]) => void,
  ): { remove(): void };
}
