import { uniqBy } from 'es-toolkit';
import {
  action,
  actionBound,
  compareStructural,
  computed,
  observable,
  observableRef,
  reaction,
  runInAction,
} from 'mobx';
import { cancellable } from '@/api/cancellable';
import { isGone } from '@/api/RequestError';
import type { Id } from '@/api/records/common';
import { listenToReturn, tellOfRenewal } from '@/core/returns';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { AccountFollower } from './AccountFollower';
import type { LoadState } from './LoadState';
import { send } from './send';

/** Where the server's rows have ended so far. Whatever an operation pages by is made from these two. */
export interface Cursor<Item> {
  /** For a time, an id, a rank or a pair of them. Absent for the first page. */
  last?: Item;
  offset: number;
}

type PagedListSource<Item, Answer> = {
  request(cursor: Cursor<Item>): Promise<Answer>;
  /** The rows of an answer. Runs as an action, and only for answers that count: keep their other fields here. */
  itemsOf(answer: Answer, page: { isFirst: boolean }): readonly Item[] | null | undefined;
  /** What `request` depends on, observable (so `observedProps`, not `props`). When it changes, the list starts over. */
  filter?(): unknown;
  /** For an operation that says when it has no more. */
  isLast?(answer: Answer): boolean;
  idOf?(item: Item): Id;
} & (NoInfer<Item> extends { id: Id } ? unknown : { idOf: unknown });

const MaxPagesWithoutNews = 3;

type Step = 'first' | 'next' | 'refresh' | 'silentRefresh' | 'silentRestart';

/**
 * The rows of a list that comes page by page, and how far it has come. An empty page is the end.
 *
 *     readonly trades = new PagedList({
 *       request: ({ last }: Cursor<Trade>) => GetTrades({ status: this.status, before: last?.createdAt }),
 *       itemsOf: ({ trades }) => trades,
 *       filter: () => this.status,
 *     });
 */
export class PagedList<Item, Answer = unknown> implements LoadState {
  /** What the server lists. */
  @observableRef private accessor rows: readonly Item[] = [];
  /** The ids of those that are being removed. */
  private readonly removing = observable.set<string>();
  @observable accessor HasLoaded = false;
  /** Before `HasLoaded` the first page failed, after it the next one. */
  @observable accessor HasFailed = false;
  @observable accessor HasEnded = false;
  @observableRef accessor Failure: unknown;
  /** How often a row was taken out, or came back. Each time, those below moved. */
  @observable accessor Moves = 0;

  /** The one request whose answer is wanted. */
  @observableRef private accessor running: { step: Step; cancel(): void } | null = null;
  /** Follows the server's pages alone: rows that were added here say nothing of where those end. */
  private cursor: Cursor<Item> = { offset: 0 };
  private pagesWithoutNews = 0;
  /** What is shown could not be renewed. */
  private isStale = false;
  private loadedFor: unknown;
  /** The view that showed it has gone. */
  private isLeft = false;
  private readonly source: PagedListSource<Item, Answer>;
  private readonly account = new AccountFollower({ leave: () => this.clear(), enter: () => this.Reset() });

  constructor(source: PagedListSource<Item, Answer>) {
    this.source = source;
  }

  @computed get Items(): readonly Item[] {
    return this.removing.size > 0 ? this.rows.filter((row) => !this.removing.has(this.idOf(row))) : this.rows;
  }

  set Items(items: readonly Item[]) {
    this.rows = items;
  }

  @computed get IsEmpty() {
    return this.HasLoaded && this.Items.length === 0;
  }

  @computed get IsLoadingMore() {
    return this.running?.step === 'next';
  }

  @computed get IsRefreshing() {
    return this.running?.step === 'refresh';
  }

  /** A view asks on while this holds and its end is in sight. */
  @computed get CanLoadMore() {
    return this.HasLoaded && !this.HasEnded && !this.HasFailed && !this.running;
  }

  /**
   * For the view that shows the list: loads it, and anew under each other filter or account, until the returned
   * function is called. That drops what is under way. A view that comes back finds the rows as it left them.
   */
  Follow(): () => void {
    this.isLeft = false;
    const stopFiltering = reaction(
      () => this.source.filter?.(),
      (filter) => {
        const isHeld = this.HasLoaded || this.HasFailed || this.running;
        if (isHeld && compareStructural(filter, this.loadedFor)) return;
        this.loadedFor = filter;
        this.Reset();
      },
      { fireImmediately: true },
    );
    this.account.Start();
    const stopListening = listenToReturn(() => this.isStale && this.Refresh({ isSilent: true }));
    return () => {
      stopFiltering();
      this.account.Stop();
      stopListening();
      this.isLeft = true;
      this.drop();
    };
  }

  /** Drops the rows and loads the first page. */
  @actionBound Reset() {
    this.clear();
    return this.load('first');
  }

  /**
   * The rows stay until the first page replaces them. A silent one leaves a reader the pages behind that too, unless
   * they are out of date.
   */
  @actionBound Refresh({ isSilent = false, isOutOfDate = false } = {}) {
    if (!isSilent) HapticFeedbackTools.LightImpact();
    return this.load(isSilent ? (isOutOfDate ? 'silentRestart' : 'silentRefresh') : 'refresh');
  }

