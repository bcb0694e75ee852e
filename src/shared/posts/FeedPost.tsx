/*
 * Builds a post's card from header, contents and interaction row, and holds the one piece of state
 * that they share: the emoji to flash. The interaction row sets it when a reaction is added, the
 * contents play it, and its completion clears it. A press on the card opens the post, a long press
 * its options.
 */
import { observer } from 'mobx-react';
import { useContext, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import { InteractionBufferSize } from '@/constants/LayoutSizes';
import type { PostModel } from '@/models/fans/PostModel';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { ScreenContext } from '@/ui/ScreenContext';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { openPostOptions } from './openPostOptions';
import { PostContents } from './PostContents';
import { PostHeader } from './PostHeader';
import { PostInteractionRow } from './PostInteractionRow';

interface FeedPostProps {
  post?: PostModel | null;
  showGame?: boolean;
  /** Counts roll. */
  isInteractionDynamic?: boolean;
  /** The server has deleted it. Only a list that gives this offers to. */
  onDeleteFeedPost?: (postId: Id) => unknown;
  style?: StyleProp<ViewStyle>;
}

/** The card of a post, wherever posts are listed. */
export function FeedPost({ post, ...props }: FeedPostProps) {
  // The key ties the card's state to the post. If a list reuses this place for another post, a
  // flash still under way does not carry over.
  return post ? <Card key={post.id} {...props} post={post} /> : null;
}

const Card = observer(function Card(props: FeedPostProps & { post: PostModel }) {
  const { post, showGame, isInteractionDynamic, onDeleteFeedPost, style } = props;
  // A poll has to stay while its own wager is being chosen in a modal.
  const { isFocused, isInSight = isFocused } = useContext(ScreenContext);
  const [flashEmojiId, setFlashEmojiId] = useState<string | null>(null);

  // Serves the card's press, which passes nothing, and the interaction row, which may ask for
  // comment entry.
  const open = ({ isCommentEntry = false } = {}) => {
    const { id: postId, sport, gameId } = post;
    Navigation.Post.Push({ postId, sport, gameId, isCommentEntry });
  };

  // `isInSight` is read here, in the observer's render, so the contents receive a plain boolean.
  return (
    <KivoTouchable
      testID="post"
      hitSlop={null}
      style={[styles.card, style]}
      onPress={() => open()}
      onLongPress={() => openPostOptions(post, onDeleteFeedPost)}
    >
      <PostHeader post={post} showGame={showGame} />
      <PostContents
        post={post}
        isFocused={isInSight.get()}
        flashEmojiId={flashEmojiId}
        onFlashEmojiComplete={() => setFlashEmojiId(null)}
        style={styles.contents}
      />
      <PostInteractionRow
        post={post}
        onNavigate={open}
        onEmojiAdded={setFlashEmojiId}
        isDynamic={isInteractionDynamic}
        showShare={false}
      />
    </KivoTouchable>
  );
});

/**
 * `paddingBottom` comes after the spread so that it overrides the general padding. It is reduced
 * by the buffer size of the interaction row, which is the card's last child.
 */
const styles = StyleSheet.create({
  card: {
    ...StyleConstants.ItemPadding,
    paddingBottom: StyleConstants.VerticalItemPadding - InteractionBufferSize,
  },
  contents: { marginTop: 8, marginBottom: 4 },
});
