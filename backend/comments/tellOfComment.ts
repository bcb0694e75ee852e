import { ActivityTypes, InlineTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../records';
import type { World } from '../World';
import type { CommentRecord, Subject } from './Comments';

/** Lets the people know who are answered or mentioned. */
export function tellOfComment(world: World, subject: Subject, comment: CommentRecord): void {
  const { accounts, comments } = world;
  const told = new Set([comment.userId]);
  const tell = (account: Account | undefined, type: ActivityTypes, verb: string) => {
    if (!account || told.has(account.user.id)) return;
    told.add(account.user.id);
    const activity = {
      type,
      entity: subject.entityType,
      contentId: Number(subject.entityId),
      sport: subject.sport ?? null,
      commentId: comment.id,
      groupId: comment.groupId,
      createdBy: comment.user,
      additionalInfo: { comment: { content: comment.content } },
    };
    world.notify(account, activity, `@${comment.user.userName} ${verb} you`);
  };

  if (comment.parentCommentId !== null) {
    const parent = comments.get(subject, comment.parentCommentId);
    tell(accounts.get(parent.userId), ActivityTypes.Reply, 'replied to');
  }
  for (const { type, name = '' } of comment.content?.nodes.flatMap(({ children }) => children) ?? []) {
    if (type === InlineTypes.Mention) tell(accounts.findByName(name), ActivityTypes.Mention, 'mentioned');
  }
}
