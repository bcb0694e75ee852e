/*
 * Serves the feed of a group and the marks for groups with something unseen. The feed mixes two
 * kinds of rows, single general comments and subjects the group has talked about, sorts them by
 * time and cuts a page by time, not by position. The same reader's eyes apply to both kinds. The
 * other two routes read the marks, overall or for one subject, and clear them.
 */
import { orderBy, sumBy } from 'es-toolkit';
import type { SuccessAnswer } from '../../src/api/records/common';
import type { GroupFeedPage, GroupRecord, GroupUnseenInfo } from '../../src/api/records/groups';
import { Comments } from '../comments/Comments';
import { Reader } from '../comments/Reader';
import { groupKeysOf, subjectOf } from '../comments/Subject';
import { Votes } from '../comments/Votes';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';
import { entityItemOf, generalTalkOf, talkOf } from './feedItems';
import { GroupChatter } from './GroupChatter';
import { Groups } from './Groups';
import { mayRead } from './rights';

const pageSize = 20;

/** What is said in groups, and what of it the person has not seen. */
export function feedRoutes(route: Route, world: World): void {
  const groups = world.of(Groups);
  const unseen = world.of(Unseen);

  route('GET /groups/:groupId/feedadvanced', ({ viewer, params, query }): GroupFeedPage => {
    const group = groups.asked(params.groupId);
    if (!mayRead(viewer, group.id)) throw new Refusal(403, 'You are not a member of this group.');
    // Stands before the first `talkOf`, so that comments it may add are already part of this page.
    world.of(GroupChatter).seedPast(group);

    const reader = new Reader(world, viewer);
    const general = talkOf(world, viewer, generalTalkOf(group.id), group.id);
    // Each row carries the time it is sorted by: a comment its creation, a subject its latest
    // comment. A new remark thus lifts an old play back to the top.
    const rows = [
      ...general.map((comment) => ({
        time: comment.createdAt,
        item: { ...reader.recordOf(comment), feedItemType: 'comment' as const },
      })),
      ...world.of(Comments).subjects.flatMap((subject) => {
        const item = entityItemOf(world, subject, talkOf(world, viewer, subject, group.id));
        return item ? [{ time: item.bumpedAt, item }] : [];
      }),
    ];
    // Keeps what is strictly older than the cursor. If rows 20, 21 and 22 share one time, the page
    // holds 22 rows and the next starts with something older, so none is lost or repeated. With
    // fewer than 20 rows `end` is empty text, which each time passes, and the rest goes out whole.
    const rest = orderBy(rows, ['time'], ['desc']).filter(({ time }) => !query.before || time < query.before);
    // Those as old as the last one come along: the next page begins behind that time.
    const end = rest[pageSize - 1]?.time ?? '';
    // Adds up the passes of all members, so someone with two counts twice.
    const passCount = sumBy(groups.membersOf(group), ({ user }) => user.passes?.length ?? 0);
    return {
      groupFeedItems: rest.filter(({ time }) => time >= end).map(({ item }) => item),
      upvotes: viewer ? world.of(Votes).upvotesOf(viewer, general) : [],
      info: { passCount },
      numberOfLinesFirst: 4,
      numberOfLines: 2,
    };
  });

  route(
    'GET /groupunseeninfo',
    ({
      viewer,
      query,
    }): { groups: GroupRecord[]; groupUnseenInfo: GroupUnseenInfo; groupKeys?: string[] } => {
      const own = viewer?.user.groups ?? [];
      // Without a subject the answer holds the person's stored marks, and for a guest none. With
      // one, the marks are worked out for that subject.
      if (!query.entityId)
        return { groups: own, groupUnseenInfo: viewer ? unseen.of(viewer).groupUnseenInfo : {} };
      const subject = subjectOf(query);
      const groupUnseenInfo = new Reader(world, viewer).unseenGroups(subject);
      return { groups: own, groupUnseenInfo, groupKeys: groupKeysOf(world, subject) };
    },
  );

  // Clears the marks of all groups at once; no single group can be named.
  route('PUT /groupunseeninfo', ({ account }): SuccessAnswer => unseen.set(account, { groupUnseenInfo: {} }));
}
