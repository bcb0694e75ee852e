/*
 * Loads the markets of one sport and keeps them current from socket updates. The filter decides
 * once, at construction, whether this instance deals in futures groups or game markets; the
 * request, the cards and the empty text all follow that choice. Fetches replace both lists, and
 * socket messages replace the list they concern. A host that changes sport or filter must mount a
 * new instance, as the markets feed does through its key.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { FuturesGroup, MarketRecord } from '@/api/records/predictions';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketTypes, type SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { PredictionFuturesContent } from '@/features/markets/futures/PredictionFuturesContent';
import { NoPredictions } from '@/features/markets/NoPredictions';
import { ClientPredictionTools } from '@/shared/games/ClientPredictionTools';
import { PredictionMarketCard } from '@/shared/markets/PredictionMarketCard';
import { withMarketUpdate } from '@/shared/markets/withMarketUpdate';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';

interface MarketsFeedContentProps {
  sport: SportTypes;
  /** Any but "futures" stands for the games. */
  selectedFilter?: Id;
}

/** The game markets or the futures of one sport, at live prices. It reads its props once. */
@SocketEnabled(SocketTypes.SportMarkets)
@FetchEnabled
@observer
export class MarketsFeedContent extends ScreenComponent<MarketsFeedContentProps> {
  /**
   * For this list and the next just the reference is observed, so an update has to assign a new
   * array; changing one in place would not redraw the cards.
   */
  @observableRef private accessor gameMarkets: readonly MarketRecord[] = [];
  @observableRef private accessor futuresGroups: readonly FuturesGroup[] = [];

  /**
   * Taken from the first props, so a later change of selectedFilter has no effect on this
   * instance. An undefined filter means the games.
   */
  private readonly showsFutures = this.props.selectedFilter === 'futures';

  readonly Params = { sport: this.props.sport };

  Fetch = {
    // The return type merges the two responses, with both lists optional, so that one handler can
    // take either.
    Default: (): Promise<{ gameMarkets?: MarketRecord[]; futuresGroups?: FuturesGroup[] }> =>
      this.showsFutures
        ? Api.Prediction.GetActiveFuturesGroupsBySport(this.Params)
        : Api.Prediction.GetActiveGameMarketsBySport(this.Params),
  };

  HandleFetch: FetchHandlers<MarketsFeedContent> = {
    Default: ({ gameMarkets, futuresGroups }) => {
      // A response is expected to bring one of the two lists; the other falls back to empty, as
      // does a list the server leaves out.
      this.gameMarkets = gameMarkets ?? [];
      this.futuresGroups = futuresGroups ?? [];
    },
  };

  SocketHandlers: SocketHandlers<'SportMarkets'> = {
    MarketUpdated: (update) => {
      // A market with a group id belongs to the futures. The update is then run against every
      // loaded group, and on a games instance that list is empty, so nothing happens. An update
      // without a market takes the other branch.
      if (update.market?.futuresGroupId) {
        this.futuresGroups = this.futuresGroups.map((futuresGroup) =>
          ClientPredictionTools.GetFuturesGroupMarketSocketUpdate({ ...update, futuresGroup }),
        );
      } else this.gameMarkets = withMarketUpdate(this.gameMarkets, update);
    },
  };

  /**
   * Passing isRefresh goes with the Refreshing.Default flag that the scroll view shows.
   */
  private readonly _handleRefresh = () => this.Request('Default', { isRefresh: true });

  private readonly renderCards = () => {
    const cards = this.showsFutures
      ? this.futuresGroups.map((group) => <PredictionFuturesContent key={group.id} futuresGroup={group} />)
      : this.gameMarkets.map((market) => <PredictionMarketCard key={market.id} market={market} />);
    // Reached through Loaded, so an empty list here is a result and not a pending request.
    if (cards.length > 0) return cards;
    const phrase = this.showsFutures ? 'No futures markets' : 'No game markets';
    return <NoPredictions phrase={phrase} instructions="Browse and discover prediction markets." />;
  };

  override render() {
    return (
      <ScreenScrollView
        onRefresh={this._handleRefresh}
        isRefreshing={this.Refreshing.Default}
        contentContainerStyle={styles.page}
      >
        <Loaded load={this.Load()}>{this.renderCards}</Loaded>
      </ScreenScrollView>
    );
  }
}

const styles = StyleSheet.create({ page: { paddingBottom: 48 } });
