/*
 * Runs the bid form of one listing. The fetched bid info sets the limits and the starting amount;
 * the presets and the slider then change that one amount, and the button sends it. A refusal may
 * bring newer info, which resets the form, and may open a currency purchase inside it. A success
 * shows a toast and hands the updated listing to the caller. Failure text lives in a separate
 * object that is told when the form mounts and unmounts.
 */
import { action, actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { BidInfo, CardListing } from '@/api/records/marketplace';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { StringTools } from '@/core/tools/StringTools';
import { CurrencyControlBalanceDisplay } from '@/shared/currency/CurrencyControlBalanceDisplay';
import { VirtualCurrencyInlinePurchase } from '@/shared/currency/purchase/VirtualCurrencyInlinePurchase';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { RangeInput } from '@/ui/inputs/RangeInput';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { BidPresets } from './BidPresets';
import { FormFailure } from './FormFailure';

interface CardMarketplaceBidModalProps extends ModalProps<{ listingInfo?: Partial<CardListing> }> {
  listingId: Id;
}

/**
 * Taken from the request itself, so it follows a change in the answer's type.
 */
type BidAnswer = Awaited<ReturnType<typeof Api.Collecting.PlaceCardMarketplaceListingBid>>;

/** Lets the user choose an amount and sends it. Whether it is enough, in time and covered is the server's to say. */
@FetchEnabled
@observer
export class CardMarketplaceBidModal extends ScreenComponent<CardMarketplaceBidModalProps> {
  /**
   * Null until the first answer; render draws no form before that.
   */
  @observableRef private accessor info: BidInfo | null = null;
  /**
   * The amount that is shown and sent. The loaded info, the presets and the slider all write here.
   */
  @observable private accessor bidAmount = 0;
  /**
   * Once a refusal has turned this on, it stays on for the life of the form.
   */
  @observable private accessor showInlinePurchase = false;
  /** The slider reads its value once: a new key makes it follow. */
  @observable private accessor rangeInputNonce = 0;
  private readonly failure = new FormFailure();
  /** The balance that a bid was refused for, while the form says so. */
  private shortBalance: number | null = null;
  /**
   * Lets the form scroll down to a failure message.
   */
  private readonly form = createRef<ScrollViewInstance>();

  Fetch = { Default: () => Api.Collecting.GetCardMarketplaceListingBidInfo(this.props) };

  HandleFetch: FetchHandlers<CardMarketplaceBidModal> = { Default: ({ info }) => this.setInfo(info) };

  /**
   * Paired with the call on unmount. Sending a bid takes time, and its end asks this object
   * whether the form is still on screen.
   */
  override componentDidMount() {
    this.failure.Enter();
  }

  override componentWillUnmount() {
    this.failure.Leave();
  }

  /**
   * Serves the first load and a refusal with newer info. In both cases the starting price replaces
   * whatever amount was chosen, and the raised counter rebuilds the slider with the new limits and
   * value.
   */
  @action private setInfo(info: BidInfo) {
    this.info = info;
    this.bidAmount = info.startingBidPrice;
    this.rangeInputNonce += 1;
  }

  /**
   * Raising the counter is what moves the slider. Without it the number below would change while
   * the slider stayed at its old place.
   */
  @actionBound private choose(amount: number) {
    HapticFeedbackTools.LightImpact();
    this.bidAmount = amount;
    this.rangeInputNonce += 1;
  }

  /**
   * Leaves the counter alone, because rebuilding the slider here would break off the drag that is
   * reporting. The tap is felt on a real change: 100 to 110 gives one, 100 to 100 none.
   */
  @actionBound private slide(amount: number) {
    if (amount !== this.bidAmount) HapticFeedbackTools.LightImpact();
    this.bidAmount = amount;
  }

  /**
   * Newer info goes in before the message is shown. The balance is noted just for refusals that
   * offer a purchase; after another refusal a change of balance leaves the message standing.
   */
  @action private takeRefusal({ message, updatedInfo, showInlinePurchase }: BidAnswer) {
    if (updatedInfo) this.setInfo(updatedInfo);
    if (showInlinePurchase) {
      this.showInlinePurchase = true;
      this.shortBalance = AuthStore.Balance;
    }
    this.failure.Show({ message });
  }

  /** A larger balance may be enough. */
  private readonly handleBalanceChange = () => {
    // Refused at a balance of 500, a rise to 700 clears the message, while 500 or 400 keeps it.
    if (this.shortBalance !== null && AuthStore.Balance > this.shortBalance) this.failure.Clear();
  };

  private readonly placeBid = async () => {
    const { listingId, onConfirm } = this.props;
    // The old message and the noted balance go together before sending. A balance left from an
    // earlier refusal could otherwise clear a message that has nothing to do with it.
    this.failure.Clear();
    this.shortBalance = null;
    HapticFeedbackTools.LightImpact();
    try {
      const answer = await Api.Collecting.PlaceCardMarketplaceListingBid({
        listingId,
        bidAmount: this.bidAmount,
      });
      // A refusal is an ordinary answer without success, whereas a request that throws ends in the
      // catch below. Both leave the form open for another try.
      if (!answer.success) return this.takeRefusal(answer);
      ToastStore.Success({ message: 'Bid placed' });
      // The bid stands even if the form was dismissed meanwhile, so the toast comes regardless,
      // but the confirm callback runs just while the form is on screen.
      if (this.failure.IsOnScreen) onConfirm({ listingInfo: answer.listingInfo });
    } catch (error) {
      this.failure.Show({ error });
    }
  };

  /** The top-up comes above the reason, and would push it out of a small phone's view. */
  private readonly showFailure = () => {
    // Runs when the content changes size, by which time the new message has been laid out. Without
    // a message nothing scrolls, so the form's first layout stays at the top.
    if (this.failure.Message) this.form.current?.scrollToEnd();
  };

  /**
   * Gets the info as an argument, so it need not deal with null. The slider takes the amount as
   * its default value and the text below it shows the current one, which is how the two agree
   * after a rebuild as well as during a drag.
   */
  private renderForm(info: BidInfo) {
    return (
      <>
        <View style={styles.section}>
          <KivoTextHeader>Current bid</KivoTextHeader>
          <VirtualCurrencyAmountDisplay amountDisplay={info.lastBidAmountDisplay} type="heading4" />
        </View>
        <BidPresets info={info} onChoose={this.choose} style={styles.section} />
        <View>
          <KivoTextHeader>Custom bid</KivoTextHeader>
          <RangeInput
            key={this.rangeInputNonce}
            aria-label="Custom bid"
            min={info.minCustomBid}
            max={info.maxCustomBid}
            defaultValue={this.bidAmount}
            increment={info.increment}
            incrementRanges={info.incrementRanges}
            isLabelExternal
            yieldsToScroll
            onChange={this.slide}
          />
          <VirtualCurrencyAmountDisplay
            amountDisplay={StringTools.AddCommaToInteger(this.bidAmount)}
            type="heading1"
            style={styles.centered}
          />
        </View>
        <View style={styles.section}>
          {info.disclaimer ? <KivoText {...paragraph}>{info.disclaimer}</KivoText> : null}
          {info.secondaryDisclaimer ? (
            <KivoText {...paragraph} type="fine" color="secondary">
              {info.secondaryDisclaimer}
            </KivoText>
          ) : null}
        </View>
        {this.showInlinePurchase && <VirtualCurrencyInlinePurchase />}
        {this.failure.Message && (
          <KivoText {...paragraph} role="alert" color="red">
            {this.failure.Message}
          </KivoText>
        )}
        <PrimaryButton text="Place Bid" onPress={this.placeBid} />
        <CurrencyControlBalanceDisplay onBalanceChange={this.handleBalanceChange} style={styles.centered} />
      </>
    );
  }

  /**
   * Loading and a null info are checked separately, which also narrows the type for the form.
   */
  override render() {
    return (
      <DrawerScrollView
        scrollRef={this.form}
        contentContainerStyle={styles.content}
        onContentSizeChange={this.showFailure}
      >
        <Loaded load={this.Load()}>{() => this.info && this.renderForm(this.info)}</Loaded>
      </DrawerScrollView>
    );
  }
}

/**
 * Spread before a text's other props, so a single text can still override these.
 */
const paragraph = { centered: true, numberOfLines: null };

const styles = StyleSheet.create({
  content: { padding: StyleConstants.ScreenPadding, gap: 14 },
  section: { gap: 6 },
  centered: { alignSelf: 'center' },
});
