import { differenceBy, omit, uniqBy } from 'es-toolkit';
import { action, actionBound, observable, observableRef } from 'mobx';
import type { Id } from '@/api/records/common';
import type { EmojiUsageRecord, PlayRecord } from '@/api/records/content';
import { GameStore } from '@/models/sports/GameStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';

interface Owner {
  minValue: number | null;
  registrationId(): Id;
  /** New rows are about to stand at the top. */
  onSlideIn(): void;
}

/** The request under way when plays are pushed. During a `visible` one, the first or a pull, they wait for it. */
export type Reload = 'visible' | 'silent' | null;

const MaxPlays = 15;

const idOf = ({ id }: { id: Id }) => id;
const newest = (...lists: PlayModel[][]) => uniqBy(lists.flat(), idOf).slice(0, MaxPlays);

/** The plays of the live feed, newest first: those shown, and those that wait for the reader or for an answer. */
export class LivePlays {
  @observableRef accessor plays: PlayModel[] = [];
  /** Held back while the reader is further down. */
  @observableRef accessor bufferedPlays: PlayModel[] = [];
  @observable accessor numHiddenPlays = 0;
  @observableRef accessor playsToFlash: Record<string, boolean> = {};

  private isBuffering = false;
  /** Pushed during a reload, whose answer may be older than they are. */
  private initialBufferedPlays: PlayModel[] = [];
  private readonly owner: Owner;

  constructor(owner: Owner) {
    this.owner = owner;
  }

  get isFull() {
    return this.plays.length === MaxPlays;
  }

  @action TakeAnswer(answer: { plays: PlayRecord[]; emojiUsages?: EmojiUsageRecord[] }, isRefresh = false) {
    const fetched = this.modelsOf(answer.plays, answer.emojiUsages);
    this.show([...this.initialBufferedPlays.splice(0), ...(isRefresh ? [] : this.plays), ...fetched]);
    this.bufferedPlays = differenceBy(this.bufferedPlays, this.plays, idOf);
  }

  /** No answer will come to put the waiting plays above. */
  @action GiveUpReload() {
    const waiting = differenceBy(this.initialBufferedPlays.splice(0), this.plays, idOf);
    if (waiting.length > 0) this.place(waiting);
  }

  @action Add(records: readonly PlayRecord[], reload: Reload) {
    const { minValue } = this.owner;
    const kept = records.filter(
      (play) => (!minValue || (play.value ?? 0) >= minValue) && !GameStore.GetIsDelayed(play),
    );
    if (minValue) this.numHiddenPlays += records.length - kept.length;
    if (kept.length === 0) return;

    const added = this.modelsOf(kept);
    this.playsToFlash = Object.fromEntries(added.map(({ id }) => [id, true]));
    if (reload) this.initialBufferedPlays = newest(added, this.initialBufferedPlays);
    if (reload !== 'visible') this.place(added);
    // The feed may run for hours.
    const held = [...this.plays, ...this.bufferedPlays, ...this.initialBufferedPlays];
    PlayStore.KeepOnly(this.owner.registrationId(), held.map(idOf));
  }

  @actionBound SetAtTop(isAtTop: boolean) {
    const waiting = this.bufferedPlays;
    this.isBuffering = !isAtTop;
    this.bufferedPlays = [];
    if (isAtTop) this.place(waiting);
  }

  @actionBound EndFlash(playId: Id) {
    this.playsToFlash = omit(this.playsToFlash, [String(playId)]);
  }

  private modelsOf(items: readonly PlayRecord[], emojiUsages?: EmojiUsageRecord[]) {
    return PlayStore.Process({ items, emojiUsages, registrationId: this.owner.registrationId() });
  }

  private place(added: PlayModel[]) {
    if (this.isBuffering) {
      this.bufferedPlays = newest(added, this.bufferedPlays);
      return;
    }
    if (added.length > 0 && added[0] !== this.plays[0]) this.owner.onSlideIn();
    this.show([...added, ...this.plays]);
  }

  private show(plays: PlayModel[]) {
    this.plays = newest(plays.filter((play) => !GameStore.GetIsDelayed(play)));
  }
}
