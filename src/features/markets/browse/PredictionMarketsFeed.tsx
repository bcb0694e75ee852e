/*
 * Loads which sports have markets and which filters each offers, then shows the markets for the
 * chosen pair. The config response picks the first sport, and picking a sport in turn picks its
 * first filter. The switcher and the toggle later change the same two fields. Both values form the
 * key of the content below, which reads its props once and so has to be mounted anew for every new
 * pair.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { MarketsFeedSports } from '@/api/records/predictions';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { NoPredictions } from '@/features/markets/NoPredictions';
import { Loaded } from '@/ui/feedback/Loaded';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { MarketsFeedContent } from './MarketsFeedContent';

/** The markets of one sport at a time. It holds the choice of sport and filter. */
@FetchEnabled
@observer
export class PredictionMarketsFeed extends ScreenComponent {
  /**
   * Keyed by sport. A sport that is not in here can't be shown, as renderFeed reads its entry
   * without a check.
   */
  @observableRef private accessor sportMap: MarketsFeedSports = {};
  @observable private accessor selectedSport: SportTypes | undefined;
  @observable private accessor selectedFilter: Id | undefined;

  Fetch = { Default: () => Api.Prediction.GetMarketsFeedConfig() };

  HandleFetch: FetchHandlers<PredictionMarketsFeed> = {
    Default: ({ sportMap }) => {
      // Must be set before a sport is chosen, because both the sport filter and the change handler
      // look things up in it.
      this.sportMap = sportMap ?? {};
      const [first] = Object.keys(this.sportMap) as SportTypes[];
      // The order of HomeStore.AvailableSports decides, not that of the map: with A, B, C
      // available and a map of C and B, B is chosen. If none of them is in the map, its first key
      // is taken. An empty map gives undefined, which passes through the handler and leads to the
      // empty state.
      this._handleSportChange(HomeStore.AvailableSports.find(this._sportFilter) ?? first);
    },
  };

  private readonly _sportFilter = (sport: SportTypes) => sport in this.sportMap;

  /**
   * Bound, since SportSwitcher calls it detached; as one action, it changes sport and filter
   * together, so no render sees the new sport with the old filter.
   */
  @actionBound private _handleSportChange(sport: SportTypes) {
    this.selectedSport = sport;
    // A filter id belongs to its sport, so the former choice is not kept. A sport without options
    // gets undefined, for which the content shows games.
    this.selectedFilter = this.sportMap[sport]?.filterOptions[0]?.id;
  }

  @actionBound private _handleFilterChange(id: Id) {
    this.selectedFilter = id;
  }

  private readonly renderFeed = () => {
    const { selectedSport: sport, selectedFilter } = this;
    // Holds when the config named no sports at all.
    if (!sport)
      return <NoPredictions phrase="No markets available" instructions="Check back later for new markets." />;
    const { filterOptions } = this.sportMap[sport];
    return (
      <>
        <SportSwitcher
          selectedSport={sport}
          sportFilter={this._sportFilter}
          hideHiddenSports
          onChange={this._handleSportChange}
        />
        {filterOptions.length > 0 && (
          <PillToggle options={filterOptions} value={selectedFilter} onChange={this._handleFilterChange} />
        )}
        <MarketsFeedContent
          key={`${sport}_${selectedFilter}`}
          sport={sport}
          selectedFilter={selectedFilter}
        />
      </>
    );
  };

  override render() {
    return (
      <View style={styles.page}>
        <Loaded load={this.Load()}>{this.renderFeed}</Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
