/*
 * Builds a comment's options menu and runs the choice. `getOptions` works out the user's rights
 * from who wrote the comment and from the user's record of its group, and drops the options that
 * do not apply. `openCommentMenu` waits for an answer and calls the function of that name in
 * `commentActions` with the arguments it was given.
 */
import { AuthStore } from '@/core/accounts/AuthStore';
import { isSameId } from '@/core/tools/isSameId';
import { MomentTools } from '@/core/tools/MomentTools';
import type { CommentModel } from '@/models/fans/CommentModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { operationsOf } from '@/shared/comments/commentOperations';
import { GroupTools } from '@/shared/groups/GroupTools';
import type { MenuRow } from '@/ui/menus/MenuOption';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { type CommentAction, type CommentActionArgs, commentActions } from './commentActions';

/**
 * The first item counts by its truthiness, so it may be a function or an id. `look` is spread over
 * the finished row last.
 */
type Offer = [isOffered: unknown, value: CommentAction, label: string, icon: MenuRow['icon'], look?: MenuRow];

/** The signed-in user's own record of the comment's group: none for somebody who is not a member. */
export const groupOf = ({ groupId }: CommentModel) => (groupId ? AuthStore.GroupsById[groupId] : undefined);

function getOptions(args: CommentActionArgs) {
  const { comment, onEdit, isParentCommenter } = args;
  const { repliesClosed, repliesMuted } = comment;
  const group = groupOf(comment);
  const isOwn = isSameId(comment.userId, AuthStore.UserId);
  // A value from the list wins even if it is false, as `??` passes over only null and undefined.
  // It decides on pinning and managing members, not on deleting or kicking.
  const moderates = args.canModerateGroup ?? GroupTools.CanModerateGroup({ group });
  // The author of a thread may pin the replies in it, but gains no right over a comment without a
  // parent.
  const canPin = moderates || (isParentCommenter && comment.parentCommentId);
  // Where the entity has no `Delete`, as under a search answer, even the author is not offered it.
  const canDelete = (isOwn || GroupTools.CanModerateComments({ group })) && operationsOf(args).Delete;
  const red: MenuRow = { labelColor: 'red', iconFill: ThemeStore.Colors.Red };

  // The order here is the order in the menu.
  const offers: Offer[] = [
    [true, 'share', 'Share', 'share'],
    [true, 'copy', 'Copy text', 'copy'],
    [isOwn && comment.canEdit && onEdit, 'edit', 'Edit', 'pencil'],
    [isOwn, 'toggleClose', repliesClosed ? 'Open replies' : 'Close replies', 'reply'],
    [
      isOwn,
      'toggleMute',
      repliesMuted ? 'Unmute replies' : 'Mute replies',
      repliesMuted ? 'unmuted' : 'mute',
    ],
    [canPin, 'pin', comment.pinPriority ? 'Unpin' : 'Pin', 'thumbtack'],
    [moderates && !isOwn, 'moderate', 'Manage member', 'user'],
    [!isOwn, 'report', 'Report', 'flag'],
    [!isOwn, 'block', 'Block', 'hand'],
    [canDelete, 'delete', 'Delete', 'trash', red],
    [GroupTools.CanModerateCommunity({ group }) && !isOwn, 'kickandban', 'Kick from group', 'logout', red],
    [AuthStore.Flags?.canBan, 'strike', 'Give ban strike', 'police', red],
  ];
  return offers
    .filter(([isOffered]) => isOffered)
    .map(([, value, label, icon, look]) => ({ value, label, icon, ...look }));
}

/** Offers what the user may do with the comment, and does what is chosen. */
export async function openCommentMenu(args: CommentActionArgs) {
  const { createdAt, attributionInfo } = args.comment;
  const choice = await ModalStore.Modals.Menu({
    header: MomentTools.GetReadableTimestamp(createdAt),
    description: attributionInfo?.gameContextDisplay,
    options: getOptions(args),
  });
  // Awaited, so that a caller can wait for the action to finish as well as for the choice.
  if (choice.confirmed) await commentActions[choice.value](args);
}
