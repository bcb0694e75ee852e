/*
 * Draws one play as a pressable card, with the avatar on the left and a column of texts, picture,
 * extras, interaction row and top comment beside it. `Play` drops a missing play, so `Card` can
 * rely on having one. One screenshot taker links the parts: the row asks it for a picture,
 * `CapturedView` marks what is captured, and meanwhile animation stops and branding is turned on.
 * An emoji added in the row goes to `popEmoji`, and the resulting element is drawn over the
 * contents. A press on the card opens the play; the row opens it at comment entry.
 */
import { observer } from 'mobx-react';
import { useCallback } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import { InteractionBufferSize } from '@/constants/LayoutSizes';
import { BaseballPlayTypes, SportTypes } from '@/constants/SharedConstants';
import { SportTransform } from '@/constants/sports/SportGameTables';
import type { PlayModel } from '@/models/sports/PlayModel';
import { useFlashEmoji } from '@/shared/emojis/useFlashEmoji';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Flash } from '@/ui/feedback/Flash';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ContentDisplayExtra } from './ContentDisplayExtra';
import { Fire } from './Fire';
import { PlayAvatar } from './PlayAvatar';
import { PlayExpandedDisplay } from './PlayExpandedDisplay';
import { PlayInfoDisplay } from './PlayInfoDisplay';
import { PlayInteractionRow } from './PlayInteractionRow';
import { TopFeedComment } from './TopFeedComment';
import { useOpenPlay } from './useOpenPlay';

interface PlayProps {
  play?: PlayModel | null;
  /**
   * Either this or the play's own `isCompact` is enough, so false here does not undo the play's.
   * Compact wins over `isExpanded`: the sport's picture, the extra line and the top comment all
   * go.
   */
  isCompact?: boolean;
  /** With the sport's picture of the play. */
  isExpanded?: boolean;
  /** The play is new. The owner takes this back on `onFlashComplete`. */
  shouldFlash?: boolean;
  /**
   * Gets the play's id, so one handler can serve a whole list of cards.
   */
  onFlashComplete?: (playId: Id) => void;
  /** The emoji on the avatar may float. */
  shouldAnimate?: boolean;
  /** The same, and counts roll. */
  isInteractionDynamic?: boolean;
  /**
   * Only reaches the texts. The press on the card opens the play whatever this says.
   */
  canNavigateToGame?: boolean;
  hideTimestamp?: boolean;
  hideSecondaryInfo?: boolean;
  // Each of these three hides the top comment.
  hideInteractionRow?: boolean;
  hideTopComment?: boolean;
  hideShare?: boolean;
  isReplay?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of what is in the picture when the play is shared. */
  contentStyle?: StyleProp<ViewStyle>;
}

/**
 * The sport goes through `SportTransform` first, so a league that the table maps to baseball
 * counts as well.
 */
const isAtBat = ({ sport, type }: PlayModel) =>
  SportTransform[sport] === SportTypes.Baseball && type === BaseballPlayTypes.AtBat;

/** The card of a play, wherever plays are listed. A feed reserves `playHeight` for it: keep the two in step. */
export function Play({ play, ...props }: PlayProps) {
  // The test stands outside `Card` because `Card` calls hooks, which must run in the same order on
  // each render. Without a play nothing is drawn, not even an empty box with the style.
  return play ? <Card {...props} play={play} /> : null;
}

/**
 * An observer, so it redraws when observable fields it reads here change, even if the props stay
 * the same. Keep such reads inside the render, or they are not tracked.
 */
