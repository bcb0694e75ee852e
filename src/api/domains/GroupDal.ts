/*
 * Reads and changes groups, their members, their feed and their explore and unseen views. Each
 * method sends one request, splitting its arguments between the path, the query in `params` and
 * the body in `data`, and returns chosen fields of the answer or a bare result. Creating,
 * updating, joining, leaving and deleting a group answer with a group list, which callers can take
 * in place of the one they hold. Nothing is kept here between calls.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id, OpaqueRecord, PriorityRecord, SuccessAnswer } from '@/api/records/common';
import type {
  GroupExploreSection,
  GroupFeedPage,
  GroupMemberRecord,
  GroupRecord,
  GroupUnseenInfo,
} from '@/api/records/groups';
import { pick } from '@/api/tools/pick';
import { succeeded } from '@/api/tools/succeeded';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { CommentModel } from '@/models/fans/CommentModel';

interface Group {
  groupId: Id;
}

interface Member extends Group {
  userId: Id;
}

interface GroupSettings {
  name: string;
  code?: string;
  isPublic: boolean;
  defaultPermissions?: number;
}

/** What changes a user's groups answers with all of them. */
interface UserGroups {
  groups: GroupRecord[];
}

/**
 * The methods are arrow function fields, so `this` stays bound to the instance and a method can be
 * handed on as a callback. A subclass cannot reach them through `super`, because they are not on
 * the prototype.
 */
export class GroupDal extends DalBase {
  GetGroupForUser = async ({ groupId }: Group) =>
    pick(await this.Get<{ group: GroupRecord }>(path`/groups/${groupId}`), 'group');

  GetGroupsForUser = async () => pick(await this.Get<UserGroups>(path`/groups`), 'groups');

  /** No user in the answer is no member. */
  GetGroupMember = async ({ groupId, userId }: Member) => {
    const body = await this.Get<{ user: GroupMemberRecord | null; group: GroupRecord }>(
      path`/groups/${groupId}/members/${userId}`,
    );
    return pick(body, 'user', 'group');
  };

  CreateGroup = async ({ name, code, isPublic, defaultPermissions }: GroupSettings) => {
    const body = await this.Post<UserGroups & Group>(path`/groups`, {
      data: { name, code, isPublic, defaultPermissions },
    });
    // `groupId` is returned beside the whole list; without it a caller would have to work out from
    // `groups` which entry the answer is about.
    return pick(body, 'groups', 'groupId');
  };

  Explore = async (args: {
    entityType?: ActivityEntities | null;
    entityId?: Id | null;
    type?: string | null;
    sport?: SportTypes | null;
    before?: Id | null;
  }) => {
    const { entityType, entityId, type, sport, before } = args;
    const body = await this.Get<{ items: GroupExploreSection[]; canHideGroups: boolean }>(
      path`/exploregroups`,
      { params: { sport, entityId, entityType, type, before } },
    );
    return pick(body, 'items', 'canHideGroups');
  };

  /** `moreParams` come from the section that is opened; they win over the others. */
  ExploreMoreGroups = async (args: {
    moreParams?: OpaqueRecord;
    sport?: SportTypes | null;
    before?: Id | null;
  }) => {
    const { moreParams, sport, before } = args;
    // Spread order decides here: with `sport: 'NBA'` as the argument and `{ sport: 'NFL' }` in
    // `moreParams`, 'NFL' is sent. Spreading an undefined `moreParams` adds nothing, so it can be
    // left out.
    const body = await this.Get<UserGroups & { canHideGroups: boolean }>(path`/exploremoregroups`, {
      params: { before, sport, ...moreParams },
    });
    return pick(body, 'groups', 'canHideGroups');
  };

  /**
   * Resolves to an object holding `success`, while `MuteGroup` and `UnmuteGroup` resolve to the
   * bare value. Testing this object itself would pass even when `success` is false.
   */
  HideGroupExplore = async ({ groupId }: Group) =>
    pick(await this.Put<SuccessAnswer>(path`/exploregroups/${groupId}/hide`), 'success');

  UpdateGroup = async (
    args: Group &
      Partial<GroupSettings> & {
        hasComments?: boolean;
        slowmode?: number;
        joinKarma?: number;
        karma?: number;
        replyKarma?: number;
      },
  ) => {
    // `groupId` goes into the path, the rest into the body. A further setting has to be added to
    // the type, to the destructuring and to `data` before it reaches the server.
    const { groupId, name, code, isPublic, hasComments, defaultPermissions } = args;
    const { slowmode, joinKarma, karma, replyKarma } = args;
    const body = await this.Put<UserGroups>(path`/groups/${groupId}`, {
      data: { name, code, isPublic, defaultPermissions, slowmode, joinKarma, karma, replyKarma, hasComments },
    });
    return pick(body, 'groups');
  };

  DeleteGroup = async ({ groupId }: Group) =>
    pick(await this.Delete<UserGroups>(path`/groups/${groupId}`), 'groups');

