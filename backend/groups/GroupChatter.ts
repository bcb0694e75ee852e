/*
 * Makes the groups talk. seedPast fills a group once with older comments and replies, spread over
 * the time before now, while tick adds new ones to a single busy group. A live comment takes two
 * ticks: the first picks a fan and shows them typing, the next one posts. The chosen typist is the
 * state carried between them.
 */
import { GroupMemberStatuses, SocketTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { type Comment, Comments } from '../comments/Comments';
import { Fans } from '../comments/Fans';
import { Remarks } from '../comments/Remarks';
import { spreadOverTime } from '../comments/seedTalk';
import { tellOfComment } from '../comments/tellOfComment';
import { Random } from '../Random';
import { seeded } from '../seeded';
import type { World } from '../World';
import { generalTalkOf } from './feedItems';
import type { Group } from './Group';
import { Groups } from './Groups';
import { tellOfTypist } from './groupsLive';
import { membershipOf } from './rights';
import { announcements, smallTalk } from './seedSmallTalk';

const busyGroupId = seeded.groups.moderated;
const dayMs = 86_400_000;

/** The fans' general comments: a past for each group that they are in, and in one of them a new one now and then. */
export class GroupChatter {
  private readonly world: World;
  private readonly random: Random;
  /**
   * Ids of the groups already dealt with, so that a repeated call adds no second past.
   */
  private readonly withPast = new Set<number>();
  private typist?: Account;

  constructor(world: World) {
    this.world = world;
    this.random = new Random(world.seed);
  }

  seedPast(group: Group): void {
    if (this.withPast.has(group.id)) return;
    // Marked before the speakers are known, so a group that has none is not tried again either.
    this.withPast.add(group.id);
    // In a managed group, only the administrator speaks, if the account exists; otherwise the
    // active fans do.
    const staff = group.isManaged && this.world.accounts.get(group.adminUserId ?? '');
    const speakers = staff ? [staff] : this.fansIn(group);
    if (speakers.length === 0) return;

    // Its own generator, seeded by the group, keeps these draws apart from those of tick.
    const random = new Random(group.id);
    const comments = this.world.of(Comments);
    // The author of the parent is left out, so nobody replies to themselves. Without a parent, no
    // one is excluded.
    const say = (text: string, parent?: Comment) =>
      comments.add(
        generalTalkOf(group.id),
        random.pick(speakers.filter(({ user }) => user.id !== parent?.userId)),
        { text, groupId: group.id, parentCommentId: parent?.id },
      );
    const remarks = this.world.of(Remarks);
    const count = group.id === busyGroupId ? 70 : random.between(6, 24);
    const said = (staff ? announcements : remarks.pick(smallTalk, count)).flatMap((text) => {
      const comment = Object.assign(say(text), { karma: Math.floor(random.next() ** 3 * 40) });
      // A lone speaker gets no replies, because say would have nobody left to pick from. The cube
      // in the karma above keeps most values low: a draw of 0.5 gives 5, not 20.
      const replyCount = speakers.length > 1 && random.chance(0.25) ? random.between(1, 3) : 0;
      return [comment, ...remarks.replies(replyCount).map((reply) => say(reply, comment))];
    });
    // The busy group's past begins 4 hours ago, that of the others two days ago.
    spreadOverTime(said, Date.now() - (group.id === busyGroupId ? dayMs / 6 : 2 * dayMs));
  }

  /** Only while somebody has the groups open. Who began to type at the last tick sends now. */
  tick(): void {
    const { world, random, typist } = this;
    // Cleared before the checks below, so a typist whose turn is missed does not post at some
    // later tick.
    this.typist = undefined;
    const group = world.of(Groups).known(busyGroupId);
    if (!group.hasComments || !world.live.isHeard(SocketTypes.Groups, {})) return;
    const fans = this.fansIn(group);
    // The fan may have left the group or been banned since the last tick, in which case the
    // comment is dropped.
    if (typist && fans.includes(typist)) {
      const subject = generalTalkOf(group.id);
      const [text] = world.of(Remarks).pick(smallTalk, 1);
      const wish = { text, groupId: group.id };
      tellOfComment(world, subject, world.of(Comments).add(subject, typist, wish));
    } else if (fans.length > 0 && random.chance(0.12)) {
      this.typist = random.pick(fans);
      tellOfTypist(world, this.typist, group.id);
    }
  }

  private fansIn({ id }: Group): Account[] {
    return this.world
      .of(Fans)
      .all.filter((fan) => membershipOf(fan, id)?.status === GroupMemberStatuses.Active);
  }
}