const Card = observer(function Card(props: PlayProps & { play: PlayModel }) {
  const { play, isExpanded, isReplay = false, isInteractionDynamic, hideInteractionRow, hideShare } = props;
  const { id, display, isComplete } = play;
  // The row gets `taker.Take` as a bare function, so it has to work without being called on
  // `taker`.
  const taker = useScreenshotTaker();
  const [poppingEmoji, popEmoji] = useFlashEmoji(id);
  // Both ways of opening use this function and differ only in `isCommentEntry`. `openComments`
  // below keeps its identity only as long as this function, the play and `isReplay` keep theirs.
  const open = useOpenPlay(500);
  // The same for as long as it can be: the newest card folds up with every play, and its buttons are most of it.
  const openComments = useCallback(
    () => open(play, { isReplay, isCommentEntry: true }),
    [open, play, isReplay],
  );

  const isCompact = Boolean(props.isCompact || play.isCompact);
  // The avatar goes only if the card is expanded and the display also brings its own expanded
  // form; expanded alone keeps it.
  const isLabelOnly = Boolean(isExpanded && display.isCustomExpanded);
  // Decides two things that must agree: whether the texts show their context, and whether a
  // full-size avatar gets the larger top margin. A finished at-bat gives true and not true, so
  // false, the same as an unfinished play.
  const hasContextDisplay = isComplete && !isAtBat(play);
  // Either prop allows movement, but not during a screenshot. The avatar's emoji also needs
  // `emojiShouldAnimate` from the display.
  const mayAnimate = (props.shouldAnimate || isInteractionDynamic) && !taker.isScreenshotting;

  return (
    <KivoTouchable
      testID="play"
      hitSlop={null}
      style={[styles.card, props.style]}
      onPress={() => open(play, { isReplay, isCommentEntry: false })}
    >
      {props.shouldFlash && <Flash key={id} onComplete={() => props.onFlashComplete?.(id)} />}
      {display.isOnFire && <Fire isBlazing={display.isBlazing} style={styles.fire} />}
      <CapturedView taker={taker} style={[styles.contents, props.contentStyle]}>
        {!isLabelOnly && (
          <PlayAvatar
            player={play.primaryPlayer}
            secondaryPlayer={display.stackedAvatar ? play.secondaryPlayer : null}
            team={play.team}
            opponentTeam={display.stackedAvatar ? play.opponentTeam : null}
            isAvatarStacked={display.stackedAvatar}
            avatarStackType={display.avatarStackType}
            avatarSource={play.avatarSource}
            avatarTopLeftDisplay={display.positionDisplay}
            sport={play.sport}
            emojiId={display.emojiId}
            shouldAnimate={mayAnimate && display.emojiShouldAnimate}
            isCompact={isCompact}
            style={!isCompact && hasContextDisplay ? styles.avatarBesideLabel : styles.avatar}
          />
        )}
        <View key={id} style={styles.column}>
          <PlayInfoDisplay
            play={play}
            isCompact={isCompact}
            isReplay={isReplay}
            isLabelOnly={isLabelOnly}
            hideTimestamp={props.hideTimestamp}
            hideSecondaryInfo={props.hideSecondaryInfo}
            canNavigateToGame={props.canNavigateToGame}
            hideContextDisplay={!hasContextDisplay}
            isLabelRotating={isExpanded}
          />
          {isExpanded && !isCompact && <PlayExpandedDisplay play={play} style={styles.expanded} />}
          {!isCompact && !display.hideDisplayExtra && display.extra?.length ? (
            <ContentDisplayExtra extra={display.extra} size={14} type="label" color="secondary" />
          ) : null}
          {!hideInteractionRow && (
            <PlayInteractionRow
              play={play}
              onNavigate={openComments}
              onEmojiAdded={popEmoji}
              onRetrieveScreenshot={taker.Take}
              isReplay={isReplay}
              isDynamic={isInteractionDynamic}
              isFloatingHorizontal
              floatingStyle={styles.floating}
              showWatch
              showShare={!hideShare}
              showBranding={taker.isScreenshotting}
              style={isCompact ? styles.compactRow : styles.row}
            />
          )}
          {!isCompact && !hideShare && !hideInteractionRow && !props.hideTopComment && (
            <TopFeedComment comment={play.topComment} style={styles.comment} />
          )}
        </View>
        {poppingEmoji}
      </CapturedView>
    </KivoTouchable>
  );
});

const { ScreenPadding, VerticalItemPadding } = StyleConstants;

/**
 * The bottom padding is short by `InteractionBufferSize`, and the top comment adds that much as
 * its own margin, so below a comment the full `VerticalItemPadding` is back. Change the two
 * together. `overflow` on the card clips whatever reaches past its edges, such as the shifted and
 * turned fire.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  fire: { top: 12, alignSelf: 'center', transform: [{ translateX: -100 }, { rotate: '90deg' }] },
  contents: {
    flexDirection: 'row',
    paddingTop: VerticalItemPadding,
    paddingHorizontal: ScreenPadding,
    paddingBottom: VerticalItemPadding - InteractionBufferSize,
  },
  avatar: { marginRight: 8 },
  avatarBesideLabel: { marginRight: 8, marginTop: 26 },
  column: { flex: 1 },
  expanded: { marginTop: 12 },
  row: { zIndex: 1, marginTop: 6 },
  compactRow: { zIndex: 1 },
  floating: { top: 0, left: -8 },
  comment: { marginTop: 4, marginBottom: InteractionBufferSize },
});
