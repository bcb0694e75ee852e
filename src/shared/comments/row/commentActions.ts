/*
 * Carries out what is chosen in a comment's menu: each key of `commentActions` is the value of an
 * option, and its function gets the row's props. Closing, muting and deleting are shown on the
 * model first and then go through `save`, which also gets a way to read the comment again.
 * Pinning, reporting and kicking go through `send` and leave the model alone, with a toast once
 * the answer is good. Small helpers build the keys of the requests, so that related actions name
 * the comment, its author and its group alike.
 */
import { Api } from '@/api/Api';
import { KivoGroupId } from '@/constants/SharedConstants';
import { ClipboardService } from '@/core/ClipboardService';
import { save, send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { isSameId } from '@/core/tools/isSameId';
import { ActivityEntityToRoutingType } from '@/navigation/links/RoutingTypes';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ScreenshotInfo } from '@/platform/sharing/screenshotInfo';
import { subjectOf } from '@/shared/comments/CommentSubject';
import { operationsOf } from '@/shared/comments/commentOperations';
import { ClientUserService } from '@/shared/people/ClientUserService';
import { ShareService } from '@/shared/sharing/ShareService';
import type { CommentRowProps } from './CommentRowProps';

export interface CommentActionArgs extends CommentRowProps {
  /**
   * Used by sharing alone. Without it the comment is shared with no screenshot.
   */
  onRetrieveScreenshot?: () => Promise<ScreenshotInfo | null>;
}

const keyOf = (args: CommentActionArgs) => ({ ...subjectOf(args), commentId: args.comment.id });

/** A list may show the comments of several groups: what is done about one is done in its own. */
const groupIdOf = ({ comment }: CommentActionArgs) => comment.groupId ?? KivoGroupId;

const authorOf = ({ comment, entityType }: CommentActionArgs) => ({
  userId: comment.userId,
  commentId: comment.id,
  commentEntityType: entityType,
});

/** A thread begins with the comment for which it is opened, and with that one's own parent. */
const renewalOf = (args: CommentActionArgs) => async () => {
  const { comment } = args;
  // One reply is enough, since only the comment itself is wanted.
  const { parentComment, comments } = await operationsOf(args).GetReplies({
    commentId: comment.id,
    limit: 1,
  });
  // The comment may be the thread's parent or one of its entries, so both are searched, the parent
  // first. If it is in neither, `renew` gets null.
  comment.renew([parentComment, ...comments].find((each) => isSameId(each?.id, comment.id)) ?? null);
};

/** What the options of a comment's menu do. */
export const commentActions = {
  async share(args) {
    const { comment, entityType, entityId, sport } = args;
    const type = ActivityEntityToRoutingType[entityType];
    // A type of entity with no route ends the share here, before a screenshot is taken.
    if (!type) return;
    const screenshotInfo = await args.onRetrieveScreenshot?.();
    await ShareService.ShareComment({
      comment,
      type,
      entityId,
      sport,
      groupId: groupIdOf(args),
      screenshotInfo,
    });
  },

  copy: ({ comment: { content } }) => ClipboardService.CopyContent({ content, message: 'Comment copied' }),

  edit({ comment, onEdit }) {
    onEdit?.(comment);
    comment.onEdit();
  },

  async toggleClose(args) {
    // Worked out before the change is shown, because the toast needs the same value after the
    // request. The request itself carries only the key and asks for a toggle.
    const repliesClosed = !args.comment.repliesClosed;
    const shown = args.comment.showChange(() => ({ repliesClosed }));
    // A refusal by the server takes the shown change back. If only the answer was lost, the
    // comment is read again to learn whether the change took hold.
    if (await save(shown, () => Api.Comment.ToggleCloseReplies(keyOf(args)), renewalOf(args)))
      ToastStore.Success({ message: `Comment replies ${repliesClosed ? 'closed' : 'opened'}` });
  },

  async toggleMute(args) {
    const repliesMuted = !args.comment.repliesMuted;
    const shown = args.comment.showChange(() => ({ repliesMuted }));
    if (await save(shown, () => Api.Comment.ToggleMuteReplies(keyOf(args)), renewalOf(args)))
      ToastStore.Success({ message: `Reply notifications ${repliesMuted ? 'muted' : 'unmuted'}` });
  },

  async pin(args) {
    // The message is wrapped in an object, which is what the toast takes and which counts as an
    // answer even if the text is empty.
    const request = Api.Comment.TogglePinComment({ ...keyOf(args), groupId: groupIdOf(args) });
    const answer = await send(request.then((message) => ({ message })));
    if (answer) ToastStore.Success(answer);
  },

  moderate: (args) => ModalStore.Modals.GroupMemberManage({ ...authorOf(args), groupId: groupIdOf(args) }),

  async report(args) {
    const report = { ...authorOf(args), groupId: groupIdOf(args), commentEntityId: args.entityId };
    if (await send(Api.User.ReportUser(report))) ToastStore.Info({ message: 'Reported' });
  },

  async block({ comment, onBlock }) {
    // The list is told only after the block has gone through.
    if (await ClientUserService.BlockUser({ userId: comment.userId })) onBlock?.(comment);
  },

  async delete(args) {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Delete',
      text: 'Are you sure you want to delete this comment?',
    });
    const { Delete } = operationsOf(args);
    // Some entities have no `Delete`, and then nothing is shown or sent.
    if (!confirmed || !Delete) return;
    const shown = args.comment.showChange(() => ({ isDeleted: true, content: null }));
    if (await save(shown, () => Delete({ commentId: args.comment.id }), renewalOf(args)))
      ToastStore.Success({ message: 'Comment deleted' });
  },

  async kickandban(args) {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Kick member',
      text: 'Are you sure you want to kick this member? They will not be able to rejoin the group unless you unban them from the "Group kicked members" screen.',
    });
    if (!confirmed) return;
    const request = Api.Group.ModerateGroupMember({
      ...authorOf(args),
      groupId: groupIdOf(args),
      type: 'kickandban',
    });
    if (await send(request)) ToastStore.Success({ message: 'Member kicked' });
  },

  // Sent without a group, unlike a kick.
  strike: (args) => ClientUserService.BanStrikeUser(authorOf(args)),
} satisfies Record<string, (args: CommentActionArgs) => unknown>;

/**
 * Taken from the keys above, so the menu cannot offer a value that has no function.
 */
export type CommentAction = keyof typeof commentActions;
