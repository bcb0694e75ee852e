/*
 * Holds whether cards are being picked for a quick sale and which ones are picked. Toggle builds
 * up the picks, Sell hands their ids to the sale modal, and a sale reported by that modal ends the
 * mode before the owner's callback runs. Every switch of the mode, on or off, starts from an empty
 * selection.
 */
import { omit } from 'es-toolkit';
import { actionBound, computed, observable, observableRef } from 'mobx';
import type { EntityCard } from '@/api/records/cards';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { StringTools } from '@/core/tools/StringTools';
import { ModalStore } from '@/navigation/modals/ModalStore';

const MaxCards = 100;

/** The mode in which an owner picks cards from the grid to sell them in one step. */
export class BulkQuickSell {
  @observable accessor isBulkQuickSell = false;
  /**
   * Replaced as a whole and not changed in place, because only a new reference is observed.
   */
  @observableRef accessor selectedBulkQuickSellMap: Readonly<Record<string, boolean>> = {};

  private readonly onSold: () => void;

  constructor(onSold: () => void) {
    this.onSold = onSold;
  }

  @computed private get cardIds() {
    return Object.keys(this.selectedBulkQuickSellMap);
  }

  @computed get bulkButtonText() {
    const count = this.cardIds.length;
    return `${count} ${StringTools.Pluralize({ count, label: 'card' })}`;
  }

  readonly OpenSettings = async () => {
    const label = this.isBulkQuickSell ? 'Cancel bulk quick sell' : 'Bulk quick sell';
    const result = await ModalStore.Modals.Menu({
      options: [{ id: 'bulkquicksell', icon: 'lightning', label }],
    });
    if (result.confirmed) this.setMode(!this.isBulkQuickSell);
  };

  @actionBound Toggle({ id }: Pick<EntityCard, 'id'>) {
    const selected = this.selectedBulkQuickSellMap;
    // Removal is tested before the limit, so with 100 cards picked a press on one of them still
    // drops it. The id becomes a string because object keys are strings.
    if (selected[id]) this.selectedBulkQuickSellMap = omit(selected, [String(id)]);
    else if (this.cardIds.length < MaxCards) this.selectedBulkQuickSellMap = { ...selected, [id]: true };
    else ToastStore.Info({ message: `You can only select up to ${MaxCards} cards at a time` });
  }

  readonly Sell = () => {
    // The ids are taken at the press; later toggles build a new map and leave this array as it
    // was.
    const { cardIds } = this;
    if (cardIds.length === 0)
      return ToastStore.Info({ message: 'Must select at least 1 card to quick sell' });
    // Not by the drawer's answer: a sale goes through also if the drawer is dismissed meanwhile.
    const onSold = () => {
      this.Cancel();
      this.onSold();
    };
    void ModalStore.Modals.QuickSellCards({ cardIds, onSold });
  };

  readonly Cancel = () => this.setMode(false);

  @actionBound private setMode(isOn: boolean) {
    HapticFeedbackTools.LightImpact();
    this.isBulkQuickSell = isOn;
    this.selectedBulkQuickSellMap = {};
  }
}
