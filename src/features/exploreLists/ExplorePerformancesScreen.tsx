/*
 * Shows a ranking of single-game performances that can be narrowed by position and by time frame.
 * Both choices are observable and go into the request as well as the filter of the paged list.
 * Replies pass through the shared store on their way to the feed, and the position options that
 * come along feed the selector.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { OptionRecord } from '@/api/records/common';
import { SportTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PlayerPerformancesFeed } from '@/shared/feeds/PlayerPerformancesFeed';
import { ViewFrameSelector } from '@/shared/feeds/ViewFrameSelector';
import { PositionSelector } from '@/shared/stats/PositionSelector';
import { PagedListView } from '@/ui/lists/PagedListView';
import { TimeFrame } from './TimeFrame';

/** The best and the worst games of a sport's players. */
@ContentRegistrationEnabled
@observer
export class ExplorePerformancesScreen extends ScreenComponent<ScreenProps<'ExplorePerformances'>> {
  /**
   * The fields below take their starting values from this one, so it has to come first.
   */
  private readonly params = this.props.route.params ?? {};
  private readonly frame = new TimeFrame(this.params);

  /**
   * Null if the opener named no position; from then on the selector decides.
   */
  @observable private accessor position = this.params.position ?? null;
  /** The first that came: those of a narrowed list might not lead back. */
  @observableRef private accessor positionOptions: readonly OptionRecord[] | undefined;

  private readonly performances = new PagedList({
    // The cursor is the last item's id with its value, not a time: after item 88 with the value
    // 31, the request has before 88 and beforeValue 31. The opener's dates travel inside Chosen,
    // so they are gone once the reader chooses another frame.
    request: ({ last }: Cursor<PlayerBoxScoreModel>) =>
      Api.Explore.GetPlayerBoxScores({
        sport: this.params.sport ?? SportTypes.All,
        experience: this.params.experience,
        position: this.position,
        ...this.frame.Chosen,
        before: last?.id,
        beforeValue: last?.value,
      }),
    itemsOf: ({ playerBoxScores: items, emojiUsages, positionOptions }) => {
      // Only a missing value is filled, so a reply without options leaves the place open for a
      // later one, while an empty list counts as an answer.
      this.positionOptions ??= positionOptions;
      return PlayerBoxScoreStore.Process({ items, emojiUsages, registrationId: this.ContentRegistrationId });
    },
    // Whatever the request reads besides the cursor belongs here too, or a change of it would
    // leave the old items standing.
    filter: () => [this.frame.Chosen, this.position],
  });

  /**
   * Bound, since the selector gets it as a bare function.
   */
  @actionBound private setPosition(position: string | null) {
    this.position = position;
  }

  override render() {
    // Choose can be taken off the frame because it is bound. AggregationType is worked out from
    // the chosen view at each render, so it follows the choice.
    const { Chosen, Choose, AggregationType } = this.frame;
    return (
      <>
        <PositionSelector
          position={this.position}
          positionOptions={this.positionOptions ?? []}
          onChange={this.setPosition}
        />
        <ViewFrameSelector {...Chosen} recentDisabled onChange={Choose} />
        <PagedListView list={this.performances} canRefresh={false}>
          {(items, options) => (
            <PlayerPerformancesFeed
              {...options}
              items={items}
              aggregationType={AggregationType}
              hasViewFrame={false}
            />
          )}
        </PagedListView>
      </>
    );
  }
}
