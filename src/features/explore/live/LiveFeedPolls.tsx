/*
 * Shows a sport's newest posts, loaded page by page and added to by the socket. Fetched and pushed
 * records both pass through modelsOf, so the list holds store models whichever way they came. The
 * Feed's ref tells whether the reader is further down, which decides how many posts are kept when
 * a new one arrives.
 */
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { EmojiUsageRecord, PostRecord } from '@/api/records/content';
import type { SocketHandlers, SocketParams } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import type { ExplorePageProps } from '@/features/explore/ExplorePageProps';
import type { PostModel } from '@/models/fans/PostModel';
import { PostStore } from '@/models/fans/PostStore';
import { postsSoFar } from '@/shared/games/writtenSoFar';
import { Feed } from '@/ui/lists/feed/Feed';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import { PagedListView } from '@/ui/lists/PagedListView';

/** So many stay when a new one comes in; all while the reader is further down, who could not page on otherwise. */
const KeptPosts = 15;

/** The newest posts of a sport, with their polls. */
@SocketEnabled(SocketTypes.LiveFeed)
@ContentRegistrationEnabled
@observer
export class LiveFeedPolls extends ScreenComponent<ExplorePageProps> {
  private readonly list = createRef<Feed>();

  private readonly posts = new PagedList({
    // The last post held is the cursor. Without one, before is undefined and the request has no
    // starting point.
    request: ({ last }: Cursor<PostModel>) =>
      Api.LiveFeed.GetPosts({ sport: this.props.sport, before: last?.createdAt }),
    itemsOf: ({ posts, emojiUsages }) => this.modelsOf(posts, emojiUsages),
  });

  get Params(): SocketParams<'LiveFeed'> {
    // New posts are put in front, so the first item is the newest one held.
    return { sport: this.props.sport, lastPostId: this.posts.Items[0]?.id };
  }

  SocketHandlers: SocketHandlers<'LiveFeed'> = {
    InitialData: ({ refresh }, isAfterGap) => {
      // Posts may have been missed during the gap, so the list is fetched again without a visible
      // refresh. Scrolling up depends on the server's flag alone.
      if (isAfterGap) this.posts.Refresh({ isSilent: true });
      if (refresh) this.list.current?.scrollToTop();
    },
    PostAdded: ({ post }) => {
      // With 15 posts at the top, a new one pushes out the oldest. While the Feed is buffering
      // nothing is dropped, and before it is mounted the limit of 15 applies.
      const limit = this.list.current?.isBuffering ? Infinity : KeptPosts;
      if (post) this.posts.Prepend(this.modelsOf([post]), { limit });
    },
  };

  /**
   * A pushed post comes without emoji usages, hence the optional argument. The registration id
   * ties the models to this component.
   */
  private modelsOf(items: PostRecord[], emojiUsages?: EmojiUsageRecord[]): PostModel[] {
    return PostStore.Process({ items, emojiUsages, registrationId: this.ContentRegistrationId });
  }

  override render() {
    return (
      <PagedListView list={this.posts} contentContainerStyle={styles.content}>
        {(posts, options) => (
          <Feed
            {...options}
            ref={this.list}
            items={FeedTools.AggregatePostsForDefault({ posts: postsSoFar(posts) })}
          />
        )}
      </PagedListView>
    );
  }
}

const styles = StyleSheet.create({ content: { paddingBottom: 80 } });
