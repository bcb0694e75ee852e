import {
  ActivityEntities,
  ActivityTypes,
  GameSocketEvents,
  GroupChatSocketEvents,
  SocketTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Activities } from '../activity/Activities';
import { mentionedNames } from '../richText';
import type { World } from '../World';
import { type Comment, Comments } from './Comments';
import { type Subject, subjectKey } from './Subject';

/** A new comment reaches those who read along, the count of its subject, and who is answered or mentioned. */
export function tellOfComment(world: World, subject: Subject, comment: Comment): void {
  world.live.send(SocketTypes.Comments, { topic: subjectKey(subject) }, GroupChatSocketEvents.CommentAdded, {
    comment,
  });
  recount(world, subject);
  notify(world, subject, comment);
}

/** Games and plays carry their number of comments. */
export function recount(world: World, subject: Subject): void {
  const { entityType } = subject;
  const entityId = Number(subject.entityId);
  const commentCount = world.of(Comments).count(subject);
  const game = entityType === ActivityEntities.Game ? world.schedule.match(entityId)?.game : undefined;
  const play = entityType === ActivityEntities.Play ? world.schedule.play(entityId) : undefined;
  if (game) Object.assign(game, { commentCount, activityCount: commentCount });
  if (play) play.commentCount = commentCount;
  const topic = game?.id ?? play?.gameId;
  if (!topic) return;
  world.live.send(SocketTypes.Game, { topic }, GameSocketEvents.InteractionCountsUpdated, {
    entities: [{ entityType, entityId, commentCount }],
  });
}

function notify(world: World, subject: Subject, comment: Comment): void {
  const { accounts } = world;
  const told = new Set([comment.userId]);
  const tell = (account: Account | undefined, type: ActivityTypes, verb: string) => {
    if (!account || told.has(account.user.id)) return;
    told.add(account.user.id);
    const activity = {
      type,
      entity: subject.entityType,
      contentId: Number(subject.entityId),
      sport: subject.sport,
      commentId: comment.id,
      groupId: comment.groupId,
      createdBy: comment.user,
      additionalInfo: { comment: { content: comment.content ?? undefined } },
    };
    world.of(Activities).notify(account, activity, `@${comment.user.userName} ${verb} you`);
  };

  if (comment.parentCommentId !== null) {
    const parent = world.of(Comments).get(subject, comment.parentCommentId);
    tell(accounts.get(parent.userId), ActivityTypes.Reply, 'replied to');
  }
  for (const name of mentionedNames(comment.content)) {
    tell(accounts.findByName(name), ActivityTypes.Mention, 'mentioned');
  }
}
