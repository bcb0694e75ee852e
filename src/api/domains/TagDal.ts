/*
 * Reads a tag's info and its items, follows and unfollows it, and searches for tags. A tag is
 * addressed by its id and the sport together. The items of different kinds come through one
 * method, and the search turns two possible shapes of answer into one list of suggestions.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id, SuccessAnswer, Timestamp, ViewFrameInfo } from '@/api/records/common';
import type {
  EmojiUsageRecord,
  GameRecord,
  PlayerBoxScoreRecord,
  PlayRecord,
  TeamBoxScoreRecord,
} from '@/api/records/content';
import type { TagRecord, TagSuggestion } from '@/api/records/stats';
import { pick } from '@/api/tools/pick';
import type { PlayFeedViewFrames, PlayFeedViews, SportTypes } from '@/constants/SharedConstants';

interface TagKey {
  sport: SportTypes;
  tagId: Id;
}

export class TagDal extends DalBase {
  GetDisplayInfo = async ({ sport, tagId, before }: TagKey & { before?: Timestamp | null }) => {
    const body = await this.Get<{ tag: TagRecord; count?: number }>(
      path`/tags/${tagId}/sport/${sport}/info`,
      {
        params: { before },
      },
    );
    return pick(body, 'tag', 'count');
  };

  GetItemsForTag = async (
    args: TagKey & {
      view: PlayFeedViews;
      viewFrame?: PlayFeedViewFrames;
      viewFrameInfo?: ViewFrameInfo | null;
      before?: Timestamp | null;
      beforeValue?: number | null;
      beforeId?: Id | null;
      limit?: number;
    },
  ) => {
    // The default of ten replaces undefined only, so a limit of 0 is sent as 0.
    const { tagId, sport, view, limit = 10 } = args;
    // Every list is optional, so a caller reads the one it expects for its `view` and allows for
    // its absence.
    const body = await this.Get<{
      plays?: PlayRecord[];
      playerBoxScores?: PlayerBoxScoreRecord[];
      teamBoxScores?: TeamBoxScoreRecord[];
      games?: GameRecord[];
      emojiUsages?: EmojiUsageRecord[];
    }>(path`/tags/${tagId}/sport/${sport}/items/${view}`, {
      params: {
        ...pick(args, 'before', 'view', 'viewFrame', 'viewFrameInfo', 'beforeValue', 'beforeId'),
        limit,
      },
    });
    return pick(body, 'plays', 'playerBoxScores', 'teamBoxScores', 'games', 'emojiUsages');
  };

  /**
   * `UnfollowTag` uses the same path, and only the verb differs; a change to one path has to be
   * made in both.
   */
  FollowTag = async ({ sport, tagId }: TagKey) =>
    this.Put<SuccessAnswer>(path`/tags/${tagId}/sport/${sport}/follow`);

  UnfollowTag = async ({ sport, tagId }: TagKey) =>
    this.Delete<SuccessAnswer>(path`/tags/${tagId}/sport/${sport}/follow`);

  /** Suggestions with the `key` that the search selector tells them apart by; a heading has no id. */
  SearchTags = async (args: {
    sport: SportTypes;
    query?: string;
    playId?: Id | null;
    type?: string;
  }): Promise<TagSuggestion[]> => {
    const { sport, query, playId, type = 'crowdtags' } = args;
    const { categorizedTags, tags } = await this.Get<{
      categorizedTags?: TagSuggestion[];
      tags: TagRecord[];
    }>(path`/tagsearch/${sport}`, { params: { query, playId, type } });
    // `categorizedTags` wins whenever it is there, even when empty, since an empty array is
    // truthy. The key is set after the spread and so replaces any that the tag brought. A heading
    // labelled `Teams` without an id gets the key `Teams`, while a tag with id `7` gets `7`.
    return categorizedTags
      ? categorizedTags.map((tag) => ({ ...tag, key: tag.id || tag.label }))
      : tags.map((tag) => ({ ...tag, key: tag.id }));
  };
}
