/*
 * Fetches the leaderboard categories of a sport and the ranked users of one leaderboard. Both
 * methods send a single GET, keep nothing and return chosen fields of the answer.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { RankedUsersPage } from '@/api/records/achievements';
import type { Id, Season } from '@/api/records/common';
import type { LeaderboardCategory } from '@/api/records/standings';
import { pick } from '@/api/tools/pick';
import type {
  KarmaLeaderboardTypes,
  LeaderboardVisibilityTypes,
  SportTypes,
} from '@/constants/SharedConstants';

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
    // Season, type and type value select the board and are path segments, so their order matters;
    // `before` and `visibility` go into the query. `before` is a number here, not a timestamp as
    // in the live feed.
    const { sport, season, type, typeValue, before, visibility } = args;
    const body = await this.Get<RankedUsersPage>(
      path`/leaderboard/${sport}/season/${season}/type/${type}/typevalue/${typeValue}`,
      {
        params: { before, visibility },
      },
    );
    return pick(body, 'users', 'userRank', 'userAmount', 'description');
  };
}
