/*
 * Loads a single offer by the route's parameters and shows it in the middle of the screen, or says
 * that it is gone. The answer is stored in one observable field, which the render callback reads.
 * After an action the card calls reload, which requests the offer anew, so the buttons follow the
 * server's new flags.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { CardOffer } from '@/api/records/marketplace';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { WindowStore } from '@/core/stores/WindowStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { CardMarketplaceOffer } from './CardMarketplaceOffer';

/** One offer, as a link, a hold or the market data leads to it. */
@FetchEnabled
@observer
export class CardMarketplaceOfferScreen extends ScreenComponent<ScreenProps<'CardMarketplaceOffer'>> {
  /**
   * Observed by reference: a new answer replaces the object and redraws, a change inside it would
   * not.
   */
  @observableRef private accessor offer: CardOffer | null = null;

  Fetch = { Default: () => Api.Collecting.GetCardMarketplaceOffer(this.props.route.params) };

  HandleFetch: FetchHandlers<CardMarketplaceOfferScreen> = {
    Default: ({ offer }) => {
      // An answer without an offer becomes null, which leads to the message that it no longer
      // exists.
      this.offer = offer ?? null;
    },
  };

  /**
   * A field and not an inline function, so the memoized card gets the same callback on each
   * render.
   */
  private readonly reload = () => void this.Request();

  private readonly renderOffer = () =>
    this.offer ? (
      <CardMarketplaceOffer offer={this.offer} onComplete={this.reload} />
    ) : (
      <KivoText color="secondary" centered numberOfLines={null} style={styles.gone}>
        This offer no longer exists
      </KivoText>
    );

  override render() {
    return (
      <ScreenScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.content, WindowStore.BottomInsetPaddingWithBuffer]}
      >
        <Loaded load={this.Load()}>{this.renderOffer}</Loaded>
      </ScreenScrollView>
    );
  }
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingTop: 8 },
  gone: { marginBottom: 24 },
});
