/*
 * Shows the traits of one category as tabs, with the slot of the selected trait above a grid of
 * cards. The `Default` request reads `tagId`, its handler stores the answer in `info`, and render
 * passes that on to slot and grid. A change of tab clears `info` and loads again, while a sale
 * from the grid loads again without clearing. A fill asks if need be, sends the card, and then
 * either updates `info` on the spot or loads again if `info` was replaced in the meantime.
 */
import { pick } from 'es-toolkit';
import { action, actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { CardTrait, CollectionTraitInfo, EntityCard } from '@/api/records/cards';
import type { Id, Season } from '@/api/records/common';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { isSameId } from '@/core/tools/isSameId';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { EntityCollectionCardViewer } from '@/shared/cards/viewer/EntityCollectionCardViewer';
import { AnimationTools } from '@/ui/AnimationTools';
import { Loaded } from '@/ui/feedback/Loaded';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { TraitSlot } from './TraitSlot';

interface CardCollectionTraitModalProps extends ModalProps {
  sport: SportTypes;
  season: Season;
  entityType: ActivityEntities;
  userId: Id;
  collectingCategoryId: Id;
  /** The trait that it opens on, and its name. */
  tagId: Id;
  label: string;
  categoryLabel: string;
  categoryTraits: readonly Pick<CardTrait, 'id' | 'label'>[];
  /**
   * Without it the grid gets no `onSetCard`, so a visitor can look but not fill.
   */
  canManage?: boolean;
}

/** The card that fills a trait's slot in a collection, and for its owner the choice of another. */
@FetchEnabled
@observer
export class CardCollectionTraitModal extends ScreenComponent<CardCollectionTraitModalProps> {
  /**
   * The prop gives only the first value. Afterwards the tabs decide.
   */
  @observable private accessor tagId = this.props.tagId;
  /** Of the selected trait. */
  @observableRef private accessor info: CollectionTraitInfo | null = null;
  /**
   * What the load, the fill and the grid have in common, whichever tab is open. It is picked once
   * at construction, so later changes of these props have no effect.
   */
  private readonly category = pick(this.props, [
    'sport',
    'season',
    'entityType',
    'userId',
    'collectingCategoryId',
  ]);
  /**
   * The trait it opens on comes first and is taken out of the rest. Opened on 2 with traits 1 and
   * '2', the tabs are 2 and 1, since `isSameId` matches 2 with '2'.
   */
  private readonly tabs = [
    { id: this.props.tagId, label: this.props.label },
    ...this.props.categoryTraits
      .filter(({ id }) => !isSameId(id, this.props.tagId))
      .map(({ id, label }) => ({ id, label })),
  ];

  Fetch = {
    Default: () => Api.Collecting.GetCollectionTraitInfo({ ...this.category, tagId: this.tagId }),
  };

  HandleFetch: FetchHandlers<CardCollectionTraitModal> = {
    Default: ({ info }) => {
      this.info = info;
    },
  };

  /**
   * The id is set before the request, which reads it from `this`. Clearing `info` also tells a
   * fill under way that its slot is no longer the one shown, and keeps a new fill from starting
   * before the load is done. Called with the current id, it simply starts that tab afresh, as
   * after the sale of the card in the slot.
   */
  @actionBound private selectTrait(tagId: Id) {
    this.tagId = tagId;
    this.info = null;
    void this.Request('Default', { isReset: true });
  }

  /** A card that was sold from the grid may have filled the slot, or been the last that could. */
  private readonly reloadSlot = () => void this.Request();

  private readonly fill = oneAtATime(async (card: EntityCard) => {
    // Both are taken before the first await: the card goes to the trait it was chosen for, even if
    // another tab is opened during the question or the request.
    const { tagId, info } = this;
    if (!info || !(await this.mayTake(card))) return;
    HapticFeedbackTools.LightImpact();
    const answer = await send(Api.Collecting.AddCardToIndex({ ...this.category, tagId, cardId: card.id }));
    if (!answer) return;
    ToastStore.Success({ message: answer.message });
    // Compared as objects, not by trait: each load or change of tab replaces `info`, so going away
    // and back to the same tab counts as a change too.
    if (this.info === info) this.showFilled(card, info);
    // The tab was changed meanwhile. What it shows may be older than the fill, and the card may have come from there.
    else void this.Request();
  });

  /** Asks before a card is taken out of another slot. */
  private async mayTake(card: EntityCard) {
    // The map leads from a card's id to the trait it fills. With { 7: 1 }, card 7 needs a question
    // under trait 2 but none under trait 1, and a card that is not in the map needs none at all.
    const filled = this.info?.cardIndexMap?.[card.id];
    if (!filled || isSameId(filled, this.tagId)) return true;
    // The card's own traits may lack the one it fills, and the question then says "another trait".
    const from = card.traits.find(({ id }) => isSameId(id, filled));
    const to = this.tabs.find(({ id }) => id === this.tagId);
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Move card',
      text: `This card is already filled for ${from ? `"${from.label}"` : 'another trait'} in your collection. Are you sure you want to move it to "${to?.label}"?`,
    });
    return confirmed;
  }

  @action private showFilled(card: EntityCard, info: CollectionTraitInfo) {
    AnimationTools.LayoutDefault();
    // A trait holds one card, so whichever filled this one drops out. Filling trait 2 with card 7
    // turns { 7: 1, 9: 2 } first into { 7: 1 } and then, as the new entry overwrites the old, into
    // { 7: 2 }.
    const others = Object.entries(info.cardIndexMap ?? {}).filter(
      ([, tagId]) => !isSameId(tagId, this.tagId),
    );
    // A new object is needed, because `info` is observed by reference and a change inside it would
    // not be drawn.
    this.info = {
      ...info,
      indexedCard: card,
      cardIndexMap: { ...Object.fromEntries(others), [card.id]: this.tagId },
    };
  }

  override render() {
    const { categoryLabel, canManage, onConfirm } = this.props;
    // Read in render itself, so that mobx tracks them no matter when `Loaded` calls its function.
    // The id is also the grid's key, which gives each tab a new grid with no state left from the
    // one before.
    const { tagId, info } = this;
    return (
      <>
        <TextButtonBar
          header={categoryLabel}
          headerDetail="Map"
          onConfirm={onConfirm}
          isDisabled={this.fill.IsBusy}
        />
        <PillToggle tabs={this.tabs} value={tagId} onChange={this.selectTrait} />
        <Loaded load={this.Load()}>
          {() => (
            <ScreenScrollView
              alwaysBounceVertical={false}
              contentContainerStyle={WindowStore.BottomInsetPadding}
            >
              <TraitSlot {...info} canManage={canManage} onCardQuickSold={() => this.selectTrait(tagId)} />
              <EntityCollectionCardViewer
                key={tagId}
                {...this.category}
                tagId={tagId}
                cardIndexMap={info?.cardIndexMap ?? {}}
                onSetCard={canManage ? this.fill : undefined}
                onCardQuickSold={this.reloadSlot}
              />
            </ScreenScrollView>
          )}
        </Loaded>
      </>
    );
  }
}
