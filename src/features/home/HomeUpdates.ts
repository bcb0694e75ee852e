import { actionBound, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { HomeUpdateInfo } from '@/api/sockets/SocketPayloads';
import { mayFail } from '@/api/tools/mayFail';
import { HomeStore } from '@/core/stores/HomeStore';
import { AnimationTools } from '@/ui/AnimationTools';

/** The server's notices that wait to be read, the first of them on show. */
export class HomeUpdates {
  @observableRef accessor updates: readonly HomeUpdateInfo[] = [];

  /** A connection may bring an update again before the server has heard that it was dismissed. */
  private maxSeenUpdateId = 0;

  @actionBound Receive(updates: readonly HomeUpdateInfo[]) {
    if (this.updates.length === 0) AnimationTools.LayoutDefault();
    this.updates = updates.filter(({ id }) => id > this.maxSeenUpdateId);
  }

  @actionBound Skip() {
    const [first, ...rest] = this.updates;
    if (!first) return;
    this.maxSeenUpdateId = first.id;
    // At worst it is shown once more after the next start.
    mayFail(Api.Home.MarkUpdateSeen({ sport: HomeStore.Sport, id: first.id }));
    this.updates = rest;
    AnimationTools.LayoutDefault();
  }
}
