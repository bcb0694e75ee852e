/*
 * Shows a single prediction market as a page. The Default request fills one observable field,
 * socket updates replace its value, and render hands it to MarketPage as rule sections and as the
 * card. Until the first answer the field is null, and the page gets neither of the two.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { MarketRecord } from '@/api/records/predictions';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PredictionMarketCard } from '@/shared/markets/PredictionMarketCard';
import { withMarketUpdate } from '@/shared/markets/withMarketUpdate';
import { MarketPage } from './MarketPage';

@SocketEnabled(SocketTypes.Market)
@FetchEnabled
@observer
export class PredictionMarketScreen extends ScreenComponent<ScreenProps<'PredictionMarket'>> {
  @observableRef private accessor market: MarketRecord | null = null;

  readonly Params = { marketId: this.props.route.params.marketId };

  Fetch = { Default: () => Api.Prediction.GetMarketEmbedById(this.Params) };

  HandleFetch: FetchHandlers<PredictionMarketScreen> = {
    Default: ({ market }) => {
      this.market = market;
    },
  };

  SocketHandlers: SocketHandlers<'Market'> = {
    MarketUpdated: (update) => {
      // withMarketUpdate takes a list, so the market goes in as a list of one and the first
      // element comes back out. Before the market has loaded nothing happens: an update does not
      // stand in for the first answer.
      if (this.market) [this.market] = withMarketUpdate([this.market], update);
    },
  };

  override render() {
    const { market } = this;
    return (
      <MarketPage
        subject={this.Params}
        load={this.Load()}
        ruleSections={market?.ruleSections}
        onRefresh={() => this.Request('Default', { isRefresh: true })}
        renderCard={({ onOrder }) =>
          market && <PredictionMarketCard market={market} navigable={false} onOrder={onOrder} />
        }
      />
    );
  }
}
