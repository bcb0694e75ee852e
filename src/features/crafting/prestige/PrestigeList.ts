/*
 * Pages through the server's rows for one sport, season and level, and keeps beside them the facts
 * that come with each page. The view goes into each request, and each answer passes through
 * itemsOf, which merges the facts into info and hands the rows on to the paged list. Creations
 * reported between two pages shift where the next page starts. Prestiging everything at once is a
 * separate path: confirm, send, toast, then the caller's callback.
 */
import { actionBound, computed, observable, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { PrestigePossibilities, PrestigePossibility } from '@/api/records/cards';
import type { Id, Season } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';

export interface PrestigeScope {
  sport: SportTypes;
  season: Season;
  /** The level to create. */
  level: number;
}

/** The kinds of card of which the user has several, in one of the server's views. */
export class PrestigeList {
  @observable accessor view: Id | undefined;
  @observableRef accessor info: Omit<PrestigePossibilities, 'possibilities'> = {};

  readonly possibilities = new PagedList({
    request: ({ offset }: Cursor<PrestigePossibility>) =>
      Api.Collecting.GetCardPrestigePossibilities({
        ...this.scope,
        view: this.view?.toString(),
        before: Math.max(0, offset - this.changedCount),
      }),
    itemsOf: ({ info: { possibilities, ...info } }, { isFirst }) => {
      // A first page already reflects earlier creations, so counting them on would make the next
      // page start too early.
      if (isFirst) this.changedCount = 0;
      // A truthy value once held wins over later answers; emptyMessage alone follows the latest
      // page.
      const held = this.info;
      // Later pages need not repeat what holds for all views.
      this.info = {
        detailDisplay: held.detailDisplay || info.detailDisplay,
        cardsRequiredToPrestige: held.cardsRequiredToPrestige || info.cardsRequiredToPrestige,
        viewOptions: held.viewOptions || info.viewOptions,
        prestigeAllEnabled: held.prestigeAllEnabled || info.prestigeAllEnabled,
        emptyMessage: info.emptyMessage,
      };
      return possibilities;
    },
    filter: () => this.view,
  });

  /**
   * Assigned after possibilities is built, so the callbacks above may read it only once a request
   * is made.
   */
  private readonly scope: PrestigeScope;
  private changedCount = 0;

  constructor(scope: PrestigeScope, defaultView?: string) {
    this.scope = scope;
    if (defaultView) this.SetView(defaultView);
  }

  /**
   * Counts the rows loaded so far: a single row is prestiged by itself.
   */
  @computed get canPrestigeAll() {
    return (
      Boolean(this.info.prestigeAllEnabled) && this.view === 'ready' && this.possibilities.Items.length > 1
    );
  }

  @actionBound SetView(view: Id) {
    this.view = view;
  }

  /** With fewer copies a row moves back in the server's order, or out of it: the next page begins a row earlier. */
  readonly NoteCreation = () => {
    // With two rows loaded and one creation noted, the next request asks from 2 - 1 = 1.
    this.changedCount += 1;
  };

  readonly PrestigeAll = oneAtATime(async (onStarted: () => void) => {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Prestige All',
      text: `All possible ${this.info.detailDisplay ?? ''} Prestige ${this.scope.level} cards will be created, and added to your inventory. The original cards will be deleted.\n\nIf you want special serial numbers combined, do that *before* prestige all.\n\nThis action is *final*. Are you *sure* you want to continue?`,
    });
    // A refusal sends nothing. Without an answer onStarted is not called, so the caller stays as
    // it was.
    const answer = confirmed && (await send(Api.Collecting.StartPrestigeAll(this.scope)));
    if (!answer) return;
    ToastStore.Success({ message: answer.message });
    onStarted();
  });
}
