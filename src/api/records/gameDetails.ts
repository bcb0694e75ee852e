// What each sport adds to a game.
import type { Id, MediaSource, Timestamp } from './common';
import type { EphemeralInfoRecord } from './content';
import type { MomentumInfo } from './games';
import type { BaseRunner, BaseRunners, DownInfo, Sides } from './playDetails';
import type { PlayerRecord } from './stats';

export interface ScorerEntry {
  playerId: Id;
  name: string;
  minutes: string[];
  playerBoxScoreId?: Id;
}

/** Soccer: who scored and who was sent off. */
export interface GameScorers {
  goals?: Sides<ScorerEntry[]>;
  redCards?: Sides<ScorerEntry[]>;
  shootoutDisplay?: string | null;
}

/** With points of momentum, it is that chart's record as well. */
export interface GameAdditionalInfo extends DownInfo, Partial<MomentumInfo> {
  ephemeralInfo?: EphemeralInfoRecord | null;

  /** Football: the field may be drawn; `description` stands in its place between two drives. */
  showContextDisplay?: boolean;
  description?: string;
  urgentPossession?: boolean;

  /** Baseball: who pitches and bats, who is on base, and a line under both. */
  playersDueUp?: (BaseRunner & { label: string; detail?: string })[];
  playerMap?: BaseRunners;
  display?: string | null;
}

/** The heading of a tournament. */
export interface GameMetadata {
  title?: string;
  subtitleFragments?: string[];
  additionalInfos?: string[];
}

export interface GameEventInfo {
  name: string;
  badgeAvatar?: MediaSource;
  benefitsDisplay: string;
}

export interface TournamentLeader {
  player?: PlayerRecord;
  playerId?: Id;
  playerBoxScoreId?: Id;
  priority?: number;
  /** Orders the favourites. */
  rankOrder?: number;
  position?: string;
  score?: string;
  currentPeriodScore?: string;
  thru?: string;
  teeTime?: Timestamp;
  nextRoundTeeTime?: Timestamp;
  value?: number;
  momentum?: number;
  isEmphasized?: boolean;
  commentCount?: number;
  hideViewInTracker?: boolean;
}
