/*
 * Runs the sheet that takes a pack from its price to its cards. The fetch brings the price info,
 * from which a `PackPurchase` is made; from then on its `step` picks the stage to render. The
 * bar's button, the back button and the stages' own finish callbacks meet in `advance`, so they
 * obey the same rule about when the sheet may close. On unmount the purchase is told that its
 * sheet has gone, and reports a late outcome by toast.
 */
import { pick } from 'es-toolkit';
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { BoostSummaryEntry } from '@/api/records/cards';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { PackOpeningAnimation } from '@/features/packs/opening/PackOpeningAnimation';
import { ShakingPackDisplay } from '@/features/packs/opening/ShakingPackDisplay';
import { PackRevealDisplay } from '@/features/packs/reveal/PackRevealDisplay';
import { PackSummaryDisplay } from '@/features/packs/reveal/PackSummaryDisplay';
import { Loaded } from '@/ui/feedback/Loaded';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { takeBackButton } from '@/ui/modals/takeBackButton';
import { PackOffer } from './PackOffer';
import { type PackChoice, PackPurchase } from './PackPurchase';
import { PackReservationDisplay } from './PackReservationDisplay';

interface PackPurchaseModalProps extends PackChoice, ModalProps<{ boostInfo: BoostSummaryEntry[] | null }> {}

/**
 * Just these props reach the price request and the mint, which spreads the choice into its
 * payload. A field added to `PackChoice` has to be added here as well, or it is silently left out.
 */
const Chosen = ['packIdentifer', 'sport', 'season', 'gameId', 'entityId', 'reservationId', 'source'] as const;

/** Where a pack is paid for, opened and looked through. It cannot be left between the payment and the cards. */
@FetchEnabled
@observer
export class PackPurchaseModal extends ScreenComponent<PackPurchaseModalProps> {
  /**
   * Null until the info has been fetched. Each handled answer puts a new purchase here, which
   * starts again at the 'purchase' step.
   */
  @observableRef private accessor purchase: PackPurchase | null = null;
  /** The pack shakes and tears where it was dragged. */
  @observable private accessor packTopOffset = 0;
  private readonly choice = pick(this.props, Chosen);
  private releaseBackButton?: () => void;

  Fetch = { Default: () => Api.Collecting.GetPackPurchaseInfo(this.choice) };

  HandleFetch: FetchHandlers<PackPurchaseModal> = {
    Default: ({ info }) => {
      this.purchase = new PackPurchase(this.choice, info);
    },
  };

  override componentDidMount() {
    this.releaseBackButton = takeBackButton(this.props.navigation, this.advance);
  }

  /**
   * The request itself isn't cancelled. `Leave` only makes its outcome go to a toast, since there
   * is no stage left to show it.
   */
  override componentWillUnmount() {
    this.releaseBackButton?.();
    this.purchase?.Leave();
  }

  /**
   * Does nothing while the pack shakes or opens, turns to the next card during the reveal, and
   * otherwise closes the sheet. Boost info is handed back from the summary alone; closing at the
   * price, or before the info has loaded, gives null.
   */
  private readonly advance = () => {
    const { purchase } = this;
    if (purchase?.isAnimatingPack) return;
    const step = purchase?.step;
    if (step?.stage === 'reveal') step.reveal.onNextCard();
    else this.props.onConfirm({ boostInfo: step?.stage === 'summary' ? step.boostInfo : null });
  };

  /**
   * Bound to a long press on the bar and to the reveal's jump. Outside the reveal there is nothing
   * to skip, so it acts like a plain tap.
   */
  private readonly speedAhead = () => {
    if (this.purchase?.step.stage === 'reveal') this.purchase.speedAhead();
    else this.advance();
  };

  /**
   * Measured while the offer is on screen and kept after it has gone, because the animation that
   * replaces it uses the value as its top padding.
   */
  @actionBound private handlePackLayout({ nativeEvent }: LayoutChangeEvent) {
    this.packTopOffset = nativeEvent.layout.y;
  }

  private renderStage(purchase: PackPurchase) {
    const { step, info } = purchase;
    switch (step.stage) {
      case 'purchase':
        return <PackOffer purchase={purchase} onPackLayout={this.handlePackLayout} />;
      case 'reservation':
        return <PackReservationDisplay reservation={step.reservation} onFinish={this.advance} />;
      case 'reveal':
        return <PackRevealDisplay reveal={step.reveal} onJumpAhead={this.speedAhead} />;
      case 'summary': {
        const { pack } = step.reveal;
        return <PackSummaryDisplay pack={pack} boostInfo={step.boostInfo} onFinish={this.advance} />;
      }
      // Takes 'shaking' and 'opening'. Both share one container, so the pack keeps its place when
      // the answer arrives. The end of the opening calls `showCards`, which moves on to 'reveal'.
      default:
        return (
          <View style={[styles.animation, { paddingTop: this.packTopOffset }]}>
            {step.stage === 'opening' ? (
              <PackOpeningAnimation pack={info} onFinish={purchase.showCards} />
            ) : (
              <ShakingPackDisplay pack={info} />
            )}
          </View>
        );
    }
  }

  override render() {
    const { purchase } = this;
    const step = purchase?.step;
    // The key `reveal` exists from 'opening' through 'summary', so 'Next' appears as soon as there
    // are cards. At the summary the bar gets no text, and `PackSummaryDisplay` is given the way
    // out instead.
    const label = step && 'reveal' in step ? 'Next' : 'Cancel';
    return (
      <>
        <TextButtonBar
          header="Pack"
          confirmText={step?.stage === 'summary' ? null : label}
          isLoading={step?.stage === 'shaking'}
          onConfirm={this.advance}
          onLongConfirm={this.speedAhead}
        />
        <Loaded load={this.Load()}>{() => purchase && this.renderStage(purchase)}</Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({ animation: { flex: 1, alignItems: 'center', overflow: 'hidden' } });
