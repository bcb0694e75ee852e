/*
 * Translates a feed view and the state of the game into the plays, posts and flags from which
 * FeedTools builds the rows. It chooses and orders what goes in; the shared aggregator does the
 * rest.
 */
import { orderBy } from 'es-toolkit';
import type { GameFeed } from '@/api/records/games';
import { GameFeedViews } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import type { PostModel } from '@/models/fans/PostModel';
import type { GameModel } from '@/models/sports/GameModel';
import type { PlayModel } from '@/models/sports/PlayModel';
import { FeedTools } from '@/ui/lists/feed/FeedTools';

/** What the server says about which rows show. */
export type FeedRules = Pick<GameFeed, 'numLatestPlays' | 'alwysShowValue' | 'upsellPacks'>;

interface FeedSources extends FeedRules {
  game: GameModel;
  /**
   * Must come newest first, as the first entry is taken for the last play of the game.
   */
  plays: readonly PlayModel[];
  posts: readonly PostModel[];
  feedView: GameFeedViews;
  isReplaying: boolean;
}

const { Recent, Top, All, Favorites } = GameFeedViews;

/** For so long after its last play, a finished game still shows how it ended. */
const AfterglowMinutes = 10;

/**
 * A final game without plays does not settle. The limit itself is still within the afterglow: 10
 * minutes is not settled, 11 is.
 */
const hasSettled = (game: GameModel, [newest]: readonly PlayModel[]) =>
  game.isFinal && Boolean(newest) && TimeStore.Now.diff(newest.kivoCreatedAt, 'minute') > AfterglowMinutes;

/**
 * A value that is missing, zero or not a number is dropped, while a negative one stays and sorts
 * last: 0, 2, -7.5, 9 becomes 9, 2, -7.5. The list passed in is not changed.
 */
function bestFirst(plays: readonly PlayModel[]) {
  const valued = plays.filter(({ value }) => Number(value));
  return orderBy(valued, [({ value }) => Number(value)], ['desc']);
}

/** The rows of a game's feed in one of its views. */
export function gameFeedRows(sources: FeedSources) {
  const { game, plays, posts, isReplaying } = sources;
  const feedView = game.isScheduled ? Recent : sources.feedView;
  // The sources are spread first so that the adjusted view, plays and posts below override them. A
  // replay passes for final whatever the game's status, and settling is judged on the plays as
  // they came, since the order of Top would put the best one first.
  return FeedTools.AggregateItemsForGameFeed({
    ...sources,
    feedView,
    plays: feedView === Top ? bestFirst(plays) : plays,
    posts: feedView === Recent && !isReplaying ? posts : [],
    showAll: feedView === All || feedView === Favorites,
    showEphemeral: feedView !== Top,
    isFinal: isReplaying || hasSettled(game, plays),
    isInProgress: game.isInProgress,
  });
}
