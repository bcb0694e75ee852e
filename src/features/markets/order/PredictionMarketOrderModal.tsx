/*
 * Connects one OrderDraft to the screen around it. A fetch brings the market and the settings, and
 * the form then mounts the keypad. Its value runs through a reaction into the draft, which asks
 * for a quote over the socket. The button submits the draft, and the socket's OrderUpdated event
 * ends the order, either with a message in the form or with a ticket over the sheet. Closing the
 * ticket hands the order to the opener, while closing the form only cancels.
 */
import { actionBound, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { MarketOrderSettings, MarketRecord, OrderMode, OrderRecord } from '@/api/records/predictions';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { ProductStore } from '@/core/stores/ProductStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { isSameId } from '@/core/tools/isSameId';
import { NoPredictions } from '@/features/markets/NoPredictions';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { CurrencyControlBalanceDisplay } from '@/shared/currency/CurrencyControlBalanceDisplay';
import { VirtualCurrencyInlinePurchase } from '@/shared/currency/purchase/VirtualCurrencyInlinePurchase';
import { withMarketUpdate } from '@/shared/markets/withMarketUpdate';
import { NumberEntryControl, type NumberEntryHandle } from '@/shared/numberEntry/NumberEntryControl';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { Checkbox } from '@/ui/inputs/Checkbox';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { takeBackButton } from '@/ui/modals/takeBackButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ChosenOutcome } from './ChosenOutcome';
import { OrderDraft } from './OrderDraft';
import { OrderFigures } from './OrderFigures';
import { PredictionMarketOrderDisplay } from './PredictionMarketOrderDisplay';

interface OrderModalProps extends ModalProps<{ order: OrderRecord }> {
  marketId: Id;
  selectedOutcomeId: Id;
  mode?: OrderMode;
  /** In place of the server's starting amount. */
  defaultValue?: number;
}

/** Buys an outcome or cashes it out. It asks and listens; the order itself is the `OrderDraft`. */
@SocketEnabled(SocketTypes.PredictionMarketOrder)
@ReactionEnabled
@FetchEnabled
@observer
export class PredictionMarketOrderModal extends ScreenComponent<OrderModalProps, 'PredictionMarketOrder'> {
  @observableRef private accessor market: MarketRecord | null = null;
  @observableRef private accessor settings: MarketOrderSettings | null = null;
  /**
   * Observable because both the amount reaction and the figures read the keypad through it, and
   * have to notice when it arrives or is replaced.
   */
  @observableRef private accessor numberControl: NumberEntryHandle | null = null;

  /**
   * Read from the props once, when the modal is created. It has to stand above the draft, whose
   * initializer uses it, since class fields are set in the order they are written.
   */
  private readonly subject = {
    marketId: this.props.marketId,
    outcomeId: this.props.selectedOutcomeId,
    mode: this.props.mode ?? 'buy',
  };
  /**
   * Starts as the opener's wish and is later overwritten with what was typed, so that a remounted
   * keypad can continue from there.
   */
  private defaultValue = this.props.defaultValue;
  /**
   * The arrow function looks up SendSocketEvent only when a quote is asked for, not while the
   * fields are being set.
   */
  private readonly draft = new OrderDraft(this.subject, (request, onAnswer) =>
    this.SendSocketEvent('GetExpectedPayout', request, onAnswer),
  );
  private releaseBackButton?: () => void;
  private readonly form = createRef<ScrollViewInstance>();

  /**
   * The instance id is the same one that the draft posts with its order, which ties the two
   * together.
   */
  get Params() {
    return { marketId: this.subject.marketId, orderInstanceId: this.draft.orderInstanceId };
  }

  Fetch = { Default: () => Api.Prediction.GetMarketOrderInfo(this.subject) };

  HandleFetch: FetchHandlers<PredictionMarketOrderModal> = {
    Default: ({ market, settings }) => {
      this.market = market;
      this.settings = settings;
    },
  };

  SocketHandlers: SocketHandlers<'PredictionMarketOrder'> = {
    // The draft decides what was lost with the old connection: an open quote is asked for again,
    // and an order under way is checked.
    connect: () => this.draft.HandleConnect(),
    // No new quote: the one that the user has seen is their limit.
    MarketUpdated: (update) => {
      // The helper works on lists, so the single market is wrapped in one and taken out again. An
      // update that comes before the fetch has nothing to change and is skipped.
      if (this.market) [this.market] = withMarketUpdate([this.market], update);
    },
    // This result, and not the reply to the request, is what marks the order as filled. It may
    // come first, or a second time after a reconnect.
    OrderUpdated: ({ order }) => this.draft.TakeResult(order),
  };

  readonly Reactions = [
    {
      // No keypad, empty text and text that is not a number all become 0, so the draft is always
      // given a real number.
      func: () => Number(this.numberControl?.value) || 0,
      action: (amount: number) => {
        // This also clears the last error and discards the old quote, so the button stays disabled
        // until the new amount has its own.
        this.draft.SetAmount(amount);
        // The reason for the last refusal may have pushed it out of view.
        this.form.current?.scrollTo({ y: 0 });
      },
    },
    { func: () => this.draft.warningMessage || this.draft.errorMessage, action: () => this.showTrouble() },
  ];

  override componentDidMount() {
    // Back must not skip the question about an order under way, nor keep a filled one from the opener.
    this.releaseBackButton = takeBackButton(this.props.navigation, () =>
      this.draft.order ? this._handleOrderDisplayPress() : this._handleClose(),
    );
  }

  override componentWillUnmount() {
    this.releaseBackButton?.();
    // Cancels a quote question that is still waiting for the typing pause, so that none is sent
    // after the modal has gone.
    this.draft.Dispose();
  }

  /**
   * Undefined before the market has loaded, and also when the market no longer lists the outcome.
   * The form tells the two apart by checking the market first.
   */
  private get selectedOutcome() {
    return this.market?.outcomes.find(({ id }) => isSameId(id, this.subject.outcomeId));
  }

  private readonly _handleClose = async () => {
    // The flag stays set after a fill too, which is why the back button looks for a filled order
    // before it comes here. Otherwise it would ask about an order that is already done.
    if (this.draft.isPlacingPosition) {
      const place = AppConfig.IsWeb ? 'the main menu' : 'the top of Home';
      const { confirmed } = await ModalStore.Modals.Confirmation({
        header: 'Close',
        text: `This will not cancel the order. You can view your predictions from ${place}.`,
      });
      // Staying changes nothing: the order goes on and the form keeps waiting for its result.
      if (!confirmed) return;
    }
    this.props.onCancel();
  };

  private readonly _handleOrderDisplayPress = () => {
    const { order } = this.draft;
    // Without a filled order there is nothing to hand to the opener, so the press is ignored.
    if (!order) return;
    HapticFeedbackTools.LightImpact();
    this.props.onConfirm({ order });
  };

  /**
   * Bound once, so the ref callback keeps its identity; with a new function on each render, React
   * would detach and attach the keypad every time. On detaching, the old handle must be read
   * before it is replaced below. If 25 was typed, 25 becomes the next default; if the field was
   * empty or 0, the earlier default stays.
   */
  @actionBound private _handleNumberControl(numberControl: NumberEntryHandle | null) {
    // A guest's sign-in loads the form anew, and the next keypad goes on with what was typed.
    if (!numberControl) this.defaultValue = Number(this.numberControl?.value) || this.defaultValue;
    this.numberControl = numberControl;
  }

  /** A small phone has no room for all of the form: what stands in the order's way comes into view by itself. */
  private readonly showTrouble = () => {
    // Runs when a message appears and again when the content changes size, because a message or a
    // top-up offer may get its full height only after the first scroll. With no message it leaves
    // the scroll position alone.
    if (this.draft.warningMessage || this.draft.errorMessage) this.form.current?.scrollToEnd();
  };

  private readonly renderForm = () => {
    const { market, settings, draft, selectedOutcome } = this;
    const { mode } = this.subject;
    // Both come from the same fetch, and the form needs both: the market for its outcome, the
    // settings for the keypad's limits.
    if (!market || !settings) return null;
    if (!selectedOutcome)
      return <NoPredictions phrase="Not available" instructions="This outcome is no longer offered." />;
    const accepts = ProductStore.AcceptPredictionPriceChanges;
    // The keypad starts at the kept default, or at the server's initial value if that is missing
    // or 0. It stays outside the scroll view, so scrolling to a message does not move it. On a low
    // window it goes beside the form instead of below it. The balance display reports changes to
    // the draft, which withdraws the top-up offer once the balance covers the amount.
    return (
      <>
        <View style={[styles.fill, WindowStore.IsLow && styles.sideBySide]}>
          <ScrollView
            ref={this.form}
            style={styles.fill}
            contentContainerStyle={styles.form}
            alwaysBounceVertical={false}
            onContentSizeChange={this.showTrouble}
          >
            {mode === 'buy' && <ChosenOutcome market={market} outcome={selectedOutcome} />}
            <OrderFigures
              draft={draft}
              mode={mode}
              keypad={this.numberControl}
              disclaimer={settings.disclaimer}
            />
            {settings.allowAcceptPriceChanges && (
              <KivoTouchable
                role="checkbox"
                aria-checked={accepts}
                onPress={ProductStore.ToggleAcceptPredictionPriceChanges}
                style={styles.accept}
              >
                <Checkbox size="sm" isSelected={accepts} />
                <KivoText type="label" color="primary" bold>
                  Accept price changes
                </KivoText>
              </KivoTouchable>
            )}
            <CurrencyControlBalanceDisplay
              size={10}
              type="label"
              disableCelebrating
              onBalanceChange={draft.HandleBalanceChange}
            />
            {draft.showZibUpsell && <VirtualCurrencyInlinePurchase style={styles.topUp} />}
          </ScrollView>
          <NumberEntryControl
            ref={this._handleNumberControl}
            presets={settings.presets}
            maxValue={settings.maxValue}
            defaultValue={this.defaultValue || settings.initialValue}
            style={[styles.keypad, WindowStore.IsLow && styles.besideForm]}
          />
        </View>
        <PrimaryButton
          text={`${mode === 'sell' ? 'Cash out' : 'Buy'} ${selectedOutcome.label}`}
          size="xl"
          textType="heading4"
          isLoading={draft.isPlacingPosition}
          isDisabled={draft.isSubmitDisabled}
          // The order's state keeps the button busy: its live result may come before the reply.
          onPress={() => void draft.Submit()}
          style={styles.submit}
        />
      </>
    );
  };

  override render() {
    // Read during render, so that the observer draws the ticket as soon as the live result is
    // stored.
    const { order } = this.draft;
    const isSale = this.subject.mode === 'sell';
    // The form stays mounted beneath the ticket, which comes last and covers it. The header falls
    // back to "Market" until the fetch has brought a label.
    return (
      <View style={[styles.fill, WindowStore.BottomInsetPadding]}>
        <TextButtonBar
          header={isSale ? 'Cash Out' : (this.market?.label ?? 'Market')}
          confirmText="Close"
          onConfirm={this._handleClose}
        />
        <Loaded load={this.Load()}>{this.renderForm}</Loaded>
        {order && this.market && (
          <PredictionMarketOrderDisplay
            order={order}
            outcomeLabel={`${isSale ? 'Cashed' : 'Bought'} ${this.selectedOutcome?.label ?? ''}`}
            onPress={this._handleOrderDisplayPress}
          />
        )}
      </View>
    );
  }
}

/**
 * In the side by side layout the form grows by 1 and the keypad by 0.7. Of the width that is left
 * after margins, the form gets 1 / 1.7, about 59 percent, and the keypad about 41.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  sideBySide: { flexDirection: 'row' },
  // Firefox scrolls by what letters reach below their line.
  form: { flexGrow: 1, paddingBottom: 4 },
  accept: { ...StyleConstants.Row, alignSelf: 'center', gap: 6, marginBottom: 12 },
  topUp: { marginTop: 8, marginHorizontal: StyleConstants.ScreenPadding },
  keypad: { marginHorizontal: 12, marginTop: 8 },
  // The packs of a top-up need the greater share.
  besideForm: { flex: 0.7 },
  submit: { alignSelf: 'stretch', marginHorizontal: StyleConstants.ScreenPadding, marginVertical: 8 },
});
