/*
 * Fetches general poll posts for one sport and draws each as a feed post. The response goes
 * through `PostStore`, the resulting models land in `posts`, and the render method draws them
 * inside `Loaded`.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import { SportTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { Sample, Samples, Section } from '@/gallery/Sample';
import type { PostModel } from '@/models/fans/PostModel';
import { PostStore } from '@/models/fans/PostStore';
import { FeedPost } from '@/shared/posts/FeedPost';
import { Loaded } from '@/ui/feedback/Loaded';

/** The backend's general posts hold a poll of each kind. */
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class PostSamples extends ScreenComponent {
  /**
   * Tracked by reference, so assign a new array; pushing into this one would not notify observers.
   * Being empty at first, it can be mapped before a response arrives.
   */
  @observableRef accessor posts: readonly PostModel[] = [];

  Fetch = { Default: () => Api.Poll.GetGeneralPollPostsForSport({ sport: SportTypes.NBA }) };

  /**
   * The key `Default` pairs this handler with the request of the same name in `Fetch`; rename both
   * together.
   */
  HandleFetch: FetchHandlers<PostSamples> = {
    Default: ({ posts }) => {
      this.posts = PostStore.Process({ registrationId: this.ContentRegistrationId, items: posts });
    },
  };

  private renderPosts() {
    return this.posts.map((post) => (
      <Sample key={post.id} label={`post ${post.id}`} isWide>
        <FeedPost post={post} />
      </Sample>
    ));
  }

  override render() {
    return (
      <Samples>
        <Section title="Posts with polls">
          <Loaded load={this.Load()}>{() => this.renderPosts()}</Loaded>
        </Section>
      </Samples>
    );
  }
}
