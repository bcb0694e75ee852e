/*
 * Fetches a sport's content along with its tags and shows both in one scroll view.
 * ContentScrollView loads and refreshes through the component it gets as page, HandleFetch puts
 * the answer into two observable fields, and render passes them on. While the view is capped, the
 * tags are left out.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { TagRecord } from '@/api/records/stats';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { invariant } from '@/core/tools/invariant';
import type { ScrollingPageProps } from '@/features/explore/ExplorePageProps';
import { GameStore } from '@/models/sports/GameStore';
import { ContentDisplay } from '@/shared/contentDisplay/ContentDisplay';
import { ContentDisplayTools, type PreparedContent } from '@/shared/contentDisplay/ContentDisplayTools';
import { ContentScrollView } from './ContentScrollView';
import { ExploreTagsSection } from './ExploreTagsSection';

/** The best of a sport, and its tags. */
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class ExploreContent extends ScreenComponent<ScrollingPageProps> {
  /**
   * Tracked by reference: a new item renders the page again, a change inside the old one does not.
   */
  @observableRef private accessor item: PreparedContent | null = null;
  @observableRef private accessor tags: TagRecord[] | undefined;

  Fetch = { Default: () => Api.Explore.GetContent({ sport: this.props.sport }) };

  HandleFetch: FetchHandlers<ExploreContent> = {
    Default: ({ content, tags, emojiUsages }) => {
      // Stops before the store and the fields are touched, so a refresh without content leaves the
      // earlier content in place.
      invariant(content, 'the answer has no content');
      GameStore.AddGames({ games: content.games });
      const contentRegistrationId = this.ContentRegistrationId;
      this.item = ContentDisplayTools.GetItemFromContent({ content, emojiUsages, contentRegistrationId });
      this.tags = tags;
    },
  };

  override render() {
    // Read here because the child function runs while another component renders, where this
    // observer would not notice the reads.
    const { item, tags } = this;
    const { sport, scrollRef } = this.props;
    return (
      <ContentScrollView page={this} scrollRef={scrollRef}>
        {(isCapped) => (
          <>
            {item && <ContentDisplay item={item} sport={sport} isCapped={isCapped} gamesChunkSize={2} />}
            {!isCapped && <ExploreTagsSection tags={tags} />}
          </>
        )}
      </ContentScrollView>
    );
  }
}
