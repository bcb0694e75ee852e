/*
 * Makes comments and a signed-in user for tests. Records serve as socket data and models as API
 * answers, both from the same defaults, with given fields replacing whole top-level ones.
 */
import type { CommentRecord } from '@/api/records/comments';
import type { GroupRecord } from '@/api/records/groups';
import type { UserRecord } from '@/api/records/users';
import { InlineTypes, KivoGroupId, NodeTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { CommentModel } from '@/models/fans/CommentModel';

/** By theo, in Kivo's own group. It reads "text 7". */
export const recordOf = (id: number, fields?: Partial<CommentRecord>): CommentRecord => ({
  id,
  userId: 'theo',
  user: { id: 'theo', userName: 'theo' } as UserRecord,
  content: {
    nodes: [{ type: NodeTypes.Paragraph, children: [{ type: InlineTypes.Text, text: `text ${id}` }] }],
  },
  createdAt: `2025-03-01T20:00:00.${String(id).padStart(3, '0')}Z`,
  depth: 0,
  groupId: KivoGroupId,
  ...fields,
});

/**
 * Ids also set the time: 7 is created at .007 of the same second, so up to 999 a higher id is a
 * later comment.
 */
export const commentOf = (id: number, fields?: Partial<CommentRecord>) =>
  new CommentModel(recordOf(id, fields));

/**
 * The default author is theo, so a comment counts as mara's own only when its userId says so.
 */
export function signInAsMara(groups: GroupRecord[]) {
  AuthStore.Login({
    info: { id: 'mara', userName: 'mara', groups } as UserRecord,
    authInfo: { userId: 'mara', token: 't', deviceId: 'd' },
  });
}
