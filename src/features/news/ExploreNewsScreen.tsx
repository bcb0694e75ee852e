/*
 * Shows a paged feed of one sport's news below two selectors that narrow it. The route gives the
 * sport and the first choices; from then on the selectors write to `frame` and `type`, which both
 * the request and the filter of the list read. Each page passes through NewsStore before it is
 * grouped for the feed.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import { type NewsTypes, PlayFeedViewFrames, PlayFeedViews, SportTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { NewsModel } from '@/models/sports/NewsModel';
import { NewsStore } from '@/models/sports/NewsStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import type { ViewChoice } from '@/shared/feeds/ViewFrameTools';
import { Feed } from '@/ui/lists/feed/Feed';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import { PagedListView } from '@/ui/lists/PagedListView';
import { NewsFrameSelector } from './NewsFrameSelector';
import { NewsFrameTypeSelector } from './NewsFrameTypeSelector';

/** A sport's reports, day by day. */
@ContentRegistrationEnabled
@observer
export class ExploreNewsScreen extends ScreenComponent<ScreenProps<'ExploreNews'>> {
  /**
   * The route may come without params. Fields are set in order, so this one must stay above those
   * that read it.
   */
  private readonly params = this.props.route.params ?? {};

  @observable private accessor type = this.params.type ?? null;
  /**
   * Held by reference and replaced whole, so a change of view and frame together counts as one.
   */
  @observableRef private accessor frame: ViewChoice = {
    view: PlayFeedViews.Recent,
    viewFrame: this.params.viewFrame ?? PlayFeedViewFrames.Default,
  };

  private readonly news = new PagedList({
    // Pages go back in time: each asks for what came before the last item held. With no last item,
    // `before` is undefined and the newest page is asked for.
    request: ({ last }: Cursor<NewsModel>) =>
      Api.Explore.GetNews({
        sport: this.params.sport ?? SportTypes.All,
        ...this.frame,
        type: this.type,
        before: last?.createdAt,
      }),
    itemsOf: ({ news }) => NewsStore.Process({ items: news, registrationId: this.ContentRegistrationId }),
    // What the list depends on besides its cursor. The sport is left out, as it stays the same
    // while the screen lives.
    filter: () => [this.frame, this.type],
  });

  @actionBound private setFrame(frame: ViewChoice) {
    this.frame = frame;
  }

  @actionBound private setType(type: NewsTypes | null) {
    this.type = type;
  }

  override render() {
    return (
      <>
        <NewsFrameSelector {...this.frame} onChange={this.setFrame} />
        <NewsFrameTypeSelector type={this.type} onChange={this.setType} />
        <PagedListView list={this.news} canRefresh={false}>
          {(news, options) => <Feed {...options} items={FeedTools.AggregateNewsForDay({ news })} />}
        </PagedListView>
      </>
    );
  }
}
