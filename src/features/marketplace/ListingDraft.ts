/*
 * Holds the user's choices for a new listing or offer, starts them from the server's terms and
 * sends them. The form reads the observable fields and changes them through the actions;
 * disabledMessage then derives the text to show, with a failure of the last attempt ahead of the
 * draft's own checks. Changing a price or the bidding switch clears that failure, so the text
 * follows the current input again.
 */
import throttle from 'es-toolkit/compat/throttle';
import { action, actionBound, computed, observable, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type {
  CardListing,
  CardOffer,
  ListingCreationInfo,
  ListingNotificationOption,
  ListingNotificationSettings,
} from '@/api/records/marketplace';
import type { CardMarketplaceListingTypes } from '@/constants/SharedConstants';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { AnimationTools } from '@/ui/AnimationTools';
import type { FormFailure } from './FormFailure';

export interface DraftSubject {
  listingType: CardMarketplaceListingTypes;
  /** Of the card or the pass. */
  cardId: Id;
  /** Left out, a listing. */
  type?: 'offer' | 'list';
}

/**
 * What a successful send returns, as the modal hands it to its caller.
 */
export type Created = { listing?: CardListing; offer?: CardOffer };

interface DraftTerms {
  info: ListingCreationInfo;
  notificationOptions?: ListingNotificationOption[];
}

/** What the user has chosen for a listing or an offer, within the server's terms. */
export class ListingDraft {
  readonly subject: DraftSubject;
  readonly info: ListingCreationInfo;
  readonly notificationOptions: readonly ListingNotificationOption[];
  /** The starting bid of a listing, or the amount of an offer. */
  @observable accessor minBidPrice: number;
  @observable accessor buyNowPrice: number;
  @observable accessor allowBids = false;
  /**
   * Undefined when the terms offer no durations; the message then asks for one and the modal's
   * button is disabled.
   */
  @observable accessor durationInHours: number | undefined;
  @observableRef accessor notificationSettings: ListingNotificationSettings;
  private readonly failure: FormFailure;
  /**
   * A dragged slider reports many values in a row. At most one tap comes per 200 ms, and without
   * the trailing call none follows after the finger has stopped.
   */
  private readonly tap = throttle(() => HapticFeedbackTools.LightImpact(), 200, { trailing: false });

  /**
   * Both prices begin at the lowest allowed bid, the duration at the first option, and each
   * notification at its default, with a missing default counting as off.
   */
  constructor(subject: DraftSubject, { info, notificationOptions }: DraftTerms, failure: FormFailure) {
    this.subject = subject;
    this.info = info;
    this.notificationOptions = notificationOptions ?? [];
    this.failure = failure;
    this.minBidPrice = info.minBidPrice;
    this.buyNowPrice = info.minBidPrice;
    this.durationInHours = info.durationOptions[0]?.value;
    this.notificationSettings = Object.fromEntries(
      this.notificationOptions.map(({ id, defaultValue }) => [id, Boolean(defaultValue)]),
    );
  }

  get isOffer() {
    return this.subject.type === 'offer';
  }

  /** The rule about the prices only warns: the server judges. */
  @computed get disabledMessage() {
    // A failure hides the other messages until it is cleared.
    if (this.failure.Message) return this.failure.Message;
    if (!this.durationInHours) return 'Please select a duration';
    // Equal prices count as too low: with a starting bid of 100, a price of 100 warns and 101 does
    // not. As both prices start out equal, switching bids on brings the warning until the price is
    // raised.
    const isTooLow = this.allowBids && this.buyNowPrice <= this.minBidPrice;
    return isTooLow ? 'Price must be higher than the starting bid' : null;
  }

  @action SetPrice(price: 'minBidPrice' | 'buyNowPrice', value: number) {
    // Compared before the assignment below, so a repeated value gives no tap.
    if (value !== this[price]) this.tap();
    this.failure.Clear();
    this[price] = value;
  }

  @actionBound ToggleBids() {
    // Called before the change, so that the layout that follows from it is animated.
    AnimationTools.LayoutDefault();
    this.failure.Clear();
    this.allowBids = !this.allowBids;
  }

  @actionBound SetDuration(hours: number) {
    HapticFeedbackTools.LightImpact();
    this.durationInHours = hours;
  }

  @actionBound ToggleNotification(id: string) {
    // The field is observed by reference, so a new object is needed; changing the old one in place
    // would redraw nothing.
    this.notificationSettings = { ...this.notificationSettings, [id]: !this.notificationSettings[id] };
  }

  Send(): Promise<Created> {
    // The 0 satisfies the type when no duration is chosen; the modal keeps its button disabled in
    // that case.
    const { minBidPrice, buyNowPrice, allowBids, durationInHours = 0, notificationSettings } = this;
    const common = { ...this.subject, durationInHours, notificationSettings };
    // An offer has one price, kept in minBidPrice and sent as offerAmount. A listing sends both
    // prices along with allowBids, so a starting bid goes out even when bids are off.
    return this.isOffer
      ? Api.Collecting.CreateCardMarketplaceOffer({ ...common, offerAmount: minBidPrice })
      : Api.Collecting.CreateCardMarketplaceListing({ ...common, minBidPrice, allowBids, buyNowPrice });
  }
}
