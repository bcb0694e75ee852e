/*
 * Keeps the signed-in user's reactions and the emoji counts of five kinds of content in step. The
 * state lives in the stores of those kinds: each has a map from item id to the user's emoji, and
 * its models hold the counts. A few generic functions do the work, and the exported object binds
 * them to a store. Toggling, adding and removing change both map and count, while the increment,
 * decrement and set calls touch counts alone.
 */
import { action } from 'mobx';
import type { Id, Timestamp } from '@/api/records/common';
import type { ContentRecord, EmojiCountRecord } from '@/api/records/content';
import type { ContentModel } from '@/models/base/ContentModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { PlayStore } from '@/models/sports/PlayStore';
import { TeamBoxScoreStore } from '@/models/sports/TeamBoxScoreStore';
import { IntelliSearchStore } from './IntelliSearchStore';
import { PostStore } from './PostStore';

/** What this module needs of the store of a kind of content. */
interface Items<Key extends string> {
  /**
   * The name of the field that holds the item's id in a reaction, such as playId; it lets one
   * function serve all the stores.
   */
  readonly Key: Key;
  /**
   * From item id, as a string, to the emoji the user has chosen there. No entry means no reaction.
   */
  emojiUsages: Record<string, string | null | undefined>;
  Get(
    id: Id,
  ): Pick<
    ContentModel<ContentRecord>,
    'IncrementEmojiCount' | 'DecrementEmojiCount' | 'SetEmojiCount'
  > | null;
}

/**
 * ItemKey<'playId'> is { playId: Id }.
 */
type ItemKey<Key extends string> = { [Name in Key]: Id };
type Reaction<Key extends string> = ItemKey<Key> & { emojiId: string; createdAt?: Timestamp };
type Counts<Key extends string> = readonly (ItemKey<Key> & EmojiCountRecord)[] | null;

type ToPlay = Reaction<'playId'>;
type ToPost = Reaction<'postId'>;
type ToIntelliSearch = Reaction<'intelliSearchId'>;
type ToPlayerBoxScore = Reaction<'playerBoxScoreId'>;
type ToTeamBoxScore = Reaction<'teamBoxScoreId'>;

/**
 * Changes the count only, and does nothing for an item that the store does not hold.
 */
function increment<Key extends string>(items: Items<Key>, reaction: Reaction<Key>) {
  const { emojiId, createdAt } = reaction;
  items.Get(reaction[items.Key])?.IncrementEmojiCount({ emojiId, createdAt });
}

function decrement<Key extends string>(items: Items<Key>, reaction: Reaction<Key>) {
  items.Get(reaction[items.Key])?.DecrementEmojiCount({ emojiId: reaction.emojiId });
}

/** Takes the place of the user's earlier reaction, in one change for views. */
const add = action(<Key extends string>(items: Items<Key>, reaction: Reaction<Key>) => {
  const id = String(reaction[items.Key]);
  const earlier = items.emojiUsages[id];
  // The new emoji is counted before the earlier one is taken off. From fire 3 with the user's fire
  // among them, adding wow gives fire 2 and wow 1; adding fire again goes to 4 and back to 3.
  increment(items, reaction);
  if (earlier) decrement(items, { ...reaction, emojiId: earlier });
  // Recorded even if the item is not held, so the map can know of a reaction whose count is not
  // shown.
  items.emojiUsages[id] = reaction.emojiId;
});

const remove = action(<Key extends string>(items: Items<Key>, reaction: Reaction<Key>) => {
  const id = String(reaction[items.Key]);
  // The count goes down only if a reaction is on record, so a second removal does not take off
  // another one.
  if (items.emojiUsages[id]) decrement(items, reaction);
  delete items.emojiUsages[id];
});

/** Tells whether the reaction now stands. */
function toggle<Key extends string>(items: Items<Key>, reaction: Reaction<Key>): boolean {
  // Read before the change, since add and remove both rewrite the entry. With another emoji on
  // record this is false, and add replaces it.
  const stands = items.emojiUsages[String(reaction[items.Key])] === reaction.emojiId;
  if (stands) remove(items, reaction);
  else add(items, reaction);
  return !stands;
}

/**
 * The counts given are absolute and replace what the items show; the user's own reactions stay as
 * recorded. A missing or null list changes nothing, and items that are not held are passed over.
 */
const setCounts = action(<Key extends string>(items: Items<Key>, counts: Counts<Key> | undefined) => {
  for (const count of counts ?? []) items.Get(count[items.Key])?.SetEmojiCount(count);
});

/**
 * The signed-in user's reactions, at most one emoji for each item. They show at once; whoever calls sends
 * them to the server.
 */
