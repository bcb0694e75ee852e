/*
 * Lists the plays of a squad's players page by page. Unlike a screen with its own choice, this one
 * reads view and frame from SquadViewStore under the sport, and the selector writes back there.
 * Requests, filter and render go through the same getter, so they work from the same choice. The
 * list is mounted once the store is initialized.
 */
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import { PlayFeedViewAggregationTypes } from '@/constants/EntityDisplay';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PlayFeed } from '@/shared/feeds/PlayFeed';
import { ViewFrameSelector } from '@/shared/feeds/ViewFrameSelector';
import { PagedListView } from '@/ui/lists/PagedListView';
import { SquadViewStore } from './SquadViewStore';

/** The plays of a squad's players. */
@ContentRegistrationEnabled
@observer
export class SquadPlaysScreen extends ScreenComponent<ScreenProps<'SquadPlays'>> {
  private readonly params = this.props.route.params;

  private readonly plays = new PagedList({
    // Continues from the last play held, by creation time and value. Both are undefined for the
    // first page, which has no last play.
    request: ({ last }: Cursor<PlayModel>) =>
      Api.Player.GetPlaysForSquad({
        squadId: this.params.squadId,
        ...this.choice,
        beforeCreatedAt: last?.createdAt,
        beforeValue: last?.value,
      }),
    itemsOf: ({ plays, emojiUsages }) =>
      PlayStore.Process({ items: plays, emojiUsages, registrationId: this.ContentRegistrationId }),
    filter: () => this.choice,
  });

  /**
   * Looked up anew at each use and not copied into a field, so a choice made in the selector
   * reaches the next request.
   */
  private get choice() {
    return SquadViewStore.Of(this.params.sport);
  }

  override render() {
    // The feed must know how the chosen view aggregates plays, so this is worked out again with
    // each render.
    const aggregationType = PlayFeedViewAggregationTypes[this.choice.view];
    return (
      <>
        <ViewFrameSelector
          {...this.choice}
          onChange={(choice) => SquadViewStore.Choose(this.params.sport, choice)}
        />
        {/* The first page is already that of the stored choice. */}
        {SquadViewStore.Initialized && (
          <PagedListView list={this.plays} canRefresh={false}>
            {(plays, options) => (
              <PlayFeed {...options} plays={plays} aggregationType={aggregationType} hasViewFrame={false} />
            )}
          </PagedListView>
        )}
      </>
    );
  }
}
