import { CommentSocketEvents, GroupChatSocketEvents, SocketTypes } from '../../src/constants/SharedConstants';
import type { LiveType } from '../server/LiveType';
import { subjectKey, subjectOf } from './Subject';

/** The comments under one thing, as they come in. */
export const commentsLive: LiveType<'Comments'> = {
  topic: (_world, { query }) => subjectKey(subjectOf(query)),

  receive: {
    [CommentSocketEvents.UserTyping]: ({ live }, { account, query }, { groupId }) => {
      if (!account) return;
      live.send(
        SocketTypes.Comments,
        { topic: subjectKey(subjectOf(query)) },
        GroupChatSocketEvents.TypingInfo,
        { map: { [account.user.id]: true }, amount: 1, groupId: groupId ?? undefined },
      );
    },
  },
};
