/*
 * Holds the state of one crafting sheet: the chosen cards, and computed values on energy, rating
 * and requirements that follow from them and the offer. Toggle changes the selection, and the
 * views react to what is derived. Submit asks for confirmation, marks the craft as running, sends
 * the request and then publishes a reward or a failure. The overlay takes a craft that is neither
 * running nor rewarded for failed, so these fields have to change together.
 */
import { delay, sumBy } from 'es-toolkit';
import { actionBound, computed, computedStruct, observable, observableRef, runInAction } from 'mobx';
import { Api } from '@/api/Api';
import type { CraftInfo, CraftItem, CraftRequirement, EntityCard } from '@/api/records/cards';
import type { Season } from '@/api/records/common';
import { VirtualCurrencyLabel } from '@/constants/EntityDisplay';
import { CraftingRequirementTypes, type SportTypes } from '@/constants/SharedConstants';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { isSameId } from '@/core/tools/isSameId';
import { ModalStore } from '@/navigation/modals/ModalStore';

export interface CraftOffer {
  item: CraftItem;
  craftInfo: CraftInfo;
  sport: SportTypes;
  season: Season;
}

/** Lets the overlay arrive before a quick refusal sends it back. */
const FailureDelayMs = 300;

/**
 * Counts may come as text, hence Number. A type that is not listed here counts as met, so it does
 * not block the craft.
 */
function isMet({ type, id, count }: CraftRequirement, cards: readonly EntityCard[]) {
  const hasEnough = (fits: (card: EntityCard) => unknown) => cards.filter(fits).length >= Number(count);
  switch (type) {
    case CraftingRequirementTypes.CollectingCategory:
      return hasEnough((card) => isSameId(card.collectingCategoryId, id));
    case CraftingRequirementTypes.Trait:
      return hasEnough((card) => card.tagIds?.some((tagId) => isSameId(tagId, id)));
    default:
      return true;
  }
}

/** The cards chosen for one crafting item, what they add up to, and the craft itself. */
export class Craft {
  /** In the order of choosing. */
  @observableRef accessor selectedCards: readonly EntityCard[] = [];
  @observable accessor isCrafting = false;
  /** How many crafts were started. */
  @observable accessor craftNonce = 0;
  @observableRef accessor reward: { card: EntityCard; message?: string } | null = null;

  readonly offer: CraftOffer;
  /** False once its sheet has gone, as by a swipe: a toast then stands for the reveal. */
  private isShown = false;

  constructor(offer: CraftOffer) {
    this.offer = offer;
  }

  @computedStruct get selectedCardMap() {
    return Object.fromEntries(this.selectedCards.map(({ id }) => [id, true]));
  }

  @computed get energyValue() {
    return sumBy(this.selectedCards, (card) => card.energy ?? 0);
  }

  @computed get energyFillPercentage() {
    const { energyRequired } = this.offer.item;
    // Multiplying before dividing keeps 29 of 100 at 29; 29 / 100 * 100 would be floored to 28.
    // The floor also leaves 999 of 1000 at 99, so that 100 means enough, and the first branch
    // keeps a requirement of 0 out of the division.
    return this.energyValue >= energyRequired ? 100 : Math.floor((this.energyValue * 100) / energyRequired);
  }

  @computed get rewardMinRating() {
    const bounds = this.offer.craftInfo.rewardMinRatingBounds;
    if (!bounds) return undefined;
    // With no cards the divisor is 1, which gives 0 instead of NaN, and the result then rises to
    // the lower bound.
    const mean = sumBy(this.selectedCards, (card) => Math.abs(card.value)) / (this.selectedCards.length || 1);
    return Math.max(Math.min(Math.floor(mean), bounds[1]), bounds[0]);
  }

  @computed get currentUnmetRequirement() {
    return this.offer.item.additionalRequirements?.find((each) => !isMet(each, this.selectedCards));
  }

  /**
   * The first reason wins: no crafts left, then an unmet requirement, then too much energy. Too
   * little energy has no message, so canCraft can be false while this is undefined.
   */
  @computed get disabledMessage() {
    const { item, craftInfo } = this.offer;
    if (!craftInfo.hasCrafts) return craftInfo.craftLimitReachedMessage;
    if (this.currentUnmetRequirement) return `Requires ${this.currentUnmetRequirement.label}`;
    return this.energyValue > item.energyCap ? craftInfo.energyCapExceededMessage : undefined;
  }

  @computed get canCraft() {
    const { item, craftInfo } = this.offer;
    const hasEnergy = this.energyValue >= item.energyRequired && this.energyValue <= item.energyCap;
    return craftInfo.hasCrafts && hasEnergy && !this.currentUnmetRequirement;
  }

  /** For the sheet, until it calls the returned function. */
  Show() {
    this.isShown = true;
    return () => {
      this.isShown = false;
    };
  }

  @actionBound Toggle(card: EntityCard) {
    HapticFeedbackTools.LightImpact();
    // An unchanged length means that the card was not chosen yet, so it is added at the end;
    // otherwise it is now out. Observers are told of a new reference only, so the array is
    // replaced and not changed in place.
    const others = this.selectedCards.filter(({ id }) => id !== card.id);
    this.selectedCards = others.length < this.selectedCards.length ? others : [...others, card];
  }

  readonly Submit = oneAtATime(async () => {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Craft card',
      text: `Are you sure you want to craft this play card for ${this.offer.item.cost} ${VirtualCurrencyLabel}?`,
    });
    if (!confirmed) return;
    // Both in one action: the overlay mounts on the new number and must find the craft running, or
    // it would take it for failed.
    runInAction(() => {
      this.isCrafting = true;
      this.craftNonce += 1;
    });
    const { card, message, error } = await this.request();
    if (!card) {
      await delay(FailureDelayMs);
      ToastStore.Error({ error, message });
    } else if (!this.isShown) ToastStore.Success({ message: message || 'Card crafted' });
    // In one action again, as an overlay that saw isCrafting turn false before the reward was
    // there would slide away.
    runInAction(() => {
      this.reward = card ? { card, message } : null;
      this.isCrafting = false;
    });
  });

  private async request(): Promise<{ card?: EntityCard; message?: string; error?: unknown }> {
    const { sport, season, item } = this.offer;
    const cardIds = this.selectedCards.map(({ id }) => id);
    // Started before the request, so the two run side by side: with 100 energy a success takes
    // 8000 ms, or as long as the request if that is slower.
    const suspense = delay(2000 + 60 * item.energyRequired);
    try {
      const answer = await Api.Collecting.CraftCard({ sport, season, craftId: item.id, cardIds });
      // An answer without a card is a refusal, and no more worth waiting for than any other.
      if (answer.card) await suspense;
      return answer;
    } catch (error) {
      // Returned, not thrown, so that Submit goes on to tell the error and end the craft.
      return { error };
    }
  }
}
