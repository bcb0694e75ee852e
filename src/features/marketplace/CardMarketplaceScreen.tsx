/*
 * Shows the marketplace feed under a sport switcher, filter controls and a season selector. The
 * user's choices live in a MarketplaceFilters object: the controls write to it, and its Query
 * feeds both the controls and the feed. The configuration has to arrive first, because it supplies
 * the filter options and settles the starting sport and season. The feed hands itself back through
 * a ref, so that the controls can show its number of listings.
 */
import { actionBound, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import { AppConfig } from '@/core/AppConfig';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { isSameId } from '@/core/tools/isSameId';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { CardMarketplace } from '@/shared/cards/marketplace/CardMarketplace';
import type { Facet } from '@/shared/cards/viewer/CollectionFilter';
import { EntityCollectionControls } from '@/shared/cards/viewer/EntityCollectionControls';
import type { FilterMenu } from '@/shared/cards/viewer/filterMenu';
import { Loaded } from '@/ui/feedback/Loaded';
import { Selector } from '@/ui/inputs/Selector';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { CardMarketplaceScreenHeader } from './CardMarketplaceScreenHeader';
import { MarketplaceFilters } from './MarketplaceFilters';

const ExtraControlOptions = { showMaxSerialNumber: true };

/** The Auctions tab, and as a pushed screen the auctions of one player or team. */
@FetchEnabled
@observer
export class CardMarketplaceScreen extends ScreenComponent<
  ScreenProps<'CardMarketplace'> | ScreenProps<'Marketplace'>
> {
  /**
   * Falls back to an empty object, since the route may carry no params; then no sport is fixed and
   * the header is not hidden.
   */
  private readonly params = this.props.route.params ?? {};
  private readonly filters = new MarketplaceFilters(this.params);

  @observableRef private accessor options: Pick<FilterMenu, `${Facet}Options`> = {};
  /**
   * The mounted feed, or null while there is none. It is observable so that the count in the
   * controls follows when another feed takes its place.
   */
  @observableRef private accessor cardMarketplace: CardMarketplace | null = null;

  Fetch = { Default: () => Api.Collecting.GetCardMarketplaceConfiguration() };

  HandleFetch: FetchHandlers<CardMarketplaceScreen> = {
    // Whatever the answer holds besides info goes to the controls as their menu options; info goes
    // to the filters, which may change the sport and season in response.
    Default: ({ info, ...options }) => {
      this.options = options;
      this.filters.Configure(info);
    },
  };

  /**
   * Serves as the feed's ref. React passes null when a feed unmounts and the instance when one
   * mounts. The binding keeps the function the same between renders; a new one each time would
   * make React detach and attach the ref again.
   */
  @actionBound private setFeed(feed: CardMarketplace | null) {
    this.cardMarketplace = feed;
  }

  /**
   * The sport switcher is left out when the route already names a sport. Owned options are hidden
   * without a sport and a season, in step with the filters, which drop an owned filter when either
   * is set to null. The selector gets the id as its own option spells it, found with isSameId, and
   * the bare season if no option matches.
   */
  private renderControls() {
    const { filters } = this;
    const { sport, season, SeasonOptions } = filters;
    return (
      <>
        {!this.params.sport && (
          <SportSwitcher
            includeAll
            hideHiddenSports
            selectedSport={sport}
            sportFilter={filters.IsOffered}
            onChange={filters.SetSport}
            textStyle={styles.sport}
          />
        )}
        <EntityCollectionControls
          {...filters.Query}
          {...filters.Words}
          {...this.options}
          extraOptions={ExtraControlOptions}
          hideOwnedOptions={!sport || !season}
          hideUnownedOptions
          count={this.cardMarketplace?.listingCount}
          onFilterChange={filters.Change}
        >
          {SeasonOptions.length > 0 && (
            <Selector
              options={SeasonOptions}
              selectedValue={SeasonOptions.find(({ id }) => isSameId(id, season))?.id ?? season}
              menuHeader="Season"
              onChange={filters.SetSeason}
              style={styles.season}
            />
          )}
        </EntityCollectionControls>
      </>
    );
  }

  /**
   * The key changes with the query, so another choice mounts a new feed instead of updating the
   * old one.
   */
  override render() {
    const { navigation } = this.props;
    const { filters } = this;
    return (
      <>
        {!AppConfig.IsWeb && !this.params.hideHeader && <CardMarketplaceScreenHeader />}
        <Loaded load={this.Load()}>
          {() => (
            <>
              {this.renderControls()}
              <CardMarketplace
                key={filters.Key}
                ref={this.setFeed}
                {...filters.Query}
                navigation={navigation}
                hasFilter={filters.HasFilter}
                onClearFilters={filters.Clear}
              />
            </>
          )}
        </Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  sport: { fontSize: 22 },
  season: { paddingHorizontal: 8, borderBottomWidth: 0 },
});
