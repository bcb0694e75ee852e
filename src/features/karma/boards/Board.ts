import { observableRef } from 'mobx';
import type { RankedUsersPage } from '@/api/records/achievements';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import type { LeaderboardRow } from './RankedLeaderboardList';

type BoardPage = Omit<RankedUsersPage, 'userAmount'> & { userAmount?: number | string };

/** Some boards go on after the last row's `pagedRank`, others after the number of rows. Neither is there at first. */
export type BoardRequest = (cursor: { pagedRank?: number; count?: number }) => Promise<BoardPage>;

/** The pages of one leaderboard, and what the first of them to tell has said of the whole. */
export class Board {
  @observableRef accessor Summary: Omit<BoardPage, 'users'> = {};
  readonly Rows: PagedList<LeaderboardRow, BoardPage>;

  constructor(request: BoardRequest) {
    this.Rows = new PagedList({
      request: ({ last, offset }: Cursor<LeaderboardRow>) =>
        request({ pagedRank: last?.user.pagedRank, count: offset || undefined }),
      itemsOf: (page, { isFirst }) => {
        const kept = isFirst ? {} : this.Summary;
        this.Summary = {
          userRank: kept.userRank || page.userRank,
          userAmount: kept.userAmount ?? page.userAmount,
          description: kept.description || page.description,
        };
        return page.users?.map((user) => ({ id: user.id, type: 'user' as const, user }));
      },
    });
  }
}
