import { sortBy } from 'es-toolkit';
import { actionBound, observable } from 'mobx';
import { Api } from '@/api/Api';
import type { BadgeCategory, BadgeRecord } from '@/api/records/achievements';
import type { Id } from '@/api/records/common';
import { NumBadgeFavorites } from '@/constants/ProfileDisplay';
import { SavedValue } from '@/core/screens/SavedValue';

/** The badges that the signed-in user shows on their profile, in order. */
export class FavoriteBadges {
  private readonly saved = new SavedValue<readonly BadgeRecord[]>('badges', []);
  private readonly load: () => Promise<readonly BadgeCategory[]>;
  /** The first of two that are to change places. */
  @observable accessor swapBadgeId: Id | null = null;

  constructor(load: () => Promise<readonly BadgeCategory[]>) {
    this.load = load;
  }

  get badges() {
    return this.saved.Value;
  }

  Set(categories: readonly BadgeCategory[]) {
    const favorites = categories.flatMap((each) => each.badges).filter(({ priority }) => priority);
    this.saved.Set(sortBy(favorites, ['priority']).slice(0, NumBadgeFavorites));
  }

  /** At the end; in a full list, in place of the last. */
  @actionBound Add(badge: BadgeRecord) {
    this.swapBadgeId = null;
    this.save([...this.without(badge.id).slice(0, NumBadgeFavorites - 1), badge]);
  }

  @actionBound Swap(badge: BadgeRecord) {
    const first = this.badges.find(({ id }) => id === this.swapBadgeId);
    this.swapBadgeId = first ? null : badge.id;
    if (!first || first.id === badge.id) return;
    this.save(this.badges.map((each) => (each === first ? badge : each.id === badge.id ? first : each)));
  }

  @actionBound Remove({ id }: BadgeRecord) {
    if (this.swapBadgeId === id) this.swapBadgeId = null;
    this.save(this.without(id));
  }

  /** A fresh start: the server hears of it only with the next choice. */
  @actionBound Clear() {
    this.saved.Change(() => []);
    this.swapBadgeId = null;
  }

  private without(badgeId: Id) {
    return this.badges.filter(({ id }) => id !== badgeId);
  }

  private save(badges: BadgeRecord[]) {
    const badgePriority = badges.map(({ id }, index) => ({ id, priority: index + 1 }));
    void this.saved.Save(
      (sent) => badges.map((badge) => sent.find(({ id }) => id === badge.id) ?? badge),
      () => Api.User.UpdateBadgePriority({ badgePriority }),
      async () => this.Set(await this.load()),
    );
  }
}
