import { action, computed, observableRef, when } from 'mobx';
import { StorageEnabled, type StorageMembers } from '@/core/stores/StorageEnabled';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';

const TipTexts = { PollWager: 'Long-press or double-tap on a poll option to bet karma' };

type TipName = keyof typeof TipTexts;

/** Tips that a device shows once. */
class NuxStoreClass {
  @observableRef accessor tips: Readonly<Partial<Record<TipName, boolean>>> = {};

  @computed get Tips() {
    return this.tips;
  }

  /** `about` is where on the screen the tip must not lie. */
  ShowTip(name: TipName, about: { pageY: number }) {
    when(
      () => this.Initialized,
      () => this.showOnce(name, about.pageY < WindowStore.Height / 2),
    );
  }

  @action private showOnce(name: TipName, isLow: boolean) {
    if (this.tips[name]) return;
    ToastStore.Tip({ message: TipTexts[name], isLow });
    this.tips = { ...this.tips, [name]: true };
  }
}
interface NuxStoreClass extends StorageMembers {}

export const NuxStore = new (StorageEnabled<NuxStoreClass>([{ key: 'tips', defaultValue: {} }])(
  NuxStoreClass,
))();
