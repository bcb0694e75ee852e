/*
 * Shows a median price for a card next to a button that opens the full market data. The component
 * fetches the preview through its Fetch and HandleFetch pair, stores it, and draws it in place of
 * the spinner. The button does not depend on the answer and passes on the same card, listing type
 * and purpose.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { MedianPreview } from '@/api/records/marketplace';
import type { CardMarketplaceListingTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { Spinner } from '@/ui/feedback/Spinner';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ZibPriceDisplay } from './ZibPriceDisplay';

interface FmvMedianPreviewProps {
  cardId?: Id;
  listingType: CardMarketplaceListingTypes;
  type?: 'list' | 'offer';
}

/** The going price, beside the one that the user is setting. If it cannot be had, the button stands alone. */
@FetchEnabled
@observer
export class FmvMedianPreview extends ScreenComponent<FmvMedianPreviewProps> {
  /**
   * Null stands for not loaded, failed and not available alike; in each case no figure is drawn.
   */
  @observableRef private accessor medianPreview: MedianPreview | null = null;

  Fetch = {
    Default: async () => {
      const { cardId, listingType, type } = this.props;
      // Without a card there is nothing to ask, so the fetch ends with null and no request is
      // made.
      return cardId ? Api.Collecting.GetFairMarketValueMedianPreview({ cardId, listingType, type }) : null;
    },
  };

  HandleFetch: FetchHandlers<FmvMedianPreview> = {
    Default: (answer) => {
      // Both a null answer and one without a preview end as null, which also clears an older
      // figure.
      this.medianPreview = answer?.medianPreview ?? null;
    },
  };

  /**
   * A held preview goes before the spinner, so the figure stays up during a reload. The spinner
   * also needs a cardId, as the fetch without one has nothing to wait for.
   */
  override render() {
    const { cardId, listingType, type } = this.props;
    const { medianPreview: preview } = this;
    return (
      <View style={styles.row}>
        <View style={styles.figure}>
          {preview ? (
            <>
              <KivoText color="secondary" style={styles.label}>
                {preview.label}
              </KivoText>
              <ZibPriceDisplay amount={preview.value} />
            </>
          ) : (
            Boolean(cardId && this.Fetching.Default) && <Spinner />
          )}
        </View>
        <IconTextButton
          text="View market data"
          onPress={() => void ModalStore.Modals.CardMarketplaceFmv({ cardId, listingType, type })}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, justifyContent: 'space-between', gap: 8, paddingVertical: 8 },
  figure: { ...StyleConstants.Row, flexShrink: 1, gap: 8 },
  label: { flexShrink: 1 },
});
