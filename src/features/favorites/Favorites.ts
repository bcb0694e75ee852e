import { partition } from 'es-toolkit';
import debounce from 'es-toolkit/compat/debounce';
import { action, actionBound, computed, observable, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { FavoriteRecord, FollowRecord } from '@/api/records/users';
import { FollowTypes, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { SavedValue } from '@/core/screens/SavedValue';
import { saveOrder } from '@/core/screens/saveOrder';
import { inSmallLetters } from '@/core/tools/inSmallLetters';
import { visibleText } from '@/core/tools/visibleText';
import { listNames } from '@/shared/people/listNames';

/** How many favourites of a sport count as its top ones. */
export const TopCount = 10;
const TypingPauseMs = 300;

/** The same player in two sports is two favourites. */
export const keyOf = ({ type, entityId, sport }: FollowRecord) => `${type}_${entityId}_${sport}`;

interface FavoritesOwner {
  userId: Id;
  skinId?: Id | null;
}

/** Somebody's favourites in their order, and the sport and the search that narrow them down. */
export class Favorites {
  @observableRef private accessor saved!: SavedValue<readonly FavoriteRecord[]>;
  /** What was favourited or no longer here: the follows say whether it still is one, as the server may refuse. */
  private readonly toggled = observable.set<string>();
  private readonly owner: FavoritesOwner;
  /** Null for all sports. */
  @observable accessor sport: SportTypes | null = null;
  /** The text of the search field. */
  @observable accessor query = '';
  /** What the rows are filtered by: it follows `query` after a pause. */
  @observable accessor searchQuery = '';

  private readonly searchSoon = debounce(() => this.search(), TypingPauseMs);

  constructor(owner: FavoritesOwner, sport: SportTypes | null = null) {
    this.owner = owner;
    this.SetSport(sport);
    this.Set([]);
  }

  @computed get following() {
    return this.saved.Value.filter((each) => !this.toggled.has(keyOf(each)) || this.isFollowed(each));
  }

  @computed get Shown() {
    return this.following.filter(
      ({ sport, name }) =>
        (!this.sport || sport === this.sport) && inSmallLetters(name ?? '').includes(this.searchQuery),
    );
  }

  /** What the server has, perhaps for another sport than before: hence a copy of its own, whose order replaces no other. */
  @action Set(following: readonly FavoriteRecord[]) {
    const { userId, skinId } = this.owner;
    this.saved = new SavedValue(listNames.favorites(userId, skinId), following);
  }

  Save(following: readonly FavoriteRecord[], request: () => Promise<object>) {
    const subject = { ...this.owner, sport: this.sport };
    const load = async () => (await Api.User.GetUserFollowing(subject)).following ?? [];
    return saveOrder(this.saved, following, { keyOf, request, load });
  }

  @action SetSport(sport: SportTypes | null) {
    this.sport = sport;
  }

  @actionBound SetQuery(text: string) {
    this.query = visibleText(text) && text;
    this.searchSoon();
    if (!this.query) this.searchSoon.flush();
  }

  @actionBound Toggle(follow: FollowRecord) {
    this.toggled.add(keyOf(follow));
  }

  /** All of them, with this one as the last of the top ones, wherever it stood. */
  WithInTop(follow: FollowRecord) {
    const [moved, others] = partition(this.following, (each) => keyOf(each) === keyOf(follow));
    return [...others.slice(0, TopCount - 1), ...moved, ...others.slice(TopCount - 1)];
  }

  private isFollowed({ type, ...follow }: FavoriteRecord) {
    const skinId = type === FollowTypes.Tag ? null : this.owner.skinId;
    return AuthStore.GetIsFollowing({ ...follow, type, skinId });
  }

  @action private search() {
    this.searchQuery = inSmallLetters(this.query.trim());
  }
}
