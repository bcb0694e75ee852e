/*
 * Gives each connection the topic of its subject and passes on who is typing there.
 */
import { CommentSocketEvents, KivoGroupId } from '../../src/constants/SharedConstants';
import { mayRead } from '../groups/rights';
import type { LiveType } from '../server/LiveType';
import { periodOf, subjectKey, subjectOf } from './Subject';
import { tellOfTyping } from './tellOfComment';

/** The comments under one thing, as they come in. */
export const commentsLive: LiveType<'Comments'> = {
  topic: (_world, { query }) => subjectKey(subjectOf(query)),

  receive: {
    [CommentSocketEvents.UserTyping]: (world, { account, query }, data) => {
      // The group comes with the event, so the right to read it is checked each time. Thread and
      // period are those that the connection was opened with.
      const groupId = Number(data.groupId ?? KivoGroupId);
      if (!account || !mayRead(account, groupId)) return;
      tellOfTyping(world, subjectOf(query), [account], {
        groupId,
        parentCommentId: Number(query.commentId) || null,
        period: periodOf(query.period),
      });
    },
  },
};
