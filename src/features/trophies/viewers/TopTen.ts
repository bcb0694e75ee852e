import { action, actionBound, computed, observable, observableRef, runInAction } from 'mobx';
import type { Id, PriorityRecord, SuccessAnswer } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';

interface TrophyKind<Trophy> {
  /** The trophy in the editor. Its `id` tells it from the others. */
  rowOf(trophy: Trophy): FeedItem & { id: Id };
  /** The top ten as it was loaded. Observable. */
  stored(): readonly Trophy[] | null | undefined;
  update(priority: PriorityRecord[]): Promise<SuccessAnswer>;
  /** Has the profile show what the server holds now. */
  refreshProfile(): unknown;
}

/** The ten trophies of one kind that a profile shows. Each change is sent as it is made. */
export class TopTen<Trophy> {
  @observable accessor isEditing = false;
  /** Rises with each trophy that is added, which the editor then shows at its top. */
  @observable accessor editorNonce = 1;

  @observableRef private accessor chosen: readonly Trophy[] | null = null;
  /** The last order that the server took. */
  private confirmed: readonly Trophy[] | null = null;
  /** One after the other: each holds the whole order, so an earlier one must not arrive last. */
  private updates: Promise<unknown> = Promise.resolve();
  private isProfileStale = false;
  private readonly ownerId = AuthStore.UserId;
  readonly kind: TrophyKind<Trophy>;

  constructor(kind: TrophyKind<Trophy>) {
    this.kind = kind;
  }

  @computed get Trophies(): readonly Trophy[] {
    return (this.chosen ?? this.kind.stored() ?? []).slice(0, 10);
  }

  @actionBound Edit() {
    this.isEditing = true;
  }

  /** In front; the tenth drops out. */
  @actionBound Add(trophy: Trophy) {
    const others = this.Trophies.filter((each) => this.idOf(each) !== this.idOf(trophy));
    this.editorNonce += 1;
    this.Reorder([trophy, ...others.slice(0, 9)], 'Moved into Top 10');
  }

  @action Reorder(trophies: readonly Trophy[], message?: string) {
    this.chosen = trophies;
    this.isProfileStale = true;
    this.updates = this.updates.then(() => this.update(trophies, message));
  }

  readonly Save = async () => {
    this.isProfileStale = false;
    await this.updates;
    await this.kind.refreshProfile();
    runInAction(() => {
      this.isEditing = false;
    });
  };

  /** The next viewer begins from the profile's record, and would send an old order back. */
  async Close() {
    if (this.isProfileStale) await this.Save();
  }

  private async update(trophies: readonly Trophy[], message?: string) {
    if (AuthStore.UserId !== this.ownerId) {
      const message = 'Your last order was not saved before the switch';
      if (this.chosen === trophies) ToastStore.Info({ message });
      return;
    }
    const priority = trophies.map((trophy, index) => ({ id: this.idOf(trophy), priority: index + 1 }));
    if (await send(this.kind.update(priority))) {
      this.confirmed = trophies;
      if (message) ToastStore.Success({ message });
    } else if (this.chosen === trophies) {
      runInAction(() => {
        this.chosen = this.confirmed;
      });
    }
  }

  private idOf(trophy: Trophy) {
    return this.kind.rowOf(trophy).id;
  }
}
