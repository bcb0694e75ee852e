import { actionBound, computed, observable, observableRef } from 'mobx';
import { type ExploreSearchOption, HomeStore } from '@/core/stores/HomeStore';
import { StorageEnabled } from '@/core/stores/StorageEnabled';

const MaxRecentSearches = 5;

/** What the search bar and the panel above it share. */
class SearchStoreClass {
  /** Newest first. They belong to the device, whoever is signed in. */
  @observableRef accessor recentSearches: Partial<Record<ExploreSearchOption, readonly string[]>> = {};
  /** Those of the recent searches, of any scope, that have asked for an answer. */
  @observableRef accessor recentQuestions: readonly string[] = [];
  /** Of the whole bar, with its pills. */
  @observable accessor searchInputHeight = 40;
  /** Each change asks the panel for an answer. */
  @observable accessor intellisearchTrigger = 0;
  @observable accessor intellisearchLoading = false;

  @computed get RecentSearches() {
    return this.recentSearches[HomeStore.ExploreSearchOption] ?? [];
  }

  @actionBound PushRecentSearch(text?: string | null) {
    if (text) this.setRecent([text, ...this.recentWithout(text)].slice(0, MaxRecentSearches));
  }

  @actionBound RememberQuestion(text: string) {
    const recent = Object.values(this.recentSearches).flat();
    const others = this.recentQuestions.filter((other) => other !== text && recent.includes(other));
    this.recentQuestions = [text, ...others];
  }

  @actionBound RemoveSearchKey(text: string) {
    this.setRecent(this.recentWithout(text));
  }

  @actionBound TriggerIntelliSearch() {
    this.intellisearchTrigger++;
    this.intellisearchLoading = true;
  }

  @actionBound SetIntelliSearchLoading(flag: boolean) {
    this.intellisearchLoading = flag;
  }

  private recentWithout(text: string) {
    return this.RecentSearches.filter((recent) => recent !== text);
  }

  private setRecent(texts: readonly string[]) {
    this.recentSearches = { ...this.recentSearches, [HomeStore.ExploreSearchOption]: texts };
  }
}

export const SearchStore = new (StorageEnabled<SearchStoreClass>([
  { key: 'recentSearches', defaultValue: {} },
  { key: 'recentQuestions', defaultValue: [] },
])(SearchStoreClass))();
