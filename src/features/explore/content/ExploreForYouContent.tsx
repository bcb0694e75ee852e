/*
 * Fetches recent content for the user's favorites and shows it above a note about where it comes
 * from. The answer becomes one prepared item, which render hands to ContentDisplay inside the
 * shared scroll view. Scores arrive through the socket manager named in the decorator, so the
 * class has no socket handlers of its own.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import { SocketTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { ScoresSocketManager } from '@/core/screens/ContentSocketManagers';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { invariant } from '@/core/tools/invariant';
import type { ScrollingPageProps } from '@/features/explore/ExplorePageProps';
import { ContentDisplay } from '@/shared/contentDisplay/ContentDisplay';
import { ContentDisplayTools, type PreparedContent } from '@/shared/contentDisplay/ContentDisplayTools';
import { ContentScrollView } from './ContentScrollView';
import { FavoritesNote } from './FavoritesNote';

/** What the user's teams and players have been up to. The connection keeps the scores current. */
@SocketEnabled(SocketTypes.Scores, ScoresSocketManager)
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class ExploreForYouContent extends ScreenComponent<ScrollingPageProps> {
  @observableRef private accessor item: PreparedContent | null = null;

  /**
   * The sport is read when the request is made, so a refresh asks for the one that is current
   * then.
   */
  Fetch = { Default: () => Api.Explore.GetForYou({ sport: this.props.sport }) };

  HandleFetch: FetchHandlers<ExploreForYouContent> = {
    Default: ({ content, emojiUsages }) => {
      // A missing content object counts as an error, while content with an empty list is a valid
      // answer and leads to the invitation in the note.
      invariant(content, 'the answer has no content');
      const contentRegistrationId = this.ContentRegistrationId;
      this.item = ContentDisplayTools.GetItemFromContent({ content, emojiUsages, contentRegistrationId });
    },
  };

  override render() {
    // Null until the first answer. The note treats that like an empty list, as Boolean turns both
    // undefined and 0 into false.
    const { item } = this;
    const { sport, scrollRef } = this.props;
    return (
      <ContentScrollView page={this} scrollRef={scrollRef}>
        {(isCapped) => (
          <>
            {item && (
              <ContentDisplay
                item={item}
                sport={sport}
                isCapped={isCapped}
                gamesChunkSize={2}
                showDayOnGames
              />
            )}
            <FavoritesNote hasContent={Boolean(item?.items.length)} />
          </>
        )}
      </ContentScrollView>
    );
  }
}
