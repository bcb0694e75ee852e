/*
 * Turns lists of records into the flat array of typed rows that Feed shows. A public method picks
 * a row function, which wraps one record with its `type` and `id`, and passes it with the records
 * to `flat`, `byDay` or `underDays`; the last two put a Timing row above the records of a day.
 * Missing or empty records give a single Empty row, except in AggregateGamesForDay. The class
 * keeps no state, and its static fields offer builders from neighbouring modules under the same
 * name.
 */
import type { Day, Id } from '@/api/records/common';
import type { NewsRecord } from '@/api/records/news';
import type { PlayerRecord } from '@/api/records/stats';
import type { PostModel } from '@/models/fans/PostModel';
import type { GameModel } from '@/models/sports/GameModel';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import type { PlayModel } from '@/models/sports/PlayModel';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import type { EmptyStateProps } from '@/ui/feedback/EmptyState';
import { activityHeader, activityItems, userFeedItems } from './activityItems';
import type { FeedItem, FeedItemFields, FeedRowType } from './FeedItem';
import { gameFeedItems, rowTypeOfPlay } from './gameFeedItems';
import { playHeight } from './playHeight';
import { emptyRow, withHeaders } from './rowGroups';

/**
 * `flat` and `byDay` treat null and undefined just like an empty list.
 */
type Records<Entry> = readonly Entry[] | null | undefined;
type Dated = { id: Id; day?: Day | null };
type RowOf<Entry> = (entry: Entry) => FeedItem;

/** Beside its records a flat builder takes what its Empty row is to show. */
type Flat<Args> = Args & EmptyStateProps;

/**
 * `Type` ties the two names together: with 'Player' as `feedItemType`, `itemKey` can be only
 * 'player' or 'numberType'.
 */
interface AnyItems<Entry, Type extends FeedRowType> {
  items: Records<Entry>;
  /** The field under which a row carries its record. */
  itemKey: keyof FeedItemFields[Type] & string;
  feedItemType: Type;
  isLoading?: boolean;
  emptyDisplayType?: EmptyStateProps['displayType'];
  extraProps?: object;
}

const flat = <Entry>(entries: Records<Entry>, rowOf: RowOf<Entry>, empty?: EmptyStateProps): FeedItem[] =>
  entries?.length ? entries.map((entry) => rowOf(entry)) : [emptyRow(empty)];

const underDays = <Entry extends Dated>(entries: readonly Entry[], rowOf: RowOf<Entry>, header?: object) =>
  withHeaders(entries, {
    groupOf: ({ day }) => day,
    // The day itself is the row's id, so it must differ from the ids of the records in the same
    // list. `header` comes last and can add fields or replace these.
    headerOf: (day): FeedItem => ({ type: 'Timing', id: day, day, ...header }),
    rowOf,
  });

/**
 * Adds the Empty row to what `underDays` does; a caller that wants no such row uses `underDays`
 * directly.
 */
const byDay = <Entry extends Dated>(
  entries: Records<Entry>,
  rowOf: RowOf<Entry>,
  { header, empty }: { header?: object; empty?: EmptyStateProps } = {},
): FeedItem[] => (entries?.length ? underDays(entries, rowOf, header) : [emptyRow(empty)]);

const playRow: RowOf<PlayModel> = (play) => ({ type: rowTypeOfPlay(play), id: play.id, play, length: 1 });

const teamBoxScoreRow: RowOf<TeamBoxScoreModel> = (teamBoxScore) => ({
  type: 'TeamBoxScore',
  id: teamBoxScore.id,
  teamBoxScore,
});

/** Each row knows all the others, to open a switcher that pages through them. */
function playerBoxScoreRow(all: Records<PlayerBoxScoreModel>): RowOf<PlayerBoxScoreModel> {
  // Built once, outside the returned function, so that all rows share one array. `all` can be null
  // here, because this runs before `flat` or `byDay` looks for records.
  const playerBoxScoreInfos = all?.map(({ player, value, id }) => ({ player, value, playerBoxScoreId: id }));
  return (playerBoxScore) => ({
    type: 'PlayerBoxScore',
    id: playerBoxScore.id,
    playerBoxScore,
    playerBoxScoreInfos,
  });
}

function anyRow<Entry extends { id: Id }, Type extends FeedRowType>(
  args: AnyItems<Entry, Type>,
): RowOf<Entry> {
  const { feedItemType, itemKey, extraProps } = args;
  // A group with id 5, the key 'group' and the type 'GroupListItem' give `{ type: 'GroupListItem',
  // id: 5, group }`. `extraProps` comes last and would win over a field of the same name. The cast
  // is needed because the compiler cannot match a computed key to a row type.
  return (entry) => ({ type: feedItemType, id: entry.id, [itemKey]: entry, ...extraProps }) as FeedItem;
}

