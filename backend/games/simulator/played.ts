import type { GameDisplay, GameRecord, PlayDisplay, PlayRecord } from '../../../src/api/records/content';
import type { PlayAdditionalInfo } from '../../../src/api/records/playDetails';
import type { Player, Side, Team } from '../../directory/Directory';

// The client's records, with what is never missing from a game that is played here.

type Filled<Record, Field extends keyof Record> = { [Name in Field]-?: NonNullable<Record[Name]> };

type Standing =
  'homeTeamScore' | 'awayTeamScore' | 'period' | 'timeRemainingMinutes' | 'timeRemainingSeconds';

export interface Game extends Omit<GameRecord, Standing>, Filled<GameRecord, Standing> {
  id: number;
  day: string;
  dateTime: string;
  homeTeam: Team;
  awayTeam: Team;
  display: GameDisplay;
  viewCount: number;
  impressionCount: number;
}

export type PlayClock = NonNullable<PlayDisplay['clock']>;

export interface Play extends Omit<PlayRecord, Standing>, Filled<PlayRecord, Standing> {
  id: number;
  gameId: number;
  createdAt: string;
  updatedAt: string;
  points: number;
  value: number;
  primaryPlayer: Player | null;
  secondaryPlayer: Player | null;
  tertiaryPlayer: Player | null;
  display: PlayDisplay;
}

/** What is counted for a player, by stat: `{ fgm: 1, fga: 1 }`. A play's points go to its first player as `pts`. */
export type Tally = Readonly<Partial<Record<string, number>>>;

/** Somebody who took part in a play, and what it counts for them. */
export type Role = readonly [player: Player, tally?: Tally];

/** What the rules of a sport say about one play. The match adds clock, score, teams and times. */
export interface PlayDraft {
  type: string;
  label: string;
  side?: Side;
  /** The first one did it. */
  cast?: readonly Role[];
  points?: number;
  value?: number;
  emojiId?: string;
  /** Always in the feed; the others only while they are new or worth much. */
  isHighlight?: boolean;
  display?: PlayDisplay;
  additionalInfo?: PlayAdditionalInfo;
  /** Further fields of the play, as they stand. */
  fields?: Pick<
    PlayRecord,
    'detail' | 'metricLabel' | 'calloutLabel' | 'expandedInfo' | 'metadata' | 'opponentTeam' | 'clockDecimal'
  >;
  /** What becomes of it when the referees look again. Plays without this stand. */
  overturned?: Pick<PlayDraft, 'type' | 'label' | 'cast'>;
}
