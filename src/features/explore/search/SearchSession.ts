import debounce from 'es-toolkit/compat/debounce';
import { action, computed, observableRef, reaction, when } from 'mobx';
import { Api } from '@/api/Api';
import type { SearchAnswer } from '@/api/records/home';
import { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { SearchResults, type SearchSubject } from './SearchResults';
import { SearchStore } from './SearchStore';

const QuietMs = 300;

type HeldAnswer = SearchAnswer & SearchSubject;

/** From the opening of search to its closing: follows the bar, and holds what its query has brought. */
export class SearchSession {
  @observableRef accessor subject: SearchSubject = { query: '', option: HomeStore.ExploreSearchOption };
  /** Of the subject; null if there is nothing to search for. */
  @observableRef accessor results: SearchResults | null = null;
  @observableRef private accessor heldAnswer: HeldAnswer | null = null;

  private registrationId = 0;
  /** The one question whose answer is wanted. */
  @observableRef private accessor asking: object | null = null;
  private readonly startWhenQuiet = debounce(() => this.results?.Start(), QuietMs);

  /** Also while it waits for the typing to pause. */
  @computed get isLoading() {
    const list = this.results?.list;
    return Boolean(list && !list.HasLoaded && !list.HasFailed && !this.isAnswered);
  }

  /** It wins over the results of its own query and scope, and stays until those of another have come or failed. */
  @computed get answer() {
    return this.isAnswered || this.isLoading ? this.heldAnswer : null;
  }

  @computed private get isAnswered() {
    const { heldAnswer, subject } = this;
    return heldAnswer?.query === subject.query && heldAnswer.option === subject.option;
  }

  /** Until the returned function is called. */
  Follow(registrationId: number): () => void {
    this.registrationId = registrationId;
    // One reaction, so that a query and the wish for its answer that come together are taken in this order.
    const stop = reaction(
      () => ({
        query: HomeStore.ExploreSearchBar?.query ?? '',
        option: HomeStore.ExploreSearchOption,
        userId: AuthStore.UserId,
        trigger: SearchStore.intellisearchTrigger,
      }),
      ({ query, option, userId, trigger }, before) => {
        const isOtherUser = userId !== before?.userId;
        if (isOtherUser) this.heldAnswer = null;
        if (isOtherUser || query !== before?.query || option !== before.option)
          this.search({ query, option });
        if (before && trigger !== before.trigger) void this.ask();
      },
      { fireImmediately: true },
    );
    return () => {
      stop();
      this.dropRequests();
    };
  }

  private dropRequests() {
    this.startWhenQuiet.cancel();
    this.results?.Drop();
    this.setAsking(null);
  }

  @action private setAsking(asking: object | null) {
    this.asking = asking;
    SearchStore.SetIntelliSearchLoading(asking !== null);
  }

  @action private search(subject: SearchSubject) {
    this.dropRequests();
    this.heldAnswer = subject.query ? this.answer : null;
    this.subject = subject;
    const isSearchable = subject.query !== '' && subject.option !== SportTypes.All;
    this.results = isSearchable ? new SearchResults(subject, this.registrationId) : null;
    if (isSearchable) this.startWhenQuiet();
  }

  private async ask() {
    const { query, option } = this.subject;
    if (!query || option === 'members') return this.setAsking(null);
    SearchStore.RememberQuestion(query);
    const asking = {};
    this.setAsking(asking);
    try {
      const answer = await Api.Explore.IntelliSearch({ query, sport: option });
      if (this.asking === asking) this.take(answer);
    } catch (error) {
      // Where the results have failed as well, their place says so.
      await when(() => this.asking !== asking || !this.isLoading);
      if (this.asking !== asking) return;
      if (!this.results?.list.HasFailed) ToastStore.Error({ error });
      this.setAsking(null);
    }
  }

  @action private take(answer: SearchAnswer) {
    this.heldAnswer = answer.contents?.length ? { ...answer, ...this.subject } : null;
    // An answer takes the place of the rows even if it says nothing.
    if (this.results && !this.heldAnswer) this.results.list.Items = [];
    this.setAsking(null);
  }
}
