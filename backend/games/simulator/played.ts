import type { GameRecord, PlayDisplay, PlayRecord } from '../../../src/api/records/content';
import type { Player, Team } from '../../directory/Directory';

// The client's records, with what is never missing from a game that is played here.

type Filled<Record, Field extends keyof Record> = { [Name in Field]-?: NonNullable<Record[Name]> };

type Standing =
  'homeTeamScore' | 'awayTeamScore' | 'period' | 'timeRemainingMinutes' | 'timeRemainingSeconds';

export interface Game extends Omit<GameRecord, Standing>, Filled<GameRecord, Standing> {
  id: number;
  dateTime: string;
  homeTeam: Team;
  awayTeam: Team;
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
