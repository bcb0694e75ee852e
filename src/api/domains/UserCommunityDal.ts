/*
 * Covers how users find, follow, block, mute, report and ban one another, and reads their feeds
 * and karma. Both searches turn plain users into mention entries through withMention, so their
 * results can be used wherever a MentionedUser is expected. The other methods send one request
 * each and return the body or chosen fields of it. Nothing is cached, so lists such as blocked or
 * muted users have to be fetched again after a change.
 */
import { path } from '@/api/path';
import type { KarmaEventRecord, KarmaStats, LeaderboardUserRecord } from '@/api/records/achievements';
import type { Id, MenuOptionRecord, RefusableAnswer, SuccessAnswer } from '@/api/records/common';
import type { PlayerRecord, TagRecord, TeamRecord } from '@/api/records/stats';
import type { FavoriteRecord, MentionedUser, UserFeedItem, UserRecord } from '@/api/records/users';
import { type ActivityEntities, MentionTypes, type SportTypes } from '@/constants/SharedConstants';
import { pick } from './pick';
import { UserProfileDal } from './UserProfileDal';

/**
 * Applied to the answer, not sent with the request: if the server returns 25 users, the last 5 are
 * dropped.
 */
const MaxMentionSuggestions = 20;

/**
 * The spread comes first so that `key` and `mentionType` replace any the user already has. The key
 * is built from the user name and not the id: fan3 gets `User_fan3`, and a renamed user gets a new
 * key.
 */
const withMention = <User extends UserRecord>(user: User): User & MentionedUser => ({
  ...user,
  key: `${MentionTypes.User}_${user.userName}`,
  mentionType: MentionTypes.User,
});

/** `Api.User`: finding, following and keeping away from others, and what a user has been doing. */
export abstract class UserCommunityDal extends UserProfileDal {
  Search = async ({ query, type }: { query: string; type?: string }) => {
    const { users } = await this.Get<{ users: UserRecord[] }>(path`/users/search`, {
      params: { query, type },
    });
    // map also passes the index and the array, which withMention ignores. Giving it a second
    // parameter would make it receive the index here.
    return users.map(withMention);
  };

  SearchMentions = async ({ query }: { query: string }) => {
    const { users } = await this.Get<{ users: UserRecord[] }>(path`/users/searchmentions`, {
      params: { query },
    });
    // Cutting before mapping avoids building entries that would be thrown away, and a shorter list
    // passes through whole. `name` is overwritten with the user name on a copy, whereas Search
    // leaves it as it came.
    return users.slice(0, MaxMentionSuggestions).map((user) => withMention({ ...user, name: user.userName }));
  };

  GetUserFollowing = async (args: {
    userId: Id;
    sport?: SportTypes | null;
    skinId?: Id | null;
    limit?: number;
  }) => {
    const { userId, sport, skinId, limit } = args;
    const body = await this.Get<{ following: FavoriteRecord[] }>(path`/user/${userId}/following`, {
      params: { sport, limit, skinId },
    });
    return pick(body, 'following');
  };

  /**
   * Sends whole favorite records, each with its priority. Use the same sport and skinId as in
   * GetUserFollowing, so that the order is stored for the list that was shown.
   */
  UpdateFollowingPriority = async (args: {
    userId: Id;
    sport?: SportTypes | null;
    skinId?: Id | null;
    followingPriority: (FavoriteRecord & { priority: number })[];
  }) => {
    const { userId, sport, skinId, followingPriority } = args;
    const body = await this.Put<SuccessAnswer>(path`/user/${userId}/following`, {
      data: { sport, skinId, followingPriority },
    });
    return pick(body, 'success');
  };

  GetExampleFollowEntities = async ({ sport }: { sport: SportTypes }) => {
    const body = await this.Get<{
      players: PlayerRecord[];
      teams: TeamRecord[];
      tags: TagRecord[];
      canSearchTeams: boolean;
    }>(path`/user/follow/examples`, { params: { sport } });
    return pick(body, 'players', 'teams', 'tags', 'canSearchTeams');
  };

  /**
   * Returns the bare array, while the two karma feeds return an object with `items` in it.
   */
  GetFeed = async ({ userId, before }: { userId: Id; before?: Id | null }) => {
    const { items } = await this.Get<{ items: UserFeedItem[] }>(path`/user/${userId}/feed`, {
      params: { before },
    });
    return items;
  };

  GetKarmaFeed = async ({ userId, before }: { userId: Id; before?: Id | null }) => {
    const body = await this.Get<{ items: KarmaEventRecord[]; stats: KarmaStats }>(
      path`/user/${userId}/karmafeed`,
      { params: { before } },
    );
    return pick(body, 'items', 'stats');
  };

