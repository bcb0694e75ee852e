/*
 * Copies the filter and the statistics of a stretch field by field through `pick`, so that
 * whatever else the argument carries stays behind.
 */
import type { Id, Season } from '@/api/records/common';
import type { StretchStats } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import { pick } from './pick';

// A stretch of games, of a player or of a team.

export interface StretchFilter {
  sport: SportTypes;
  numGames?: number | null;
  location?: string | null;
  season?: Season | null;
  opponentTeamId?: Id | null;
}

/**
 * A filter left out still gets its key, with undefined as the value.
 */
export const pickStretchFilter = (args: StretchFilter) =>
  pick(args, 'sport', 'numGames', 'location', 'season', 'opponentTeamId');

export const pickStretchStats = (body: StretchStats) =>
  pick(
    body,
    'seasonDisplay',
    'totalStats',
    'averageStats',
    'firstSectionTitle',
    'secondSectionTitle',
    'disclaimer',
    'statEducationText',
  );
