import { action, computed, observableRef, when } from 'mobx';
import { StorageEnabled, type StorageMembers } from '@/core/stores/StorageEnabled';
import { ToastStore } from '@/core/stores/ToastStore';

const TipTexts = { PollWager: 'Long-press or double-tap on a poll option to bet karma' };

type TipName = keyof typeof TipTexts;

/** Tips that a device shows once. */
class NuxStoreClass {
  @observableRef accessor tips: Readonly<Partial<Record<TipName, boolean>>> = {};

  @computed get Tips() {
    return this.tips;
  }

  ShowTip(name: TipName) {
    when(
      () => this.Initialized,
      () => this.showOnce(name),
    );
  }

  @action private showOnce(name: TipName) {
    if (this.tips[name]) return;
    ToastStore.Tip({ message: TipTexts[name] });
    this.tips = { ...this.tips, [name]: true };
  }
}
interface NuxStoreClass extends StorageMembers {}

export const NuxStore = new (StorageEnabled<NuxStoreClass>([{ key: 'tips', defaultValue: {} }])(
  NuxStoreClass,
))();