  /**
   * Has the same paging and entry type as GetKarmaFeed, but its answer has no `stats`.
   */
  GetCommentKarmaFeed = async ({ userId, before }: { userId: Id; before?: Id | null }) => {
    const body = await this.Get<{ items: KarmaEventRecord[] }>(path`/user/${userId}/commentkarmafeed`, {
      params: { before },
    });
    return pick(body, 'items');
  };

  /**
   * `before` is a number here, not an Id as in the feeds above. userRank may be null, so it needs
   * a check before it is shown.
   */
  GetKarmaRanks = async (args: { type: string; before?: number | null; day?: string | null }) => {
    const { type, before, day } = args;
    const body = await this.Get<{
      users: LeaderboardUserRecord[];
      userRank: number | null;
      userAmount: number;
      description: string | null;
    }>(path`/userkarmaranks/${type}`, { params: { before, day } });
    return pick(body, 'users', 'userRank', 'userAmount', 'description');
  };

  /**
   * The place to continue from has two parts, a rank and an id, which should come from the same
   * user.
   */
  GetSupporters = async (args: { type: string; beforeRank?: number | null; beforeId?: Id | null }) => {
    const { type, beforeRank, beforeId } = args;
    const body = await this.Get<{ users: UserRecord[]; overallRank: number | null; description: string }>(
      path`/usersupporters/${type}`,
      { params: { beforeRank, beforeId } },
    );
    return pick(body, 'users', 'overallRank', 'description');
  };

  GetBlockedUsers = async () => pick(await this.Get<{ users: UserRecord[] }>(path`/blockedusers`), 'users');

  /**
   * The body is typed unknown, as for unblocking, muting and unmuting, so a caller learns of
   * failure only through a rejected promise.
   */
  BlockUser = async ({ userId }: { userId: Id }) => this.Put<unknown>(path`/user/${userId}/block`);

  UnblockUser = async ({ userId }: { userId: Id }) => this.Put<unknown>(path`/user/${userId}/unblock`);

  GetMutedUsers = async () => pick(await this.Get<{ users: UserRecord[] }>(path`/mutedusers`), 'users');

  MuteUser = async ({ userId }: { userId: Id }) => this.Put<unknown>(path`/user/${userId}/mute`);

  UnmuteUser = async ({ userId }: { userId: Id }) => this.Put<unknown>(path`/user/${userId}/unmute`);

  /**
   * Only the user and the text are required. The group, comment and message ids add context, and a
   * comment is described by its own id plus the type and id of the entity it belongs to.
   */
  ReportUser = async (args: {
    userId: Id;
    text: string;
    groupId?: Id | null;
    commentId?: Id | null;
    commentEntityType?: ActivityEntities | null;
    commentEntityId?: Id | null;
    messageId?: Id | null;
  }) => {
    const { userId, text, groupId, commentId, commentEntityType, commentEntityId, messageId } = args;
    // The server's name for the text is `reason`, so the two must not be aligned on one side only.
    const body = await this.Post<SuccessAnswer>(path`/user/${userId}/report`, {
      data: { reason: text, commentId, groupId, commentEntityType, commentEntityId, messageId },
    });
    return pick(body, 'success');
  };

  GetBanStrikeInfo = async () =>
    this.Get<{ header: string; description: string; options: MenuOptionRecord[] }>(path`/userbanstrikeinfo`);

  /**
   * A refusal arrives as a normal answer, so callers must look at `success` even when the promise
   * resolves.
   */
  BanStrikeUser = async (args: {
    userId: Id;
    strikeType: string;
    commentId?: Id | null;
    commentEntityType?: ActivityEntities | null;
  }) => {
    const { userId, strikeType, commentId, commentEntityType } = args;
    return this.Put<RefusableAnswer>(path`/user/${userId}/banstrike`, {
      data: { strikeType, commentId, commentEntityType },
    });
  };

  BanUser = async ({ userId }: { userId: Id }) =>
    pick(await this.Put<RefusableAnswer>(path`/user/${userId}/ban`), 'success', 'message');

  /**
   * The request does not say which state is wanted, so the caller has to take the outcome from
   * isShadowBanned. Repeating the call after an unclear failure may undo the first one.
   */
  ToggleShadowBanUser = async ({ userId }: { userId: Id }) => {
    const body = await this.Put<{ isShadowBanned: boolean; success: boolean }>(
      path`/user/${userId}/shadowban`,
    );
    return pick(body, 'isShadowBanned', 'success');
  };
}
