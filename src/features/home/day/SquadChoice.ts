import { action, observable, observableRef, runInAction } from 'mobx';
import type { Id } from '@/api/records/common';
import type { SquadRecord } from '@/api/records/stats';

/** Outlives the days, each of which has a choice of its own. */
const remembered = new Map<string, Id | null>();

/** A person's squads of one sport, and the one whose performances are shown. */
export class SquadChoice {
  @observableRef accessor squads: readonly SquadRecord[] = [];
  @observable accessor selectedSquadId: Id | null = null;
  /** Rises with each edit, after which the performances start anew. */
  @observable accessor refreshNonce = 1;
  private readonly key: string;

  /** `key` names the person and the sport. */
  constructor(key: string, squads: readonly SquadRecord[] = []) {
    this.key = key;
    runInAction(() => {
      this.squads = squads;
      this.selectedSquadId = remembered.get(key) ?? squads[0]?.id ?? null;
    });
  }

  /** The server's list. The selected squad may have been deleted on another device. */
  @action take(squads: readonly SquadRecord[]) {
    this.squads = squads;
    if (!squads.some(({ id }) => id === this.selectedSquadId)) this.selectedSquadId = squads[0]?.id ?? null;
  }

  @action select(squadId: Id | null) {
    this.selectedSquadId = squadId;
    remembered.set(this.key, squadId);
  }

  /** Selected, but not remembered. */
  @action add(squad: SquadRecord) {
    this.squads = [squad, ...this.squads.filter(({ id }) => id !== squad.id)];
    this.selectedSquadId = squad.id;
  }

  @action replace(squad: SquadRecord) {
    this.squads = this.squads.map((each) => (each.id === squad.id ? squad : each));
    this.refreshNonce += 1;
  }

  @action remove(squadId: Id) {
    this.squads = this.squads.filter(({ id }) => id !== squadId);
    this.select(this.squads[0]?.id ?? null);
  }
}
