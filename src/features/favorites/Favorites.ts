import { partition } from 'es-toolkit';
import debounce from 'es-toolkit/compat/debounce';
import { action, actionBound, computed, observable, observableRef } from 'mobx';
import type { FavoriteRecord, FollowRecord } from '@/api/records/users';
import type { SportTypes } from '@/constants/SharedConstants';
import { SavedValue } from '@/core/screens/SavedValue';
import { visibleText } from '@/core/tools/visibleText';

/** How many favourites of a sport count as its top ones. */
export const TopCount = 10;
const TypingPauseMs = 300;

/** The same player in two sports is two favourites. */
export const keyOf = ({ type, entityId, sport }: FollowRecord) => `${type}_${entityId}_${sport}`;

/** Somebody's favourites in their order, and the sport and the search that narrow them down. */
export class Favorites {
  @observableRef private accessor saved = new SavedValue<readonly FavoriteRecord[]>([]);
  /** Null for all sports. */
  @observable accessor sport: SportTypes | null = null;
  /** The text of the search field. */
  @observable accessor query = '';
  /** What the rows are filtered by: it follows `query` after a pause. */
  @observable accessor searchQuery = '';

  private readonly searchSoon = debounce(() => this.search(), TypingPauseMs);

  constructor(sport: SportTypes | null = null) {
    this.SetSport(sport);
  }

  get following() {
    return this.saved.Value;
  }

  @computed get Shown() {
    return this.following.filter(
      ({ sport, name }) =>
        (!this.sport || sport === this.sport) && (name ?? '').toLowerCase().includes(this.searchQuery),
    );
  }

  /** What the server has, perhaps for another sport than before. */
  @action Set(following: readonly FavoriteRecord[]) {
    this.saved = new SavedValue(following);
  }

  Save(following: readonly FavoriteRecord[], request: Promise<object>) {
    void this.saved.Save(() => following, request);
  }

  @action SetSport(sport: SportTypes | null) {
    this.sport = sport;
  }

  @actionBound SetQuery(text: string) {
    this.query = visibleText(text) && text;
    this.searchSoon();
    if (!this.query) this.searchSoon.flush();
  }

  @actionBound Remove(follow: FollowRecord) {
    this.saved.Change((following) => following.filter((each) => keyOf(each) !== keyOf(follow)));
  }

  /** All of them, with this one as the last of the top ones, wherever it stood. */
  WithInTop(follow: FollowRecord) {
    const [moved, others] = partition(this.following, (each) => keyOf(each) === keyOf(follow));
    return [...others.slice(0, TopCount - 1), ...moved, ...others.slice(TopCount - 1)];
  }

  @action private search() {
    this.searchQuery = this.query.trim().toLowerCase();
  }
}
