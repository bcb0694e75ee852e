import { Api } from '@/api/Api';
import type { SportTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import type { PostModel } from '@/models/fans/PostModel';
import { PostStore } from '@/models/fans/PostStore';
import { Feed } from '@/ui/lists/feed/Feed';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import { PagedListView } from '@/ui/lists/PagedListView';

/** A sport's polls about no game, under their days. Key it by the sport. */
@ContentRegistrationEnabled
export class PollsScreenGeneral extends ScreenComponent<{ sport: SportTypes }> {
  private readonly sport = this.props.sport;

  private readonly posts = new PagedList({
    request: ({ last }: Cursor<PostModel>) =>
      Api.Poll.GetGeneralPollPostsForSport({ sport: this.sport, before: last?.createdAt }),
    itemsOf: ({ posts }) => {
      HomeStore.SetGeneralPollsUnseen({ sport: this.sport, unseen: false });
      return PostStore.Process({ registrationId: this.ContentRegistrationId, items: posts });
    },
  });

  override render() {
    return (
      <PagedListView list={this.posts}>
        {(posts, options) => <Feed {...options} items={FeedTools.AggregatePostsForDay({ posts })} />}
      </PagedListView>
    );
  }
}