export const EmojiUsageStore = {
  ToggleEmojiOnPlay: (reaction: ToPlay) => toggle(PlayStore, reaction),
  ToggleEmojiOnPost: (reaction: ToPost) => toggle(PostStore, reaction),
  ToggleEmojiOnIntelliSearch: (reaction: ToIntelliSearch) => toggle(IntelliSearchStore, reaction),
  ToggleEmojiOnPlayerBoxScore: (reaction: ToPlayerBoxScore) => toggle(PlayerBoxScoreStore, reaction),
  ToggleEmojiOnTeamBoxScore: (reaction: ToTeamBoxScore) => toggle(TeamBoxScoreStore, reaction),

  // Unlike a toggle, adding the same emoji twice leaves it standing.
  AddEmojiToPlay: (reaction: ToPlay) => add(PlayStore, reaction),
  AddEmojiToPost: (reaction: ToPost) => add(PostStore, reaction),
  AddEmojiToIntelliSearch: (reaction: ToIntelliSearch) => add(IntelliSearchStore, reaction),
  AddEmojiToPlayerBoxScore: (reaction: ToPlayerBoxScore) => add(PlayerBoxScoreStore, reaction),
  AddEmojiToTeamBoxScore: (reaction: ToTeamBoxScore) => add(TeamBoxScoreStore, reaction),

  RemoveEmojiFromPlay: (reaction: ToPlay) => remove(PlayStore, reaction),
  RemoveEmojiFromPost: (reaction: ToPost) => remove(PostStore, reaction),
  RemoveEmojiFromIntelliSearch: (reaction: ToIntelliSearch) => remove(IntelliSearchStore, reaction),
  RemoveEmojiFromPlayerBoxScore: (reaction: ToPlayerBoxScore) => remove(PlayerBoxScoreStore, reaction),
  RemoveEmojiFromTeamBoxScore: (reaction: ToTeamBoxScore) => remove(TeamBoxScoreStore, reaction),

  // These and the decrements below do not record a reaction as the user's own, so a later toggle
  // is not affected by them.
  IncrementPlayEmojiCount: (reaction: ToPlay) => increment(PlayStore, reaction),
  IncrementPostEmojiCount: (reaction: ToPost) => increment(PostStore, reaction),
  IncrementIntelliSearchEmojiCount: (reaction: ToIntelliSearch) => increment(IntelliSearchStore, reaction),
  IncrementPlayerBoxScoreEmojiCount: (reaction: ToPlayerBoxScore) => increment(PlayerBoxScoreStore, reaction),
  IncrementTeamBoxScoreEmojiCount: (reaction: ToTeamBoxScore) => increment(TeamBoxScoreStore, reaction),

  DecrementPlayEmojiCount: (reaction: ToPlay) => decrement(PlayStore, reaction),
  DecrementPostEmojiCount: (reaction: ToPost) => decrement(PostStore, reaction),
  DecrementIntelliSearchEmojiCount: (reaction: ToIntelliSearch) => decrement(IntelliSearchStore, reaction),
  DecrementPlayerBoxScoreEmojiCount: (reaction: ToPlayerBoxScore) => decrement(PlayerBoxScoreStore, reaction),
  DecrementTeamBoxScoreEmojiCount: (reaction: ToTeamBoxScore) => decrement(TeamBoxScoreStore, reaction),

  SetPlayEmojiCounts: ({ plays }: { plays?: Counts<'playId'> }) => setCounts(PlayStore, plays),
  SetPostEmojiCounts: ({ posts }: { posts?: Counts<'postId'> }) => setCounts(PostStore, posts),
  SetIntelliSearchEmojiCounts: ({ intelliSearches }: { intelliSearches?: Counts<'intelliSearchId'> }) =>
    setCounts(IntelliSearchStore, intelliSearches),
  SetPlayerBoxScoreEmojiCounts: ({ playerBoxScores }: { playerBoxScores?: Counts<'playerBoxScoreId'> }) =>
    setCounts(PlayerBoxScoreStore, playerBoxScores),
  SetTeamBoxScoreEmojiCounts: ({ teamBoxScores }: { teamBoxScores?: Counts<'teamBoxScoreId'> }) =>
    setCounts(TeamBoxScoreStore, teamBoxScores),

  /** Another user signs in. What the items count stays. */
  Clear: action(() => {
    // All five maps are replaced within one action, so views do not see some of them cleared and
    // others not.
    for (const items of [PlayStore, PostStore, IntelliSearchStore, PlayerBoxScoreStore, TeamBoxScoreStore]) {
      items.emojiUsages = {};
    }
  }),
};