  @actionBound async LoadMore() {
    if (this.CanLoadMore) await this.load('next');
  }

  @actionBound async Retry() {
    if (this.HasFailed) await this.load(this.HasLoaded ? 'next' : 'first');
  }

  /** Puts rows in front, in place of held ones with their ids. What a `limit` cuts off comes again as the next page. */
  @action Prepend(items: readonly Item[], { limit = Infinity } = {}) {
    const all = this.distinct([...items, ...this.rows]);
    this.rows = all.slice(0, limit);
    if (all.length <= limit) return;
    this.cursor = { last: this.rows.at(-1), offset: limit };
    this.HasEnded = false;
    if (this.IsLoadingMore) this.drop();
  }

  @action Remove(id: Id) {
    const kept = this.rows.filter((item) => this.idOf(item) !== String(id));
    if (kept.length < this.rows.length) {
      // The server's rows move up as well; by the old offset one would be skipped.
      this.cursor.offset = Math.max(0, this.cursor.offset - 1);
      if (!this.removing.has(String(id))) this.Moves++;
    }
    this.rows = kept;
    this.fillUp();
  }

  /** Before the server has agreed. If it refuses, the row is back in its place. */
  async RemoveWith<Answer extends object | boolean>(request: Promise<Answer>, id: Id) {
    runInAction(() => {
      this.removing.add(String(id));
      this.Moves++;
      this.fillUp();
    });
    const answer = await send(request);
    runInAction(() => {
      if (answer) this.Remove(id);
      else this.Moves++;
      this.removing.delete(String(id));
      // Only the answer may have been lost.
      if (!answer) void this.Refresh({ isSilent: true });
    });
    return answer;
  }

  /** Not empty yet, and without rows no scroll would ask for the next page. */
  private fillUp() {
    if (this.Items.length > 0 || !this.HasLoaded || this.HasEnded) return;
    this.HasLoaded = false;
    if (!this.running) void this.load('next');
  }

  @action private clear() {
    this.drop();
    this.rows = [];
    this.HasLoaded = false;
    this.HasEnded = false;
  }

  @action private drop() {
    this.running?.cancel();
    this.running = null;
    this.HasFailed = false;
    this.Failure = undefined;
  }

  /** By then, the server's rows have moved up by those that are being removed. */
  private get next(): Cursor<Item> {
    const { last, offset } = this.cursor;
    return { last, offset: offset - (this.rows.length - this.Items.length) };
  }

  private async load(step: Step) {
    const isRenewal = this.HasFailed || this.isStale || step === 'refresh';
    this.drop();
    this.isStale = false;
    if (this.isLeft || this.account.IsBetween) return;
    const isFirst = step !== 'next';
    const { answer: coming, cancel } = cancellable(async () =>
      this.source.request(isFirst ? { offset: 0 } : this.next),
    );
    const run = { step, cancel };
    this.running = run;
    try {
      const answer = await coming;
      if (this.running !== run) return;
      this.take(answer, step);
      if (isRenewal) tellOfRenewal();
    } catch (error) {
      if (this.running === run) this.fail(step, error);
    }
  }

  @action private take(answer: Answer, step: Step) {
    const isFirst = step !== 'next';
    const page = this.source.itemsOf(answer, { isFirst }) ?? [];
    const rest = step === 'silentRefresh' && this.HasLoaded ? this.behind(page.at(-1)) : null;
    if (rest) {
      this.cursor.offset += page.length + rest.length - this.rows.length;
      this.rows = this.distinct([...page, ...rest]);
      this.running = null;
      return;
    }
    // What was put in front while the first page was on its way may be newer than that.
    const held = isFirst && this.HasLoaded ? [] : this.rows;
    this.rows = this.distinct([...held, ...page]);
    this.cursor = { last: page.at(-1), offset: (isFirst ? 0 : this.cursor.offset) + page.length };
    // A page of known rows is no end: new rows in front push the old ones back. But a server that ignores the
    // cursor must not be asked for ever.
    this.pagesWithoutNews = this.rows.length > held.length ? 0 : this.pagesWithoutNews + 1;
    this.HasEnded =
      page.length === 0 ||
      Boolean(this.source.isLast?.(answer)) ||
      this.pagesWithoutNews >= MaxPagesWithoutNews;
    this.HasLoaded = true;
    this.running = null;
  }

  @action private fail(step: Step, error: unknown) {
    this.Failure = error;
    if (step === 'next' || !this.HasLoaded) {
      this.HasFailed = true;
    } else {
      this.isStale = !isGone(error);
      if (step === 'refresh') ToastStore.Error({ error });
    }
    this.running = null;
  }

  /** Null if the row is not held. */
  private behind(row?: Item) {
    const place = row ? this.rows.findIndex((item) => this.idOf(item) === this.idOf(row)) : -1;
    return place < 0 ? null : this.rows.slice(place + 1);
  }

  private distinct(items: readonly Item[]) {
    return uniqBy(items, (item) => this.idOf(item));
  }

  private idOf(item: Item) {
    return String(this.source.idOf ? this.source.idOf(item) : (item as { id: Id }).id);
  }
}
