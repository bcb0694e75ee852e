import type { LeaderboardPage } from '@/api/records/achievements';
import type { BoardRequest } from './Board';
import { PagedBoard } from './PagedBoard';

interface RecordLeaderboardProps {
  /** `before` is the number of rows so far. Read once: another board needs another `key`. */
  request: (page: { before?: number }) => Promise<LeaderboardPage>;
  /** The field of the answer's `info` that has the user's own figure. */
  ownFigure?: 'karma' | 'score';
}

/** Who holds a record: of polls won, games watched, upvotes or ranked days. */
export function RecordLeaderboard({ request, ownFigure = 'karma' }: RecordLeaderboardProps) {
  const requestPage: BoardRequest = async ({ count }) => {
    const { users, info } = await request({ before: count });
    // As a text, a figure of 0 still gets its sentence.
    return {
      users,
      description: info?.description,
      userRank: info?.rank,
      userAmount: info?.[ownFigure] || '0',
    };
  };
  return <PagedBoard request={requestPage} isFloat isInSheet hasEmptyState />;
}
