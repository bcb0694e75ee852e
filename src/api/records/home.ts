import type {
  ActivityEntities,
  ExploreEntities,
  NewsTypes,
  PlayFeedViewFrames,
  SportTypes,
} from '@/constants/SharedConstants';
import type { Day, Id, MediaSource, Season, Timestamp } from './common';
import type { GameRecord, PlayerBoxScoreRecord, PlayRecord, TeamBoxScoreRecord } from './content';
import type { ContentDocument } from './documents';
import type { NewsRecord } from './news';
import type { PlayerRecord, TagRecord, TeamRecord } from './stats';

/** A play in a ranking by some measure. */
export interface MetricPlayRecord extends PlayRecord {
  createdAt: Timestamp;
  metricValue: number;
}

/** A player in a power ranking, with the performance that earned the place. */
export interface PowerRankedPlayer extends PlayerRecord {
  playerBoxScoreId: Id;
  rank: number;
  value?: number | null;
  teamAvatar?: string | null;
}

/** A post in one line. */
export interface QuickPostRecord {
  id: Id;
  postId: Id;
  sport?: SportTypes;
  display: string;
  avatarSource?: MediaSource | null;
  commentCount?: number;
  createdAt?: Timestamp;
}

/** A row of the home tab or of Explore: one of its lists is set, by `entityType`. */
export interface ContentSection {
  entityType: ActivityEntities;
  header: string;
  secondaryHeader?: string;
  disclaimer?: string;
  chunkSize?: number;
  sport?: SportTypes;
  viewMoreDisabled?: boolean;
  isPriority?: boolean;
  day?: Day;
  viewFrame?: PlayFeedViewFrames;
  position?: string;
  experience?: string;
  type?: NewsTypes;
  plays?: PlayRecord[];
  playerBoxScores?: PlayerBoxScoreRecord[];
  teamBoxScores?: TeamBoxScoreRecord[];
  news?: NewsRecord[];
  players?: PowerRankedPlayer[];
  posts?: QuickPostRecord[];
}

export interface ContentConfig {
  label?: string;
  officialDataLabel?: string;
  standingsConference?: string;
  gamesLayout?: string;
  showStandings?: boolean;
  showBoostControl?: boolean;
  dailyDraftInfo?: { contests?: { id: Id; source?: string }[] };
}

/** What a day of the home tab, or a page of Explore, shows. */
export interface ContentPage {
  day?: Day;
  season?: Season;
  week?: string;
  games?: GameRecord[];
  replayGames?: GameRecord[];
  replayConfig?: ContentConfig;
  gamesHeader?: string;
  headerSource?: MediaSource;
  config?: ContentConfig;
  items: ContentSection[];
}

export interface TrendingActivity {
  sport: SportTypes;
  entityType: ActivityEntities;
  entityData: {
    entityId: Id;
    path: string;
    displayMessage: string;
    imageSource?: MediaSource;
    impressionIcon?: string;
    impressionCount?: number;
  };
}

/** A row of the main menu that opens an address. */
export interface MenuLink {
  /** Holds the address if there is no `value`. */
  id?: Id | { url: string };
  value?: { url: string };
  label: string;
  description?: string;
  icon?: string;
  image?: string;
  imageSource?: string;
}

export interface SocialLink {
  id: Id;
  icon: string;
  url: string;
}

export interface SearchResultPage {
  plays?: PlayRecord[];
  playerBoxScores?: PlayerBoxScoreRecord[];
  games?: GameRecord[];
  /** Sent back to ask for more. */
  minDate?: string;
  maxDate?: string;
}

/** A player, team or tag that a search found. */
export type SearchEntity = { id: Id } & (
  | { type: typeof ExploreEntities.Player; entity: PlayerRecord }
  | { type: typeof ExploreEntities.Team; entityInfo: TeamRecord }
  | { type: typeof ExploreEntities.Tag; entityInfo: TagRecord }
);

/** An answer to a question in words. Without a trace it takes no feedback, without an id it is not saved. */
export interface SearchAnswer {
  contents: ContentDocument[];
  promptVersion?: Id;
  disclaimerText?: string | null;
  traceId?: string | null;
  searchId?: Id | null;
}

/** A game as the dating mode of 1 April presents it. */
export interface AprilFoolsGame extends GameRecord {
  pickupLine?: string;
  awayTopPlayer?: PlayerRecord;
  homeTopPlayer?: PlayerRecord;
}
