/*
 * Lists recent market activity with a status filter, a switch for the user's own entries and a
 * button for more rows. A RecentActivity holds the entries and the view state; filter and paging
 * work on it directly, while the switch also sends a new request. The list starts with the entries
 * passed in and replaces them when its own answer comes. If a request after a switch fails, the
 * switch returns to the state that the held entries belong to.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { FmvActivity } from '@/api/records/marketplace';
import type { CardMarketplaceListingTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchErrorHandlers, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ToastStore } from '@/core/stores/ToastStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { Spinner } from '@/ui/feedback/Spinner';
import { KivoSwitch } from '@/ui/inputs/KivoSwitch';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { FmvRecentActivityRow } from './FmvRecentActivityRow';
import { RecentActivity } from './RecentActivity';

interface FmvRecentActivityListProps extends Pick<FmvActivity, 'filterOptions'> {
  /** With neither id the list shows its `staticItems` and never asks. */
  cardId?: Id;
  listingId?: Id;
  listingType?: CardMarketplaceListingTypes;
  tier?: string;
  windowDays?: number;
  /** Shown until the list has its own answer. */
  staticItems?: FmvActivity['items'];
  style?: StyleProp<ViewStyle>;
}

/** The sales, listings and offers around a card. Key it by what it asks with. */
@FetchEnabled
@observer
export class FmvRecentActivityList extends ScreenComponent<FmvRecentActivityListProps> {
  /**
   * Built once from the first props. Later changes to the static items or filter options do not
   * reach it, which is why a new subject needs a new key.
   */
  private readonly activity = new RecentActivity({
    items: this.props.staticItems,
    filterOptions: this.props.filterOptions,
  });
  /** What the held entries were asked with. */
  private areEntriesMine = false;

  Fetch = {
    Default: async () => {
      const { cardId, listingId, listingType, tier, windowDays } = this.props;
      // Mine is sent only when it is on; off becomes undefined, not false.
      const asked = { tier, windowDays, mineOnly: this.activity.mineOnly || undefined };
      // A listing id goes before a card id when both are given, and this request carries no
      // statuses.
      if (listingId) return Api.Collecting.GetFmvListingRecentActivity({ listingId, ...asked });
      // The card request covers the statuses of all filters at once, so changing the filter needs
      // no new request.
      const statuses = this.activity.filterOptions.map(({ key }) => key);
      // Null means that nothing was asked; the handler then leaves the static entries in place.
      if (!cardId || statuses.length === 0) return null;
      return Api.Collecting.GetFmvRecentActivity({ cardId, listingType, statuses, ...asked });
    },
  };

  HandleFetch: FetchHandlers<FmvRecentActivityList> = {
    Default: (answer) => {
      if (answer) this.activity.Take(answer);
      // Reads the switch as it stands now, which fits the answer only because outdated answers do
      // not get here.
      this.areEntriesMine = this.activity.mineOnly;
    },
  };

  HandleFetchError: FetchErrorHandlers<FmvRecentActivityList> = {
    Default: (error) => {
      // A first load or a retry that fails leaves the switch as it was, so there is nothing to put
      // back and no toast.
      if (this.activity.mineOnly === this.areEntriesMine) return;
      // If everybody's entries are held and the request for Mine fails, the switch goes from on
      // back to off and the old rows fit it again.
      this.activity.SetMineOnly(this.areEntriesMine);
      ToastStore.Error({ error });
    },
  };

  private readonly toggleMineOnly = () => {
    // Has to come before the request, because Fetch reads mineOnly from the activity when it runs.
    this.activity.SetMineOnly(!this.activity.mineOnly);
    void this.Request();
  };

  private renderNoRows() {
    // Reached only when no row is visible, so a failed load with rows on screen does not show this
    // message.
    if (this.FetchFailed.Default)
      return (
        <LoadFailed
          isInline
          message="Could not load recent activity."
          load={this.Load()}
          style={styles.note}
        />
      );
    return (
      <KivoText color="secondary" numberOfLines={null} style={styles.note}>
        {this.activity.mineOnly
          ? 'You have no activity for the selected filter.'
          : 'No activity for the selected filter.'}
      </KivoText>
    );
  }

  override render() {
    const { cardId, listingId, staticItems, style } = this.props;
    const { activity } = this;
    const isLive = Boolean(cardId || listingId);
    // A static list without entries is left out whole. A live one is drawn even when empty, as its
    // rows may still come.
    if (!isLive && !staticItems?.length) return null;
    // A static list runs Fetch too, though it only yields null; without the isLive check it could
    // show a spinner.
    const isLoading = isLive && this.Fetching.Default;
    return (
      <View style={[styles.block, style]}>
        <View style={styles.header}>
          <KivoText type="heading5" bold style={styles.title}>
            Recent activity
          </KivoText>
          {isLive && AuthStore.UserId ? (
            <>
              <KivoText type="label">Mine</KivoText>
              <KivoSwitch label="Mine" isOn={activity.mineOnly} onToggle={this.toggleMineOnly} />
            </>
          ) : null}
        </View>
        <PillToggle
          options={activity.Filters}
          value={activity.selectedFilter}
          onChange={activity.SelectFilter}
        >
          {isLoading && <Spinner style={styles.spinner} />}
        </PillToggle>
        {activity.Rows.map((item) => (
          <FmvRecentActivityRow key={item.id} item={item} />
        ))}
        {activity.Rows.length === 0 && !isLoading && this.renderNoRows()}
        {activity.HasMore && <TextButton text="Load more" onPress={activity.ShowMore} style={styles.more} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  block: { marginTop: 24 },
  header: { ...StyleConstants.Row, gap: 8, paddingHorizontal: StyleConstants.ScreenPadding, marginBottom: 8 },
  title: { flex: 1 },
  spinner: { alignSelf: 'center', marginLeft: 4 },
  note: StyleConstants.ItemPadding,
  more: { marginTop: 12 },
});
