/*
 * Draws one comment with its avatar, byline, text, controls and replies. `Comment` decides whether
 * there is a row at all and puts an error boundary round it; `Row` holds the state, which is the
 * flash, the screenshot taker and a reference to the karma control. A new comment starts with a
 * flash, may ask the list to scroll to it once it is mounted, and then loses its mark as new.
 */
import { observer } from 'mobx-react';
import {
  type Ref,
  type RefObject,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { Content } from '@/shared/richText/Content';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { DotBadge } from '@/ui/badges/DotBadge';
import { onDoubleTap } from '@/ui/buttons/doubleTap';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { Flash } from '@/ui/feedback/Flash';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { CommentAttributions } from './CommentAttributions';
import { CommentAvatar } from './CommentAvatar';
import { CommentByline } from './CommentByline';
import { CommentControls } from './CommentControls';
import type { CommentKarma } from './CommentKarma';
import { CommentReplies } from './CommentReplies';
import type { CommentRowProps } from './CommentRowProps';

/** What a reference to it offers. */
export interface Comment {
  /**
   * Without a duration it lasts `DefaultFlashMs`; while a flash is running the call does nothing.
   */
  flash(duration?: number): void;
}

export interface CommentProps extends CommentRowProps {
  ref?: Ref<Comment>;
  /** Off, links and mentions do not respond. */
  interactive?: boolean;
  /** Without the way into its thread. */
  isDisplayOnly?: boolean;
  isBig?: boolean;
  /** Off, an active attribution does not make it stand out. */
  activeEnhancedEnabled?: boolean;
  /** A new comment asks to be seen. It hands over its view: a browser does not tell a row that it has moved. */
  onScrollToNode?: (row: RefObject<ViewInstance | null>) => void;
  style?: StyleProp<ViewStyle>;
}

const DefaultFlashMs = 2000;

/** One comment or reply. One that was deleted, or cannot be drawn, leaves no trace. */
export const Comment = observer(function Comment(props: CommentProps) {
  // Tested out here, ahead of the hooks in `Row`, which must run in the same order on each render.
  if (!props.comment.content) return null;
  // The key gives another comment a new boundary and new row state, so that an earlier error or
  // flash does not carry over.
  return (
    <ErrorBoundary key={props.comment.id}>
      <Row {...props} />
    </ErrorBoundary>
  );
});

const Row = observer(function Row(props: CommentProps) {
  const {
    ref,
    interactive,
    isDisplayOnly,
    isBig,
    activeEnhancedEnabled = true,
    onScrollToNode,
    style,
    ...row
  } = props;
  const { comment, isReplay, onReply, onLoadReplies } = row;
  const taker = useScreenshotTaker();
  const karma = useRef<CommentKarma>(null);
  // Made once, so that a render between two taps does not replace the handler halfway. It looks up
  // `karma.current` at the tap, since the reference is still empty when the handler is made.
  const [handleTap] = useState(() => onDoubleTap(() => karma.current?.toggleVote()));
  // Read on the first render only, so clearing `isNew` after mounting does not cut the flash
  // short.
  const [flashMs, setFlashMs] = useState(comment.isNew || isReplay ? DefaultFlashMs : 0);
  // 0 means that no flash is running. During one of 2000 ms a call with 500 leaves the 2000 in
  // place.
  const flash = (duration = DefaultFlashMs) => setFlashMs((running) => running || duration);
  useImperativeHandle(ref, () => ({ flash }));

  // Runs once, after mounting, yet sees the current props without being a dependency of the
  // effect.
  const arrive = useEffectEvent(() => {
    // A pushed comment has `flashOnly` set and does not pull the reader to it.
    if (comment.isNew && !comment.flashOnly) onScrollToNode?.(taker.ref);
    // Without this the same model would flash, and perhaps scroll, again whenever its row is
    // mounted anew.
    comment.clearIsNew();
  });
  useEffect(() => arrive(), []);

  // One active attribution is enough. It tints the row and gives the text the same type as `isBig`
  // does.
  const isHighlighted =
    activeEnhancedEnabled && comment.attributionInfo?.attributions?.some(({ active }) => active);
  // While a screenshot is taken the tint and the reply handler are left out, and the controls are
  // told to show the branding.
  return (
    <CapturedView
      taker={taker}
      role="article"
      style={[
        styles.row,
        isHighlighted && !taker.isScreenshotting && ThemeStore.Backgrounds.Primary22,
        style,
      ]}
    >
      {flashMs > 0 && <Flash duration={flashMs} onComplete={() => setFlashMs(0)} />}
      <View>
        <CommentAvatar
          user={comment.user}
          entityAvatar={comment.entityAvatar}
          priorityAvatar={comment.priorityAvatar}
        />
        {comment.replyCount > 0 && !isDisplayOnly && (
          <View style={[styles.replyLine, ThemeStore.ReplyBarStyle]} />
        )}
      </View>
      <View style={styles.main}>
        {/* The buttons within keep their presses to themselves: two on the arrow are no double tap. */}
        <Pressable
          onPress={handleTap}
          accessible={false}
          tabIndex={-1}
          style={Platform.OS === 'web' && styles.web}
        >
          <CommentByline comment={comment} />
          <View style={comment.isInEditMode && styles.editing}>
            {comment.isInEditMode && <DotBadge label="Editing" style={styles.dot} />}
            <Content
              content={comment.content}
              type={isHighlighted || isBig ? 'comment' : 'bigBody'}
              interactive={interactive}
              richContentEnabled
            />
          </View>
          <CommentAttributions comment={comment} />
          {comment.detail ? (
            <KivoText type="fine" color="secondary" style={styles.detail}>
              {comment.detail}
            </KivoText>
          ) : null}
          <CommentControls
            {...row}
            showBranding={taker.isScreenshotting}
            onRetrieveScreenshot={taker.Take}
            onGetCommentKarmaRef={karma}
          />
        </Pressable>
        {!isDisplayOnly && (
          <CommentReplies
            comment={comment}
            onReply={taker.isScreenshotting ? undefined : onReply}
            onLoadReplies={onLoadReplies}
          />
        )}
      </View>
    </CapturedView>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 10,
    overflow: 'hidden',
    paddingHorizontal: StyleConstants.ScreenPadding,
    paddingVertical: 10,
  },
  replyLine: {
    flex: 1,
    marginLeft: 22,
    marginTop: 4,
    marginBottom: 10,
    borderLeftWidth: 1,
    borderBottomWidth: 1,
    borderBottomLeftRadius: 8,
  },
  main: { flex: 1 },
  // A double click would select a word instead.
  web: { userSelect: 'none', cursor: 'auto', outlineWidth: 0 } as ViewStyle,
  editing: { paddingLeft: 16 },
  dot: { left: 0, top: 7 },
  detail: { marginTop: 4 },
});
