/*
 * Shows what the server offers for one card or several and sells them once the user confirms. The
 * props are turned into a pair of calls at construction: the fetch machinery runs the first for
 * the price, the "Sell" button the second. A sale ends in success, a refusal or an error, and
 * whether the drawer is still mounted decides if the outcome also reaches the host and the drawer
 * itself, or only toasts and onSold.
 */
import { action, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import { isGone, UnconfirmedError } from '@/api/RequestError';
import type { Id } from '@/api/records/common';
import type { QuickSellInfo } from '@/api/records/marketplace';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { DefaultErrorMessage, getUserMessage, ToastStore } from '@/core/stores/ToastStore';
import { isSameId } from '@/core/tools/isSameId';
import { GoneCardStore } from '@/models/cards/GoneCardStore';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { Spinner } from '@/ui/feedback/Spinner';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import { ModalButtons } from '@/ui/modals/ModalButtons';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

type QuickSellCardsModalProps = ModalProps & {
  /** Told of the sale, also if the drawer was dismissed while it ran and so has answered "not confirmed". */
  onSold?: () => unknown;
} & ({ cardId: Id; cardIds?: undefined } | { cardId?: Id; cardIds: Id[] });

/**
 * Tests cardIds first, so a list wins where both props are given, and even an empty list takes the
 * bulk calls. The ids come back as an array in both cases, so the sale need not tell them apart.
 */
function callsFor({ cardId, cardIds }: QuickSellCardsModalProps) {
  const { Collecting } = Api;
  return cardIds
    ? {
        ids: cardIds,
        getInfo: () => Collecting.GetCardQuickSellBulkInfo({ cardIds }),
        sell: () => Collecting.QuickSellCardsBulk({ cardIds }),
      }
    : {
        ids: [cardId],
        getInfo: () => Collecting.GetCardQuickSellInfo({ cardId }),
        sell: () => Collecting.QuickSellCard({ cardId }),
      };
}

/** Hands one card, or several, back for the Zib that the server offers. */
@FetchEnabled
@observer
export class QuickSellCardsModal extends ScreenComponent<QuickSellCardsModalProps> {
  @observableRef private accessor info: QuickSellInfo | null = null;
  @observable private accessor isLoading = false;
  @observable private accessor errorMessage = '';

  /**
   * Must stand above Fetch, whose initializer reads it. It is built once, so later props do not
   * change which cards are priced or sold.
   */
  private readonly calls = callsFor(this.props);
  private isOpen = false;

  Fetch = { Default: this.calls.getInfo };

  HandleFetch: FetchHandlers<QuickSellCardsModal> = {
    Default: ({ info }) => {
      this.info = info;
    },
  };

  HandleFetchError = {
    Default: (error: unknown) => this.setError(getUserMessage(error)),
  };

  override componentDidMount() {
    this.isOpen = true;
  }

  override componentWillUnmount() {
    this.isOpen = false;
  }

  @action private setError(message?: string) {
    // An empty message gets the default as well as a missing one, because render treats an empty
    // errorMessage as no error.
    this.errorMessage = message || DefaultErrorMessage;
  }

  @action private setLoading(isLoading: boolean) {
    this.isLoading = isLoading;
  }

  private readonly sell = async () => {
    // A second press during a sale stops here; the flag is set before the first await, so no press
    // can slip in between.
    if (this.isLoading) return;
    this.setLoading(true);
    // A lost answer becomes a success if the lookup shows the cards gone. Any other failure is put
    // in a toast and leaves answer undefined.
    const answer = await this.calls.sell().catch(async (error) => {
      if (error instanceof UnconfirmedError && (await this.isSold()))
        return { success: true, message: 'Sold' };
      ToastStore.Error({ error });
    });
    if (answer?.success) {
      ToastStore.Success({ message: answer.message });
      // isLoading stays true on this path, so the same cards cannot be sold again from this
      // drawer.
      GoneCardStore.Add(this.calls.ids);
      this.props.onSold?.();
      if (this.isOpen) this.props.onConfirm();
      return;
    }
    this.setLoading(false);
    if (!answer) return;
    if (this.isOpen) this.setError(answer.message);
    else ToastStore.Error({ message: answer.message });
  };

  /** It was only the answer that got lost if the cards are gone: all of them go, or none. */
  private isSold() {
    // Asks for the first card alone: for ids [1, 2] that is card 1. A different owner means sold;
    // if the lookup fails, isGone judges the error.
    return Api.Collecting.GetCardById({ cardId: this.calls.ids[0] }).then(
      ({ card }) => !isSameId(card.userId, AuthStore.UserId),
      isGone,
    );
  }

  override render() {
    // A failed price load leaves info null beside an errorMessage, so the alert stands alone. A
    // refused sale keeps info, so the amount, the message and the buttons show together and the
    // user can try again.
    const { info, errorMessage } = this;
    return (
      <DrawerScrollView contentContainerStyle={styles.content}>
        <KivoText type="heading4" bold role="heading">
          Quick sell
        </KivoText>
        {info && (
          <>
            <KivoText type="bigBody" numberOfLines={null}>
              {info.text}
            </KivoText>
            <VirtualCurrencyAmountDisplay
              amountDisplay={info.amountDisplay}
              type="heading1"
              size={24}
              style={styles.amount}
            />
          </>
        )}
        {!info && !errorMessage && <Spinner useDefaultSpacing />}
        {errorMessage ? (
          <KivoText role="alert" color="red" centered numberOfLines={null}>
            {errorMessage}
          </KivoText>
        ) : null}
        {info || !errorMessage ? (
          <ModalButtons
            cancelText="Cancel"
            onCancel={this.props.onCancel}
            isCancelDisabled={this.isLoading}
            confirmText="Sell"
            onConfirm={this.sell}
          />
        ) : null}
      </DrawerScrollView>
    );
  }
}

const styles = StyleSheet.create({
  content: { padding: StyleConstants.ScreenPadding, gap: 12 },
  amount: { alignSelf: 'center', marginVertical: 8 },
});
