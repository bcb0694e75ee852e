import { observer } from 'mobx-react';
import type { ScreenshotInfo } from '@/platform/sharing/screenshotInfo';
import { InteractionRow } from '@/shared/emojis/InteractionRow';
import type { InteractionRowProps, ToggledEmoji } from '@/shared/emojis/InteractionRowProps';
import { shownCommentCount } from '@/shared/emojis/shownCommentCount';
import type { BoxScoreModel } from './BoxScoreService';

type Passed = 'zibAmount' | 'onZib' | 'showBranding' | 'isPadded' | 'isDynamic' | 'style';

/** What the owner of a player's or a team's row decides. */
export interface PerformanceRowOptions extends Pick<InteractionRowProps, Passed> {
  /** For the comment button. */
  onNavigate?: (params: { isCommentEntry: true }) => unknown;
  /** The user's own reaction now stands: the owner lets it pop. */
  onEmojiAdded?: (emojiId: string) => unknown;
  /** The picture for a share, such as a `ScreenshotTaker`'s `Take`. */
  onRetrieveScreenshot?: () => Promise<ScreenshotInfo | null | undefined>;
  showComments?: boolean;
  showShare?: boolean;
  showVault?: boolean;
}

type BoxScoreOptions = 'sport' | 'activeEmojiId' | 'cardCount' | 'onCards' | 'showBrandingInScreenshots';

interface PerformanceInteractionRowProps
  extends PerformanceRowOptions,
    Pick<InteractionRowProps, BoxScoreOptions> {
  boxScore: BoxScoreModel;
  toggleEmoji: (emojiId: string) => Promise<boolean | undefined>;
  share: (screenshotInfo?: ScreenshotInfo | null) => unknown;
  vault: () => unknown;
}

/** The reactions and buttons under a box score, whoever's it is. */
export const PerformanceInteractionRow = observer(function PerformanceInteractionRow(
  props: PerformanceInteractionRowProps,
) {
  const { boxScore, toggleEmoji, share, vault, onNavigate, onEmojiAdded, onRetrieveScreenshot, ...rest } =
    props;
  const { showComments = true, showShare = true, showVault, onZib, ...passed } = rest;

  const handleToggle = async ({ emojiId }: ToggledEmoji) => {
    if (await toggleEmoji(emojiId)) onEmojiAdded?.(emojiId);
  };

  return (
    <InteractionRow
      {...passed}
      content={boxScore}
      onToggleEmoji={handleToggle}
      commentCount={shownCommentCount(boxScore)}
      onAddComment={showComments ? () => onNavigate?.({ isCommentEntry: true }) : undefined}
      onShare={showShare ? async () => share(await onRetrieveScreenshot?.()) : undefined}
      onVault={showVault ? vault : undefined}
      onZib={passed.zibAmount ? onZib : undefined}
    />
  );
});
