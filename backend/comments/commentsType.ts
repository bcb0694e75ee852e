/*
 * Turns what happens to comments in the world into pushes to whoever is connected to the same
 * subject. New comments, karma and deletions come in through listen, and a person's typing through
 * receive. Both sides build their topic with topicOf, and a push reaches its readers only as long
 * as the two agree.
 */
import { CommentSocketEvents, GroupChatSocketEvents } from '../../src/constants/SharedConstants';
import type { LiveConnection } from '../server/LiveChannel';
import type { LiveType } from '../server/liveTypes';
import { Refusal } from '../server/Refusal';
import { type Subject, subjectKey } from './Comments';

/** The comments under one thing, as they come in. */
export const commentsType: LiveType = {
  check(_world, { query }) {
    if (!query.entityType || !query.entityId) throw new Refusal(400, 'Whose comments?');
  },

  topics: (connection) => [topicOf(subjectOf(connection))],

  initialData: () => ({}),

  listen({ events }, send) {
    events.on('commented', ({ subject, comment }) => {
      send(topicOf(subject), GroupChatSocketEvents.CommentAdded, { comment });
    });
    events.on('commentVoted', ({ subject, karma }) => {
      send(topicOf(subject), GroupChatSocketEvents.CommentKarmaUpdated, { karma });
    });
    events.on('commentDeleted', ({ subject, commentId }) => {
      send(topicOf(subject), GroupChatSocketEvents.CommentDeleted, { commentId });
    });
  },

  receive: {
    [CommentSocketEvents.UserTyping]: (connection, send, data) => {
      // A client may send no data at all; the empty object then leaves groupId undefined.
      const { groupId } = (data ?? {}) as { groupId?: number };
      const userId = connection.account?.user.id;
      if (!userId) return;
      // A connection speaks for one person, so the map has a single entry and the amount is 1.
      const typing = { map: { [userId]: true }, amount: 1, groupId };
      send(topicOf(subjectOf(connection)), GroupChatSocketEvents.TypingInfo, typing);
    },
  },
};

function subjectOf({ query }: LiveConnection): Subject {
  return { entityType: query.entityType ?? '', entityId: query.entityId ?? '', sport: query.sport };
}

function topicOf(subject: Subject): string {
  return `comments ${subjectKey(subject)}`;
}
