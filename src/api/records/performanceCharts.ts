// What the charts on the page of a performance are drawn from. Places on a pitch or field are per cents.
import type { ShotRecord, StatBreakdown } from './boxScores';
import type { Id } from './common';
import type { StatValueRecord } from './content';
import type { PitchRecord, PlayAdditionalInfo } from './playDetails';
import type { PlayerRecord } from './stats';

interface Place {
  x: number;
  y: number;
}

/** A notable play, as an emoji where it happened. */
export interface PlottedPlay extends Place {
  id?: Id;
  emojiId: string;
  zIndex?: number;
}

export interface FootballPlayHeatMapInfo {
  header?: string;
  height?: number;
  /** Bands of ten yards, the first of them behind the line of scrimmage. */
  numberOfPartitions?: number;
  incompletePasses?: Place[];
  completePasses?: Place[];
  incompleteBandwidth?: number;
  completeBandwidth?: number;
  events?: PlottedPlay[];
  passBuckets?: StatValueRecord[];
}

/** Passes by the id of who received them. */
type Passing = Record<Id, number>;

/** A player at their average place on the pitch. */
export interface PassingPlayer extends PlayerRecord, Partial<Place> {
  playerId: Id;
  playerBoxScoreId?: Id;
  passing?: Passing;
}

export interface PlayerPassMatrixRecord extends Place {
  player: PlayerRecord;
  teamPositions?: PassingPlayer[];
  passing?: Passing;
}

/** A player's charts, each there only in its sport. */
export interface PlayerChartInfo
  extends Pick<PlayAdditionalInfo, 'strikezone' | 'hotColdZoneMap' | 'batSide'> {
  pitches?: PitchRecord[];
  footballPlayHeatMapInfo?: FootballPlayHeatMapInfo;
  playerPassMatrix?: PlayerPassMatrixRecord;
  playCoordinates?: [x: number, y: number][];
  plottablePlays?: PlottedPlay[];
  statBreakdown?: StatBreakdown;
}

/** Lands in a square of 250, with home plate at the bottom. */
export interface BattedBall extends Place {
  /** Of its play. */
  id: Id;
  period: number;
  isHit?: boolean;
  isOut?: boolean;
  isError?: boolean;
  fillColor?: string;
  value?: number;
}

export interface BattingChartInfo {
  battedBalls?: BattedBall[];
  legendItems?: { text: string; color: string }[];
  extraInningsPeriod?: number;
  stadiumCacheKey?: string;
  gameId?: Id;
}

export interface TeamPassingInfo {
  teamPassingMatrix?: Record<Id, PassingPlayer>;
  teamId?: Id;
  homeTeamId?: Id;
}

/** A team's charts, each there only in its sport. */
export interface PerformanceContext extends BattingChartInfo, TeamPassingInfo {
  shots?: ShotRecord[];
}