/** Turns the server's records into the rows of a feed. */
export class FeedTools {
  static readonly GetFeedItemTypeForPlay = rowTypeOfPlay;

  static readonly AggregateItemsForGameFeed = gameFeedItems;

  static AggregatePlaysForDay({ plays }: { plays: Records<PlayModel> }) {
    // The heading counts as an entry too, so a day with three plays has a total length of four.
    return byDay(plays, playRow, { header: { length: 1 } });
  }

  static AggregateNewsForDay({ news }: { news: Records<NewsRecord & Dated> }) {
    return byDay(news, (each) => ({ type: 'News', id: each.id, news: each, length: 1 }), {
      header: { length: 1 },
    });
  }

  /**
   * Whatever is passed beside `plays` goes to the Empty row: null plays with `isLoading: true`
   * give one Empty row that is loading.
   */
  static AggregatePlaysForDefault({ plays, ...empty }: Flat<{ plays: Records<PlayModel> }>) {
    return flat(plays, playRow, empty);
  }

  static AggregatePlayerBoxScoresForDay({
    playerBoxScores,
  }: {
    playerBoxScores: Records<PlayerBoxScoreModel>;
  }) {
    return byDay(playerBoxScores, playerBoxScoreRow(playerBoxScores));
  }

  static AggregateTeamBoxScoresForDay({ teamBoxScores }: { teamBoxScores: Records<TeamBoxScoreModel> }) {
    return byDay(teamBoxScores, teamBoxScoreRow);
  }

  static AggregatePostsForDay({ posts }: { posts: Records<PostModel> }) {
    return byDay(posts, (post) => ({ type: 'Post', id: post.id, post }));
  }

  static AggregatePostsForDefault({ posts, ...empty }: Flat<{ posts: Records<PostModel> }>) {
    return flat(posts, (post) => ({ type: 'Post', id: post.id, post }), empty);
  }

  static AggregatePlayerBoxScoresForDefault(args: Flat<{ playerBoxScores: Records<PlayerBoxScoreModel> }>) {
    const { playerBoxScores, ...empty } = args;
    return flat(playerBoxScores, playerBoxScoreRow(playerBoxScores), empty);
  }

  static AggregateTeamBoxScoresForDefault(args: Flat<{ teamBoxScores: Records<TeamBoxScoreModel> }>) {
    const { teamBoxScores, ...empty } = args;
    return flat(teamBoxScores, teamBoxScoreRow, empty);
  }

  static AggregatePlayersForFeed({
    players,
    numberType,
  }: {
    players: Records<PlayerRecord>;
    numberType?: string;
  }) {
    return flat(players, (player) => ({ type: 'Player', id: player.id, player, numberType, length: 1 }));
  }

  static AggregateGamesForDefault(
    args: Flat<Omit<FeedItemFields['Game'], 'game'> & { games: Records<GameModel> }>,
  ) {
    // `detail` and `highlightTeamId` are taken out by name, or they would end up among the fields
    // of the Empty row.
    const { games, detail = 'date', highlightTeamId = null, ...empty } = args;
    return flat(games, (game) => ({ type: 'Game', id: game.id, game, detail, highlightTeamId }), empty);
  }

  /** Without games there is no Empty row. */
  static AggregateGamesForDay({ games, type = 'Game' }: { games: readonly GameModel[]; type?: FeedRowType }) {
    // The cast hides a duty of the caller: `type` may be any row type, but has to be one that
    // works with `game` and `detail`.
    return underDays(games, (game) => ({ type, id: game.id, game, detail: 'time' }) as FeedItem);
  }

  static AggregateItemsByDefault<Entry extends { id: Id }, Type extends FeedRowType>(
    args: AnyItems<Entry, Type>,
  ) {
    // The Empty row gets just these two fields; `extraProps` reaches the record rows alone.
    return flat(args.items, anyRow(args), { isLoading: args.isLoading, displayType: args.emptyDisplayType });
  }

  static AggregateItemsByDayForFeed<Entry extends Dated, Type extends FeedRowType>(
    args: AnyItems<Entry, Type>,
  ) {
    const empty = { isLoading: args.isLoading, displayType: args.emptyDisplayType };
    // No `header` is passed, so these day headings have no `length`, unlike those over plays and
    // news.
    return byDay(args.items, anyRow(args), { empty });
  }

  static readonly GetActivityHeader = activityHeader;

  static readonly AggregateActivity = activityItems;

  static readonly AggregateUserFeed = userFeedItems;

  static readonly GetFeedPlayHeight = playHeight;
}
