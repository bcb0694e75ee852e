/*
 * Reads the leaderboards of a sport: one method gets the categories, the other the ranked users of
 * one board. Each makes a single request through the inherited `Get` and hands back only the
 * fields it names to `pick`.
 */
import type {
  KarmaLeaderboardTypes,
  LeaderboardVisibilityTypes,
  SportTypes,
} from '@/constants/SharedConstants';
import { DalBase } from './DalBase';
import { path } from './path';
import { pick } from './pick';
import type { LeaderboardUserRecord } from './records/achievements';
import type { Id, Season } from './records/common';
import type { LeaderboardCategory } from './records/standings';

export class LeaderboardDal extends DalBase {
  GetLeaderboardCategories = async ({ sport }: { sport: SportTypes }) => {
    const body = await this.Get<{ categories: LeaderboardCategory[] }>(
      path`/leaderboard/${sport}/categories`,
    );
    return pick(body, 'categories');
  };

  GetLeaderboard = async (args: {
    sport: SportTypes;
    season?: Season | null;
    type?: KarmaLeaderboardTypes | null;
    typeValue?: Id | null;
    visibility?: LeaderboardVisibilityTypes;
    before?: number | null;
  }) => {
    // `season`, `type` and `typeValue` have fixed places in the path; `before` and `visibility` go
    // in the query, where `queryString` drops what is unset: `before` 25 alone gives `?before=25`.
    const { sport, season, type, typeValue, before, visibility } = args;
    const body = await this.Get<{
      users: LeaderboardUserRecord[];
      userRank: number | null;
      userAmount?: number;
      description?: string | null;
    }>(path`/leaderboard/${sport}/season/${season}/type/${type}/typevalue/${typeValue}`, {
      params: { before, visibility },
    });
    return pick(body, 'users', 'userRank', 'userAmount', 'description');
  };
}
