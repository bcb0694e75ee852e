/*
 * Describes every type of feed row in one table: its height, whether that is only a guess, and the
 * props it takes beside its item's fields. `feedRowHeight` answers for the layout, and
 * `renderFeedRow` looks up the same entry to call its `adds`. The types of the components' props
 * are derived from the table too, so a change to what an `adds` returns also changes what its
 * component must accept. A new row type does not compile until it has an entry here.
 */
import type { ComponentType } from 'react';
import type { Id } from '@/api/records/common';
import { CardHeight, CollapsedPlayHeight, GameItemHeight } from '@/constants/LayoutSizes';
import type { DragProps } from '@/ui/lists/draggable/DragProps';
import type { RowInfo } from '@/ui/lists/listProps';
import type { FeedItem, FeedRowType } from './FeedItem';
import { playHeight } from './playHeight';

/** The props of a feed that only some of its rows care about. */
export interface FeedRowOptions {
  /** Plays that are not `isExpanded` take one line. */
  useCollapsedPlays?: boolean;
  /**
   * A play whose id is in here is drawn with `isReplay`.
   */
  replayPlayIds?: readonly Id[] | null;
  /**
   * By play id. An id that is missing counts as false.
   */
  playsToFlash?: Readonly<Record<Id, boolean>> | null;
  onPlayFlashComplete?: (playId: Id) => void;
  isInteractionDynamic?: boolean;
  onDeleteFeedPost?: (postId: Id) => unknown;
  /**
   * Handed to `AlbumContent` rows under the name `customOptions`.
   */
  customAlbumOptions?: readonly { id: Id; label: string; onPress: (albumContentId: Id) => unknown }[];
  navigation?: object;
}

/** A feed's `extra`, as the rows that take it see it. */
export type FeedExtras = DragProps & { isVisible: boolean; [field: string]: unknown };

type Surroundings = RowInfo<FeedExtras> & { options: FeedRowOptions };

interface FeedRowSpec<Item> {
  /**
   * A number holds for all items of the type; a function is given the item and the feed's options.
   */
  height: number | ((item: Item, options: FeedRowOptions) => number);
  /** The height is a first guess, and the drawn row has the last word. */
  isMeasured?: boolean;
  /** What the row gets beside its item's fields. Not more than it needs: the index changes with every new row above. */
  adds?: (surroundings: Surroundings, item: Item) => object;
}

/**
 * Asked both for the height and by `renderFeedRow`, so that a play gets the collapsed height
 * exactly when it is drawn collapsed. The two would drift apart if either made its own test.
 */
export const isCollapsedPlay = (item: FeedItem, { useCollapsedPlays }: FeedRowOptions) =>
  item.type === 'Play' && Boolean(useCollapsedPlays) && !item.isExpanded;

/**
 * Taking the index here is what makes these rows depend on it: they are drawn again when they
 * move.
 */
const withIndex = ({ index }: Surroundings) => ({ index });
/**
 * The index comes last, so that a field of that name in `extra` cannot replace it.
 */
const withExtras = ({ extra, index }: Surroundings) => ({ ...extra, index });
const fixed = (height: number) => ({ height });
const measured = (height: number) => ({ height, isMeasured: true });
/**
 * These rows need all of `extra`, because the drag props travel in it.
 */
const draggable = { height: 40, adds: withExtras };
const gameStyle = { marginBottom: 1 };

