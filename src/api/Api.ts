/*
 * Sets up the store through which the app talks to its server. One list pairs names with API
 * classes; `DalStore` makes an instance of each and puts it on the store under its name, so that
 * `Api.Game` is a `GameDal`. The types of these members are derived from the same list. The
 * address is chosen once, when a store is made.
 */
import { Platform } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { type DalMembers, DalStore } from './DalStore';
import { ActivityDal } from './domains/ActivityDal';
import { BattleRoyaleDal } from './domains/BattleRoyaleDal';
import { BracketDal } from './domains/BracketDal';
import { CollectingDal } from './domains/CollectingDal';
import { CommentDal } from './domains/CommentDal';
import { ConnectionDal } from './domains/ConnectionDal';
import { ContentDal } from './domains/ContentDal';
import { ExploreDal } from './domains/ExploreDal';
import { GameDal } from './domains/GameDal';
import { GroupDal } from './domains/GroupDal';
import { HomeDal } from './domains/HomeDal';
import { LeaderboardDal } from './domains/LeaderboardDal';
import { LiveFeedDal } from './domains/LiveFeedDal';
import { MessageDal } from './domains/MessageDal';
import { NewsDal } from './domains/NewsDal';
import { PlayDal } from './domains/PlayDal';
import { PlayerDal } from './domains/PlayerDal';
import { PollDal } from './domains/PollDal';
import { PoolDal } from './domains/PoolDal';
import { PostDal } from './domains/PostDal';
import { PredictionDal } from './domains/PredictionDal';
import { RankingDal } from './domains/RankingDal';
import { StandingsBracketDal } from './domains/StandingsBracketDal';
import { TagDal } from './domains/TagDal';
import { TeamDal } from './domains/TeamDal';
import { TrackingDal } from './domains/TrackingDal';
import { TriviaDal } from './domains/TriviaDal';
import { UserDal } from './domains/UserDal';
import { UserNotificationDal } from './domains/UserNotificationDal';
import { UserPassDal } from './domains/UserPassDal';
import { VaultDal } from './domains/VaultDal';
import { VirtualCurrencyDal } from './domains/VirtualCurrencyDal';

/** Where the Android emulator finds the machine that it runs on. */
const EmulatorHostUrl = 'http://10.0.2.2:9088';

/**
 * The first match wins: Android in development gets the emulator's host, even in a test; any other
 * test gets staging; the rest get the configured address. On Android, localhost would be the
 * emulator itself.
 */
export function serverUrl(configured: string): string {
  if (Platform.OS === 'android' && AppConfig.IsDev) return EmulatorHostUrl;
  return AppConfig.IsTest ? AppConfig.StagingUrl : configured;
}

/**
 * A new entry gives the store both the member and its type. Without `as const` the names would
 * widen to string, and `DalMembers` could no longer tell which class belongs to which name.
 */
const registrations = () =>
  [
    { name: 'User', DalClass: UserDal },
    { name: 'Home', DalClass: HomeDal },
    { name: 'Game', DalClass: GameDal },
    { name: 'Player', DalClass: PlayerDal },
    { name: 'Team', DalClass: TeamDal },
    { name: 'Play', DalClass: PlayDal },
    { name: 'Vault', DalClass: VaultDal },
    { name: 'Post', DalClass: PostDal },
    { name: 'News', DalClass: NewsDal },
    { name: 'Poll', DalClass: PollDal },
    { name: 'Pool', DalClass: PoolDal },
    { name: 'Bracket', DalClass: BracketDal },
    { name: 'Tag', DalClass: TagDal },
    { name: 'Comment', DalClass: CommentDal },
    { name: 'Explore', DalClass: ExploreDal },
    { name: 'Ranking', DalClass: RankingDal },
    { name: 'Activity', DalClass: ActivityDal },
    { name: 'Group', DalClass: GroupDal },
    { name: 'Message', DalClass: MessageDal },
    { name: 'Leaderboard', DalClass: LeaderboardDal },
    { name: 'Connection', DalClass: ConnectionDal },
    { name: 'Content', DalClass: ContentDal },
    { name: 'BattleRoyale', DalClass: BattleRoyaleDal },
    { name: 'LiveFeed', DalClass: LiveFeedDal },
    { name: 'VirtualCurrency', DalClass: VirtualCurrencyDal },
    { name: 'UserPass', DalClass: UserPassDal },
    { name: 'UserNotification', DalClass: UserNotificationDal },
    { name: 'Collecting', DalClass: CollectingDal },
    { name: 'Trivia', DalClass: TriviaDal },
    { name: 'Tracking', DalClass: TrackingDal },
    { name: 'Prediction', DalClass: PredictionDal },
    { name: 'StandingsBracket', DalClass: StandingsBracketDal },
  ] as const;

/**
 * Merges with the class below. The members are assigned while `DalStore` is constructed, where the
 * compiler can't see them; declared as fields of the class, they could be reset to undefined after
 * `super` returns.
 */
export interface ApiDalStore extends DalMembers<ReturnType<typeof registrations>> {}

export class ApiDalStore extends DalStore {
  /**
   * An address given here still goes through `serverUrl`, so Android in development and tests
   * replace it too.
   */
  constructor(url = AppConfig.ApiEndpoint) {
    super({ url: serverUrl(url), dals: registrations() });
  }
}

/**
 * The account is kept in the store, so signing in on this instance counts for all the classes
 * registered on it.
 */
export const Api = new ApiDalStore();
