/*
 * Draws the top of a play's page in up to three layers: avatar beside description, the interaction
 * buttons, and an emoji that flashes over them. It keeps no state of its own; the parent sets
 * `flashEmojiId` and is told through `onFlashEmojiComplete` when to clear it.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { FlashEmoji } from '@/shared/emojis/FlashEmoji';
import { PlayAvatar } from '@/shared/plays/PlayAvatar';
import { PlayInfoDisplay } from '@/shared/plays/PlayInfoDisplay';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { PlayInteractionButtons } from './PlayInteractionButtons';

interface PlayScreenHeaderProps {
  /** Without one, the empty frame. */
  play: PlayModel | null;
  /**
   * Also the key of the flashing emoji: a different id restarts the animation, while the same id
   * given again during a flash does not.
   */
  flashEmojiId?: string | null;
  /**
   * The parent has to set `flashEmojiId` back to null here, or the emoji stays mounted.
   */
  onFlashEmojiComplete?: () => void;
  /**
   * Leaves the buttons out, so they do not appear in a shared picture.
   */
  isScreenshotting?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Who did what, at the top of a play's page. */
export const PlayScreenHeader = observer(function PlayScreenHeader(props: PlayScreenHeaderProps) {
  const { play, flashEmojiId, onFlashEmojiComplete, isScreenshotting, style } = props;
  // The second player and the opposing team are handed to the avatar just for a stacked one;
  // otherwise both are null.
  const isStacked = play?.display.stackedAvatar;
  return (
    <View style={[ThemeStore.ItemBorderedStyle, styles.header, style]}>
      {play && (
        <View style={styles.row}>
          <PlayAvatar
            player={play.primaryPlayer}
            team={play.team}
            sport={play.sport}
            season={play.season}
            avatarSource={play.avatarSource}
            emojiId={play.display.emojiId}
            shouldAnimate={play.display.emojiShouldAnimate}
            avatarTopLeftDisplay={play.display.positionDisplay}
            avatarStackType={play.display.avatarStackType}
            isAvatarStacked={isStacked}
            secondaryPlayer={isStacked ? play.secondaryPlayer : null}
            opponentTeam={isStacked ? play.opponentTeam : null}
            canNavigate
            style={styles.avatar}
          />
          <View style={styles.info}>
            <PlayInfoDisplay
              play={play}
              hideContextDisplay={!play.isComplete}
              showTertiary
              canNavigate
              hideTimestamp
            />
          </View>
        </View>
      )}
      {play && !isScreenshotting && <PlayInteractionButtons play={play} />}
      {flashEmojiId ? (
        <FlashEmoji key={flashEmojiId} emojiId={flashEmojiId} onComplete={onFlashEmojiComplete} />
      ) : null}
    </View>
  );
});

/**
 * The minimum height keeps the frame open before there is a play to fill it. The z-index draws the
 * header, and the emoji in it, above the siblings that follow.
 */
const styles = StyleSheet.create({
  header: { minHeight: 72, zIndex: 1 },
  row: { ...StyleConstants.ItemPadding, flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  info: { flex: 1 },
  avatar: { marginTop: 8 },
});
