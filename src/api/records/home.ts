import type { ActivityEntities, ExploreEntities, SportTypes } from '@/constants/SharedConstants';
import type { Day, Id, MediaSource, OpaqueRecord, Season, Timestamp } from './common';
import type { GameRecord, PlayerBoxScoreRecord, PlayRecord, PostRecord, TeamBoxScoreRecord } from './content';
import type { ContentDocument } from './documents';
import type { NewsRecord } from './news';
import type { PlayerRecord } from './stats';

export interface MetricPlayRecord {
  id: Id;
  createdAt: Timestamp;
  metricValue: number;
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
  viewFrame?: string;
  position?: string;
  experience?: string;
  type?: string;
  plays?: (PlayRecord | MetricPlayRecord)[];
  playerBoxScores?: PlayerBoxScoreRecord[];
  teamBoxScores?: TeamBoxScoreRecord[];
  news?: NewsRecord[];
  players?: PlayerRecord[];
  posts?: PostRecord[];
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
export type SearchEntity = OpaqueRecord & { id: Id; type: ExploreEntities };

/** An answer to a question in words. Without a trace it takes no feedback, without an id it is not saved. */
export interface SearchAnswer {
  contents: ContentDocument[];
  promptVersion?: Id;
  disclaimerText?: string | null;
  traceId?: string | null;
  searchId?: Id | null;
}
