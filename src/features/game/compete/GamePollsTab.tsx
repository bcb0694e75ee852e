/*
 * Fetches a game's posts, turns them into shared models and shows them as a feed. The reply goes
 * through PostStore into the posts field, a computed value picks those to show by now, and render
 * groups them into feed items. Loaded stands around the feed and takes the state of the fetch.
 */
import { compareShallow, computed, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { PostModel } from '@/models/fans/PostModel';
import { PostStore } from '@/models/fans/PostStore';
import { postsSoFar } from '@/shared/games/writtenSoFar';
import { Loaded } from '@/ui/feedback/Loaded';
import { Feed } from '@/ui/lists/feed/Feed';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import type { CompeteTabProps } from './GameCompeteTab';

/** A game's posts, which hold its polls. */
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class GamePollsTab extends ScreenComponent<CompeteTabProps> {
  /**
   * Observed by reference, so each reply replaces the list as a whole.
   */
  @observableRef private accessor posts: readonly PostModel[] = [];

  Fetch = { Default: () => Api.Game.GetPostsForGame(this.props) };

  /**
   * The records are processed under this screen's registration id, and the feed is built from the
   * models that the store gives back, not from the raw reply.
   */
  HandleFetch: FetchHandlers<GamePollsTab> = {
    Default: ({ posts, emojiUsages }) => {
      this.posts = PostStore.Process({
        registrationId: this.ContentRegistrationId,
        items: posts,
        emojiUsages,
      });
    },
  };

  /**
   * The outcome can be a new array with the same posts in it. Comparing the entries keeps the
   * former array in that case, and the feed is not drawn again for nothing.
   */
  @computed({ equals: compareShallow }) private get shownPosts() {
    return postsSoFar(this.posts);
  }

  override render() {
    const items = FeedTools.AggregatePostsForDefault({ posts: this.shownPosts });
    const { style } = this.props;
    return (
      <Loaded load={this.Load()}>
        {() => <Feed items={items} style={style} contentContainerStyle={styles.rows} />}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({ rows: { paddingBottom: 120 } });
