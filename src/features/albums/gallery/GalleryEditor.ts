import { action, observable, observableRef, runInAction } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { send } from '@/core/screens/send';
import { ModalStore } from '@/navigation/modals/ModalStore';
import {
  type Axis,
  cardAt,
  filledSlots,
  type GalleryLayout,
  type Place,
  swapped,
  trimmed,
  withCard,
  withLine,
  withoutLine,
} from './galleryLayout';
import { openSlotMenu } from './slotMenu';

/** A gallery's layout, and what its owner does to it. Nothing is sent before `save`. */
export class GalleryEditor {
  /** Null for a gallery that is not there. */
  @observableRef accessor layout: GalleryLayout | null = null;
  @observable accessor isEditing = false;
  /** The first half of a swap. */
  @observableRef accessor selected: Place | null = null;

  private readonly cardAlbumId: Id;

  constructor(cardAlbumId: Id) {
    this.cardAlbumId = cardAlbumId;
  }

  @action setEditing(isEditing: boolean) {
    this.isEditing = isEditing;
    this.select(null);
  }

  /** After a failure the editing goes on. */
  readonly save = oneAtATime(async () => {
    const { layout, cardAlbumId } = this;
    if (!layout) return;
    this.select(null);
    if (!(await send(Api.Vault.UpdateCardAlbumContent({ cardAlbumId, cards: filledSlots(layout) })))) return;
    runInAction(() => {
      this.layout = trimmed(layout);
      this.isEditing = false;
    });
  });

  readonly addLine = (axis: Axis) => this.change((layout) => withLine(layout, axis));

  readonly pressSlot = async (place: Place) => {
    const { layout, selected } = this;
    if (!layout || this.save.IsBusy) return;
    if (selected) {
      this.select(null);
      return this.change((now) => swapped(now, selected, place));
    }
    const { row, col } = place;
    const choices = {
      change: () => this.pickCard(place, cardAt(layout, place) !== null),
      remove: () => this.change((now) => withCard(now, place, null)),
      swap: () => this.select(place),
      addrowabove: () => this.change((now) => withLine(now, 'row', row)),
      addrowbelow: () => this.change((now) => withLine(now, 'row', row + 1)),
      addcolleft: () => this.change((now) => withLine(now, 'col', col)),
      addcolright: () => this.change((now) => withLine(now, 'col', col + 1)),
      removerow: () => this.change((now) => withoutLine(now, 'row', row)),
      removecol: () => this.change((now) => withoutLine(now, 'col', col)),
    };
    const choice = cardAt(layout, place) ? await openSlotMenu(layout) : 'change';
    if (choice) await choices[choice]();
  };

  /** Its owner has sold it from its own menu. A layout with a card that is gone could not be saved again. */
  @action dropCard(place: Place) {
    if (this.layout) this.layout = withCard(this.layout, place, null);
  }

  private async pickCard(place: Place, showRemove: boolean) {
    const { UserId: userId, UserName: userName } = AuthStore;
    if (!userId) return;
    const { card, isRemove } = await ModalStore.Modals.UserCardCollection({
      userId,
      userName: userName ?? undefined,
      showRemove,
    });
    if (card || isRemove) this.change((layout) => withCard(layout, place, card ?? null));
  }

  @action private select(place: Place | null) {
    this.selected = place;
  }

  /** What changed during a save would look saved, and not be. */
  @action private change(next: (layout: GalleryLayout) => GalleryLayout) {
    if (this.layout && this.isEditing && !this.save.IsBusy) this.layout = next(this.layout);
  }
}
