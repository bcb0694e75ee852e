/*
 * Draws a comment's vote controls and sends the votes. A press, a long press and a call through
 * the ref all end in `upvote`, which checks the login, shows the vote on the model and then sends
 * it with `trySave`; a new downvote takes the same steps with another request. The votes live on
 * the comment model, and the only state kept here is whether the user has voted since the
 * component was mounted.
 */
import { noop } from 'es-toolkit';
import { observer } from 'mobx-react';
import { type Ref, useContext, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import { CommentKarmaTypes, IsEmulating } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { trySave } from '@/core/screens/send';
import { ProductStore } from '@/core/stores/ProductStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { StringTools } from '@/core/tools/StringTools';
import type { CommentModel } from '@/models/fans/CommentModel';
import { type CommentSubject, subjectOf } from '@/shared/comments/CommentSubject';
import { operationsOf } from '@/shared/comments/commentOperations';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Icon } from '@/ui/icons/Icon';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** What a reference to it offers. */
export interface CommentKarma {
  /**
   * Does what a press on the arrow does, login check included, and returns before the request is
   * done.
   */
  toggleVote(): void;
  toggleSuperVote(): void;
}

interface CommentKarmaProps extends CommentSubject {
  ref?: Ref<CommentKarma>;
  comment: CommentModel;
  hideDownvote?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Replaces the real number while `IsEmulating` is set, except for a karma of 0, which still shows
 * none.
 */
const EmulatedKarma = 14700;
/**
 * Each control reaches sideways only on its outer side, so that the two areas do not overlap in
 * the 8 points between them.
 */
const UpvoteHitSlop = { top: 7, bottom: 12, left: 16 };
const DownvoteHitSlop = { top: 7, bottom: 12, right: 16 };

/** The arrow with a comment's karma, and the thumb down. A vote shows at once, and stays if its request fails. */
export const CommentKarma = observer(function CommentKarma(props: CommentKarmaProps) {
  const { ref, comment, hideDownvote, style } = props;
  const { green, red, primaryColor, secondaryTextColor, isThemeGreen } = useContext(ThemeContext);
  // Set by the first upvote or its removal and never cleared. The number therefore does not rotate
  // when the comment first appears, but does when a vote mounts it anew.
  const [hasChanged, setHasChanged] = useState(false);
  const target = {
    commentId: comment.id,
    groupId: comment.groupId,
    parentCommentId: comment.parentCommentId,
  };

  const upvote = async (isSuper?: true) => {
    // Nothing is shown or sent unless the login check passes.
    if (!(await AuthStore.VerifyLoggedIn())) return;
    HapticFeedbackTools.LightImpact();
    // As a type of vote, `Downvote` takes the upvote back. The thumb is another operation.
    const { Upvote, Downvote } = CommentKarmaTypes;
    // Read from the model before the vote is shown on it. An upvote already given is taken back;
    // in any other state the press gives one.
    const type = comment.karmaUsageType === Upvote ? Downvote : Upvote;
    setHasChanged(true);
    // The amount is only for what is shown at once: the request carries `isSuper` and no number.
    const shown = comment.showVote({ type, amount: isSuper ? ProductStore.SuperUpvoteAmount : 1 });
    await trySave(shown, () => operationsOf(props).ToggleKarma({ ...target, type, isSuper }));
  };
  const toggleVote = () => void upvote();
  const toggleSuperVote = () => void upvote(true);
  // Without a list of dependencies the handle is renewed after each drawing, so its functions use
  // the latest props.
  useImperativeHandle(ref, () => ({ toggleVote, toggleSuperVote }));

  const toggleDownvote = async () => {
    if (!(await AuthStore.VerifyLoggedIn())) return;
    // A downvote that stands is taken back by the model's own method; only a new one goes on
    // below.
    if (comment.isDownvoted) return comment.toggleDownvote();
    HapticFeedbackTools.LightImpact();
    const shown = comment.showChange(() => ({ isDownvoted: true }));
    // The toast shows the server's answer, so a request that throws never gets to it.
    await trySave(shown, async () =>
      ToastStore.Info(await Api.Comment.AddCommentDownvote({ ...subjectOf(props), ...target })),
    );
  };

  const isUpvoted = comment.karmaUsageType === CommentKarmaTypes.Upvote;
  const upvotedColor = isThemeGreen ? 'blue' : 'green';
  // False for a karma of 0: no number is drawn, and the label read aloud is just "Upvote".
  const karma =
    comment.karma !== 0 && StringTools.GetNumberAbbreviation(IsEmulating ? EmulatedKarma : comment.karma);
  return (
    <View style={[StyleConstants.Row, style]}>
      <KivoTouchable
        aria-label={karma ? `Upvote, ${karma}` : 'Upvote'}
        aria-selected={isUpvoted}
        onPress={toggleVote}
        onLongPress={AuthStore.FeatureFlags?.userSuperUpvote ? toggleSuperVote : noop}
        hitSlop={UpvoteHitSlop}
        style={styles.upvote}
      >
        {karma && (
          <RotatingText
            // Anew, so that the user's own vote does not wait for the throttle.
            key={String(isUpvoted)}
            text={karma}
            type="flair"
            bold
            color={isUpvoted ? upvotedColor : 'primary'}
            isThrottled
            rotateOnMount={hasChanged}
          />
        )}
        <Icon name="angleUp" size={17} fill={isUpvoted ? green : primaryColor} />
      </KivoTouchable>
      {!hideDownvote && (
        <TouchableIcon
          aria-label="Downvote"
          aria-selected={comment.isDownvoted}
          name="thumbsDown"
          size={12}
          fill={comment.isDownvoted ? red : secondaryTextColor}
          onPress={() => void toggleDownvote()}
          hitSlop={DownvoteHitSlop}
          style={styles.downvote}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  upvote: { ...StyleConstants.Row, gap: 4 },
  downvote: { marginLeft: 8, height: 18 },
});
