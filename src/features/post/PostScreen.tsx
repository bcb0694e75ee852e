/*
 * Loads one post by the id in its route and shows it as the content above its comment section. The
 * fetched record goes through the post store, and the resulting model is what gets rendered and
 * what socket updates are written into. An emoji added in the interaction row is held here for a
 * moment, so that the post's contents can flash it and then report that they are done. Until a
 * post has been loaded, only the comment wrapper and the loading state are drawn.
 */
import { action, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { type ContextType, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { SocketHandlers, SocketParams } from '@/api/sockets/SocketProtocol';
import { ActivityEntities, SocketTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { PostSocketManager } from '@/core/screens/ContentSocketManagers';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import type { PostModel } from '@/models/fans/PostModel';
import { PostStore } from '@/models/fans/PostStore';
import { GameModel } from '@/models/sports/GameModel';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { EntityCommentsWrapper } from '@/shared/comments/section/EntityCommentsWrapper';
import { PostContents } from '@/shared/posts/PostContents';
import { PostHeader } from '@/shared/posts/PostHeader';
import { PostInteractionRow } from '@/shared/posts/PostInteractionRow';
import { AnimationTools } from '@/ui/AnimationTools';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenContext } from '@/ui/ScreenContext';
import { ImpressionCount } from '@/ui/text/ImpressionCount';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** One post above its comments. */
@SocketEnabled(SocketTypes.Post, PostSocketManager)
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class PostScreen extends ScreenComponent<ScreenProps<'Post'>> {
  /**
   * React reads this static property to decide which context fills `this.context`. As a getter, it
   * looks up `ScreenContext` when it is read and not while the class is being defined.
   */
  static override get contextType() {
    return ScreenContext;
  }

  @observableRef private accessor game: GameModel | null = null;
  @observableRef private accessor post: PostModel | null = null;
  /**
   * Set when an emoji is added and cleared when its flash completes.
   */
  @observableRef private accessor flashEmojiId: string | null = null;

  private readonly postId = this.props.route.params.postId;
  private readonly comments = createRef<EntityCommentsWrapper>();

  Fetch = { Default: () => Api.Post.GetPost({ postId: this.postId }) };

  HandleFetch: FetchHandlers<PostScreen> = {
    // The default covers only a missing game; null passes through as null, so the `&&` below
    // builds a model just for a real record.
    Default: ({ post, game = null, emojiUsages }) => {
      const registrationId = this.ContentRegistrationId;
      this.game = game && new GameModel(game);
      // The store takes a list, so the single post goes in wrapped and its model is the first item
      // that comes back. Without a post the field becomes null, and `render` draws nothing in its
      // place.
      this.post = post ? PostStore.Process({ registrationId, items: [post], emojiUsages })[0] : null;
      AnimationTools.LayoutDefault();
    },
  };

  get Params(): SocketParams<'Post'> {
    return this.props.route.params;
  }

  /**
   * Writes into the model already held and leaves the field alone. An update that arrives before
   * the fetch has set `post` is dropped.
   */
  SocketHandlers: SocketHandlers<'Post'> = { PostUpdated: ({ post }) => this.post?.update(post) };

  private readonly refresh = () => this.Request('Default', { isRefresh: true });
  /**
   * The ref is null until the wrapper has mounted, and the call then does nothing.
   */
  private readonly focusComments = () => this.comments.current?.focus();
  /**
   * Going back to null matters for repeats: assigning the same id twice in a row is no change to
   * MobX, so a second flash of one emoji would go unnoticed.
   */
  private readonly endFlash = () => this.flash(null);

  private readonly flash = action((emojiId: string | null) => {
    this.flashEmojiId = emojiId;
  });

  private renderPost(post: PostModel, screen: ContextType<typeof ScreenContext>) {
    // `isInSight` falls back to `isFocused` on screens whose context does not provide it. Both are
    // boxes, read with `get()`.
    const { isFocused, isInSight = isFocused } = screen;
    return (
      <>
        <View style={[styles.post, ThemeStore.ItemBorderedStyle]}>
          <PostHeader post={post} game={this.game} showGame={Boolean(post.gameId)} canNavigate />
          <PostContents
            post={post}
            flashEmojiId={this.flashEmojiId}
            onFlashEmojiComplete={this.endFlash}
            isFocused={isInSight.get()}
            interactive
          />
        </View>
        <PostInteractionRow
          post={post}
          showComments={false}
          onEmojiAdded={this.flash}
          onNavigate={this.focusComments}
          isDynamic
          isPadded
        />
        <ImpressionCount
          timestamp={post.createdAt}
          impressionCount={post.impressionCount}
          style={styles.views}
        />
      </>
    );
  }

  override render() {
    // Read during this render, so that the observer draws again once the fetch has set the post.
    const { post } = this;
    const { navigation, route } = this.props;
    // The cast supplies the type, which TypeScript does not derive from `contextType`.
    const screen = this.context as ContextType<typeof ScreenContext>;
    return (
      <EntityCommentsWrapper
        ref={this.comments}
        entityType={ActivityEntities.Post}
        entityId={this.postId}
        content={post}
        params={route.params}
        onRefresh={this.refresh}
        navigation={navigation}
      >
        <Loaded load={this.Load()}>{() => post && this.renderPost(post, screen)}</Loaded>
      </EntityCommentsWrapper>
    );
  }
}

/**
 * The `zIndex` lifts the post over the rows after it, which would otherwise be painted on top
 * wherever they overlap.
 */
const styles = StyleSheet.create({
  post: { ...StyleConstants.ItemPadding, minHeight: 72, zIndex: 1, gap: 8 },
  views: { paddingHorizontal: StyleConstants.ScreenPadding, paddingBottom: 8 },
});
