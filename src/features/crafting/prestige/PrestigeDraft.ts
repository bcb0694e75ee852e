import { action, actionBound, computed, observable, observableRef, runInAction } from 'mobx';
import { Animated } from 'react-native';
import { Api } from '@/api/Api';
import type { EntityCard, PrestigeCreationInfo, PrestigedCard } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { noSoonerThan } from '@/features/crafting/reveal/noSoonerThan';
import { GoneCardStore } from '@/models/cards/GoneCardStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { AnimationTools } from '@/ui/AnimationTools';

/** Whatever one prestige needs. With fewer copies left there is no further round. */
const PreselectedCount = 3;

/** The copies of one kind of card, and the rounds in which the picked ones become a prestige card. */
export class PrestigeDraft {
  @observableRef accessor cards: readonly EntityCard[];
  /** In the order of picking. */
  @observableRef accessor selectedCardIds: readonly Id[] = [];
  /** The overlay is up: from the start of a creation until its card, or its failure, has been left behind. */
  @observable accessor isLoading = false;
  @observableRef accessor created: PrestigedCard | null = null;
  numCreated = 0;
  /** Its sheet has gone, as by Android's back button: a toast then stands for the reveal. */
  isLeft = false;

  readonly overlayOpacity = new Animated.Value(1);
  readonly info: PrestigeCreationInfo;
  private readonly level: number;

  constructor(info: PrestigeCreationInfo, level: number) {
    this.info = info;
    this.level = level;
    this.cards = info.cards;
    this.preselect();
  }

  @computed get isSubmitDisabled() {
    return this.selectedCardIds.length !== this.info.cardsRequiredToPrestige;
  }

  @actionBound Toggle({ id }: { id: Id }) {
    if (this.isLoading) return;
    const held = this.selectedCardIds;
    const isPicked = held.includes(id);
    if (!isPicked && held.length >= this.info.cardsRequiredToPrestige) {
      ToastStore.Error({ message: 'Please remove an existing card' });
      return;
    }
    this.selectedCardIds = isPicked ? held.filter((each) => each !== id) : [...held, id];
    HapticFeedbackTools.LightImpact();
  }

  readonly Submit = oneAtATime(async () => {
    if (this.isLoading) return;
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Prestige',
      text: 'This action is *final*.\n\nThe cards you selected will be combined into a new prestige card, and added to your inventory. The original cards will be deleted.\n\nAre you *sure* you want to continue?',
    });
    if (!confirmed) return;
    runInAction(() => {
      this.isLoading = true;
    });
    AnimationTools.SpringToValue(this.overlayOpacity, { toValue: 1 });
    const request = Api.Collecting.CreatePrestigedCard({
      cardIds: [...this.selectedCardIds],
      level: this.level,
    });
    const created = await send(noSoonerThan(1000 + Math.round(Math.random() * 800), request));
    if (created) this.take(created);
    else await this.hideOverlay();
  });

  /** Leaves the new card. Says whether there are copies for another round. */
  async Continue() {
    await this.hideOverlay();
    this.preselect();
    return this.selectedCardIds.length > 0;
  }

  @action private take(created: PrestigedCard) {
    HapticFeedbackTools.MediumImpact();
    GoneCardStore.Add(this.selectedCardIds);
    this.created = created;
    this.cards = this.cards.filter(({ id }) => !this.selectedCardIds.includes(id));
    this.selectedCardIds = [];
    this.numCreated += 1;
    if (this.isLeft) ToastStore.Success({ message: created.successInfo?.header || 'Prestige card created' });
  }

  private async hideOverlay() {
    await new Promise((callback) =>
      AnimationTools.SpringToValue(this.overlayOpacity, { toValue: 0, callback }),
    );
    runInAction(() => {
      this.isLoading = false;
      this.created = null;
    });
  }

  @action private preselect() {
    const first = this.cards.slice(0, PreselectedCount);
    this.selectedCardIds = first.length === PreselectedCount ? first.map(({ id }) => id) : [];
  }
}
