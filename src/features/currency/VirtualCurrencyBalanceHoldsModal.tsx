/*
 * Loads the holds on the balance and lists them, with a spinner before and a text if there are
 * none. The answer goes through `HandleFetch` into `holds`, which `renderHolds` reads when
 * `Loaded` calls it. The modal only shows things, so its confirm button is a plain close.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { BalanceHold } from '@/api/records/currency';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { Spinner } from '@/ui/feedback/Spinner';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { BalanceHoldItem } from './BalanceHoldItem';

/** The bids, offers and orders that tie up a part of the balance. */
@FetchEnabled
@observer
export class VirtualCurrencyBalanceHoldsModal extends ScreenComponent<ModalProps> {
  /**
   * Observed by reference: the list has to be replaced as a whole, not pushed to.
   */
  @observableRef private accessor holds: readonly BalanceHold[] = [];

  Fetch = { Default: () => Api.VirtualCurrency.GetBalanceHolds() };

  HandleFetch: FetchHandlers<VirtualCurrencyBalanceHoldsModal> = {
    Default: ({ holds }) => {
      // An answer without a list counts as no holds, so the length can be read without a check.
      this.holds = holds ?? [];
    },
  };

  /**
   * An arrow function in a field, because it is handed to `Loaded` without its object and still
   * needs `this`.
   */
  private readonly renderHolds = () =>
    this.holds.length > 0 ? (
      this.holds.map((hold) => <BalanceHoldItem key={hold.id} hold={hold} />)
    ) : (
      <EmptyState
        displayPhrase="No active holds"
        displayInstructions="Holds are placed when you bid on auctions or make offers"
        style={styles.lowered}
      />
    );

  /**
   * The bar stands outside both the scroll view and `Loaded`, so the modal can be closed while the
   * request is still running.
   */
  override render() {
    return (
      <>
        <TextButtonBar header="Holds" confirmText="Close" onConfirm={this.props.onClose} />
        <ScrollView contentContainerStyle={styles.content}>
          <Loaded load={this.Load()} placeholder={<Spinner style={styles.lowered} />}>
            {this.renderHolds}
          </Loaded>
        </ScrollView>
      </>
    );
  }
}

/**
 * The spinner and the empty text share `lowered`, so one takes the place of the other at the same
 * height.
 */
const styles = StyleSheet.create({
  content: { paddingTop: StyleConstants.ScreenPadding, paddingBottom: 48 },
  lowered: { marginTop: 100 },
});
