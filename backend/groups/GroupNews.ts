/*
 * Spreads the news of a comment or a deletion through a group. Those listening to its feed get a
 * socket event, while other members who may follow the author get an unseen mark and a hint on
 * their own topic. General comments are sent as they are; a comment on something else sends its
 * feed row instead, built separately for each reader. Times of the latest change are held in
 * memory, and groups without one fall back to the time this object was created.
 */
import { pickBy } from 'es-toolkit';
import type { GroupUnseenInfo } from '../../src/api/records/groups';
import type { SocketPushes } from '../../src/api/sockets/SocketProtocol';
import {
  ActivityEntities,
  GroupFeedSocketEvents,
  GroupsSocketEvents,
  KivoGroupId,
  SocketTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Comment } from '../comments/Comments';
import { Reader } from '../comments/Reader';
import type { Subject } from '../comments/Subject';
import type { Listener } from '../server/Pushes';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';
import { entityItemOf, generalTalkOf, talkOf } from './feedItems';
import { membershipOf } from './rights';

type Pushes = SocketPushes<'GroupFeed'>;

/** Tells a group of what is said in it: those who read its feed at once, the other members by a mark. */
export class GroupNews {
  private readonly world: World;
  private readonly updatedAt = new Map<number, string>();
  private readonly startedAt = new Date().toISOString();

  constructor(world: World) {
    this.world = world;
  }

  lastUpdatedAt(groupId: number): string {
    return this.updatedAt.get(groupId) ?? this.startedAt;
  }

  unseenBy(account: Account): GroupUnseenInfo {
    return this.world.of(Unseen).of(account).groupUnseenInfo;
  }

  /** Also drops the marks of groups that the person has left, which nothing could clear. */
  markSeen(account: Account, groupId?: number): void {
    // The keys of the stored marks are strings, hence the conversion. Without a groupId nothing
    // matches the first test, and only marks of groups left behind are removed.
    const stays = (_: boolean, id: string) => Number(id) !== groupId && Boolean(membershipOf(account, id));
    this.world
      .of(Unseen)
      .set(account, { groupUnseenInfo: pickBy(this.unseenBy(account), stays) as GroupUnseenInfo });
  }

  tellOfComment(subject: Subject, comment: Comment): void {
    const isGeneral = subject.entityType === ActivityEntities.Group;
    // A reply reaches only those reading the general talk. It neither moves the group's update
    // time nor marks it as unseen.
    if (comment.parentCommentId) {
      if (isGeneral) this.tellReaders(comment, GroupFeedSocketEvents.ReplyAdded, { comment });
      return;
    }
    this.updatedAt.set(comment.groupId, comment.createdAt);
    if (isGeneral) this.tellReaders(comment, GroupFeedSocketEvents.CommentAdded, { comment });
    else this.bump(subject, comment);
    // Somebody is always commenting on something in the product's own group: its mark would never go.
    if (isGeneral || comment.groupId !== KivoGroupId) this.markUnseen(comment);
  }

  tellOfDeletion(comment: Comment): void {
    this.updatedAt.set(comment.groupId, new Date().toISOString());
    this.tellReaders(comment, GroupFeedSocketEvents.CommentDeleted, { commentId: comment.id });
  }

  /** Those who may read in the group by now, and have not blocked the author. */
  tellReaders<Event extends keyof Pushes & string>(
    from: Pick<Comment, 'groupId' | 'userId'>,
    event: Event,
    data: Pushes[Event],
  ): void {
    // Checked for each listener when the event is sent, since what one may see depends on their
    // own account.
    const only = ({ account }: Listener) => this.follows(account, from);
    this.world.live.send(SocketTypes.GroupFeed, { topic: from.groupId, only }, event, data);
  }

  private follows(account: Account | null, from: Pick<Comment, 'groupId' | 'userId'>): boolean {
    return new Reader(this.world, account).follows(generalTalkOf(from.groupId), from, {});
  }

  /**
   * As a set, an account with several open connections counts once. Listeners without an account
   * share the single entry null.
   */
  private readersOf(groupId: number): Set<Account | null> {
    return new Set(
      this.world.live.listeners(SocketTypes.GroupFeed, { topic: groupId }).map(({ account }) => account),
    );
  }

  /** Each reader gets the row without the people whom they have blocked. */
  private bump(subject: Subject, comment: Comment): void {
    const { world } = this;
    for (const reader of this.readersOf(comment.groupId)) {
      // The row is built from this reader's view of the talk and can come out empty, in which case
      // nothing is sent.
      const item = entityItemOf(world, subject, talkOf(world, reader, subject, comment.groupId));
      if (!item || !this.follows(reader, comment)) continue;
      // Limits the event to this reader's connections, as the row was made for them alone.
      const audience = { topic: comment.groupId, only: ({ account }: Listener) => account === reader };
      world.live.send(SocketTypes.GroupFeed, audience, GroupFeedSocketEvents.ItemAdded, { item });
    }
  }

  private markUnseen(comment: Comment): void {
    const { groupId, userId } = comment;
    // Taken once, before the loop over all accounts.
    const readers = this.readersOf(groupId);
    for (const account of this.world.accounts.all) {
      // Neither the author nor anyone with the feed open needs a mark. Muted members and those who
      // do not follow the author are passed over next.
      const isAway = account.user.id !== userId && !readers.has(account);
      if (!isAway || membershipOf(account, groupId)?.isMuted || !this.follows(account, comment)) continue;
      // The marks of other groups are copied along, because the new object takes the place of the
      // old one.
      this.world.of(Unseen).set(account, { groupUnseenInfo: { ...this.unseenBy(account), [groupId]: true } });
      const audience = { topic: account.user.id };
      this.world.live.send(SocketTypes.Groups, audience, GroupsSocketEvents.GroupUpdated, {
        groupId,
        userId,
      });
    }
  }
}
