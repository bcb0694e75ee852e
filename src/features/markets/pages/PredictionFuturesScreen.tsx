/*
 * Shows one group of futures as a page: the group is fetched by the route's parameters, kept in
 * one observable field and drawn inside MarketPage. Market updates from the socket replace that
 * field, so the card and the rule sections follow without another request. A refresh repeats the
 * same Default request, and its answer overwrites what the socket updates had built up.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { FuturesGroup } from '@/api/records/predictions';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { PredictionFuturesContent } from '@/features/markets/futures/PredictionFuturesContent';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { ClientPredictionTools } from '@/shared/games/ClientPredictionTools';
import { MarketPage } from './MarketPage';

/**
 * The card is cut to this many markets while MarketPage reports a screenshot; otherwise maxMarkets
 * stays undefined.
 */
const PicturedMarkets = 3;

@SocketEnabled(SocketTypes.Market)
@FetchEnabled
@observer
export class PredictionFuturesScreen extends ScreenComponent<ScreenProps<'PredictionFutures'>> {
  @observableRef private accessor futuresGroup: FuturesGroup | null = null;

  readonly Params = { futuresGroupId: this.props.route.params.futuresId };

  Fetch = { Default: () => Api.Prediction.GetFuturesGroupEmbedById(this.props.route.params) };

  HandleFetch: FetchHandlers<PredictionFuturesScreen> = {
    Default: ({ futuresGroup }) => {
      this.futuresGroup = futuresGroup;
    },
  };

  SocketHandlers: SocketHandlers<'Market'> = {
    MarketUpdated: (update) => {
      const { futuresGroup } = this;
      // An update that comes before the first answer is dropped, as there is no group to apply it
      // to.
      if (!futuresGroup || !update.market) return;
      // The field is observed by reference, so a change is drawn when a different object is
      // assigned; altering the group in place would go unnoticed.
      this.futuresGroup = ClientPredictionTools.GetFuturesGroupMarketSocketUpdate({
        ...update,
        futuresGroup,
      });
    },
  };

  override render() {
    const { futuresGroup } = this;
    return (
      <MarketPage
        subject={this.Params}
        load={this.Load()}
        ruleSections={futuresGroup?.ruleSections}
        onRefresh={() => this.Request('Default', { isRefresh: true })}
        renderCard={({ isScreenshotting, onOrder }) =>
          futuresGroup && (
            <PredictionFuturesContent
              futuresGroup={futuresGroup}
              showAllMarkets
              maxMarkets={isScreenshotting ? PicturedMarkets : undefined}
              navigable={false}
              onOrder={onOrder}
            />
          )
        }
      />
    );
  }
}
