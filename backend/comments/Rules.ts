/*
 * Decides whether a comment may be written, and adds it if so. `write` finds thread and group,
 * runs the checks and calls `Comments.add` last; a failed check throws a `Refusal` before anything
 * is stored. `checkStanding` covers suspension, membership and bans, and `checkGroup` goes on with
 * the group record it returns. The times of the last top-level comments are kept here for slow
 * mode.
 */
import type { GroupRecord } from '../../src/api/records/groups';
import {
  ActivityEntities,
  GroupMemberStatuses,
  GroupPermissions,
  KivoGroupId,
  UserPrivacySettingTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { Connections } from '../connections/Connections';
import { membershipOf } from '../groups/rights';
import { Refusal } from '../server/Refusal';
import { Conduct } from '../users/Conduct';
import type { World } from '../World';
import { type Comment, Comments, type NewComment } from './Comments';
import { groupKeysOf, type Subject } from './Subject';

/** A client counts whole seconds on a clock of its own. */
const slowModeLeewayMs = 1500;

/** Who may write where, and how often. */
export class Rules {
  private readonly world: World;
  /** By group: when the person last wrote a top-level comment. */
  private readonly lastWritten = new PerAccount(() => new Map<number, number>());

  constructor(world: World) {
    this.world = world;
  }

  /** Adds the comment, or refuses it with the reason. A reply goes by the rules of its parent's group. */
  write(subject: Subject, account: Account, wish: NewComment): Comment {
    const comments = this.world.of(Comments);
    const answered = wish.parentCommentId ? comments.get(subject, wish.parentCommentId) : null;
    // `answered` may itself be a reply. `get` runs again for the leading comment because
    // `parentOf` also returns deleted ones, and a deleted thread takes no replies.
    const parent = answered && comments.get(subject, comments.parentOf(answered).id);
    // In a group's own chat the subject fixes the group, whatever the wish says. A parent's group
    // overrules both.
    const askedGroupId = subject.entityType === ActivityEntities.Group ? subject.entityId : wish.groupId;
    const groupId = parent?.groupId ?? Number(askedGroupId ?? KivoGroupId);

    this.checkGroup(subject, account, groupId, parent !== null);
    if (parent?.repliesClosed) throw new Refusal(400, 'Replies to this comment are closed');
    for (const comment of [answered, parent]) {
      const author = comment && this.world.accounts.get(comment.userId);
      const { ReplyAllowedVisibility } = UserPrivacySettingTypes;
      if (author && !this.world.of(Connections).allows(author, ReplyAllowedVisibility, account))
        throw new Refusal(403, 'You cannot reply to this member.');
    }

    const comment = comments.add(subject, account, { ...wish, groupId });
    // Set after `add`, which throws on empty text: a refused comment starts no wait, and neither
    // does a reply.
    if (!parent) this.lastWritten.of(account).set(groupId, Date.now());
    return comment;
  }

  /** Refuses who is banned there: that one changes no former words either. */
  checkStanding(account: Account, groupId: number): GroupRecord {
    if (this.world.of(Conduct).isSuspended(account))
      throw new Refusal(403, 'You are banned from commenting for now.');
    const group = membershipOf(account, groupId);
    if (!group) throw new Refusal(403, 'You are not a member of this group.');
    if (group.status === GroupMemberStatuses.Banned)
      throw new Refusal(403, `You are timed out in ${group.name}.`);
    return group;
  }

  private checkGroup(subject: Subject, account: Account, groupId: number, isReply: boolean): void {
    const group = this.checkStanding(account, groupId);
    const { name, keys, permissions = 0, slowmode = 0 } = group;
    // Permissions are bit flags. A record without them counts as 0, which allows nothing.
    if (!(permissions & (isReply ? GroupPermissions.Reply : GroupPermissions.Comment))) {
      throw new Refusal(403, `You cannot ${isReply ? 'reply' : 'comment'} in ${name}.`);
    }
    if (!isReply && subject.entityType === ActivityEntities.Group && !group.hasComments) {
      throw new Refusal(403, `General comments are off in ${name}.`);
    }
    const isChosenFreely = !isReply && subject.entityType !== ActivityEntities.Group;
    // One key outside the group's is enough: if the group has a, a subject with a and b is
    // refused. A group without `keys` takes any subject.
    if (keys && isChosenFreely && groupKeysOf(this.world, subject).some((key) => !keys.includes(key))) {
      throw new Refusal(400, `${name} is not about this sport.`);
    }

    const neededKarma = (isReply ? group.replyKarma : group.karma) ?? 0;
    if (account.user.karma < neededKarma && !group.isAdmin && !account.user.isVerified) {
      throw new Refusal(403, `You need ${neededKarma} karma for that in ${name}.`);
    }
    // With slow mode at 30 and a comment 10 seconds ago, 20000 ms are left: refused. After 29
    // seconds 1000 are left, which is within the leeway. Who has not written there yet counts from
    // 0, far in the past.
    const waitMs = (this.lastWritten.of(account).get(groupId) ?? 0) + slowmode * 1000 - Date.now();
    if (!isReply && waitMs > slowModeLeewayMs) {
      throw new Refusal(429, `Slow mode is on. Try again in ${Math.ceil(waitMs / 1000)} seconds.`);
    }
  }
}
