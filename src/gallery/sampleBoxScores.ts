/*
 * Makes box score models for a player and a team out of one finished game, 112 to 104. Both
 * builders spread the shared line first, then their own values and last the caller's fields, so a
 * caller can replace anything, but nested objects are replaced whole.
 */
import dayjs from 'dayjs';
import type { PlayerBoxScoreRecord, TeamBoxScoreRecord } from '@/api/records/content';
import { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { player, team } from './sampleData';

const herons = { ...team, key: 'ALD', name: 'Herons' };
const foxes = { ...team, id: 102, key: 'MRL', name: 'Foxes', avatar: 'nbamrl' };

/**
 * The key serves as type and label alike: { pts: 31 } becomes { type: 'pts', label: 'pts', value:
 * 31 }. The stats keep the order in which the keys are written.
 */
export const topStatsOf = (values: Record<string, number | string>) =>
  Object.entries(values).map(([type, value]) => ({ type, label: type, value }));

// The ids are those of the backend's seed.
const line = {
  sport: team.sport,
  gameId: 5002,
  dateTime: dayjs().subtract(3, 'hours').toISOString(),
  teamId: herons.id,
  team: herons,
  homeTeamId: herons.id,
  homeTeam: herons,
  awayTeam: foxes,
  homeTeamScore: 112,
  awayTeamScore: 104,
  value: 7.4,
  commentCount: 12,
};

/**
 * The underscore in the id is just a separator, so the id is the number 500203.
 */
export const playerBoxScoreOf = (fields?: Partial<PlayerBoxScoreRecord>) =>
  new PlayerBoxScoreModel({
    ...line,
    id: 5002_03,
    player: { ...player, displayName: 'I. Chen-Reyes' },
    positionDisplay: 'PG',
    gameResultLabel: 'W',
    fantasyStats: { default: 48.5 },
    topStats: topStatsOf({ pts: 31, reb: 7, ast: 9 }),
    ...fields,
  });

/**
 * The percentage is written out, because topStatsOf has no way to set isPercentage.
 */
export const teamBoxScoreOf = (fields?: Partial<TeamBoxScoreRecord>) =>
  new TeamBoxScoreModel({
    ...line,
    id: 5002_1,
    topStats: [
      ...topStatsOf({ pts: 112, reb: 44 }),
      { type: 'fg', label: 'fg', value: 51, isPercentage: true },
    ],
    ...fields,
  });
