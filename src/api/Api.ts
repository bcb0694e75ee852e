import { AppConfig } from '@/core/AppConfig';
import { PlatformInfo } from '@/core/PlatformInfo';
import { ActivityDal } from './ActivityDal';
import { BattleRoyaleDal } from './BattleRoyaleDal';
import { BracketDal } from './BracketDal';
import { CollectingDal } from './CollectingDal';
import { CommentDal } from './CommentDal';
import { ConnectionDal } from './ConnectionDal';
import { ContentDal } from './ContentDal';
import { type DalMembers, DalStore } from './DalStore';
import { ExploreDal } from './ExploreDal';
import { GameDal } from './GameDal';
import { GroupDal } from './GroupDal';
import { HomeDal } from './HomeDal';
import { LeaderboardDal } from './LeaderboardDal';
import { LiveFeedDal } from './LiveFeedDal';
import { MessageDal } from './MessageDal';
import { NewsDal } from './NewsDal';
import { PlayDal } from './PlayDal';
import { PlayerDal } from './PlayerDal';
import { PollDal } from './PollDal';
import { PoolDal } from './PoolDal';
import { PostDal } from './PostDal';
import { PredictionDal } from './PredictionDal';
import { RankingDal } from './RankingDal';
import { StandingsBracketDal } from './StandingsBracketDal';
import { TagDal } from './TagDal';
import { TeamDal } from './TeamDal';
import { TrackingDal } from './TrackingDal';
import { TriviaDal } from './TriviaDal';
import { UserDal } from './UserDal';
import { UserNotificationDal } from './UserNotificationDal';
import { UserPassDal } from './UserPassDal';
import { VaultDal } from './VaultDal';
import { VirtualCurrencyDal } from './VirtualCurrencyDal';

/** Where the Android emulator finds the machine that it runs on. */
const EmulatorHostUrl = 'http://10.0.2.2:9088';

export function serverUrl(configured: string): string {
  if (PlatformInfo.IsAndroid && AppConfig.IsDev) return EmulatorHostUrl;
  return AppConfig.IsTest ? AppConfig.StagingUrl : configured;
}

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

export interface ApiDalStore extends DalMembers<ReturnType<typeof registrations>> {}

export class ApiDalStore extends DalStore {
  constructor(url = AppConfig.ApiEndpoint) {
    super({ url: serverUrl(url), dals: registrations() });
  }
}

export const Api = new ApiDalStore();
