/*
 * Builds a post's menu, waits for the choice and carries it out. Copying needs only the link;
 * deleting goes through the server first, and the caller hears of it only if `send` reports
 * success.
 */
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ClipboardService } from '@/core/ClipboardService';
import { send } from '@/core/screens/send';
import { isSameId } from '@/core/tools/isSameId';
import type { PostModel } from '@/models/fans/PostModel';
import { RoutingTypes } from '@/navigation/links/RoutingTypes';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { MenuOption } from '@/ui/menus/MenuOption';

/** A post's menu. Without `onDeleted`, which takes it out of its list, it cannot be deleted. */
export async function openPostOptions(post: PostModel, onDeleted?: (postId: Id) => unknown) {
  const { id: postId, sport, gameId } = post;
  const options: MenuOption<'copy' | 'delete'>[] = [{ value: 'copy', label: 'Copy link', icon: 'share' }];
  // Two conditions must hold: the caller can take the post out of its list, and the user is its
  // author or has the `canDeletePosts` flag.
  if (onDeleted && (isSameId(AuthStore.UserId, post.userId) || AuthStore.Flags?.canDeletePosts))
    options.push({ value: 'delete', label: 'Delete', icon: 'trash' });

  const choice = await ModalStore.Modals.Menu({ options });
  if (!choice.confirmed) return;
  // A confirmed choice is one of two values, so whatever is not "copy" is the deletion.
  if (choice.value === 'copy')
    ClipboardService.Copy({
      text: Navigation.GetUrl({ type: RoutingTypes.Post, params: { postId, sport } }),
    });
  else if (await send(Api.Post.DeletePost({ gameId, sport, postId }))) onDeleted?.(postId);
}
