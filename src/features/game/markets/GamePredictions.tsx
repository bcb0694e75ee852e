/*
 * Loads the prediction markets of a game and keeps them current from a socket. The fetch fills the
 * list, and each socket update replaces it with one that has the update worked in. Both write the
 * same observable field, from which the cards are drawn. The parent can read and set the scroll
 * position through the instance, and in slow mode a notice takes the place of the prices.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { MarketRecord } from '@/api/records/predictions';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { clearOfBar } from '@/features/game/bar/clearOfBar';
import type { GamePageProps } from '@/features/game/GamePageProps';
import { PredictionMarketCard } from '@/shared/markets/PredictionMarketCard';
import { withMarketUpdate } from '@/shared/markets/withMarketUpdate';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { TabScrollComponent } from '@/ui/tabs/TabScrollComponent';

/** The Markets tab: what can be predicted of this game, at live prices. */
@SocketEnabled(SocketTypes.GameMarkets)
@FetchEnabled
@observer
export class GamePredictions extends ScreenComponent<Omit<GamePageProps, 'ref'>> {
  /**
   * Only the reference is observed. A new list has to be assigned for the cards to change, since
   * altering this one in place would go unnoticed.
   */
  @observableRef private accessor markets: readonly MarketRecord[] = [];

  private readonly scrollView = createRef<TabScrollComponent>();

  /**
   * Read from the props once, when the instance is made. Another game needs another instance.
   */
  readonly Params = { gameId: this.props.gameId, sport: this.props.sport };

  Fetch = { Default: () => Api.Prediction.GetGameMarkets(this.Params) };

  /**
   * The handler goes by the same name as its request in `Fetch`, and the fetched list takes the
   * place of whatever was there.
   */
  HandleFetch: FetchHandlers<GamePredictions> = {
    Default: ({ markets }) => {
      this.markets = markets;
    },
  };

  SocketHandlers: SocketHandlers<'GameMarkets'> = {
    MarketUpdated: (update) => {
      this.markets = withMarketUpdate(this.markets, update);
    },
  };

  /**
   * Undefined until the scroll view is mounted.
   */
  get scrollOffsetY() {
    return this.scrollView.current?.scrollOffsetY;
  }

  /**
   * Does nothing before the scroll view is mounted, and the position is not kept for later.
   */
  scrollToOffset(to: { y: number }) {
    this.scrollView.current?.scrollToOffset(to);
  }

  /**
   * An arrow function, because it is handed to Loaded as a child and must keep its `this`. An
   * empty list gets words of its own, so the tab is not blank when a game has no markets.
   */
  private readonly renderMarkets = () =>
    this.markets.length > 0 ? (
      this.markets.map((market) => <PredictionMarketCard key={market.id} market={market} />)
    ) : (
      <EmptyState
        displayIcon="crystalBall"
        displayPhrase="No markets"
        displayInstructions="Markets for the game will show here"
        style={styles.empty}
      />
    );

  /**
   * In slow mode the other branch is not evaluated, so `Load` is not called from here and no card
   * is drawn. Once slow mode ends, the observer renders again and the markets appear.
   */
  override render() {
    return (
      <TabScrollComponent {...this.props} ref={this.scrollView} contentContainerStyle={clearOfBar}>
        {this.props.game?.isSlowmode ? (
          <EmptyState displayIcon="turtle" displayPhrase="No prices in slowmode" style={styles.empty} />
        ) : (
          <Loaded load={this.Load()}>{this.renderMarkets}</Loaded>
        )}
      </TabScrollComponent>
    );
  }
}

const styles = StyleSheet.create({
  empty: { marginTop: 48 },
});
