import { compareShallow, computed, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { CurrencyInfo, CurrencyTransaction } from '@/api/records/currency';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { MomentTools } from '@/core/tools/MomentTools';
import { isSpoiler } from '@/navigation/links/isSpoiler';
import { RoutingTypes } from '@/navigation/links/RoutingTypes';
import { watchBalance } from '@/shared/currency/watchBalance';
import { withHeaders } from '@/ui/lists/feed/rowGroups';

export type HistoryRow = { id: Id } & (
  | { type: 'Info'; info: CurrencyInfo }
  | { type: 'Empty' }
  | { type: 'Timing'; label: string }
  | { type: 'Transaction'; item: CurrencyTransaction }
);

type Page = { items?: CurrencyTransaction[]; info?: CurrencyInfo };

/** The user's transactions by day, under what is for sale. */
export class CurrencyHistory {
  /** As it came with the first page. */
  @observableRef private accessor info: CurrencyInfo = {};

  readonly list: PagedList<CurrencyTransaction, Page> = new PagedList({
    // The server merges two lists, and each goes on behind its own last item.
    request: ({ last }: Cursor<CurrencyTransaction>): Promise<Page> => {
      const held = last ? this.list.Items : [];
      return Api.VirtualCurrency.GetVirtualCurrencyFeed({
        before: held.findLast(({ type }) => type === 'vc')?.id,
        beforeCreatedAt: held.findLast(({ type }) => type === 'prediction')?.createdAt,
      });
    },
    itemsOf: ({ items, info = {} }) => {
      if (!this.list.HasLoaded) this.info = info;
      return items;
    },
  });

  /** What a prediction or a prize has brought would tell who sees a game late how that has ended. */
  @computed({ equals: compareShallow }) private get toldItems() {
    return this.list.Items.filter(({ value, transactedAt, additionalInfo }) => {
      const { gameId, sport, path } = additionalInfo ?? {};
      const cause = gameId ? { type: RoutingTypes.Game, id: gameId, sport } : path;
      return value < 0 || !isSpoiler(cause, transactedAt);
    });
  }

  @computed get Rows(): HistoryRow[] {
    const { IsEmpty } = this.list;
    return [
      { type: 'Info', id: 'info', info: this.info },
      ...(IsEmpty ? [{ type: 'Empty', id: 'empty' } as const] : []),
      ...withHeaders(this.toldItems, {
        groupOf: ({ transactedAt }) => MomentTools.GetDisplayDate(transactedAt),
        // Not keyed by its label: a day may come twice.
        headerOf: (label, { id }): HistoryRow => ({ type: 'Timing', id: `day-${id}`, label }),
        rowOf: (item): HistoryRow => ({ type: 'Transaction', id: item.id, item }),
      }),
    ];
  }

  /** Loads, and again with each change of the balance, until the returned function is called. */
  Follow(): () => void {
    const stopLoading = this.list.Follow();
    const stopWatching = watchBalance(() => {
      HapticFeedbackTools.LightImpact();
      this.list.Refresh({ isSilent: true });
    });
    return () => {
      stopLoading();
      stopWatching();
    };
  }
}
