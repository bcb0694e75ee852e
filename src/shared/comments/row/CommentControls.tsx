/*
 * Draws the strip under a comment: first its time and what can be pressed, and at the end its
 * votes. The same props go to the menu and, through `subjectOf`, to the votes, so that both act on
 * the same subject. While a picture is being taken, branding replaces the pin, and the reply
 * button, the menu and the place are left out. A deleted comment keeps its time and its menu but
 * has neither a reply button nor votes.
 */
import { observer } from 'mobx-react';
import { type Ref, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { readAsOne } from '@/platform/input/readingOrder';
import { subjectOf } from '@/shared/comments/CommentSubject';
import { GroupTools } from '@/shared/groups/GroupTools';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { TextButton } from '@/ui/buttons/TextButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { CommentKarma } from './CommentKarma';
import type { CommentActionArgs } from './commentActions';
import { groupOf, openCommentMenu } from './commentMenu';

interface CommentControlsProps extends CommentActionArgs {
  /** The row is having its picture taken. */
  showBranding?: boolean;
  /**
   * Lets a parent vote through the handle of `CommentKarma`. A deleted comment draws no votes and
   * so fills no handle.
   */
  onGetCommentKarmaRef?: Ref<CommentKarma>;
}

/** The line under a comment: when and where it was written, and what can be done with it. */
export const CommentControls = observer(function CommentControls(props: CommentControlsProps) {
  const { comment, entityType, onReply, isReplay, hideGroupName, showBranding, onGetCommentKarmaRef } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  const { isDeleted, replyNum, periodDisplay, createdAt } = comment;
  const group = groupOf(comment);
  // The permission alone does not bring the button: `onReply` must be given too, which is checked
  // where the button is drawn.
  const canReply = !isDeleted && GroupTools.CanCommentInGroup({ group, isReply: true });

  const openHistory = () => {
    // Read at the press and not while drawing, so the modal gets the text as it stands then.
    const { id: commentId, user, entityAvatar, priorityAvatar, content: currentContent } = comment;
    const author = { user, entityAvatar, priorityAvatar };
    void ModalStore.Modals.CommentHistory({ ...author, entityType, commentId, currentContent, createdAt });
  };

  // A reply's number comes before the group: reply 12 shows "#12" and no group name. Without a
  // number the group is shown, after the period and a bullet if there is a period.
  const renderPlace = () => {
    if (replyNum) return <KivoText type="flair" color="secondary">{`#${replyNum}`}</KivoText>;
    if (!group || hideGroupName) return null;
    return (
      <View style={styles.group}>
        {periodDisplay ? (
          <KivoText type="flair" color="secondary">
            {periodDisplay + StyleConstants.BulletAtEdge}
          </KivoText>
        ) : null}
        <Icon name="group" size={11} fill={secondaryTextColor} />
        <KivoText type="flair" color="secondary" style={styles.groupName}>
          {group.name}
        </KivoText>
      </View>
    );
  };

  // Counts such as `numEdits` go through `Boolean`, because a bare 0 would be drawn as text, which
  // React Native does not accept directly inside a view.
  return (
    <View style={styles.strip}>
      <View style={styles.facts}>
        {showBranding && <ScreenshotBranding type="flair" />}
        {!showBranding && Boolean(comment.pinPriority) && (
          <View {...readAsOne} role="img" aria-label="Pinned">
            <Icon name="thumbtack" size={12} fill={secondaryTextColor} />
          </View>
        )}
        <Timestamp timestamp={createdAt} type="flair" shorthand isReplay={isReplay} />
        {Boolean(comment.numEdits) && (
          <TextButton
            text="edited"
            type="flair"
            size="xs"
            color="secondary"
            bold={false}
            onPress={openHistory}
          />
        )}
        {!showBranding && (
          <>
            {canReply && onReply && (
              <TextButton text="reply" type="flair" size="xs" onPress={() => onReply(comment)} />
            )}
            <TouchableIcon
              aria-label="Options"
              name="ellipsis"
              size={17}
              fill={secondaryTextColor}
              onPress={() => void openCommentMenu(props)}
            />
            {renderPlace()}
          </>
        )}
      </View>
      {!isDeleted && (
        <CommentKarma
          {...subjectOf(props)}
          ref={onGetCommentKarmaRef}
          comment={comment}
          hideDownvote={showBranding}
        />
      )}
    </View>
  );
});

/**
 * The facts take all the width that the votes leave, which keeps the votes at the end of the
 * strip. When the facts wrap, the votes stand level with the last line.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, marginTop: 4 },
  facts: { ...StyleConstants.Row, flex: 1, flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
  // Cut down to this, and then moved to a second line.
  group: { ...StyleConstants.Row, flexGrow: 1, flexBasis: 48, overflow: 'hidden' },
  groupName: { flexShrink: 1, marginLeft: 4 },
});
