// What each sport adds to a play.
import type { BaseballPitchCalls } from '@/constants/SharedConstants';
import type { ShotRecord } from './boxScores';
import type { Id, Timestamp } from './common';
import type { FootballExpandedInfo } from './footballPlays';
import type { StrokeRecord, StrokeTexts } from './golf';
import type { PlayerRecord, TeamRecord } from './stats';

export interface Sides<Value> {
  away: Value;
  home: Value;
}

export interface PitchRecord {
  /** Its place in the at-bat, from 1. */
  number?: number;
  timestamp?: Timestamp;
  /** Balls and strikes after the pitch. */
  count?: { balls: number; strikes: number };
  call?: BaseballPitchCalls;
  /** The call in words. */
  label?: string;
  /** "Slider"; "Pitch" where it is not known. */
  type?: string;
  /** In miles an hour. */
  speed?: number;
  /** Where it crossed the plate, in feet: right of the middle, and above the ground. */
  x?: number;
  y?: number;
  /** The start and the control point of its flight, in the same feet. */
  arc?: number[];
  spinRate?: number;
  spinDirection?: number;
  spinPhase?: number;
  isFoul?: boolean;
  isStrike?: boolean;
  isBall?: boolean;
  isInPlay?: boolean;
}

export interface BaseRunner {
  player: PlayerRecord;
  playerBoxScoreId?: Id;
}

/** By base, 1 to 3. */
export type BaseRunners = Partial<Record<number, BaseRunner>>;

export interface HitData {
  /** Where the ball came down, on a grid of 250. */
  x?: number;
  y?: number;
  /** Off the bat, in degrees and miles an hour. */
  angle?: number;
  exitVelocity?: number;
}

export interface HitStat {
  label: string;
  display: string;
  /** "generalTextDisplay" opens the text that the payload asks for. */
  pressAction?: string;
  pressActionPayload?: { playId: Id; type: string };
}

export interface AtBatInfo {
  /** When the at-bat ended. */
  completeTimestamp?: Timestamp | null;
  /** The score at earlier times, latest first. */
  previousScores?: { timestamp: Timestamp; awayTeamScore: number; homeTeamScore: number }[];
  /** In the order thrown. */
  pitches?: PitchRecord[];
  count?: { balls: number; strikes: number; outs: number };
  outs?: number;
  isTopInning?: boolean;
  /** True unless it says false. */
  hasPitchTracking?: boolean;
  /** In feet above the ground. */
  strikezone?: { top: number; bottom: number };
  /** By zone, 1 to 9. */
  hotColdZoneMap?: Record<number, { color: string }>;
  batSide?: string;
  pitchHand?: string;
  hitData?: HitData;
}

/** Football: where the ball stands, before a play or in a game. */
export interface DownInfo {
  down?: number;
  distanceToGo?: number;
  yardsToEndzone?: number;
  yardline?: number;
  /** Names the half of the field that `yardline` is in. */
  yardlineTerritory?: string;
}

export interface ShootoutInfo {
  homeTeamShootoutResults?: { scored: boolean }[];
  awayTeamShootoutResults?: { scored: boolean }[];
  /** How many attempts a side has at least. */
  defaultShotCount?: number;
  scoredEmojiId?: string;
  isAwaySecond?: boolean;
}

/** One touch of the move that led to a shot. Both axes run to 100, `x` towards the goal attacked. */
export interface BuildUpItem {
  playerId: Id;
  x: number;
  y: number;
  emojiId?: string;
  buildUpItemDisplayNumber?: number;
  metadata?: {
    endX?: number;
    endY?: number;
    isPass?: boolean;
    isShot?: boolean;
    showRun?: boolean;
    showNext?: boolean;
  };
}

export interface PossessionStat {
  label: string;
  value: number | string;
  colored?: boolean;
}

export interface PossessionContributor {
  playerId: Id;
  player: PlayerRecord;
  emojiId?: string;
  playerPossessionStats?: PossessionStat[];
}

export interface ExpectedStat {
  label: string;
  /** From 0 to 1. */
  value: number | string | null;
  color?: string;
  fillFromRight?: boolean;
}

export interface RecentPenalty {
  playId: Id;
  gameId: Id;
  result: 'goal' | 'save' | 'miss';
  shotY?: number;
  shotZ?: number;
  isAway?: boolean;
  dayDisplay?: string;
  opponentTeam?: TeamRecord;
}

export interface SoccerShotInfo {
  /** Of the taker, when a penalty is awarded. */
  recentPenalties?: RecentPenalty[];
  buildUp?: BuildUpItem[];
  /** Where it crossed the goal line: the posts stand at 45.2 and 54.8, the bar is 38 high. */
  shotY?: number;
  shotZ?: number;
  expectedStats?: ExpectedStat[];
  possessionStats?: {
    stats?: PossessionStat[];
    expectedStats?: ExpectedStat[];
    contributors?: PossessionContributor[];
  };
}

/** The three display types name types of text. */
export interface FightStat {
  id: string;
  value: string;
  textDisplayType?: string;
  /** Stands after the value and a slash. */
  detail?: string;
  detailDisplayType?: string;
  label: string;
  labelDisplayType?: string;
  icon?: { name: string; size?: number; hideLabel?: boolean };
}

export interface FightRoundInfo {
  /** Each fighter's rows, in the order drawn. */
  statRows?: Sides<Record<string, FightStat[]>>;
  flags?: { label: string; value: Partial<Sides<boolean>>; showFire?: boolean }[];
  /** Who is taking the round, each from 0 to 100. */
  predictionScale?: { awayFillPercentage: number; homeFillPercentage: number };
}

export interface PlayAdditionalInfo
  extends AtBatInfo,
    DownInfo,
    ShootoutInfo,
    SoccerShotInfo,
    FightRoundInfo {
  /** In place of the stat texts after the first name and after the opponent's. */
  primaryStatDisplay?: string;
  secondaryStatDisplay?: string;
  totalFreeThrows?: number;
  totalYardsGained?: number;
  possessionTeamId?: Id;
  /** Golf. */
  round?: number;
  strokes?: StrokeRecord[];
  isRyderCup?: boolean;
  dayTitle?: string;
}

/** On a rink of 2540 by 1120; 0 is no position. */
export interface RinkLocation {
  x?: number;
  y?: number;
  teamId?: Id;
  jerseyNumber?: number;
}

export interface GoalSimulationFrame {
  /** By player id; 1 is the puck. */
  locations?: Record<string, RinkLocation>;
}

/** How the crowd scores a round of a fight. */
export interface RoundScores {
  title?: string;
  /** Votes are still taken. */
  isLive?: boolean;
  awayRoundScoreAverageDisplay?: string;
  homeRoundScoreAverageDisplay?: string;
  awayRoundTotalVotesDisplay?: string;
  homeRoundTotalVotesDisplay?: string;
}

export interface OwnScores {
  userAwayTeamScore?: number | null;
  userHomeTeamScore?: number | null;
}

export interface RoundVotes extends OwnScores {
  externalInfo?: RoundScores | null;
}

export interface PlayExpandedInfo extends FootballExpandedInfo, RoundVotes, StrokeTexts {
  /** The shooter's shots in the game, and this one among them. */
  shots?: ShotRecord[];
  shotHighlight?: ShotRecord | null;
  goalSimulation?: GoalSimulationFrame[];
  runnerMap?: BaseRunners;
  hitStats?: HitStat[];
}

/** By player id, and the free throws of a trip to the line as "1/2". */
export interface PlayMetadata {
  freeThrows?: string;
  [playerId: number]: { fantasyStats?: Record<string, number | string> } | undefined;
}