  JoinGroup = async ({ groupId, code }: Group & { code?: string }) =>
    pick(await this.Put<UserGroups>(path`/groups/${groupId}/join`, { data: { code } }), 'groups');

  /**
   * The `/membership` ending is what separates this from `DeleteGroup`, which sends the same HTTP
   * method to the group itself.
   */
  LeaveGroup = async ({ groupId }: Group) =>
    pick(await this.Delete<UserGroups>(path`/groups/${groupId}/membership`), 'groups');

  MuteGroup = async ({ groupId }: Group) =>
    (await this.Put<SuccessAnswer>(path`/groups/${groupId}/mute`)).success;

  UnmuteGroup = async ({ groupId }: Group) =>
    (await this.Put<SuccessAnswer>(path`/groups/${groupId}/unmute`)).success;

  UpdateGroupPriority = async ({ groupPriority }: { groupPriority: PriorityRecord[] }) =>
    succeeded(this.Put(path`/grouppriority`, { data: { groupPriority } }));

  UpdateGroupMember = async ({ groupId, userId, permissions }: Member & { permissions: number }) =>
    succeeded(this.Put(path`/groups/${groupId}/members/${userId}`, { data: { permissions } }));

  /**
   * Banning, unbanning and kicking share one endpoint and differ only in `type`. The two comment
   * fields may be left out.
   */
  ModerateGroupMember = async (
    args: Member & {
      type: 'ban' | 'unban' | 'kickandban';
      commentId?: Id | null;
      commentEntityType?: ActivityEntities | null;
    },
  ) => {
    const { groupId, userId, type, commentId, commentEntityType } = args;
    const body = await this.Put<SuccessAnswer>(path`/groups/${groupId}/members/${userId}/moderate`, {
      data: { type, commentId, commentEntityType },
    });
    return pick(body, 'success');
  };

  TransferGroupAdmin = async ({ groupId, userId }: Member) =>
    succeeded(this.Put(path`/groups/${groupId}/admin/${userId}`));

  SearchGroups = async ({ query }: { query: string }) => {
    const { groups } = await this.Get<UserGroups>(path`/groupsearch`, { params: { query } });
    // Each group is copied, with `key` written after the spread so that it wins over a `key` in
    // the record: a group with id 7 gets key 7.
    return groups.map((group) => ({ ...group, key: group.id }));
  };

  /** What the search input adds of its own is sent as well. */
  SearchGroupMembers = async ({
    groupId,
    ...search
  }: Group & { query: string; [param: string]: unknown }) => {
    // The rest pattern has already taken `groupId` out of `search`, so it appears in the path and
    // is not repeated in the query.
    const { users } = await this.Get<{ users: GroupMemberRecord[] }>(path`/groups/${groupId}/searchmembers`, {
      params: search,
    });
    return users;
  };

  /** All of them, whatever is searched for. */
  GetGroupBannedMembers = async ({ groupId }: Group & { query?: string }) =>
    (await this.Get<{ users: GroupMemberRecord[] }>(path`/groups/${groupId}/bannedmembers`)).users;

  GetGroupUnseenInfo = async (args: {
    entityType?: ActivityEntities | null;
    entityId?: Id | null;
    sport?: SportTypes | null;
  }) => {
    const { entityType, entityId, sport } = args;
    const body = await this.Get<UserGroups & { groupUnseenInfo: GroupUnseenInfo; groupKeys: string[] }>(
      path`/groupunseeninfo`,
      { params: { entityType, entityId, sport } },
    );
    return pick(body, 'groupUnseenInfo', 'groups', 'groupKeys');
  };

  /**
   * Uses the same path as `GetGroupUnseenInfo`; the PUT marks as seen what the GET there reads.
   */
  MarkAllGroupsSeen = async () => pick(await this.Put<SuccessAnswer>(path`/groupunseeninfo`), 'success');

  GetGroupCommentsRemaining = async (args: Group & { entityType: ActivityEntities; entityId: Id }) => {
    const { groupId, entityType, entityId } = args;
    const body = await this.Get<{ quota: number; commentsRemaining: number }>(
      path`/groups/${groupId}/comments/${entityType}/entity/${entityId}`,
    );
    return pick(body, 'quota', 'commentsRemaining');
  };

  /** The group's own comments come as models; content that was talked about stays as the server tells of it. */
  GetGroupFeed = async ({ groupId, before }: Group & { before?: Id | null }) => {
    const body = await this.Get<GroupFeedPage>(path`/groups/${groupId}/feedadvanced`, { params: { before } });
    // `map` keeps the server's order and count. Every comment model of the page is given the same
    // `upvotes`, which belong to the page and not to the single item.
    const items = body.groupFeedItems.map((item) =>
      item.feedItemType === 'comment' ? new CommentModel(item, body.upvotes) : item,
    );
    // `groupId` is passed back from the arguments, so a caller can tell which group a page belongs
    // to.
    return { groupId, items, ...pick(body, 'numberOfLinesFirst', 'numberOfLines', 'info') };
  };
}
