/*
 * Shows one news item with its impression count inside the comments wrapper, and shares it with a
 * screenshot. The fetch passes the item through NewsStore and keeps the resulting model, to which
 * later socket updates are handed. Sharing goes through the screenshot taker, whose
 * `isScreenshotting` flag changes how the item is drawn while it is captured.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { SocketHandlers, SocketParams } from '@/api/sockets/SocketProtocol';
import { ActivityEntities, SocketTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { invariant } from '@/core/tools/invariant';
import type { NewsModel } from '@/models/sports/NewsModel';
import { NewsStore } from '@/models/sports/NewsStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { EntityCommentsWrapper } from '@/shared/comments/section/EntityCommentsWrapper';
import { NewsItemDisplay } from '@/shared/news/NewsItemDisplay';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareRequestListener } from '@/shared/sharing/ShareRequestListener';
import { ShareService } from '@/shared/sharing/ShareService';
import { AnimationTools } from '@/ui/AnimationTools';
import { Loaded } from '@/ui/feedback/Loaded';
import { ImpressionCount } from '@/ui/text/ImpressionCount';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** One report in full, above its comments. */
@SocketEnabled(SocketTypes.News)
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class NewsScreen extends ScreenComponent<ScreenProps<'News'>> {
  /**
   * Null until the first answer. Held by reference, since later updates go into the model and do
   * not replace it.
   */
  @observableRef private accessor news: NewsModel | null = null;

  private readonly newsId = this.props.route.params.newsId;
  /**
   * Shared by the view that wraps what is captured and by `share`, which starts the capture; both
   * need the same one.
   */
  private readonly taker = new ScreenshotTaker();

  Fetch = { Default: () => Api.News.GetNews({ newsId: this.newsId }) };

  HandleFetch: FetchHandlers<NewsScreen> = {
    Default: ({ news }) => {
      // An answer without an item stops here, before the store is handed something undefined.
      invariant(news, 'the answer has no report');
      // The store takes and returns a list: one item goes in, so the first one out is the model to
      // show.
      [this.news] = NewsStore.Process({ items: [news], registrationId: this.ContentRegistrationId });
      AnimationTools.LayoutDefault();
    },
  };

  get Params(): SocketParams<'News'> {
    return this.props.route.params;
  }

  /**
   * An update that arrives before the first answer is dropped, as there is no model yet to take
   * it.
   */
  SocketHandlers: SocketHandlers<'News'> = { NewsUpdated: ({ news }) => this.news?.update(news) };

  private readonly refresh = () => this.Request('Default', { isRefresh: true });

  /**
   * The item is read after the screenshot, so one that loaded meanwhile still counts. If this
   * screen has none, the store's copy serves; with neither, nothing is shared.
   */
  private readonly share = async () => {
    const screenshotInfo = await this.taker.Take();
    const news = this.news ?? NewsStore.Get(this.newsId);
    if (news) await ShareService.ShareNews({ news, screenshotInfo });
  };

  /**
   * During a capture the border and the interaction go and the branding appears. The impression
   * count sits outside the captured view, so it stays out of the picture.
   */
  private renderReport(news: NewsModel) {
    const { isScreenshotting } = this.taker;
    return (
      <>
        <CapturedView
          taker={this.taker}
          style={[styles.report, !isScreenshotting && ThemeStore.ItemBorderedStyle]}
        >
          <NewsItemDisplay news={news} interactive={!isScreenshotting} showBranding={isScreenshotting} />
        </CapturedView>
        <ImpressionCount
          timestamp={news.createdAt}
          impressionCount={news.impressionCount}
          style={styles.views}
        />
      </>
    );
  }

  override render() {
    // Read during this render, so that the observer redraws when the model arrives, and the
    // wrapper's `content` changes along with the report.
    const { news } = this;
    const { navigation, route } = this.props;
    return (
      <EntityCommentsWrapper
        entityType={ActivityEntities.News}
        entityId={this.newsId}
        content={news}
        params={route.params}
        onRefresh={this.refresh}
        navigation={navigation}
      >
        <Loaded load={this.Load()}>{() => news && this.renderReport(news)}</Loaded>
        <ShareRequestListener
          entityType={ActivityEntities.News}
          entityId={this.newsId}
          load={this.Load()}
          onShare={this.share}
        />
      </EntityCommentsWrapper>
    );
  }
}

const styles = StyleSheet.create({
  report: { ...StyleConstants.ItemPadding, zIndex: 1 },
  views: { paddingHorizontal: StyleConstants.ScreenPadding, paddingVertical: 8 },
});
