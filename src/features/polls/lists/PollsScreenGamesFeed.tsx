/*
 * Pages through the polls of one sport, day and kind and shows them as feed rows. Each answer is
 * sorted into the shared stores first, and the list keeps the post models that come back.
 */
import { Api } from '@/api/Api';
import type { Day, Id } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { PostModel } from '@/models/fans/PostModel';
import { PostStore } from '@/models/fans/PostStore';
import { GameStore } from '@/models/sports/GameStore';
import { postsSoFar } from '@/shared/games/writtenSoFar';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { PagedListView } from '@/ui/lists/PagedListView';

/**
 * Each row names its game, as posts from different games stand in one feed.
 */
const rowOf = (post: PostModel): FeedItem => ({ type: 'Post', id: post.id, post, showGame: true });

/** The polls of one kind on one day. Key it by both. */
@ContentRegistrationEnabled
export class PollsScreenGamesFeed extends ScreenComponent<{ sport: SportTypes; day: Day; type: Id }> {
  /**
   * Fixed for the life of the component, so that all its pages ask for the same selection.
   */
  private readonly filter = { sport: this.props.sport, day: this.props.day, type: this.props.type };

  private readonly posts = new PagedList({
    // The last post held marks where the next page begins. On the first page there is none, so
    // "before" is undefined.
    request: ({ last }: Cursor<PostModel>) =>
      Api.Poll.GetPollsForSportDay({ ...this.filter, before: last?.createdAt }),
    itemsOf: ({ posts, games }) => {
      // Games are stored before the posts of the same answer are processed. An answer may come
      // without them.
      if (games) GameStore.AddGames({ games });
      return PostStore.Process({ registrationId: this.ContentRegistrationId, items: posts });
    },
  });

  override render() {
    return (
      <PagedListView list={this.posts} canRefresh={false}>
        {(posts, options) => <Feed {...options} items={postsSoFar(posts).map(rowOf)} />}
      </PagedListView>
    );
  }
}
