/*
 * Runs four plays and one post through the views and game states and compares the ids of the rows,
 * in order.
 */
import type { GameRecord, PostRecord } from '@/api/records/content';
import { GameStatuses } from '@/constants/SharedConstants';
import { aGame, aPlay, secondsAgo } from '@/features/game/testing';
import { PostModel } from '@/models/fans/PostModel';
import { GameModel } from '@/models/sports/GameModel';
import { PlayModel } from '@/models/sports/PlayModel';
import { gameFeedRows } from './gameFeedRows';

const { InProgress, Final, Scheduled } = GameStatuses;

// The plays 1 to 4 have the values 0, 2, -7.5 and 9. Top therefore starts with 4 and then 2, and
// leaves out 1. A scheduled game gives the rows of Recent even when Top is asked for. In a settled
// game or a replay, 3 and 4 show in place of the latest two.
test.each([
  [InProgress, 'Recent', 0, false, 'note post_1 1 2'],
  [InProgress, 'All', 0, false, 'note 1 2 3 4'],
  [InProgress, 'Top', 0, false, '4 2'],
  [Scheduled, 'Top', 0, false, 'note post_1 1 2'],
  [Final, 'Recent', 10, false, 'note post_1 1 2'],
  [Final, 'Recent', 12, false, 'note post_1 3 4'],
  [InProgress, 'Recent', 0, true, 'note 3 4'],
] as const)(
  '%s, in the view %s, %i minutes after the last play, replaying %s: %s',
  (status, feedView, minutes, isReplaying, ids) => {
    // The extra second stays within the whole minute: 601 seconds count as 10 minutes, which is
    // not yet more than 10, while 721 count as 12.
    const kivoCreatedAt = secondsAgo(60 * minutes + 1);
    const rows = gameFeedRows({
      game: new GameModel(
        aGame({ status, additionalInfo: { ephemeralInfo: { display: 'note' } } } as Partial<GameRecord>),
      ),
      plays: [0, 2, -7.5, 9].map(
        (value, index) => new PlayModel(aPlay(index + 1, { value, kivoCreatedAt, visibleInGameFeed: false })),
      ),
      posts: [new PostModel({ id: 1, createdAt: secondsAgo(0) } as PostRecord)],
      feedView,
      isReplaying,
      numLatestPlays: 2,
      alwysShowValue: 7.5,
    });
    expect(rows.map(({ id }) => id).join(' ')).toBe(ids);
  },
);
