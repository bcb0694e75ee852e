/*
 * Modal with the market value of a card or listing: header, tier and window pickers, summary,
 * charts and recent activity, all drawn from one server answer. Choosing a tier or window merges
 * it into the pending choice and requests the whole answer again. The handlers then either store
 * the answer along with the choice it belongs to, or go back to the choice that is still on
 * screen. The activity list below takes its subject from the answer and loads by itself.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { FmvData } from '@/api/records/marketplace';
import type { CardMarketplaceListingTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchErrorHandlers, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ToastStore } from '@/core/stores/ToastStore';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { FmvCardHeader } from './FmvCardHeader';
import { FmvChartsDisplay } from './FmvChartsDisplay';
import { FmvRecentActivityList } from './FmvRecentActivityList';
import { FmvSummary } from './FmvSummary';
import { FmvTierPicker } from './FmvTierPicker';
import { FmvWindowPicker } from './FmvWindowPicker';

interface CardMarketplaceFmvModalProps extends ModalProps {
  cardId?: Id;
  /** In place of the card. */
  listingId?: Id;
  listingType?: CardMarketplaceListingTypes;
  /** What the user is about to do with the card. */
  type?: 'list' | 'offer';
}

/** What the user has not chosen is left to the server. */
interface Choice {
  tier?: string;
  windowDays?: number;
}

/** What a card or pass is worth. Every figure, tier and window is the server's. */
@FetchEnabled
@observer
export class CardMarketplaceFmvModal extends ScreenComponent<CardMarketplaceFmvModalProps> {
  /**
   * Tracked by reference only, so an answer has to be replaced whole; a change inside it would not
   * redraw.
   */
  @observableRef private accessor fmvData: FmvData = {};
  /**
   * What the next request will carry. It is not observable, so changing it draws nothing by
   * itself.
   */
  private choice: Choice = {};
  /** What `fmvData` was asked with. */
  private shownChoice: Choice = {};

  Fetch = {
    // Until the user picks something the choice is empty, and neither tier nor window is sent.
    Default: () => Api.Collecting.GetFairMarketValue({ ...this.props, ...this.choice }),
  };

  HandleFetch: FetchHandlers<CardMarketplaceFmvModal> = {
    Default: (fmvData) => {
      this.fmvData = fmvData;
      // Holds only because an outdated answer does not get here; otherwise this would pair the
      // data with a newer choice.
      this.shownChoice = this.choice;
    },
  };

  HandleFetchError: FetchErrorHandlers<CardMarketplaceFmvModal> = {
    Default: (error) => {
      // Without this a failed pick would stay in later requests. With tier C shown and A failing,
      // picking 7 days must ask for C and 7, not A and 7.
      this.choice = this.shownChoice;
      // Before the first answer Loaded shows its own message; a toast is needed only when older
      // figures stay on screen.
      if (this.HasFetched.Default) ToastStore.Error({ error });
    },
  };

  private choose(change: Choice) {
    // Makes a new object each time, since shownChoice may refer to the current one and must not
    // change with it.
    this.choice = { ...this.choice, ...change };
    void this.Request();
  }

  private readonly renderData = () => {
    const { fmvData } = this;
    const { tierPicker, windowPicker, recentListingActivity: activity } = fmvData;
    const isLoading = this.Fetching.Default;
    // Serves as both the list's props and its key. The values are those the server reports as
    // active, not those just picked, so the list is mounted anew once an answer changes the
    // subject, and not while it is still loading.
    const subject = {
      cardId: activity?.cardId,
      listingId: activity?.listingId,
      tier: tierPicker?.activeTier,
      windowDays: windowPicker?.activeWindowDays,
    };
    return (
      <>
        <FmvCardHeader cardHeader={fmvData.cardHeader} />
        <View style={styles.pickers}>
          <FmvTierPicker
            tierPicker={tierPicker}
            onTierChange={(tier) => this.choose({ tier })}
            isLoading={isLoading}
          />
          <FmvWindowPicker
            windowPicker={windowPicker}
            onWindowChange={(windowDays) => this.choose({ windowDays })}
            isDisabled={isLoading}
          />
        </View>
        <View style={styles.figures}>
          <FmvSummary summaryInfo={fmvData.summaryInfo} />
          <FmvChartsDisplay fmvData={fmvData} style={styles.charts} />
        </View>
        <FmvRecentActivityList
          key={JSON.stringify(subject)}
          {...subject}
          listingType={activity?.listingType}
          staticItems={activity?.items}
          filterOptions={activity?.filterOptions}
        />
      </>
    );
  };

  override render() {
    return (
      <>
        <TextButtonBar header="Market Data" confirmText="Done" onConfirm={this.props.onCancel} />
        <ScreenScrollView contentContainerStyle={styles.content}>
          <Loaded load={this.Load()} message="Could not load market data.">
            {this.renderData}
          </Loaded>
        </ScreenScrollView>
      </>
    );
  }
}

// A tip lies over whatever follows its owner.
const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingBottom: 48 },
  pickers: {
    ...StyleConstants.Row,
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 10,
    zIndex: 2,
  },
  figures: { paddingHorizontal: StyleConstants.ScreenPadding, zIndex: 1 },
  charts: { marginTop: 20 },
});
