/*
 * Reads the playoff bracket of a sport with one `Get`, narrowed by season and conference when they
 * are given.
 */
import type { SportTypes } from '@/constants/SharedConstants';
import { DalBase } from './DalBase';
import { path } from './path';
import { pick } from './pick';
import type { Id, Season } from './records/common';
import type { StandingsBracketRecord } from './records/standings';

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
    // `bracket` is optional in the answer, so a caller must be ready for a successful request
    // without one.
    return pick(body, 'bracket');
  };
}
