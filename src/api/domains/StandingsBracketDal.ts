/*
 * Fetches the playoff bracket of one sport in a single request, with season and conference as
 * optional filters in the query.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id, Season } from '@/api/records/common';
import type { StandingsBracketRecord } from '@/api/records/standings';
import { pick } from '@/api/tools/pick';
import type { SportTypes } from '@/constants/SharedConstants';

/** Playoffs. */
export class StandingsBracketDal extends DalBase {
  GetBracketForSport = async (args: {
    sport: SportTypes;
    season?: Season | null;
    conference?: Id | null;
  }) => {
    const { sport, season, conference } = args;
    const body = await this.Get<{ bracket?: StandingsBracketRecord }>(
      path`/standingsbrackets/sport/${sport}`,
      {
        params: { season, conference },
      },
    );
    // The bracket is optional in the answer, so callers have to handle undefined.
    return pick(body, 'bracket');
  };
}
