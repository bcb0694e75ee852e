import { Api } from '@/api/Api';
import type { CardOffer } from '@/api/records/marketplace';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { isSameId } from '@/core/tools/isSameId';
import { StringTools } from '@/core/tools/StringTools';
import { GoneCardStore } from '@/models/cards/GoneCardStore';
import { ModalStore } from '@/navigation/modals/ModalStore';

const MaxCounter = 10_000_000;

type OnComplete = (() => void) | undefined;

interface Step {
  header: string;
  text: string;
  request(): Promise<{ success?: boolean; message?: string }>;
  toast: 'Info' | 'Success';
  onDone?(): void;
  onComplete: OnComplete;
}

/** What can be done with one offer. Each action asks first, and only one is sent at a time. */
export class OfferActions {
  private isLoading = false;

  Accept({ id: offerId, copy, cardId, isUserPass, to }: CardOffer, onComplete: OnComplete) {
    return this.run({
      header: copy?.accept?.header || 'Accept offer',
      text:
        copy?.accept?.text ||
        'Are you sure you want to accept? You will be guaranteed to receive this offer.',
      request: () => Api.Collecting.CardMarketplaceAcceptOffer({ offerId }),
      toast: 'Success',
      onDone: () => {
        // Not if it was the buyer who has accepted a counter.
        if (!isUserPass && isSameId(to.userId, AuthStore.UserId)) GoneCardStore.Add([cardId]);
        // The card is sold, whatever buttons stay in view until the host has loaded it again.
        this.isLoading = true;
      },
      onComplete,
    });
  }

  Reject({ id: offerId }: CardOffer, onComplete: OnComplete) {
    return this.run({
      header: 'Reject offer',
      text: 'Are you sure you want to reject this offer?',
      request: () => Api.Collecting.CardMarketplaceRejectOffer({ offerId }),
      toast: 'Info',
      onComplete,
    });
  }

  Cancel({ id: offerId, copy }: CardOffer, onComplete: OnComplete) {
    return this.run({
      header: copy?.cancel?.header || 'Cancel offer',
      text: copy?.cancel?.text || 'Are you sure you want to cancel this offer?',
      request: () => Api.Collecting.CardMarketplaceCancelOffer({ offerId }),
      toast: 'Info',
      onComplete,
    });
  }

  async Counter({ id: offerId, amount, amountDisplay }: CardOffer, onComplete: OnComplete) {
    if (this.isLoading) return;
    const { confirmed, value } = await ModalStore.Modals.NumberEntryControl({
      defaultValue: 0,
      maxValue: MaxCounter,
      label: `Counter (above ${amountDisplay} Zib)`,
    });
    if (!confirmed) return;
    const counterAmount = Math.floor(Number(value)) || 0;
    if (counterAmount <= Number(amount)) {
      ToastStore.Info({ message: `Counter must be above ${amountDisplay} Zib` });
      return;
    }
    await this.run({
      header: 'Send counter',
      text: `Counter at ${StringTools.AddCommaToInteger(counterAmount)} Zib? They'll be able to accept and pay this amount.`,
      request: () => Api.Collecting.CardMarketplaceCounterOffer({ offerId, counterAmount }),
      toast: 'Success',
      onComplete,
    });
  }

  private async run({ header, text, request, toast, onDone, onComplete }: Step) {
    if (this.isLoading) return;
    const { confirmed } = await ModalStore.Modals.Confirmation({ header, text });
    // Quick presses on two buttons open two questions.
    if (!confirmed || this.isLoading) return;
    this.isLoading = true;
    const answer = await send(request(), { refusalToast: 'Info' });
    this.isLoading = false;
    if (answer) {
      ToastStore[toast]({ message: answer.message });
      onDone?.();
    }
    // A refusal mostly means that the offer has changed meanwhile, and of no answer that it may have.
    onComplete?.();
  }
}
