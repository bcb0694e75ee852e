import { withTimeout } from 'es-toolkit';
import { action, actionBound, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import { isRefusal } from '@/api/RequestError';
import type {
  BoostSummaryEntry,
  MintPackAnswer,
  PackPurchaseInfo,
  PackReservation,
} from '@/api/records/cards';
import type { Id, Season } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ProductStore } from '@/core/stores/ProductStore';
import { ToastStore, UnconfirmedMessage } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { PackReveal } from '@/features/packs/reveal/PackReveal';
import { ModalStore } from '@/navigation/modals/ModalStore';

export interface PackChoice {
  /** The kind of pack, as the server spells it. */
  packIdentifer: string;
  sport: SportTypes;
  season: Season;
  gameId?: Id;
  entityId?: Id;
  /** Of a pack that was paid for earlier. */
  reservationId?: Id;
  source?: string;
}

/** How far it has come, and what there is to see. */
type Step =
  /** The message tells how the last mint went wrong. */
  | { stage: 'purchase'; message?: string }
  | { stage: 'shaking' }
  | { stage: 'opening' | 'reveal' | 'summary'; reveal: PackReveal; boostInfo: BoostSummaryEntry[] | null }
  | { stage: 'reservation'; reservation: PackReservation };

/** The sheet can't be left while it waits. */
const PatienceMs = 30_000;

/** One account's way from a pack's price to its cards. */
export class PackPurchase {
  @observableRef accessor info: PackPurchaseInfo;
  @observableRef accessor step: Step = { stage: 'purchase' };

  private readonly choice: PackChoice;
  private readonly userId = AuthStore.UserId;
  private readonly userName = AuthStore.UserName;
  private hasSheet = true;
  /** Maybe still under way when the sheet no longer waits: a new try joins it, and pays nothing more. */
  private sent: Promise<MintPackAnswer> | null = null;

  constructor(choice: PackChoice, info: PackPurchaseInfo) {
    this.choice = choice;
    this.info = info;
  }

  get isAnimatingPack() {
    return this.step.stage === 'shaking' || this.step.stage === 'opening';
  }

  get canOpen() {
    return !this.info.purchaseDisabledMessage && AuthStore.Balance >= this.info.cost;
  }

  get showsPrice() {
    return !this.info.purchaseDisabledMessage && !this.choice.reservationId;
  }

  get showsPriceChanges() {
    return this.showsPrice && Boolean(this.info.isCostDynamic) && this.choice.source === 'reservation';
  }

  readonly mint = oneAtATime(async () => {
    if (this.step.stage !== 'purchase') return;
    if (this.info.mintWarning && !(await this.confirm())) return;
    // One that was given up may have come during the question.
    if (this.step.stage !== 'purchase') return;
    this.begin();
    const sent = this.sent ?? this.send();
    await withTimeout(() => sent, PatienceMs)
      .then(this.take)
      .catch(this.fail);
  });

  /** The sheet can be taken away at any time: by a tapped notification, for one. */
  Leave() {
    this.hasSheet = false;
  }

  @actionBound showCards() {
    if (this.step.stage === 'opening') this.step = { ...this.step, stage: 'reveal' };
  }

  /** To a last card that is worth the wait, or else to the summary. */
  @actionBound speedAhead() {
    if (this.step.stage === 'reveal' && !this.step.reveal.onJumpToLast()) this.showSummary();
  }

  @actionBound private showSummary() {
    if (this.step.stage === 'reveal') this.step = { ...this.step, stage: 'summary' };
  }

  private send() {
    // The box is remembered on the device, and speaks for the user only where it can be seen.
    const acceptPriceChanges = this.showsPriceChanges && ProductStore.AcceptPriceChanges;
    const sent = Api.Collecting.MintPack({ ...this.choice, cost: this.info.cost, acceptPriceChanges });
    const settle = (answer?: MintPackAnswer) => {
      this.sent = null;
      if (answer && this.step.stage === 'purchase') this.take(answer);
    };
    sent.then(settle, () => settle());
    this.sent = sent;
    return sent;
  }

  private async confirm(): Promise<boolean> {
    const { mintWarning, cost } = this.info;
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: mintWarning?.header || 'Open pack',
      text: mintWarning?.message || `Are you sure you want to open this pack for ${cost} Zib?`,
    });
    return confirmed;
  }

  @action private begin() {
    this.step = { stage: 'shaking' };
  }

  @actionBound private fail(error: unknown) {
    const isRefused = isRefusal(error);
    this.step = { stage: 'purchase', message: isRefused ? undefined : UnconfirmedMessage };
    if (isRefused) ToastStore.Error({ error });
    else this.tell('may have been bought');
  }

  /** Without the sheet, or under another account, whoever has paid learns of it here. */
  private tell(fate: string): boolean {
    const isForeign = AuthStore.UserId !== this.userId;
    if (this.hasSheet && !isForeign) return false;
    const whose = isForeign ? `${this.userName}'s` : 'your';
    ToastStore.Info({ message: `The pack ${fate}. See ${whose} Cards tab.`, delay: 8000 });
    return true;
  }

  @actionBound private take({ pack, boostSummaryInfo, reservation, message, newCost }: MintPackAnswer) {
    if (this.tell(pack || reservation ? 'was bought' : 'was not bought')) return;
    if (pack) {
      const reveal = new PackReveal(pack, this.showSummary);
      this.step = { stage: 'opening', reveal, boostInfo: boostSummaryInfo ?? null };
    } else if (reservation) {
      HapticFeedbackTools.MediumImpact();
      this.step = { stage: 'reservation', reservation };
    } else {
      this.info = { ...this.info, cost: newCost ?? this.info.cost };
      this.step = { stage: 'purchase', message };
    }
  }
}
