/*
 * Lists the performances of a squad's players page by page, in an order and time frame that the
 * user picks. The choice lives in this screen and starts at the recent view. The selector replaces
 * it, the paged list reads it for its requests and as its filter, and the feed gets the
 * aggregation type that belongs to the view.
 */
import { actionBound, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import { PlayFeedViewAggregationTypes } from '@/constants/EntityDisplay';
import { PlayFeedViewFrames, PlayFeedViews } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PlayerPerformancesFeed } from '@/shared/feeds/PlayerPerformancesFeed';
import { ViewFrameSelector } from '@/shared/feeds/ViewFrameSelector';
import type { ViewChoice } from '@/shared/feeds/ViewFrameTools';
import { PagedListView } from '@/ui/lists/PagedListView';

/** The games of a squad's players, one card for each. */
@ContentRegistrationEnabled
@observer
export class SquadPerformancesScreen extends ScreenComponent<ScreenProps<'SquadPerformances'>> {
  private readonly params = this.props.route.params;

  /**
   * Replaced as a whole, so view and frame change together and no request can mix an old view with
   * a new frame.
   */
  @observableRef private accessor choice: ViewChoice = {
    view: PlayFeedViews.Recent,
    viewFrame: PlayFeedViewFrames.Default,
  };

  private readonly playerBoxScores = new PagedList({
    // The next page starts after the last item held, described by id, time and value alike,
    // whichever view is chosen. For the first page there is no last item, and all three are
    // undefined.
    request: ({ last }: Cursor<PlayerBoxScoreModel>) =>
      Api.Player.GetPerformancesForSquad({
        squadId: this.params.squadId,
        ...this.choice,
        beforeId: last?.id,
        beforeDateTime: last?.dateTime,
        beforeValue: last?.value,
      }),
    itemsOf: ({ playerBoxScores: items, emojiUsages }) =>
      PlayerBoxScoreStore.Process({ items, emojiUsages, registrationId: this.ContentRegistrationId }),
    // The same object that the request spreads, so the list is told of exactly the values its
    // pages depend on.
    filter: () => this.choice,
  });

  @actionBound private choose(choice: ViewChoice) {
    this.choice = choice;
  }

  override render() {
    const aggregationType = PlayFeedViewAggregationTypes[this.choice.view];
    return (
      <>
        <ViewFrameSelector {...this.choice} onChange={this.choose} />
        <PagedListView list={this.playerBoxScores} canRefresh={false}>
          {(items, options) => (
            <PlayerPerformancesFeed
              {...options}
              items={items}
              aggregationType={aggregationType}
              hasViewFrame={false}
            />
          )}
        </PagedListView>
      </>
    );
  }
}
