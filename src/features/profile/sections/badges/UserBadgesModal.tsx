/*
 * Shows a member's badges under two selectors, one for category and one for sort order. A fetch
 * answers with badges by category; the handler puts a combined category in front and hands the
 * same answer to the favorites object. From there a computed list finds the chosen category, sorts
 * it and cuts it to a first batch, which the render method draws. Reaching the end of the list
 * lifts the cut. The owner also gets the favorites panel, and the items add to it.
 */
import { sortBy } from 'es-toolkit';
import { actionBound, computed, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { BadgeCategory, BadgeRecord } from '@/api/records/achievements';
import type { UserRecord } from '@/api/records/users';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { WindowStore } from '@/core/stores/WindowStore';
import { askUpToDate } from '@/core/tools/Unsaved';
import { UserBadgeItem } from '@/shared/badges/UserBadgeItem';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { Selector } from '@/ui/inputs/Selector';
import { PageEnd } from '@/ui/lists/PageEnd';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { FavoriteBadges } from './FavoriteBadges';
import { UserBadgeFavorites } from './UserBadgeFavorites';

interface UserBadgesModalProps extends ModalProps {
  user: Pick<UserRecord, 'id'>;
  /** They are the signed-in user's own. */
  isConfigurable?: boolean;
}

const All = 'All';
/**
 * A missing or unreadable date parses to NaN, which becomes 0, so such a badge counts as the
 * oldest: last under "Latest", first under "Oldest".
 */
const timeOf = ({ addedAt }: BadgeRecord) => Date.parse(addedAt ?? '') || 0;

/** What each sorts by, lowest first. */
const sorts = {
  default: (badge: BadgeRecord) => -timeOf(badge),
  oldest: timeOf,
  // A badge without a count is taken as 0 and so sorts to the front.
  rarest: ({ totalCount }: BadgeRecord) => totalCount ?? 0,
};

type Sort = keyof typeof sorts;

const sortOptions: { label: string; value: Sort }[] = [
  { label: 'Latest', value: 'default' },
  { label: 'Oldest', value: 'oldest' },
  { label: 'Rarest', value: 'rarest' },
];

/** All the badges of a member. Their owner chooses here which the profile shows. */
@FetchEnabled
@observer
export class UserBadgesModal extends ScreenComponent<UserBadgesModalProps> {
  /** The first holds the badges of all the others. */
  @observableRef private accessor categories: BadgeCategory[] = [];
  @observable private accessor selectedCategoryValue = All;
  @observable private accessor sort: Sort = 'default';
  /** Only the first few are drawn until their end comes near. */
  @observable private accessor isCapped = true;

  /**
   * Must stay above the favorites field: initializers run in order, and that one reads this.Fetch.
   */
  Fetch = { Default: () => askUpToDate(() => Api.User.GetBadges({ userId: this.props.user.id })) };

  private readonly favorites = new FavoriteBadges(this.Fetch.Default);

  HandleFetch: FetchHandlers<UserBadgesModal> = {
    // Categories of 3 and 2 badges become "All (5)" followed by the two. When no category holds a
    // badge the list is left empty altogether, which is what makes the render method show the
    // empty state. The favorites get the answer as it came, without the combined category.
    Default: (categories) => {
      const badges = categories.flatMap((each) => each.badges);
      this.categories = badges.length > 0 ? [{ category: All, badges }, ...categories] : [];
      this.favorites.Set(categories);
    },
  };

  /**
   * The cut comes after the sort, so the 15 drawn are the first 15 of the whole category and not a
   * sorted sample. Of 40 badges 15 are drawn, then all 40 once the cap is lifted. A category that
   * is no longer in the list gives no badges.
   */
  @computed private get selectedBadges() {
    const selected = this.categories.find(({ category }) => category === this.selectedCategoryValue);
    return sortBy(selected?.badges ?? [], [sorts[this.sort]]).slice(0, this.isCapped ? 15 : undefined);
  }

  /**
   * Capping again keeps a large category from being drawn whole at once when the one before it had
   * been scrolled to its end.
   */
  @actionBound private setCategory({ value }: { value: string }) {
    this.selectedCategoryValue = value;
    this.isCapped = true;
  }

  @actionBound private setSort({ value }: { value: Sort }) {
    this.sort = value;
  }

  @actionBound private liftCap() {
    this.isCapped = false;
  }

  private renderBadges(isConfigurable?: boolean) {
    const { categories, selectedCategoryValue, sort, favorites } = this;
    if (categories.length === 0) return <EmptyState />;
    // The counts are of whole categories, whatever the cap leaves out of the list below.
    const categoryOptions = categories.map(({ category, badges }) => ({
      label: `${category} (${badges.length})`,
      value: category,
    }));
    const { IsLow } = WindowStore;
    // In a low window the panel scrolls away with the badges; otherwise it stays fixed above the
    // selectors.
    const panel = isConfigurable && <UserBadgeFavorites favorites={favorites} />;
    // The key of the scroll view changes with category and sort, so a new choice mounts a new view
    // that starts at the top.
    return (
      <>
        {!IsLow && panel}
        <View style={styles.selectors}>
          <Selector
            options={categoryOptions}
            selectedValue={selectedCategoryValue}
            onChange={this.setCategory}
            style={styles.category}
          />
          <Selector options={sortOptions} selectedValue={sort} onChange={this.setSort} />
        </View>
        <ScreenScrollView key={`${selectedCategoryValue}_${sort}`} contentContainerStyle={styles.list}>
          {IsLow && panel}
          {this.selectedBadges.map((badge) => (
            <UserBadgeItem
              key={badge.id}
              badge={badge}
              isDisabled={!isConfigurable}
              handleFavorite={favorites.Add}
            />
          ))}
          {this.isCapped && <PageEnd onReached={this.liftCap} />}
        </ScreenScrollView>
      </>
    );
  }

  override render() {
    const { isConfigurable, onClose } = this.props;
    return (
      <>
        <TextButtonBar header="Badges" confirmText="Close" onConfirm={onClose} />
        <Loaded load={this.Load()}>{() => this.renderBadges(isConfigurable)}</Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  selectors: { flexDirection: 'row' },
  category: { flex: 1 },
  list: { gap: 8, paddingTop: 8, paddingBottom: 48 },
});
