// What the page of a football play is drawn from.
import type { SportTypes } from '@/constants/SharedConstants';
import type { Id } from './common';
import type { TeamRecord } from './stats';

/** In yards: `x` runs from 0 to 120 and includes both end zones, `y` across the field to 53.3. */
export interface FieldPoint {
  x: number;
  y: number;
}

export interface DrivePlay {
  id: Id;
  /** At its snap. */
  yardsToEndzone: number;
  /** The yards gained; below zero for a loss. */
  distance: number;
  color?: string;
  emojiId?: string | null;
}

export interface Participant extends Partial<FieldPoint> {
  id?: Id;
  sport?: SportTypes;
  isOffense?: boolean;
  jersey?: string;
  primaryColor?: string;
  secondaryColor?: string;
  /** The higher lies on top. */
  importanceScore?: number;
  isEmphasized?: boolean;
}

export interface EndzoneColors {
  topEndzoneColor?: string;
  bottomEndzoneColor?: string;
}

/** The snap. Its top end zone is the one at `x` 0, wherever that is drawn. */
export interface PlayParticipation extends EndzoneColors {
  players?: Participant[];
  lineOfScrimmageX?: number;
}

export interface TrackedPlayer extends Participant {
  /** The replay draws the way that this player has run. */
  isRoutePathPlayer?: boolean;
  routePathColor?: string;
}

export interface PlayerSample extends Partial<FieldPoint> {
  /** In miles an hour. */
  speed?: number;
}

export interface TelemetryFrame {
  /** By team id, then by player id. */
  teamTelemetries?: Record<string, Record<string, PlayerSample>>;
  objectTelemetries?: { ball?: Partial<FieldPoint> };
}

/** The tracked play. Its top end zone is the one at the top of the picture. */
export interface Telemetry extends EndzoneColors {
  /** Evenly spaced in time. */
  frames?: TelemetryFrame[];
  animationFrameMs?: number;
  /** The part of the field to show. */
  minX?: number;
  maxX?: number;
  minY?: number;
  maxY?: number;
  /** By player id. */
  playerParticipationMap?: Record<string, TrackedPlayer>;
}

export interface FootballExpandedInfo {
  playsInDrive?: DrivePlay[];
  driveLabel?: string;
  opponentTeam?: TeamRecord;
  yardlineTerritoryTeam?: TeamRecord;
  playParticipation?: PlayParticipation | null;
  telemetry?: Telemetry | null;
}
