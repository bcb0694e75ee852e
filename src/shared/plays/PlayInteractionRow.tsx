/*
 * Adapts the general `InteractionRow` to a play. It takes the user's reaction from `PlayStore` and
 * the comment count from the play, and builds the handlers for reacting, commenting, sharing,
 * watching, vaulting and cards. A button that is not wanted, or has nothing to open, gets
 * `undefined` as its handler. Other props pass through untouched.
 */
import { observer } from 'mobx-react';
import { ActivityEntities } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenshotInfo } from '@/platform/sharing/screenshotInfo';
import { InteractionRow } from '@/shared/emojis/InteractionRow';
import type { InteractionRowProps, ToggledEmoji } from '@/shared/emojis/InteractionRowProps';
import { shownCommentCount } from '@/shared/emojis/shownCommentCount';
import { ClientContentService } from '@/shared/sharing/ClientContentService';
import { ShareService } from '@/shared/sharing/ShareService';

/**
 * Names that a caller cannot pass, since this row decides on them; the pattern at the end covers
 * every `on…` handler of `InteractionRowProps`.
 */
type Bound = 'content' | 'activeEmojiId' | 'commentCount' | 'zibAmount' | `on${string}`;

interface PlayInteractionRowProps extends Omit<InteractionRowProps, Bound> {
  play: PlayModel;
  /** For the comment button. */
  onNavigate?: (params: { isCommentEntry: true }) => unknown;
  /** The user's own reaction now stands: the owner lets it pop. */
  onEmojiAdded?: (emojiId: string) => unknown;
  /** The picture for a share, such as a `ScreenshotTaker`'s `Take`. */
  onRetrieveScreenshot?: () => Promise<ScreenshotInfo | null | undefined>;
  /**
   * Sharing and comments are on unless switched off; watching and the vault have to be asked for.
   */
  showShare?: boolean;
  showComments?: boolean;
  /** If the play has a video, and the user wants such links. */
  showWatch?: boolean;
  showVault?: boolean;
}

/** The reactions and buttons under a play. */
export const PlayInteractionRow = observer(function PlayInteractionRow(props: PlayInteractionRowProps) {
  const { play, onNavigate, onEmojiAdded, onRetrieveScreenshot, ...rest } = props;
  // The flags are taken out here so that `passed` holds only what `InteractionRow` itself knows.
  const { showShare = true, showComments = true, showWatch, showVault, ...passed } = rest;
  const { id: playId, sport, gameId, videoUrl } = play;

  // Waits for the service before it reports, so a toggle that fails pops nothing. An answer that
  // is not truthy is also kept quiet, unless `shouldForceAdd` is set.
  const toggleEmoji = async ({ emojiId, shouldForceAdd }: ToggledEmoji) => {
    const isAdded = await ClientContentService.ToggleEmoji({ emojiId, play });
    if (isAdded || shouldForceAdd) onEmojiAdded?.(emojiId);
  };
  // The picture is awaited first, so sharing starts only once it is there. Without
  // `onRetrieveScreenshot` the play is shared with no picture.
  const share = async () => ShareService.SharePlay({ play, screenshotInfo: await onRetrieveScreenshot?.() });
  // Used only if `cardCount` is set and not 0.
  const openCards = () =>
    Navigation.EntityCardList.Push({ entityType: ActivityEntities.Play, entityId: playId });
  const watch =
    showWatch && videoUrl && AuthStore.ShowAdvancedVideoLinks
      ? () => ModalStore.Modals.QuickBrowser({ url: videoUrl, source: { playId, sport, gameId } })
      : undefined;

  return (
    <InteractionRow
      {...passed}
      content={play}
      sport={sport}
      activeEmojiId={PlayStore.emojiUsages[playId]}
      onToggleEmoji={toggleEmoji}
      commentCount={shownCommentCount(play)}
      onAddComment={showComments ? () => onNavigate?.({ isCommentEntry: true }) : undefined}
      onShare={showShare ? share : undefined}
      onWatch={watch}
      onVault={showVault ? () => ClientContentService.Vault({ play }) : undefined}
      onCards={passed.cardCount ? openCards : undefined}
    />
  );
});
