/*
 * Builds the rows of one game's feed. `gameFeedItems` begins with the notices of `headRows`, then
 * walks the plays once with a cursor into the posts, placing before each play the posts that are
 * newer than it. `isShown` and `isExpanded` judge a play by its index in the full list, with
 * hidden plays counted. The merge compares only the next post, so it depends on the posts being
 * sorted newest first.
 */
import { compact } from 'es-toolkit';
import { GameFeedViews, SportTypes } from '@/constants/SharedConstants';
import { SportTransform } from '@/constants/sports/SportGameTables';
import type { PostModel } from '@/models/fans/PostModel';
import type { GameModel } from '@/models/sports/GameModel';
import type { PlayModel } from '@/models/sports/PlayModel';
import type { FeedItem } from './FeedItem';

interface GameFeedOptions {
  /** In the order to be listed, which is mostly newest first. */
  plays: readonly PlayModel[];
  /** Newest first. */
  posts: readonly PostModel[];
  game?: GameModel | null;
  feedView?: GameFeedViews;
  isFinal?: boolean;
  isInProgress?: boolean;
  isReplaying?: boolean;
  /**
   * Shows every play, and leaves out the rows about quiet periods.
   */
  showAll?: boolean;
  showEphemeral?: boolean;
  upsellPacks?: boolean;
  /** Until the game is final, so many of the first plays show whatever they are worth. */
  numLatestPlays?: number;
  /** Once it is final, plays worth this much show, good or bad. */
  alwysShowValue?: number;
}

const AlwaysExpandedSports: readonly SportTypes[] = [SportTypes.UFC, SportTypes.Soccer, SportTypes.NHL];

export const rowTypeOfPlay = ({ type }: Pick<PlayModel, 'type'>) =>
  type === 'Period' ? 'Timing' : type === 'Timeout' ? 'Timeout' : 'Play';

/**
 * The minutes left tell the two markers apart: a `Period` play with 12 left is a start, and one
 * with 0 or none is an end.
 */
const isPeriodStart = (play: PlayModel) => play.type === 'Period' && Boolean(play.timeRemainingMinutes);
const isPeriodEnd = (play?: PlayModel) => play?.type === 'Period' && !play.timeRemainingMinutes;
/**
 * A missing time becomes NaN, for which every comparison is false, so a post without one is not
 * placed ahead of a play. Passed on as null, it would be read as 1970.
 */
const instantOf = (time?: string | number | null) => new Date(time ?? Number.NaN).getTime();

function isShown(play: PlayModel, index: number, options: GameFeedOptions) {
  const { showAll, isFinal, numLatestPlays = 0, alwysShowValue = 6.5 } = options;
  if (showAll || play.visibleInGameFeed) return true;
  // With the default of 6.5, a final game shows a play worth -7 but not one worth 3. Before that
  // only the position counts: a `numLatestPlays` of 3 shows indices 0 to 2.
  return isFinal ? Math.abs(play.value ?? 0) >= alwysShowValue : index < numLatestPlays;
}

function isExpanded(
  play: PlayModel,
  index: number,
  { feedView, isInProgress, isReplaying }: GameFeedOptions,
) {
  // Comes before the test of the sport, so this view keeps even the plays of
  // `AlwaysExpandedSports` closed.
  if (feedView === GameFeedViews.All) return false;
  return AlwaysExpandedSports.includes(play.sport) || (index === 0 && Boolean(isInProgress || isReplaying));
}

function headRows({ game, showEphemeral, upsellPacks, isReplaying }: GameFeedOptions) {
  if (!game) return [];
  const { id: gameId, sport, dateTime, isScheduled } = game;
  const info = game.additionalInfo?.ephemeralInfo;
  const isLiveBaseball = game.isInProgress && SportTransform[sport] === SportTypes.Baseball;
  const postText = `${sport === SportTypes.UFC ? 'Fight' : 'Game'} will begin soon`;
  // `compact` drops the nulls, so the notices that apply keep the order written here.
  return compact<FeedItem | null>([
    isLiveBaseball && !game.isSlowmode && !isReplaying
      ? { type: 'GameContextItem', id: 'game-context-item', gameId, sport }
      : null,
    showEphemeral && info ? { type: 'EphemeralInfo', id: info.display, info } : null,
    isScheduled && dateTime
      ? { type: 'Countdown', id: 'countdown', dateTime, preText: 'Starts in', postText }
      : null,
    isScheduled && upsellPacks ? { type: 'GamePacksUpsell', id: 'gamepacks', gameId, sport } : null,
  ]);
}

const postRow = (post: PostModel): FeedItem => ({
  type: 'Post',
  id: `post_${post.id}`,
  post,
  createdAt: post.createdAt ?? undefined,
  length: 1,
});

const quietPeriodRow = ({ period }: PlayModel): FeedItem => ({
  type: 'EphemeralInfo',
  id: `${period}_info`,
  info: { display: 'No top plays this period', type: 'label', color: 'secondary' },
});

/** A game's feed: its notices, then the plays worth showing with the posts between them by time. */
export function gameFeedItems(options: GameFeedOptions): FeedItem[] {
  const { plays, posts, showAll } = options;
  const rows: FeedItem[] = headRows(options);
  const postedAt = posts.map(({ createdAt }) => instantOf(createdAt));
  let nextPost = 0;
  plays.forEach((play, index) => {
    // Posts of 10:05 and 10:01 with plays of 10:03 and 10:00 come out as post, play, post, play.
    // At equal times the play goes first. This runs before `isShown`, so that a hidden play still
    // puts the posts in their place.
    while (nextPost < posts.length && postedAt[nextPost] > instantOf(play.kivoCreatedAt)) {
      rows.push(postRow(posts[nextPost++]));
    }
    if (!isShown(play, index, options)) return;

    const above = rows.at(-1);
    const marker = above?.type === 'Timing' ? above.play : undefined;
    // With the newest first, a period's end stands above its start. If the last row is an end and
    // this play is a start, nothing was shown between them, and a row says so. A post between them
    // counts as something shown.
    if (!showAll && marker && isPeriodEnd(marker) && isPeriodStart(play)) rows.push(quietPeriodRow(marker));
    rows.push({
      type: rowTypeOfPlay(play),
      id: play.id,
      play,
      period: play.period ?? undefined,
      createdAt: play.kivoCreatedAt ?? undefined,
      isExpanded: isExpanded(play, index, options),
      length: 1,
    });
  });
  // Posts that no play has claimed close the feed: those older than the last play, or all of them
  // when there are no plays.
  return [...rows, ...posts.slice(nextPost).map(postRow)];
}
