/*
 * Turns a tag's items into feed rows, picking the `FeedTools` function by the tag's type and the
 * aggregation asked for.
 */
import { ActivityEntities } from '@/constants/SharedConstants';
import type { GameModel } from '@/models/sports/GameModel';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import type { PlayModel } from '@/models/sports/PlayModel';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import type { AggregationType } from '@/shared/feeds/FramedFeed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { FeedTools } from '@/ui/lists/feed/FeedTools';

/** All that carry one tag are of the kind that its `type` names. */
export type Tagged = PlayModel | PlayerBoxScoreModel | TeamBoxScoreModel | GameModel;

export function taggedRows(
  type: string | undefined,
  items: readonly Tagged[],
  by: AggregationType,
): FeedItem[] {
  // Every aggregation but "day" uses the default grouping. The name is put together from parts:
  // plays by day call `AggregatePlaysForDay`, which a search for that full name will not find
  // here.
  const span = by === 'day' ? 'Day' : 'Default';
  // The casts rest on `type` alone and are not checked at runtime. An unknown or missing type
  // gives no rows, even if there are items.
  switch (type) {
    case ActivityEntities.Play:
      return FeedTools[`AggregatePlaysFor${span}`]({ plays: items as PlayModel[] });
    case ActivityEntities.PlayerBoxScore:
      return FeedTools[`AggregatePlayerBoxScoresFor${span}`]({
        playerBoxScores: items as PlayerBoxScoreModel[],
      });
    case ActivityEntities.TeamBoxScore:
      return FeedTools[`AggregateTeamBoxScoresFor${span}`]({ teamBoxScores: items as TeamBoxScoreModel[] });
    case ActivityEntities.Game:
      return FeedTools[`AggregateGamesFor${span}`]({ games: items as GameModel[] });
    default:
      return [];
  }
}