/** How the feed lays out each type of row. Their components stand in `src/app/tables/FeedRows.ts`. */
export const feedRowSpecs = {
  Activity: { ...measured(56), adds: ({ extra }) => extra },
  ActivityHeader: { height: 48, adds: ({ index }) => ({ index, isPadded: true }) },
  AlbumContent: {
    ...measured(160),
    adds: ({ additionalData, options }) => ({
      additionalData,
      customOptions: options.customAlbumOptions,
    }),
  },
  AlbumContentList: draggable,
  BarChartItem: { ...measured(184), adds: withIndex },
  BrawlTrophyListItem: draggable,
  Countdown: fixed(48),
  Empty: { height: 248, adds: ({ additionalData }) => ({ ...additionalData }) },
  EntityPassListItem: fixed(48),
  EphemeralInfo: measured(48),
  FollowEntity: draggable,
  Game: { ...measured(GameItemHeight), adds: (_, item) => ({ style: gameStyle, ...item }) },
  GameContextItem: measured(132),
  GamePacksUpsell: measured(420),
  Games: { height: ({ games }) => 16 + 120 * Math.min(3, games?.length || 1), isMeasured: true },
  GeneralListItem: draggable,
  GroupListItem: draggable,
  Header: fixed(48),
  LeaderboardTrophyListItem: draggable,
  LeaderboardUserItem: {
    // Ranks 1 to 3 get 64 unless the podium display is hidden. A user without a rank counts as
    // Infinity, and so gets 40 like rank 4.
    height: ({ user, hidePodiumDisplay }) => ((user?.rank ?? Infinity) <= 3 && !hidePodiumDisplay ? 64 : 40),
  },
  MessageChannel: { height: 84, adds: ({ options }) => ({ navigation: options.navigation }) },
  MetricPlay: measured(62),
  News: { ...measured(89), adds: () => ({ isInFeed: true }) },
  PassCollectionShopEntity: fixed(53),
  Play: {
    // An expanded play is added up from its parts: with a second player and a top comment, and
    // nothing else, the guess is 144 + 33 = 177.
    height: (item, options) => (isCollapsedPlay(item, options) ? CollapsedPlayHeight : playHeight(item)),
    isMeasured: true,
    // Looks up the answers for this one play, so that the row gets two booleans instead of the
    // feed's whole list and map. Both are false when those are absent.
    adds: ({ options }, { play }) => ({
      isReplay: options.replayPlayIds?.includes(play.id) ?? false,
      isInteractionDynamic: options.isInteractionDynamic,
      shouldFlash: options.playsToFlash?.[play.id] ?? false,
      onFlashComplete: options.onPlayFlashComplete,
    }),
  },
  PlayCollectionShopFeedItem: fixed(81),
  Player: measured(90),
  PlayerBoxScore: measured(130),
  PlayerRatingContestFeedItem: { ...measured(149), adds: withIndex },
  PlayerRatingLineupItem: { ...measured(138), adds: withIndex },
  PlayerSeasonStats: measured(116),
  PlayerTrophyCaseItem: draggable,
  PlayerTrophyListItem: draggable,
  PollResult: measured(54),
  Post: {
    ...measured(177),
    adds: ({ options: { onDeleteFeedPost, isInteractionDynamic } }) => ({
      onDeleteFeedPost,
      isInteractionDynamic,
    }),
  },
  ProfileSkinListItem: draggable,
  RankedUserDayItem: fixed(48),
  RankedUserGameItem: fixed(48),
  Spacing: { height: ({ height }) => height },
  TeamBoxScore: measured(130),
  TeamSeasonStats: measured(116),
  TextButtonItem: fixed(40),
  Timeout: fixed(48),
  Timing: fixed(48),
  Transaction: { ...measured(36), adds: withExtras },
  User: fixed(54),
  UserAlbumListItem: draggable,
  UserFeaturedCardListItem: draggable,
  UserFeaturedCardRowListItem: draggable,
  UserPassCardListItem: fixed(CardHeight + 16),
  UserPassEarningsDayBreakdownItem: measured(66),
  UserPassEarningsItem: fixed(40),
} satisfies { [Type in FeedRowType]: FeedRowSpec<FeedItem<Type>> };

/** Nothing for a type that belongs to another list. */
export const specOf = ({ type }: FeedItem) => feedRowSpecs[type] as FeedRowSpec<FeedItem> | undefined;

/**
 * A type without an entry gets a height of 0 here and does not throw; `renderFeedRow` is the one
 * that refuses it.
 */
export function feedRowHeight(item: FeedItem, options: FeedRowOptions = {}) {
  const { height = 0 } = specOf(item) ?? {};
  return typeof height === 'number' ? height : height(item, options);
}

/** The props that the component of a type of row is given. */
export type FeedRowProps<Type extends FeedRowType> = FeedItem<Type> &
  ((typeof feedRowSpecs)[Type] extends { adds: (...args: never) => infer Added } ? Added : unknown);

/**
 * One component for each of the types, taking the item's fields and whatever its `adds` returns. A
 * type without `adds` contributes `unknown`, which leaves the item's fields as they are.
 */
export type FeedRowComponents<Types extends FeedRowType> = {
  [Type in Types]: ComponentType<FeedRowProps<Type>>;
};
